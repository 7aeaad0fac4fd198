namespace Sixfold;

/// <summary>Marks collection entries that can be raised.</summary>
[ForScripts]
public static class EquipBuffRedDot
{
    public static void SetEquipBuffRedDot(int id) => Mark(ModelManager.GetModel<GlobalModel>().GetEquipCollectByID(id), CollectionEntry.OfEquip);

    public static void SetTreasureBuffRedDot(int id) => Mark(ModelManager.GetModel<GlobalModel>().GetTreasuresCollectByID(id), CollectionEntry.OfTreasure);

    static void Mark(CollectInfoVO? entry, Func<CollectInfoVO, CollectionEntry?> read) =>
        entry?.redDot = entry.activate == 2 && read(entry) is { } raised && raised.Level < raised.Top && CollectionCost.CanPay(raised.NextPrice) ? 1 : 0;

    [Hears]
    static void OnEquip(Change<EquipValue> change) => SetEquipBuffRedDot(change.Thing.item_id);

    [Hears]
    static void OnTreasure(Change<TreasureValue> change) => SetTreasureBuffRedDot(change.Thing.item_id);

    [Hears]
    static void OnListed(Listed listed)
    {
        var player = ModelManager.GetModel<GlobalModel>();
        if (listed.List == player.EquipCollect)
            player.EquipCollect.ForEach(static entry => SetEquipBuffRedDot(entry.id));
        else if (listed.List == player.TreasuresCollect)
            player.TreasuresCollect.ForEach(static entry => SetTreasureBuffRedDot(entry.id));
    }
}
