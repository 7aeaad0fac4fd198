namespace Sixfold;

/// <summary>The attributes that screens show.</summary>
[ForScripts]
public sealed class AttributeValue
{
    public float hp;
    public float damage;
    public float phyDefend;
    public float magDefend;
}
