namespace Sixfold;

/// <summary>One treasure crystal: set in socket <see cref="position"/> of the treasure <see cref="hpos"/>, or loose.</summary>
[ForScripts]
public sealed class TreasureStoneValue
{
    public int etid;
    public int item_id;
    public int major_type;
    public long num;
    public int hpos;
    public int position;
    public bool isGamble;

    public void UpdateValue(TreasureStoneValue other)
    {
        etid = other.etid;
        item_id = other.item_id;
        major_type = other.major_type;
        num = other.num;
        hpos = other.hpos;
        position = other.position;
    }
}
