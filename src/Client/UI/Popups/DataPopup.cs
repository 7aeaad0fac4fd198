namespace Sixfold;

/// <summary>A popup of which there is one at a time, drawn anew whenever it gets another record.</summary>
[ForScripts]
public abstract class DataPopup<T, TData> : SinglePopup<T> where T : DataPopup<T, TData> where TData : class
{
    protected TData mData;

    public TData Data
    {
        get => mData;
        set
        {
            mData = value;
            InvalidNow();
        }
    }

    public static void Show(TData data)
    {
        if (OpenOne() is { } popup)
            popup.Data = data;
    }
}
