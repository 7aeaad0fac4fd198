namespace Sixfold;

/// <summary>What <see cref="ActivityModel"/> and the hub's cells tell.</summary>
[ForScripts]
public static class ActivityEventType
{
    public const string ACTIVITY_DIAMOND = "activityDiamond";
    public const string ACTIVITY_DIAMOND_TO_CHART = "activityDiamondToChart";
    public const string OFFERS = "offers";
    public const string CLICK = "Click";
}
