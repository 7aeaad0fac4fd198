namespace Sixfold;

/// <summary>Everything that is known of another player's line-up.</summary>
[ForScripts]
public sealed class CheckFormationValue
{
    public ActionResult actionResult;

    /// <summary>Who fights; the lord is the first.</summary>
    public List<HeroValue> upform = [];

    public List<HeroValue> parner = [];
    public List<EquipValue> item = [];
    public List<TreasureValue> treasure = [];
    public int fate_level;
    public EquipDressValue? dress;
    public List<GenuineValue> energy = [];
    public List<CheckFormationHeroValue> heroinfo = [];
    public string huid = "";

    /// <summary>Crystals; each names the treasure it is set in.</summary>
    public List<TreasureStoneValue>? itemgem;

    /// <summary>Rune stones; none before they have come.</summary>
    public List<StoneValue>? fushi;

    public CheckFormationCollectionValue? collect;
    public List<TacticsValue>? formList;
}
