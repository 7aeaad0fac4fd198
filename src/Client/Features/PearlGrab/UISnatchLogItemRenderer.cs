/*
 * Tells a raid in one of three wordings: made by the player's guild, suffered with a loss, or
 * beaten off. The icon with the number of pearls is hidden for a raid that was beaten off, since
 * nothing was taken.
 */
namespace Sixfold;

/// <summary>A raid of the log.</summary>
[ForScripts]
[OnTemplate("GrabPearl/SnatchLogItemRenderer")]
public sealed class UISnatchLogItemRenderer : Cell<GrabLogValue>
{
    [Child("TimeLabel")] Label mTimeLabel;
    [Child("InfoLabel")] Label mInfoLabel;
    [Child("Icon")] Sprite mIcon;
    [Child("Icon/Label")] Label mNumLabel;

    protected override void Show(GrabLogValue raid)
    {
        var time = TimeHelper.GetTime(raid.time);
        mTimeLabel.Text = $"{time.Month}月{time.Day}日{time.Hour}:{time.Minute}:{time.Second}";
        // Null when the table has no such pearl; the sentence then just leaves the name out.
        var pearl = XmlModel.Get<XmlResourceBaseCell>(raid.dragon_type)?.name;
        var (who, guild, isOwn) = (Label.LiteralLine(raid.nickname), Label.LiteralLine(raid.enemy_family_name), raid.fight_side == "ak");
        // In a raid by others, win_flag is the raider's: 1 means that the player's guild lost
        // pearls.
        mInfoLabel.Text = isOwn ? $"[42FF00]本军团成员[FFAE00]{who}[-]向[FFAE00]{guild}[-]军团发起了进攻，成功夺得了[FF00C6]{pearl}[-][-]"
            : raid.win_flag == 1 ? $"[FF0000][FFAE00]{guild}[-]军团的成员[FFAE00]{who}[-]向我们发起了进攻，夺走了[FF00C6]{pearl}[-][-]"
            : $"[00A2FF][FFAE00]{guild}[-]军团的成员[FFAE00]{who}[-]向我们发起了进攻，企图夺走灵珠，但被我们成功击退了！[-]";
        mIcon.Object.Active = isOwn || raid.win_flag == 1;
        mIcon.Picture = GrabPearlModel.PictureOf(raid.dragon_type);
        mNumLabel.Text = $"X{raid.dragon_num}";
    }
}
