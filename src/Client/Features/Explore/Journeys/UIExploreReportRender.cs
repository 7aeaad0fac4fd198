namespace Sixfold;

[ForScripts]
[OnTemplate("Explore/ExploreReportRender")]
public sealed class UIExploreReportRender : UIItemRenderer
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
        if (Data is ExploreReportValue report)
            ModelManager.GetModel<ReportModel>().DoReport(report.battle_key);
    }

    protected override void CommitData()
    {
        if (Data is not ExploreReportValue report)
            return;
        mTime.Text = $"{DateTimeOffset.FromUnixTimeSeconds(report.btime).ToLocalTime():M月d日 HH:mm}";
        mType.Text = report.etype == boss ? "BOSS战斗" : "玩家抢夺";
        mResult.Picture = report.win == 1 ? "win" : "lose";
        mAttacker.Show(report.ak_hero_id);
        mDefender.Show(report.df_hero_id);
        mNames.Text = $"{Label.LiteralLine(report.ak_name)} 对 {Label.LiteralLine(report.df_name)}";
    }
}
