/*
 * Shows one pack with its price, contents and button, and reports a press to eventHandler. The
 * button's state depends on SelfGuessData as well as on the row.
 */
namespace Sixfold;

/// <summary>One of the packs, and what it costs.</summary>
[ForScripts]
public sealed class UIStrongestMatchGuessSelectItemRenderer : Cell<XmlTopFightGuess>
{
    [Child("Tittle/TittleLabel")] Label mTitle;
    [Child("Price")] PriceTag mPrice;
    [Child("Canvas/DescLabel")] Label mDesc;
    [Child("Goods")] Grid mGoods;
    [Child("GuessBtn")] Button mGuess;

    /// <summary>
    /// Show reads it, so it has to be set before the row; a later change isn't seen until the row
    /// is drawn again.
    /// </summary>
    public TopFightCheerSelListVO SelfGuessData { get; set; } = new();

    protected override void OnStart()
    {
        mGuess.Clicked.Add(() => eventHandler?.Invoke("StrongestMatchItemGuessSelect", Record));
        mPrice.button = mGuess;
        base.OnStart();
    }

    protected override void Show(XmlTopFightGuess row)
    {
        mTitle.Text = row.name;
        // Only the first cost is shown, and there has to be one.
        mPrice.Show(ResourceValue.ParseAll(row.cost)[0]);
        mDesc.Text = row.des;
        RewardCells.Fill(mGoods, RewardCells.ByKind(ResourceValue.ParseAll(row.get)));
        mGuess.ShowGuess(SelfGuessData.IsPlaced, SelfGuessData.type == row.id, row.vip);
    }
}
