namespace Sixfold;

/// <summary>For so many lamps that wishes have brought.</summary>
[ForScripts]
public sealed class XmlGodWishDay : IXmlRecord
{
    public int id;
    public int need_num;
    public string reward;
}
