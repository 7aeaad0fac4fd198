/*
 * Shows one applicant and lets the player agree or refuse. Both buttons end in Answer, which sends
 * the applicant's user id, or 0 without a record, under the event type of the choice; is_batch is
 * 0 because one person is answered.
 */
namespace Sixfold;

/// <summary>Somebody who would like to join the guild.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/FamilyAuditItemRenderer")]
public sealed class UIFamilyAuditItemRenderer : Cell<FamilyAuditValue>
{
    [Child("Person")] Person mPerson;
    [Child("Place")] Label mPlace;

    protected override void Show(FamilyAuditValue applicant)
    {
        mPerson.Show(applicant.hero_id, applicant.nickname, applicant.level, applicant.btscore);
        mPlace.Text = $"战力第{applicant.order_num}";
    }

    public void OnAgree() => Answer(ArmyGroupEventType.AGREED_TO_JOIN_FAMILY);

    public void OnRefuse() => Answer(ArmyGroupEventType.REFUSED_TO_JOIN_FAMILY);

    void Answer(string type) => eventHandler?.Invoke(type, new ASObject { ["apply_id"] = Record?.user_id ?? 0, ["is_batch"] = 0 });
}
