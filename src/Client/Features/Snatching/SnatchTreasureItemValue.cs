namespace Sixfold;

/// <summary>One treasure that fragments are snatched for.</summary>
[ForScripts]
public sealed class SnatchTreasureItemValue
{
    public int treaid;
    public int tpye;
    public List<TreasureFragmentValue> frag;
    public bool isSelected;
}
