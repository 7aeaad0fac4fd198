namespace Sixfold;

/// <summary>A page that scripts can also open by itself, as a popup.</summary>
[ForScripts]
public abstract class TreasurePopupPage : TreasurePage
{
    public TreasureValue? TreasureValue
    {
        get => mData;
        set => Data = value;
    }

    public EventHandler? CloseHandler { private get; set; }

    /// <summary>Begins anew with that treasure.</summary>
    public virtual void Reset(TreasureValue value) => Data = value;

    public void Open() => PopupManager.AddPopup(Object);

    public void Close()
    {
        var handler = CloseHandler;
        CloseHandler = null;
        PopupManager.RemovePopup(Object);
        handler?.Invoke(null);
    }
}
