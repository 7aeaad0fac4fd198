/*
 * Shows the stones through the base chooser and hands the player's wish to upgrade, wash or break
 * down on to whoever has set eventHandler.
 */
namespace Sixfold;

/// <summary>All stones that nobody wears, and the ways from there to where they are worked on.</summary>
[ForScripts]
[OnTemplate("Stone/StoneWarehouseRender")]
public sealed class StoneWarehouseController : StoneChooser
{
    const string empty = "您的仓库还没有符石";

    public TypeEventHandler? eventHandler;

    protected override TypeEventHandler? Host => eventHandler;

    protected override void OnStart()
    {
        mList.mIsDiplaySuit = true;
        base.OnStart();
    }

    protected override void CommitData() => mList.InvalidNow();

    public void OnUpgrade() => LeaveWithStone(StoneEventType.SHOW_UPGRADE, empty);

    public void OnDecom() => Leave(StoneEventType.SHOW_DECOM);

    public void OnWash()
    {
        // With need_lv 10, a chosen stone of level 9 gets the alert and one of level 10 goes on.
        // Without a choice or a table row the check is skipped.
        if (mCurSelectItemData is { } stone && XmlModel.Get<XmlFushi>(stone.item_id)?.need_lv is { } needed && stone.level < needed)
            LabelAlert.Show($"符石洗练需要该符石已强化至{needed}级以上");
        else
            LeaveWithStone(StoneEventType.SHOW_WASH, empty);
    }
}
