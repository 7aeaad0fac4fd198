/*
 * Prices and raises a guild's buildings. Raise serves both players and leaders in town, and
 * refuses before it changes points or level.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Keys of <see cref="XmlBpBexp"/>.</summary>
public static class GuildBuilding
{
    public const int Hall = FamilyTeachInfoValue.Hall;
    public const int Temple = FamilyTeachInfoValue.Temple;
    public const int Shop = FamilyTeachInfoValue.Shop;
    public const int Activities = FamilyTeachInfoValue.Activities;

    /// <summary>Points for the next level; 0 at the top.</summary>
    public static int Price(Tables tables, Guild guild, int building) => tables.Get<XmlBpBexp>(building).lv.ElementAtOrDefault(guild.LevelOf(building));

    /// <summary>Builds on, or refuses.</summary>
    public static void Raise(World world, Guild guild, int building, int by, int? time = null)
    {
        // The present level is the index of the next price: at level 2 the entry at index 2 pays
        // for level 3, and past the end it is 0.
        var price = Price(world.Tables, guild, building);
        if (price == 0)
            throw new Refusal("已经建到顶了");
        if (guild.Points < price)
            throw new Refusal("军团建设度不足");
        guild.Points -= price;
        var level = ++guild.Buildings[building - Hall];
        GuildNews.Write(world, guild, by, $"把{world.Tables.Get<XmlBpBexp>(building).name}建到了{level}级", time);
    }
}
