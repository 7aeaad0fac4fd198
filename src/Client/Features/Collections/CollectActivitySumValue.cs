namespace Sixfold;

/// <summary>Something in one of the three collections, as their sums need it.</summary>
[ForScripts]
public sealed class CollectActivitySumValue
{
    public int id;

    /// <summary>"hero", "item" or "treasure".</summary>
    public string type = "";
    public int activate;
    public int level;

    /// <summary>Of heroes: 1 when the player has ever had him.</summary>
    public int is_have;

    internal CollectionEntry? Entry => type == ResourceType.Hero
        ? CollectionEntry.Of(new DaoHengHeroValue { hero_id = id, is_have = is_have, activate = activate })
        : CollectionEntry.Of(new CollectInfoVO { id = id, type = type, level = level, activate = activate });

    internal static CollectActivitySumValue Of(DaoHengHeroValue hero) => new() { id = hero.hero_id, type = ResourceType.Hero, is_have = hero.is_have, activate = hero.activate };

    internal static CollectActivitySumValue Of(CollectInfoVO thing, string type) => new() { id = thing.id, type = type, level = thing.level, activate = thing.activate };
}
