namespace Sixfold;

/// <summary>A task of the day.</summary>
[ForScripts]
public sealed class XmlEveryday : IXmlRecord
{
    public int id;
    public string discriminate;
    public int level_limit;
    public string mission_info;

    /// <summary>How often it has to be done.</summary>
    public int mission_limit;

    /// <summary>Points.</summary>
    public int main_reward;

    /// <summary>1 to show what it brings besides them.</summary>
    public int show_minor;
    public string minor_reward;

    /// <summary>The deeds that count.</summary>
    public string logic_info;
    public string module_name;
    public int module_type;
}
