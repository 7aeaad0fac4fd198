namespace Sixfold;

// Who belongs to the guild, and who would like to.
public sealed partial class ArmyGroupModel
{
    public void OnOpenFamilyMember() => Ask(20);

    public void OnGetApplyList() => Ask(23);

    public void OnForceOutFamily(int memberId) => Send(5, new ASObject { ["member_id"] = memberId });

    /// <summary>Who leads the guild dissolves it.</summary>
    public void OnGetOutFamily() => Send(6);

    /// <param name="args">With the apply_id and an is_batch of 0.</param>
    public void OnAgreeApply(ASObject args) => Send(7, args);

    /// <param name="args">With the apply_id and an is_batch of 0, or 0 and 1 for all of them.</param>
    public void OnRefuseApply(ASObject args) => Send(8, args);

    /// <param name="args">With type, 1 for a new deputy and 0 for a former one, and the user_id.</param>
    public void OnChangeFamilyPlace(ASObject args) => Send(21, args);

    public void OnChangeLeader(int member_id) => Send(22, new ASObject { ["member_id"] = member_id });

    public void OnInviteUser(string nickname) => Send(24, new ASObject { ["nickname"] = nickname });

    /// <summary>The mailbox hears the answer.</summary>
    public void OnAssetFamilyInvite(int family_id) => Send(25, new ASObject { ["family_id"] = family_id });

    void OnLeft() => (User.family_id, User.family_place) = (0, 0);

    void OnHandedOver()
    {
        LabelAlert.Show("转让成功");
        User.family_place = 3;
        OnOpenFamilyMember();
        NotifyAnObserver(ArmyGroupEventType.CHANGE_LEADER_SUCC);
    }

    /// <summary>The player himself comes first, then whoever has given most.</summary>
    void OnMembers(ASObject reply)
    {
        var members = Read<FamilyMemberInfoValue>(reply["memberInfo"]).OrderByDescending(static member => member.user_id == User.id).ThenByDescending(static member => member.contribute).ToList();
        members.ForEach(member => member.huid = MyFamilyData.familyInfo.huid);
        NotifyAnObserver(ArmyGroupEventType.OPEN_FAMILY_MEMBER_SUCC, new ListCollection(members));
    }

    void OnApplications(ASObject reply)
    {
        var applicants = Read<FamilyAuditValue>(reply["listInfo"]);
        UpdateFlag(new ArmyNavigationUpdateFlagValue { type = ArmyNavigations.Member, state = applicants.Count > 0 ? 1 : 0 });
        NotifyAnObserver(ArmyGroupEventType.OPEN_FAMILY_AUDIT_SUCC, new ListCollection(applicants));
    }
}
