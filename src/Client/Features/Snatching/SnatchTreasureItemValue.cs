namespace Sixfold;

/// <summary>One treasure that fragments are snatched for.</summary>
[ForScripts]
public sealed class SnatchTreasureItemValue
{
    public int treaid;

    /// <summary>1 for mounts, 2 for books.</summary>
    public int tpye;
    public List<TreasureFragmentValue> frag = [];
    public bool isSelected;

    internal XmlItemTreasure? Row => XmlModel.Get<XmlItemTreasure>(treaid);

    /// <summary>How many treasures the pieces make.</summary>
    internal int Complete => frag.Count > 0 ? (int)frag.Min(static piece => piece.num) : 0;
}
