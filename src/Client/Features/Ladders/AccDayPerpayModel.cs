namespace Sixfold;

/// <summary>Single payments of some size, each a few times.</summary>
[ForScripts]
public sealed class AccDayPerpayModel : LadderModel
{
    public AccDayPerpayModel() : base(24, 54, 55, "sid", "AccDayPerpay")
    {
    }

    public void DoGetAccDayPerpayListRequest() => DoList();

    /// <param name="args">"sid" of the step, and "activity_id".</param>
    public void DoGetAccDayPerpayRewardRequest(ASObject args) => Claim(args);

    /// <summary>It may be ready again.</summary>
    private protected override void Mark(int claimed) => DoList();

    private protected override LadderList Read(ASObject reply)
    {
        var ladder = ObjectHelper.Get<AccDayPerpayVO>(reply);
        return new(ladder, ladder.remainingTime, ladder.listInfo.Select(static step =>
            new LadderStep(step.sid, $"{XmlModel.Get<XmlOneCharge>(step.sinfo)?.text}（剩余次数{step.Left}/{step.maxnum}）", step.cg > 0 ? 1 : step.Left > 0 ? 0 : 2, step.rw)));
    }
}
