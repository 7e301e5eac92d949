namespace Game.Entity;

/// <summary>Does or shows one thing of a turret.</summary>
public abstract class TurretView<T> : Initiable<T> where T : BaseTurretModel
{
    /// <summary>Calls back after real seconds, also in a paused game, unless the turret is destroyed before.</summary>
    protected Tween CallLater(float realSeconds, Action callback) => World.Tweens.Call(realSeconds, callback).Real().On(this);
}

/// <summary>A view that works on any kind. It lives exactly as long as the model, so it never unsubscribes.</summary>
public abstract class GeneralTurretView : TurretView<BaseTurretModel>;
