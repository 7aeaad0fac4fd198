/*
 * Shows and changes a guild's banner, kept as four part numbers with commas between them, where
 * the position is the layer. Change checks all parts against the pattern table and the hall's
 * level before it takes gold, so a refusal costs nothing.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>A guild's banner is made of four parts, one over the other.</summary>
[Needs("ArmyGroup")]
static class GuildBanner
{
    const int Layers = 4;
    const int Gold = 100;

    /// <summary>The plainest part of each layer.</summary>
    public static string OfFounders(Tables tables) =>
        string.Join(',', Enumerable.Range(1, Layers).Select(layer => tables.All<XmlPattern>().FirstOrDefault(part => part.part_id == layer)?.id ?? 0));

    [Answers(9, 59)]
    static object Show(Player player)
    {
        var guild = Guilds.Own(player);
        return new { pattern = guild.Banner, can_build = guild.Find(player.Id)!.IsInCharge ? 1 : 0, spend_list = Goods.Make(ResourceType.ResourceBid, MajorType.Gold, Gold) };
    }

    /// <summary>Each part lies in its own layer; 0 leaves one out, but not the cloth.</summary>
    [Answers(9, 60)]
    static void Change(Player player, int pos1, int pos2, int pos3, int pos4)
    {
        var guild = Guilds.Ruled(player);
        int[] parts = [pos1, pos2, pos3, pos4];
        var present = guild.Banner.Split(',');
        foreach (var (index, part) in parts.Index())
        {
            // Only the first layer goes on to the table lookup with 0.
            if (part == 0 && index > 0)
                continue;
            var row = player.World.Tables.Get<XmlPattern>(part);
            if (row.part_id != index + 1)
                throw new Refusal("社徽的各部分放错了位置");
            // A part that is already on the banner may stay, even if the hall's level is too low
            // for it.
            if (row.part_lv > guild.Level && present[index] != $"{part}")
                throw new Refusal($"{row.name}需主楼{row.part_lv}级");
        }

        // Compared as text, because the banner is stored that way.
        if (present.SequenceEqual(parts.Select(static part => $"{part}")))
            throw new Refusal("请先选择新的社徽内容");
        player.Pay(MajorType.Gold, Gold);
        guild.Banner = string.Join(',', parts);
        GuildNews.Write(player.World, guild, player.Id, "换了新的社徽");
    }
}
