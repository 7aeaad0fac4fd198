/*
 * Draws one prize cell of the cup table from a CupPlayValue. IsWon reads the present Data, so the
 * canvas has to set Data before it asks which cells are won.
 */
namespace Sixfold;

/// <summary>A prize on the table, with a mark when it was won.</summary>
[ForScripts]
[OnTemplate("CupPlay/CupPlayGood")]
public sealed class CupPlayGoodItemRenderer : UIItemRenderer
{
    [Child("Get")] SceneObject mGet;
    [Child("Item")] UIGoodsItemRenderer mItem;

    [NotForScripts]
    public bool IsWon => Data is CupPlayValue { get: 1 };

    protected override void OnStart()
    {
        mItem.eventHandler = UIGoodsItemRenderer.ShowTapped;
        base.OnStart();
    }

    protected override void CommitData()
    {
        mGet.Active = IsWon;
        if (Data is CupPlayValue prize)
            mItem.Data = RewardCells.ByKind(prize.Prize);
    }
}
