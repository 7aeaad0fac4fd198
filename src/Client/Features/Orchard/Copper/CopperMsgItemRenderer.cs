namespace Sixfold;

[ForScripts]
[OnTemplate("Copper/CopperMsgItemRenderer")]
public sealed class CopperMsgItemRenderer : UIItemRenderer
{
    [Child("InfoLabel")] Label mInfo;
    [Child("DayLabel")] Label mDay;

    protected override void CommitData()
    {
        if (mData is CopperMsgVO entry)
            (mInfo.Text, mDay.Text) = (entry.message, entry.time_str);
    }
}
