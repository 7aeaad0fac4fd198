namespace Sixfold;

/// <summary>Something that happened to the player in the dojos.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilyBattleRecordItemRender")]
public sealed class UIWarFamilyBattleRecordItemRenderer : Cell<WarBattleRecordValue>
{
    [Child("Time")] Label mLblTime;
    [Child("Info")] Label mLblInfo;

    protected override void Show(WarBattleRecordValue record)
    {
        var (now, time) = (TimeHelper.GetTime(TimeHelper.ServerTime), TimeHelper.GetTime(record.mtime));
        mLblTime.Text = $"[00FF00]{(now.Date == time.Date ? "今天" : GetDiffDays(now, time))}[-] {time:HH:mm}";
        mLblInfo.Text = record.content;
    }

    /// <summary>Whole days between two moments, whichever comes first.</summary>
    public static string GetDiffDays(DateTime bDate, DateTime eDate) => $"{Math.Abs((eDate - bDate).Days)}天前";
}
