namespace Sixfold;

/// <summary>A popup about something of which the server tells anew while it is open.</summary>
public abstract class OrchardPopup<T, TRecord> : SinglePopup<T> where T : OrchardPopup<T, TRecord> where TRecord : class
{
    protected TRecord mData { get; private set; }

    public static void Show(TRecord record)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.mData = record;
        popup.InvalidNow();
    }

    /// <summary>Nothing happens while it is closed.</summary>
    public static void Data(TRecord record)
    {
        if (IsOpen)
            Show(record);
    }
}
