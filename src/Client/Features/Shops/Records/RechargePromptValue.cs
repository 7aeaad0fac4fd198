namespace Sixfold;

/// <summary>The server's word that a payment went through.</summary>
[ForScripts]
public sealed class RechargePromptValue
{
    public string type = "";
    public string msg = "";
    public int userId;

    /// <summary>Price of the offer that was bought.</summary>
    public int ret;

    /// <summary>What was paid.</summary>
    public int payvalue;
}
