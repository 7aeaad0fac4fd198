namespace Sixfold;

/// <summary>Somebody who would like to join the guild.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/FamilyAuditItemRenderer")]
public sealed class UIFamilyAuditItemRenderer : UIItemRenderer
{
    [Child("Person")] Person mPerson;
    [Child("Place")] Label mPlace;
    [Child("AgreeButton")] Button mAgree;
    [Child("RefusalButton")] Button mRefuse;

    protected override void OnStart()
    {
        mAgree.Clicked.Add(() => Answer(ArmyGroupEventType.AGREED_TO_JOIN_FAMILY));
        mRefuse.Clicked.Add(() => Answer(ArmyGroupEventType.REFUSED_TO_JOIN_FAMILY));
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not FamilyAuditValue applicant)
            return;
        mPerson.Show(applicant.hero_id, applicant.nickname, applicant.level, applicant.btscore);
        mPlace.Text = $"战力第{applicant.order_num}";
    }

    void Answer(string type) => eventHandler?.Invoke(type, new ASObject { ["apply_id"] = (mData as FamilyAuditValue)?.user_id ?? 0, ["is_batch"] = 0 });
}
