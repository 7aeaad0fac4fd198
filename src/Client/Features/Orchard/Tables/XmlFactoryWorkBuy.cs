namespace Sixfold;

/// <summary>What a quick batch of the furnace brings.</summary>
[ForScripts]
public sealed class XmlFactoryWorkBuy : IXmlRecord
{
    /// <summary>The furnace's level.</summary>
    public int lv;
    public int get_vgold;
}
