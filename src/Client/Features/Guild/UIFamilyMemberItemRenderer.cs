/*
 * Shows one member of the guild, and marks the player's own row with another background, his
 * remaining contribution and another button text. The button sends the same event for everybody,
 * with the member's record, so the listener has to tell the two cases apart.
 */
namespace Sixfold;

/// <summary>A member of the guild.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/FamilyMemberItemRenderer")]
public sealed class UIFamilyMemberItemRenderer : Cell<FamilyMemberInfoValue>
{
    [Child] Sprite mBackground;
    [Child("Person")] Person mPerson;
    [Child("Place")] Label mPlace;
    [Child("Online")] Label mOnline;
    [Child("Given")] Label mGiven;
    [Child("Status")] Label mStatus;
    [Child("Affairs")] Button mAffairs;

    protected override void Show(FamilyMemberInfoValue member)
    {
        var isSelf = member.user_id == GlobalModel.GetUser().id;
        mBackground.Picture = isSelf ? "row_chosen" : "row";
        mPerson.Show(member.hero_id, member.nickname, member.level, member.btscore);
        mPerson.Badge = member.huid;
        mPlace.Text = member.Place;
        // Codes 4, 5 and 6 stand for 2, 3 and 7 days away; each code without a line of its own
        // reads as plain offline.
        mOnline.Text = member.onls switch
        {
            1 => "[7dff5a]在线[-]",
            4 => "离线2天",
            5 => "离线3天",
            6 => "离线7天",
            _ => "离线",
        };
        mGiven.Text = $"总贡献 [ffd36a]{StringHelper.Short(member.contribute)}[-]　战力第{member.order_num}"
            + (isSelf ? $"　剩余 [ffd36a]{StringHelper.Short(ModelManager.GetModel<ArmyGroupModel>().MyFamilyData.pcon)}[-]" : "");
        mStatus.Text = member.build_str;
        mAffairs.Text = isSelf ? "帮务" : "找他";
    }

    public void OnAffairs() => eventHandler?.Invoke(ArmyGroupEventType.CLICK_MILITARY_AFFAIRS, Record);
}
