namespace Sixfold;

/// <summary>A way to grow that the player doesn't use yet.</summary>
[ForScripts]
public sealed class XmlBestrong : IXmlRecord
{
    public int id;
    public string discriminate;
    public int level_limit;

    /// <summary>What is said about it.</summary>
    public string info;
    public string item_info;

    /// <summary>1 to show the things or heroes that it is about.</summary>
    public int show_icon;
    public string logic_info;
    public string module_name;
    public int module_type;
    public int sort;
}
