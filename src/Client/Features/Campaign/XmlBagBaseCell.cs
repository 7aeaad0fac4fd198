namespace Sixfold;

/// <summary>A kind of thing.</summary>
[ForScripts]
public sealed class XmlBagBaseCell : IXmlRecord
{
    public int id;

    /// <summary>1 when equal things are counted together.</summary>
    public int stacking;
    public string name;
    public string desc;
}
