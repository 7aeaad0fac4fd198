namespace Sixfold;

/// <summary>What <see cref="GuideModel"/> tells.</summary>
[ForScripts]
public static class GuideEventType
{
    /// <summary>Whoever raises it runs the next step.</summary>
    public const string EXECUTE_ACTION = "ExecuteAction";

    /// <summary>Whoever raises it ends the guide.</summary>
    public const string DESTROY_GUIDE = "DestroyGuide";
    public const string GUIDE_HIDE_OPEN_POPUP = "GuideHideOpenPopup";
}
