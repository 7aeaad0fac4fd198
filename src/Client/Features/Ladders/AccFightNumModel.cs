namespace Sixfold;

/// <summary>How strong the player has become during the event.</summary>
[ForScripts]
public sealed class AccFightNumModel : LadderModel
{
    public AccFightNumModel() : base(24, 52, 53, "sid", "AccFightNum")
    {
    }

    public void DoGetAccFightNumListRequest() => DoList();

    /// <param name="args">"sid" of the step, and "activity_id".</param>
    public void DoGetAccFightNumRewardRequest(ASObject args) => Claim(args);

    private protected override LadderList Read(ASObject reply)
    {
        var ladder = ObjectHelper.Get<AccFightNumVO>(reply);
        return new(ladder, ladder.remainingTime, ladder.listInfo.Select(static step => new LadderStep(step.sid, $"战力提升至[00ff00]{StringHelper.Short(step.sid)}[-]", step.has, step.rw)));
    }
}
