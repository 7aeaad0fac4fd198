/*
 * Lets the player choose which stone takes over the washed lines of another, and sends the
 * request. CommitData gives the source stone to its description and to the list, which looks for
 * candidates by it. A click on a candidate comes back to EventHandler, which keeps it in
 * mCurSelectItemData and shows it beside the source. OnChange sends the etids of both; OnClose
 * removes the panel and tells its owner.
 */
namespace Sixfold;

/// <summary>Moves the washed lines of a stone to another one without any.</summary>
[ForScripts]
[OnTemplate("Stone/StoneChangeRender")]
public sealed class StoneChangeRender : UIScriptBehaviour
{
    [Child("StoneDescRender")] StoneDescRender mSource;
    [Child("StoneDescRender2")] StoneDescRender mTarget;
    [Child("StoneListRender")] StoneChangeListRender mList;
    [Child("SelectStoneLabel")] SceneObject mSelectStoneLabel;
    [Child("ChangeIconGrid")] SceneObject mChangeIconGrid;
    [Children("ChangeIconGrid")] Sprite[] mChangeIcons = [];
    [Child("Bottom/Change/GoldNum/Label")] Label mGoldNum;

    readonly StoneModel mModel = ModelManager.GetModel<StoneModel>();
    StoneValue? mCurSelectItemData;

    public TypeEventHandler? eventHandler;

    protected override void OnStart()
    {
        mList.eventHandler = EventHandler;
        // Nothing is chosen yet, so the target and the icons stay hidden until the first click on
        // a candidate.
        mTarget.Object.Active = mChangeIconGrid.Active = false;
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not StoneValue source)
            return;
        mSource.Data = mList.Data = source;
        mGoldNum.Text = $"{mModel.GetChangeCost(source)}";
    }

    public void EventHandler(string type, object? data)
    {
        // The pattern also turns away a stone that is selected already, so a second click on it
        // changes nothing.
        if (type != StoneEventType.ON_SELECTED || data is not UIStoneItemRender { Stone: { isSelect: false } stone } cell || mData is not StoneValue source)
            return;
        // The mark lives in the stone's record, so the earlier one is cleared there first and its
        // cell is then updated through the list.
        mCurSelectItemData?.isSelect = false;
        mList.SelectStoneData(mCurSelectItemData);
        cell.IsSelect = true;
        mCurSelectItemData = stone;
        mTarget.Data = stone;
        mTarget.Object.Active = mChangeIconGrid.Active = true;
        mSelectStoneLabel.Active = false;
        // The other stone has no lower level.
        var lines = StoneRules.OpenLines(source.level);
        // With two open lines the first two icons show "change" and the rest "no_change".
        for (var i = 0; i < mChangeIcons.Length; i++)
            mChangeIcons[i].Picture = i < lines ? "change" : "no_change";
    }

    public void OnChange()
    {
        // A missing target is reported before a source without open lines; the request goes out
        // only when both checks are passed.
        if (mCurSelectItemData is not { } target || mData is not StoneValue source)
            LabelAlert.Show("请选择需要转换的符石");
        else if (StoneRules.OpenLines(source.level) == 0)
            LabelAlert.Show("无法转换，有符石未解锁属性");
        else
            mModel.DoChangeStonePropery(source.etid, target.etid);
    }

    public void OnClose()
    {
        Object.Destroy();
        eventHandler?.Invoke(StoneEventType.CLOSE_STONE_SELECT, null);
    }
}
