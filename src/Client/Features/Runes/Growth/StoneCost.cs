namespace Sixfold;

/// <summary>What washing costs, on the button that pays for it: silver and paper, or gold. That button is grey while the player has less, and still answers.</summary>
public sealed class StoneCost : Component
{
    const int lastForSilver = 3;

    [Child("SlverNum/Label")] Label mSilver;
    [Child("BoardNum/Label")] Label mBoard;
    [Child("GoldNum/Label")] Label mGold;

    List<ResourceValue> mCosts = [];

    /// <summary>That of one way to wash; the later ones are for gold.</summary>
    public void Show(XmlFushiWish? way) => Show(ModelManager.GetModel<StoneModel>().GetWashCost(way, way?.id > lastForSilver));

    /// <param name="cost">Gold alone, or silver and paper.</param>
    public void Show(params ReadOnlySpan<int> cost)
    {
        mCosts = cost switch
        {
            [var gold] => [ResourceValue.Gold(gold)],
            [var silver, var paper] => [ResourceValue.Silver(silver), new() { bid = ResourceType.DirectBid, id = StoneRules.Paper, num = paper }],
            _ => [],
        };
        Write();
    }

    protected override void OnStart()
    {
        var player = ModelManager.GetModel<GlobalModel>();
        this.Observe(player, GlobalEventType.UPDATE_USER_AFTER, _ => Write());
        this.Observe(player, GlobalEventType.UPDATE_DIRECT, _ => Write());
    }

    void Write()
    {
        Write(mGold, mCosts.Count == 1 ? mCosts[0] : null);
        Write(mSilver, mCosts.Count == 2 ? mCosts[0] : null);
        Write(mBoard, mCosts.Count == 2 ? mCosts[1] : null);
        Object.Parent!.Get<Button>()!.IsDim = !mCosts.TrueForAll(CostText.CanPay);
    }

    static void Write(Label label, ResourceValue? cost)
    {
        label.Object.Parent!.Active = cost is not null;
        if (cost is not null)
            label.Text = (CostText.CanPay(cost) ? "" : CostText.Red) + StringHelper.Short(cost.num);
    }
}
