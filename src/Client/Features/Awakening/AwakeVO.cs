namespace Sixfold;

/// <summary>A hero after something was done for its awakening.</summary>
[ForScripts]
public sealed class AwakeVO
{
    public ActionResult? actionResult;
    public HeroValue? heroinfo;

    /// <summary>How many tries there were for a skill, and how many earn a choice.</summary>
    public int[]? val;
}
