namespace Sixfold;

/// <summary>Base of models that know how far it is to the next reward.</summary>
[ForScripts]
public abstract class PresentsModel() : RemoteModel(24)
{
    /// <summary>The rewards as they were last handed out.</summary>
    public ListCollection? presentsRewardCollection;

    protected abstract PresentsValue? Presents { get; }

    /// <summary>The next rewards as a new list. Whoever shows the one before sees it emptied.</summary>
    public ListCollection GetPresentsRewardCollection()
    {
        presentsRewardCollection?.Clear();
        return presentsRewardCollection = new ListCollection(Presents?.can_get_reward ?? []);
    }
}
