namespace Sixfold;

/// <summary>One of the packs, and what it costs.</summary>
[ForScripts]
public sealed class UIStrongestMatchGuessSelectItemRenderer : Cell<XmlTopFightGuess>
{
    [Child("Tittle/TittleLabel")] Label mTitle;
    [Child("GoldNum")] Label mGold;
    [Child("Canvas/DescLabel")] Label mDesc;
    [Child("Goods")] Grid mGoods;
    [Child("GuessBtn")] Button mGuess;

    public TopFightCheerSelListVO SelfGuessData { get; set; } = new();

    protected override void OnStart()
    {
        mGuess.Clicked.Add(() => eventHandler?.Invoke("StrongestMatchItemGuessSelect", Record));
        base.OnStart();
    }

    protected override void Show(XmlTopFightGuess row)
    {
        mTitle.Text = row.name;
        mGold.Text = row.cost.Split(',')[^1];
        mDesc.Text = row.des;
        RewardCells.Fill(mGoods, RewardCells.ByKind(ResourceValue.ParseAll(row.get)));
        mGuess.ShowGuess(SelfGuessData.IsPlaced, SelfGuessData.type == row.id, row.vip);
    }
}
