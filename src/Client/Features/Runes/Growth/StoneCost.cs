namespace Sixfold;

/// <summary>What washing costs, beside a button: silver and paper, or gold.</summary>
public sealed class StoneCost : Component
{
    const int lastForSilver = 3;

    [Child("SlverNum/Label")] Label mSilver;
    [Child("BoardNum/Label")] Label mBoard;
    [Child("GoldNum/Label")] Label mGold;

    /// <summary>That of one way to wash; the later ones are for gold.</summary>
    public void Show(XmlFushiWish? way) => Show(ModelManager.GetModel<StoneModel>().GetWashCost(way, way?.id > lastForSilver));

    /// <param name="cost">Gold alone, or silver and paper.</param>
    public void Show(params ReadOnlySpan<int> cost)
    {
        var isGold = cost.Length == 1;
        mSilver.Object.Parent!.Active = mBoard.Object.Parent!.Active = cost.Length == 2;
        mGold.Object.Parent!.Active = isGold;
        if (isGold)
            mGold.Text = $"{cost[0]}";
        else if (cost.Length == 2)
            (mSilver.Text, mBoard.Text) = (StringHelper.Short(cost[0]), $"{cost[1]}");
    }
}
