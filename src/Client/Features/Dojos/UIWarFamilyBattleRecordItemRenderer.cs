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
        var days = (TimeHelper.GetTime(TimeHelper.ServerTime).Date - TimeHelper.GetTime(record.mtime).Date).Days;
        mLblTime.Text = $"[00FF00]{(days == 0 ? "今天" : $"{days}天前")}[-] {TimeHelper.GetTime(record.mtime):HH:mm}";
        mLblInfo.Text = Label.Literal(record.content);
    }
}
