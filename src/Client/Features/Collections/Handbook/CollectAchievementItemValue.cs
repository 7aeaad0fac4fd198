using System.Globalization;

namespace Sixfold;

/// <summary>A number of active groups, and what it gives.</summary>
[ForScripts]
public sealed class CollectAchievementItemValue
{
    /// <summary>Where everybody begins.</summary>
    internal const string Base = "0:0,0;0,0";

    /// <summary>How many groups are active.</summary>
    public int activityNum;

    /// <summary>"2:1,100;2,16": the number, then attributes with their amounts.</summary>
    public string couple_group;
    public string nextCouple_group;
    public bool isLast;

    internal int Number => NumberOf(couple_group);

    internal bool IsReached => activityNum >= Number;

    internal string Gains => HandbookText.Gains(couple_group[(couple_group.IndexOf(':') + 1)..], "\n");

    /// <summary>How much of the way to the next one is done.</summary>
    internal float Progress => isLast ? 0 : Math.Clamp((float)(activityNum - Number) / (NumberOf(nextCouple_group) - Number), 0, 1);

    static int NumberOf(string group) => int.Parse(group.AsSpan(0, group.IndexOf(':')), CultureInfo.InvariantCulture);
}
