/*
 * Shows a prize's icon and name, and on a click passes its record to eventHandler, which the wheel
 * forwards through its own onTrigger.
 */
namespace Sixfold;

/// <summary>A prize on the wheel.</summary>
[ForScripts]
[OnTemplate("TreasureStone/GambleRewardRender")]
public sealed class UIGambleRewardRender : Cell<XmlGemReward>
{
    [Child("Icon")] Sprite mIcon;
    [Child("Name")] Label mName;

    protected override void Show(XmlGemReward prize)
    {
        mIcon.Picture = prize.icon;
        mName.Text = prize.name;
    }

    protected override void OnClick() => eventHandler?.Invoke(TreasureStoneEventType.CLICK_GAMBLE_REWARD, Record);
}
