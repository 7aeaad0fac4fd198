namespace Sixfold;

/// <summary>What a hero's attributes were at some moment; no hero has the number 0.</summary>
[ForScripts]
public sealed class AttributeByHtidValue
{
    public int htid;
    public float hp;
    public float damage;
    public float phyDefend;
    public float magDefend;
}
