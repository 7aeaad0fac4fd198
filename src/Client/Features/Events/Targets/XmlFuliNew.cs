namespace Sixfold;

/// <summary>What a goal is about.</summary>
[ForScripts]
public sealed class XmlFuliNew : IXmlRecord
{
    public int id;
    public string mission_title;
    public string mission_des;

    /// <summary>The words before and after the number.</summary>
    public string mission_target;
}
