/*
 * Draws one fight of the report list: its time, kind, result and both fighters, who share one
 * drawing method. The check button passes the report to the list's handler.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("Explore/ExploreReportRender")]
public sealed class UIExploreReportRender : Cell<ExploreReportValue>
{
    const int boss = 3;

    [Child("Time")] Label mTime;
    [Child("Type")] Label mType;
    [Child("Result")] Sprite mResult;
    [Child("Attacker")] HeroHead mAttacker;
    [Child("Attacker/Name")] Label mAttackerName;
    [Child("Defender")] HeroHead mDefender;
    [Child("Defender/Name")] Label mDefenderName;

    public void OnCheck() => eventHandler?.Invoke(ExploreEventType.DO_CHECK_REPORT, Record);

    protected override void Show(ExploreReportValue report)
    {
        mTime.Text = $"发生于{TimeHelper.GetTime(report.btime):HH:mm:ss}";
        // An etype other than 3 reads as a robbery by a player, just as a win other than 1 reads
        // as lost.
        mType.Text = report.etype == boss ? "BOSS战斗" : "玩家抢夺";
        mResult.Picture = report.win == 1 ? "win" : "lose";
        ShowFighter(mAttacker, mAttackerName, report.ak_hero_id, report.ak_name);
        ShowFighter(mDefender, mDefenderName, report.df_hero_id, report.df_name);
    }

    static void ShowFighter(HeroHead head, Label label, int heroId, string name)
    {
        // An id without a row gives null here, and the name is then written with quality 0.
        var hero = XmlModel.Get<XmlHero>(heroId);
        head.Show(hero);
        label.WriteName(Label.LiteralLine(name), hero?.quality ?? 0);
    }
}
