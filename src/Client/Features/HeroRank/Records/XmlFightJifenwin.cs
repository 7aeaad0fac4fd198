namespace Sixfold;

/// <summary>What a number of wins a day brings.</summary>
[ForScripts]
public sealed class XmlFightJifenwin : IXmlRecord
{
    public int id;
    public string reward = "";
}
