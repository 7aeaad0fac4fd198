namespace Sixfold;

/// <summary>Where the surprises of the hero show stand.</summary>
[ForScripts]
public sealed class HeroShowOnlineVO
{
    public ActionResult actionResult;

    /// <summary>0 waiting, 1 ready, 2 none left today.</summary>
    public int cget;

    /// <summary>Seconds until the next one.</summary>
    public int ctime;
    public List<ResourceValue> awardvo = [];
}
