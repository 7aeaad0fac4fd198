namespace Sixfold;

/// <summary>What may stay under the root of all screens when the tutorial clears the way home. All else goes.</summary>
[ForScripts]
public sealed class XmlGuideClean : IXmlRecord
{
    public string id;

    /// <summary>2 is only hidden.</summary>
    public int type;
}
