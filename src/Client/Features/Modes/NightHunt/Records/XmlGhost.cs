namespace Sixfold;

/// <summary>Somebody who is wanted at night.</summary>
[ForScripts]
public sealed class XmlGhost : IXmlRecord
{
    public int id;
    public string name;
    public string ghost_head_icon;
}
