namespace Sixfold;

/// <summary>How far the player is on the way to the next reward.</summary>
[ForScripts]
public sealed class PresentsValue
{
    public ActionResult actionResult;
    public string aname;

    /// <summary>From when to when.</summary>
    public string time_str;
    public string desc;
    public int count;
    public int next_count;
    public List<ResourceValue> can_get_reward = [];
}
