/*
 * Turns the entries in Data into goods cells, then sizes the background by their lines and places
 * title and buttons by half its height.
 */
namespace Sixfold;

/// <summary>A list of rewards within another screen, which hears when it is to close and closes it.</summary>
[ForScripts]
[OnTemplate("Controls/BoxActivityRewardPopup")]
public class BoxActivityRewardPopup : UIScriptBehaviour
{
    [Child("Popup/Close")] Button mClose;
    [Child("Popup/Confirm")] Button mConfirm;
    [Child("Popup/Title")] Label mTitle;
    [Child("Popup/Background")] Sprite mBackground;
    [Child("Popup/Reward")] Grid mItemGrid;

    public void OnConfirm() => onTrigger?.Invoke("ClosePopup", Data);

    protected override void CommitData()
    {
        if (Data is not List<ResourceValue> entries)
            return;
        RewardCells.Fill(mItemGrid, entries.ConvertAll(static entry => entry.ToValueByBID()));
        mTitle.Text = "恭喜您获得如下奖励：";
        // Five entries make two lines and a height of 470, with the title at 150 and the confirm
        // button at -180; none still count as one line, 340 high.
        var height = RewardCells.LinesOf(entries.Count) * 130 + 210;
        mBackground.Height = height;
        mTitle.Object.Y = height / 2 - 85;
        mClose.Object.Y = height / 2 - 55;
        mConfirm.Object.Y = 55 - height / 2;
    }
}
