namespace Sixfold;

/// <summary>One attribute of a tactic, beside that of the one in use.</summary>
[ForScripts]
public sealed class TacticsAttributeValue
{
    public int type;
    public long value;
    public int cu = 1;

    /// <summary>Above 0 it would rise, below 0 it would fall.</summary>
    public int change;

    public void Copy(TacticsAttributeValue val) => (type, value, cu, change) = (val.type, val.value, val.cu, val.change);
}
