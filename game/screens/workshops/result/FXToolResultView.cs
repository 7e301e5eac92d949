namespace Game.UI;

/// <summary>Any workshop's result: bursts a ring and sparks as the new icon comes.</summary>
public sealed class FXToolResultView : ToolResultView
{
    [Authored] private readonly ParticleSystem _radiusFX = null!;
    [Authored] private readonly ParticleSystem _sparksFX = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnInit += Clear;
        Model.OnIconFXActivate += OnIconFXActivate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnInit -= Clear;
        Model.OnIconFXActivate -= OnIconFXActivate;
    }

    private void Clear()
    {
        _radiusFX.Stop(clear: true);
        _sparksFX.Stop(clear: true);
    }

    private void OnIconFXActivate()
    {
        Clear();
        _radiusFX.Play();
        _sparksFX.Play();
        _radiusFX.Transform.TweenScale(Settings.FXScale, Settings.FXDuration, from: 0).Ease(Settings.FXCurve);
    }
}
