namespace Sixfold;

/// <summary>One goods of the merchant.</summary>
[ForScripts]
public sealed class SecretStoreItemValue
{
    public int bid;
    public string ctype = "";
    public int id;

    /// <summary>Its place, which names its price.</summary>
    public int sid;
    public int num;

    /// <summary>1 once it is bought.</summary>
    public int has;

    /// <summary>The hero it belongs to is one of the partners.</summary>
    public bool isPartner;

    /// <summary>The hero it belongs to stands in the line-up.</summary>
    public bool isOnline;
}
