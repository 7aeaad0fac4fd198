/*
 * Makes its three reward cells once in OnStart, hidden, and reuses them for each row of data that
 * Show fills in.
 */
namespace Sixfold;

/// <summary>A caption and up to three rewards.</summary>
[ForScripts]
[OnTemplate("BulletinBoard/BBRewardItemRenderer")]
public sealed class UIBBRewardItemRenderer : Cell<BoardsRewardInfoValue>
{
    const int MostRewards = 3;

    [Child("From/Label")] Label mLabel;
    [Child("From/Grid")] Grid mGrid;

    readonly List<UIGoodsItemRenderer> mArray = [];

    protected override void OnStart()
    {
        for (var i = 0; i < MostRewards; i++)
        {
            var cell = UIGoodsItemRenderer.Make(mGrid.Object);
            cell.Object.Active = false;
            mArray.Add(cell);
        }

        base.OnStart();
    }

    protected override void Show(BoardsRewardInfoValue row)
    {
        mLabel.Text = row.od;
        // The text 1,5,10:2,7,1 gives two rewards. An entry that Parse turns into null is dropped
        // by OfType, and a null text counts as an empty one.
        var rewards = (row.ow ?? "").Split(':').Select(ResourceValue.Parse).OfType<ResourceValue>().ToArray();
        mArray.ShowEach(Array.ConvertAll(rewards, static reward => reward.ToValueByBID()));

        mGrid.Place();
    }
}
