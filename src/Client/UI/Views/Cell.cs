namespace Sixfold;

/// <summary>A cell for one kind of record. Without one it stays as it is.</summary>
public abstract class Cell<T> : UIItemRenderer
{
    /// <summary>What it shows now.</summary>
    protected T? Record => mData is T record ? record : default;

    /// <summary>Redraws every widget.</summary>
    protected abstract void Show(T record);

    protected sealed override void CommitData()
    {
        if (mData is T record)
            Show(record);
    }
}
