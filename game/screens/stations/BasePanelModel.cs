namespace Game.UI;

/// <summary>A panel that stands over its station.</summary>
public abstract class BasePanelModel : BaseModel
{
    public event Action<Vector3>? OnUpdatePosition;
    public event Action? OnAppear;
    public event Action<Sprite>? OnIconSet;

    public void CallUpdatePositionEvent(Vector3 position) => OnUpdatePosition?.Invoke(position);

    public void CallAppearEvent() => OnAppear?.Invoke();

    public void CallIconSetEvent(Sprite icon) => OnIconSet?.Invoke(icon);
}

/// <summary>A view that serves any station panel.</summary>
public abstract class GeneralToolPanelView : Initiable<BasePanelModel>;
