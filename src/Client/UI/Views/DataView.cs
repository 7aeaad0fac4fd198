namespace Sixfold;

/// <summary>A view of one record, drawn anew whenever it gets another one.</summary>
[ForScripts]
public abstract class DataView<T> : UIAutoCommitBehaviour where T : class
{
    protected T? mData;

    public T? Data
    {
        get => mData;
        set
        {
            mData = value;
            InvalidNow();
        }
    }
}
