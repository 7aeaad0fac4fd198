namespace Sixfold.LocalServer;

/// <summary>Everything one player owns, in the records that the client receives.</summary>
public sealed class Things
{
    /// <summary>The last number given to a thing.</summary>
    public int LastNumber;

    public List<HeroValue> Heroes = [];
    public List<HeroDebrisValue> HeroDebris = [];
    public List<EquipValue> Equips = [];
    public List<EquipFragmentValue> EquipFragments = [];
    public List<EquipDressValue> Dresses = [];
    public List<DirectValue> Directs = [];
    public List<TreasureValue> Treasures = [];
    public List<TreasureFragmentValue> TreasureFragments = [];
    public List<TreasureStoneValue> TreasureStones = [];
    public List<GenuineValue> Genuines = [];
    public List<StoneValue> Stones = [];
    public List<AwakeBagValue> AwakeEquips = [];
    public List<TacticsValue> Tactics = [];
    public List<TacticsFragmentValue> TacticsFragments = [];

    /// <summary>The affection of hero templates.</summary>
    public List<DaoHengHeroValue> DaohengHeroes = [];

    // What has been activated in the collections.
    public List<CollectInfoVO> EquipCollect = [];
    public List<CollectInfoVO> TreasuresCollect = [];
    public List<CollectInfoVO> DressCollect = [];
    public List<HandbookAttributesDataValue> HandbookAttributes = [];

    /// <summary>Learned talents of the player's own hero.</summary>
    public List<NatureSkillValue> Talents = [];

    /// <summary>By kind the ids of all things that the player ever owned.</summary>
    public Dictionary<int, SortedSet<int>> EverOwned = [];

    /// <summary>Resources that are no field of the player's record, by id.</summary>
    public Dictionary<int, long> Resources = [];
}
