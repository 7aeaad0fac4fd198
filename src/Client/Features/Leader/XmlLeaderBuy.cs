namespace Sixfold;

/// <summary>What signing up costs the candidate of this number.</summary>
[ForScripts]
public sealed class XmlLeaderBuy : IXmlRecord
{
    public int id;
    public int buy_num;

    /// <summary>In leader's coins.</summary>
    public int need_gold;
}
