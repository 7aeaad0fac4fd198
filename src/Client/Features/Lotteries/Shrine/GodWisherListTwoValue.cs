namespace Sixfold;

/// <summary>A row of one of the shrine's lists.</summary>
[ForScripts]
public sealed class GodWisherListTwoValue
{
    public int id;

    /// <summary>0 not reached, 1 ready, 2 claimed; of an exchange, how often it is left.</summary>
    public int ged;

    /// <summary>How far it is; of a recharge, how often it is left.</summary>
    public int total;
}
