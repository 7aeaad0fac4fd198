namespace Sixfold;

/// <summary>The week's peaches, or everybody's reputation.</summary>
[ForScripts]
public sealed class GetFactoryTopListValue
{
    public ActionResult actionResult;
    public List<FactoryTopListValue> listvo = [];

    /// <summary>The player's own rank; 0 without one.</summary>
    public int selforder;

    /// <summary>The player's own peaches.</summary>
    public int exp;

    /// <summary>Not sent, like the next one: what was asked for.</summary>
    public int checkRegion;
    public int checkType;
}
