namespace Sixfold;

/// <summary>While the boss is away: who struck it down, and when it comes again.</summary>
[ForScripts]
public sealed class BossBattleTimeKiller : DataView<BossBattleVO>
{
    [Child("Killer")] public Label lblKiller;
    [Child("Time")] public Label lblTime;
    [Child("NextTime")] Countdown mNextTime;

    protected override void CommitData()
    {
        if (mData is null)
            return;
        lblKiller.Text = $"上轮击杀：{Label.LiteralLine(mData.last_win_name.kname)}";
        lblTime.Text = $"开启时间：{mData.time_list}";
    }

    public void Begin(int seconds, Action over) => mNextTime.Begin(seconds, "下次开启时间：{0}", over);
}
