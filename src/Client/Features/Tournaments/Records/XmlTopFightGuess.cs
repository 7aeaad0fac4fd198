namespace Sixfold;

/// <summary>A pack with which one backs somebody.</summary>
[ForScripts]
public sealed class XmlTopFightGuess : IXmlRecord
{
    public int id;

    /// <summary>kind,id,count</summary>
    public string cost = "";
    public string get = "";
    public int vip;
    public string name = "";
    public string des = "";
}
