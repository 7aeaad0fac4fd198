/*
 * Writes the message of one log entry and its ready-worded time into the row's two labels.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("Copper/CopperMsgItemRenderer")]
public sealed class CopperMsgItemRenderer : Cell<CopperMsgVO>
{
    [Child("InfoLabel")] Label mInfo;
    [Child("DayLabel")] Label mDay;

    protected override void Show(CopperMsgVO entry) => (mInfo.Text, mDay.Text) = (entry.message, entry.time_str);
}
