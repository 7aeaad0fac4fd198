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
    [Child("Defender")] HeroHead mDefender;
    [Child("Names")] Label mNames;

    public void OnCheck()
    {
        if (Record is { } report)
            ModelManager.GetModel<ReportModel>().DoReport(report.battle_key);
    }

    protected override void Show(ExploreReportValue report)
    {
        mTime.Text = $"{DateTimeOffset.FromUnixTimeSeconds(report.btime).ToLocalTime():M月d日 HH:mm}";
        mType.Text = report.etype == boss ? "BOSS战斗" : "玩家抢夺";
        mResult.Picture = report.win == 1 ? "win" : "lose";
        mAttacker.Show(report.ak_hero_id);
        mDefender.Show(report.df_hero_id);
        mNames.Text = $"{Label.LiteralLine(report.ak_name)} 对 {Label.LiteralLine(report.df_name)}";
    }
}
