namespace Sixfold;

/// <summary>The button of one event. Screens with events of their own make such buttons, too.</summary>
[ForScripts]
public sealed class MoreActivityBtnValue
{
    /// <summary>The page that shows the event.</summary>
    public string moduleName;
    public string activityIcon;
    public string? activityDisableIcon;
    public string activityName;

    /// <summary>1 for the one that is open.</summary>
    public int select;

    /// <summary>1 when something waits behind it.</summary>
    public int status;
    public int id;
    public int remainingTime;
}
