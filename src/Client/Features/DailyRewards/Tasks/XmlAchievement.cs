namespace Sixfold;

/// <summary>A goal in stages.</summary>
[ForScripts]
public sealed class XmlAchievement : IXmlRecord
{
    public int id;
    public string discriminate;
    public int level_limit;
    public string title;

    /// <summary>An N stands for a number of the present stage.</summary>
    public string achievement_info;

    /// <summary>The stages with | between them, each a number or two with _ between them.</summary>
    public string achievement_limit;

    /// <summary>One for each stage.</summary>
    public string reward;
    public string logic_info;
    public string module_name;
    public int module_type;
}
