namespace Sixfold;

static class DressCollecting
{
    /// <summary>Whether the player has it, or once had.</summary>
    public static bool HasCollected(this GlobalModel player, XmlDress dress) =>
        player.GetEquipDressByID(dress.id) is not null || GlobalModel.GetUser().collection?.Contains(dress.id) == true;

    /// <summary>Its place in the collection. One that was never raised may have none yet.</summary>
    public static CollectInfoVO DressEntry(this GlobalModel player, int id)
    {
        if (player.GetDressCollectByID(id) is not { } entry)
            player.AddDressCollect(entry = new CollectInfoVO { id = id, buff = "" });
        entry.type = ResourceType.Dress;
        return entry;
    }

    /// <summary>What it gives to everybody in the line-up: once for having been there, and more with each collection level.</summary>
    public static IEnumerable<(int Attribute, double Amount)> GainsOf(this GlobalModel player, XmlDress dress)
    {
        var level = player.GetDressCollectByID(dress.id)?.level ?? 0;
        return Read(dress.collect_give, 1).Concat(Read(dress.list_attribute3, level)).GroupBy(static gain => gain.Attribute, static gain => gain.Amount).Select(static same => (same.Key, same.Sum()));
        static IEnumerable<(int Attribute, double Amount)> Read(string gains, int times) => TableText.Rows(gains).Select(gain => ((int)gain[0], gain[1] * times));
    }
}
