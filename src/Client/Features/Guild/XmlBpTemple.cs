namespace Sixfold;

/// <summary>What worship in a guild's temple brings.</summary>
[ForScripts]
public sealed class XmlBpTemple : IXmlRecord
{
    /// <summary>The temple's; it begins with 0.</summary>
    public int temple_lv;
    public string temple_reward = "";

    /// <summary>What it costs of one's contribution.</summary>
    public int gx_cost;
}
