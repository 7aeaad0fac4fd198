namespace Sixfold;

/// <summary>A place on the map.</summary>
[ForScripts]
public sealed class AttributeRouteVO
{
    /// <summary>Key of <see cref="XmlAttributegameRoute"/>.</summary>
    public int id;

    /// <summary>0 when nothing is left to do there; of an altar, the blessings that are left.</summary>
    public int type;

    /// <summary>Not 0 once one can go there.</summary>
    public int flag;

    /// <summary>0 when the player has been there.</summary>
    public int next;
}
