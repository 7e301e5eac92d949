using Game.MVC;

namespace Game.UI;

/// <summary>The step from one level of the gun to the next.</summary>
public sealed class WeaponProgressUIModel : MVC.Model
{
    /// <summary>The old level, the new one, and whether that is another type of weapon.</summary>
    public event Action<WeaponData, WeaponData, bool>? OnInitialize;

    public event Action? OnAppear;
    public event Action? OnDisappear;

    /// <summary>The wheel begins to turn.</summary>
    public event Action? OnAnimationStarted;

    public void CallInitialzieEvent(WeaponData current, WeaponData next, bool isNewWeaponType) => OnInitialize?.Invoke(current, next, isNewWeaponType);

    public void CallAppearEvent() => OnAppear?.Invoke();

    public void CallDisappearEvent() => OnDisappear?.Invoke();

    public void CallAnimationStartedEvent() => OnAnimationStarted?.Invoke();
}

public abstract class WeaponProgressUIView(WeaponProgressUIModel model) : View<WeaponProgressUIModel>(model);
