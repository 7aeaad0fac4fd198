namespace Sixfold;

/// <summary>A tactic in the list of all, with a lock until it is composed.</summary>
[ForScripts]
[OnTemplate("Tactics/TacticsCatalogIconRender")]
public sealed class UITacticsCatalogIconRender : UITacticsIconRender
{
    [Child("Locker")] Sprite mLocker;

    protected override void CommitData()
    {
        mLocker.Object.Active = mData is TacticsValue { combine: 0 };
        base.CommitData();
    }
}
