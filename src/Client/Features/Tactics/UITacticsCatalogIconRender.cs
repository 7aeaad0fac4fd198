namespace Sixfold;

/// <summary>A tactic in the list of all, with a lock until it is composed.</summary>
[ForScripts]
[OnTemplate("Tactics/TacticsCatalogIconRender")]
public sealed class UITacticsCatalogIconRender : UITacticsIconRender
{
    [Child("Locker")] Sprite mLocker;

    protected override void Show(TacticsValue tactics)
    {
        mLocker.Object.Active = tactics.combine == 0;
        base.Show(tactics);
    }
}
