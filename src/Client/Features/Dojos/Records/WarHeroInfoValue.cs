namespace Sixfold;

/// <summary>A dojo from within: who can be fought, and how the guilds stand.</summary>
[ForScripts]
public sealed class WarHeroInfoValue
{
    public ActionResult? actionResult;
    public List<HeroInfoValue> heroInfo = [];
    public SelfInfoValue selfInfo = new();
}
