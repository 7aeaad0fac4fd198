namespace Sixfold;

/// <summary>A gift for so many beaten stages, and the better one that gold buys.</summary>
[ForScripts]
public sealed class XmlCollectStar : IXmlRecord
{
    public int id;

    /// <summary>Both names, with a comma.</summary>
    public string casename;
    public int star_need;
    public int upgrad_can;
    public string reward1;
    public string reward2;
    public int upgrad_type;
    public int upgrad_price;
    public string reward_qua;
}
