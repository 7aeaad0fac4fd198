/*
 * Offers the bonus earned by yesterday's stars as four cells, which share one percentage and
 * differ in the attribute it goes to. A click comes back from the cell through eventHandler to
 * OnChoose, which sends the choice by HellBattleModel.
 */
namespace Sixfold;

/// <summary>Before a run: yesterday's stars make the heroes stronger in one of four ways.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleBuffPanel")]
public sealed class HellBattleBuffController : DataView<HellBattleLastProperty>
{
    const int ways = 4;

    [Child("Canvas/LabelDesc")] Label mLblDesc;
    [Child("Canvas/LabelBuff")] Label mLblBuff;
    [Child("Grid")] SceneObject mGrid;

    protected override void CommitData()
    {
        if (mData is not { } yesterday)
            return;
        mLblDesc.Text = $"您昨日过关斩将的得星数为：[ffff00]{yesterday.total_star}[-]";
        mLblBuff.Text = $"[f8e406]获得临时属性加成为：[01fd30]{yesterday.add_percent}%";
        // The types run from 0 to 3, because the cell uses them as an index into its attributes.
        mGrid.ShowEach<HellBattleBuffItemRenderer>(Enumerable.Range(0, ways).Select(way => new HellBattleProperty { type = way, value = yesterday.add_percent }).ToArray());
        // Handlers are set after the cells are filled, so those that now stand in the grid have
        // one.
        foreach (var cell in mGrid.GetBelow<HellBattleBuffItemRenderer>())
            cell.eventHandler = OnChoose;
    }

    static void OnChoose(string type, object? data)
    {
        // The request counts the ways from 1: the first cell has type 0 and sends type_id 1.
        if (type == HellBattleBuffItemRenderer.ClickBuff && data is HellBattleProperty choice)
            ModelManager.GetModel<HellBattleModel>().DoChooseYesterdayAttRequest(new ASObject { ["type_id"] = choice.type + 1 });
    }
}
