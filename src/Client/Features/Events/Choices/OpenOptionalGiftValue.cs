namespace Sixfold;

/// <summary>Gifts of which the player chooses.</summary>
[ForScripts]
public sealed class OpenOptionalGiftValue
{
    public ActionResult actionResult;
    public List<ExchangeListValue> listInfo = [];
    public string time_str;
    public int remainingTime;

    /// <summary>Gold to recharge for each.</summary>
    public int ngold;

    /// <summary>How many a day allows.</summary>
    public int maxnum;

    /// <summary>How many can be chosen now.</summary>
    public int tnum;

    /// <summary>How many of today's are used up.</summary>
    public int dnum;
}
