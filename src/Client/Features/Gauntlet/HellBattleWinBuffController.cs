/*
 * Shows the state of the run above the bonuses in tmp_property, and sends the one that the player
 * takes. A tap goes from the cell through OnChoose to the model's request.
 */
namespace Sixfold;

/// <summary>After every third pass: one of three bonuses, for stars.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleWinBuff")]
public sealed class HellBattleWinBuffController : DataView<HellBattleVO>
{
    [Child("Canvas")] HellBattleStatus mStatus;
    [Child("Grid")] SceneObject mGrid;

    protected override void CommitData()
    {
        if (mData is not { } state)
            return;
        mStatus.Data = state;
        mGrid.ShowEach<HellBattleWinBuffItemRenderer>(state.tmp_property);
        // The cells have to exist before they can be given a handler, so this follows ShowEach.
        foreach (var cell in mGrid.GetBelow<HellBattleWinBuffItemRenderer>())
            cell.eventHandler = OnChoose;
    }

    static void OnChoose(string type, object? data)
    {
        // The request names the bonus by its price in stars.
        if (type == HellBattleWinBuffItemRenderer.ClickBuff && data is HellBattleWinBuffVO bonus)
            ModelManager.GetModel<HellBattleModel>().DoAddCurAttRequest(new ASObject { ["cstar"] = bonus.star });
    }
}
