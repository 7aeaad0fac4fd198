namespace Sixfold;

/// <summary>For gold that was recharged during the event.</summary>
[ForScripts]
public sealed class XmlGodWishRecharge : IXmlRecord
{
    public int id;
    public string name;

    /// <summary>How much.</summary>
    public string recharge_id;
    public string reward;
}
