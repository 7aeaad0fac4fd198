namespace Sixfold;

/// <summary>What the pages have in common on which a piece or a treasure grows.</summary>
[ForScripts]
public abstract class GrowthPage<T> : UIAutoCommitBehaviour, IGrowthPage where T : class, new()
{
    protected T? mData;

    public virtual object? Data
    {
        get => mData;
        set
        {
            mData = value as T;
            InvalidNow();
        }
    }

    public TypeEventHandler? Handler { get; set; }

    protected static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    protected override void OnStart()
    {
        this.Observe(Player, GlobalEventType.ANSWER_LOST, _ => ShowStored());
        base.OnStart();
    }

    /// <summary>The player's own record of it.</summary>
    protected abstract T? Find(T thing);

    protected void ShowStored()
    {
        if (mData is not null && Find(mData) is { } stored)
            Data = ObjectHelper.Copy(stored);
    }
}
