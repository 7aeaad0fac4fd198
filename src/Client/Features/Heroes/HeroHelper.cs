namespace Sixfold;

/// <summary>
/// The attributes of heroes. All sources add to one map from <see cref="AttributeId"/> to amount, and the sum is kept until one of them changes.
/// </summary>
[ForScripts]
public static partial class HeroHelper
{
    /// <summary>Set by scripts: gets the hero; the table it returns is added.</summary>
    [FromScripts("herohelper.calculateattribute")] public static ScriptFunction? onCalculate;

    static readonly Dictionary<int, AttributeValue> mAttributeCache = [];
    static bool mUpdating;

    static HeroAttributes Attributes => new(new StoreHoldings(Store), XmlModel.GetInstance(), AttributeScripts.Instance);

    /// <summary>The record is everybody's until a source changes, and keeps its values then: nobody writes to it.</summary>
    public static AttributeValue CalculateAttribute(HeroValue hero)
    {
        // Without an id it is nobody's hero, only a picture of one; another player's may have the id of an own one.
        if (hero.htid == 0 || hero.isCheckOthers)
            return Attributes.Sum(hero);
        if (!mAttributeCache.TryGetValue(hero.htid, out var known))
            mAttributeCache[hero.htid] = known = Attributes.Sum(hero);
        return known;
    }

    /// <summary>Nothing but zeros for a hero that the player does not own.</summary>
    public static AttributeValue CalculateAttribute(int htid) => Store.GetHeroByTID(htid) is { } hero ? CalculateAttribute(hero) : new AttributeValue();

    /// <summary>Adds what a script's table says, also for attributes that the map lacks.</summary>
    public static void AddLuaAttributeForNumericMap(ScriptTable table, Dictionary<int, float> numericMap) => AttributeScripts.Add(table, numericMap);

    /// <summary>Drops what is kept of one hero. Half a second after the first such change the battle power is asked for.</summary>
    public static void InvalidateAttributeCache(int htid)
    {
        if (!mUpdating)
        {
            mUpdating = true;
            UpdateManager.GetInstance().DelayCall(UpdatePower, 0.5f);
        }

        mAttributeCache.Remove(htid);
    }

    /// <summary>Drops what is kept of everybody: what makes the whole line-up stronger reaches its partners, too, and some of it the bench.</summary>
    public static void InvalidateLineupHeroAttrbuteCache()
    {
        foreach (var hero in Store.GetLineupHeroes())
            InvalidateAttributeCache(hero.htid);
        mAttributeCache.Clear();
    }

    public static void InvalidateCache()
    {
        mUpdating = false;
        mAttributeCache.Clear();
    }

    static void UpdatePower()
    {
        mUpdating = false;
        Store.DoUpdatePower();
    }
}
