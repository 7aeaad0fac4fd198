namespace Sixfold;

/// <summary>What everybody gets once so many have recharged.</summary>
[ForScripts]
public sealed class XmlAllCharge : IXmlRecord
{
    public int id;
    public int done_limit;

    /// <summary>"1_0" for everybody; otherwise what the player has to recharge, "2_2" for anything.</summary>
    public string get_limit;
    public string reward;
}
