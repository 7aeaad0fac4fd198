namespace Sixfold;

/// <summary>One treasure, with the crystals that are set in it.</summary>
[ForScripts]
public sealed class TreasureValue
{
    public int etid;
    public int item_id;
    public long num;
    public int level;
    public int hero_id;
    public int refine;
    public int exp;
    public int major_type;
    public int hpos;
    public bool isNew;
    public List<TreasureStoneValue> listStone = [];
    public int evolve_exp;
    public int evolve_lv;

    /// <summary>Whether it is as it was found, and in the bag.</summary>
    public bool IsUntouched() => (hpos, level, refine, evolve_exp, evolve_lv) == default;
}
