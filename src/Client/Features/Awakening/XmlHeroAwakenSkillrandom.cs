namespace Sixfold;

/// <summary>What can awaken in one of a hero's four places.</summary>
[ForScripts]
public sealed class XmlHeroAwakenSkillrandom : IXmlRecord
{
    /// <summary>The place.</summary>
    public int id;

    /// <summary>What another try costs.</summary>
    public string clear_awaken_spend;

    /// <summary>Skills, each with how often it comes.</summary>
    public string awaken_spend;
}
