/*
 * Lists a member to whom the guild's store can give something. Only a player with family_place 1
 * may do so: Show dims the button for others, and OnAllocation checks the place again at the tap,
 * answering them with a message instead of the event.
 */
namespace Sixfold;

/// <summary>A member who can be given something from the store.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/WarehouseMemberItemRenderer")]
public sealed class UIWarehouseMemberItemRenderer : Cell<FamilyMemberInfoValue>
{
    [Child("Person")] Person mPerson;
    [Child("ProfessionLabel")] Label mPlace;
    [Child("Given")] Label mGiven;
    [Child("AllocationBtn")] Button mAllocation;

    protected override void Show(FamilyMemberInfoValue member)
    {
        mPerson.Show(member.hero_id, member.nickname, member.level, member.btscore);
        mGiven.Text = $"总贡献 [ffd36a]{StringHelper.Short(member.contribute)}[-]";
        mPlace.Text = member.Place;
        mAllocation.IsDim = GlobalModel.GetUser().family_place != 1;
    }

    public void OnAllocation()
    {
        if (GlobalModel.GetUser().family_place == 1)
            eventHandler?.Invoke(ArmyGroupEventType.OPEN_WAREHOUSE_ALLOCATION, Record);
        else
            LabelAlert.Show("只有团长有分配权限！");
    }
}
