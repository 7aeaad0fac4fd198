namespace Sixfold;

/// <summary>What collections cost. Copies count only as long as nobody wears them or has worked on them.</summary>
static class CollectionCost
{
    public static long Owned(ResourceValue cost)
    {
        var player = ModelManager.GetModel<GlobalModel>();
        return cost.bid switch
        {
            ResourceType.EquipBid => player.GetEquipsCountCanCollectById(cost.id),
            ResourceType.TreasureBid => player.GetTreasuresCountCanCollectById(cost.id),
            ResourceType.DressBid => player.GetDressCountCanCollectById(cost.id),
            _ => player.Owned(cost) ?? 0,
        };
    }

    public static bool CanPay(List<ResourceValue> costs) => costs.Count > 0 && costs.TrueForAll(static cost => Owned(cost) >= cost.num);

    /// <summary>The button that pays is grey as long as something is missing.</summary>
    public static void Show(Grid cells, Button pay, List<ResourceValue> costs)
    {
        pay.IsDim = !CanPay(costs);
        cells.Object.ShowEach<UIGoodsNumItemRenderer>(costs.ConvertAll(static cost => new ResourceNumValue { info = cost, num = Owned(cost) }));
        cells.Place();
    }

    /// <summary>Who lacks silver is offered some; whatever else is missing the server names.</summary>
    public static bool HasSilver(List<ResourceValue> costs)
    {
        if (GlobalModel.GetUser().silver >= ResourceValue.SumOf(costs, MajorType.Silver))
            return true;
        ItemAlert.Show(ItemAlert.SILVER, 0);
        return false;
    }
}
