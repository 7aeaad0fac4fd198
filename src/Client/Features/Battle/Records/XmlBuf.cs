namespace Sixfold;

/// <summary>A state that a fight leaves on a card.</summary>
[ForScripts]
public sealed class XmlBuf : IXmlRecord
{
    public int id;
    public string name;
    public string info;

    /// <summary>"1" tints the card cyan, "2" green; "effect,x,y" plays an effect on it.</summary>
    public string buf_icon_id;
}
