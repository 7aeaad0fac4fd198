namespace Sixfold;

/// <summary>How the stars of reincarnated heroes look.</summary>
[ForScripts]
public sealed class XmlReincarnation : IXmlRecord
{
    public int id;
    public int floor;
    public int star;
    public int point;
    public int limit;
    public string cost;
    public string add_cli;
    public string add_ser;
    public int skill_op;
}
