namespace Sixfold;

/// <summary>What the keeper of the task board says.</summary>
[ForScripts]
public sealed class XmlGirlTalk : IXmlRecord
{
    public int id;
    public string girl_dialogue;

    /// <summary>How likely it is, beside the others.</summary>
    public int girl_weight;
}
