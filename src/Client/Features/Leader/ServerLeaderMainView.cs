/*
 * Draws the leader from the data the hall hands over, and sends the player's bows, challenges and
 * announcement setting to the model. Results come back as events of the model, not as return
 * values. After a bow or a replayed fight the leader's state is asked for again, and that answer
 * redraws the view through the hall.
 */
namespace Sixfold;

/// <summary>The leader on his seat. Everybody may bow once a day, look who would like to sit there, and fight for it.</summary>
[ForScripts]
[OnTemplate("ServerLeader/ServerLeaderMainView")]
public sealed class ServerLeaderMainView : UIScriptBehaviour
{
    [Child("Body")] Picture mBody;
    [Child("Head")] HeroHead mHead;
    [Child("Name")] Label mName;
    [Child("Power")] Label mPower;
    [Child("Switch")] Toggle mSwitch;
    [Child("Exp/ProgressBar")] Bar mBar;
    [Child("Exp/ProgressBar/Label")] Label mPoints;
    [Child("Exp/Title")] Label mLevel;
    [Child("AttributeAdd")] ServerLeaderAttributeAddController mAttribute;
    [Child("Attribute/Label")] Label mHighest;
    [Child("Control")] Button mControl;

    readonly ServerLeaderModel mModel = ModelManager.GetModel<ServerLeaderModel>();

    DistrictLeaderValue? Value => (mData as OpenDistrictLeaderValue)?.listvo;

    protected override void OnStart()
    {
        this.Observe(mModel, ServerLeaderTypeEvent.WORSHIP_SERVER_LEADER_SUCCEED, _ => OnWorshipped());
        // Only the toggle follows this answer; the rest of the view has no need to be drawn again.
        this.Observe(mModel, ServerLeaderTypeEvent.SET_SERVER_LEADER_BROCAST_SUCCEED, type => mSwitch.SetSilently(type is 1));
        this.Observe(mModel, ServerLeaderTypeEvent.CHALLENGE_SERVER_LEADER_SUCCEED, data => Replay(((ChallengeDistrictLeaderValue)data!).listvo?.battle_key));
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (Value is not { leader: { } leader } value)
            return;
        mBody.Image = leader.Figure;
        mHead.Show(leader.hero_id);
        mName.Text = leader.Title;
        mPower.Text = $"Lv.{leader.level}　战力 {StringHelper.FormatNumber(leader.powernum)}";
        mSwitch.Object.Active = value.IsLeader;
        // Set silently, because a raised OnSwitch would send the setting straight back to the
        // server.
        mSwitch.SetSilently(value.IsLoud);
        // With prestige [3, 40] and a need_exp of 100 for level 3, the bar stands at 0.4 and the
        // label reads 40/100. A level without a row needs 0, and the bar stays empty rather than
        // dividing by zero.
        var (points, needed) = (value.prestige is [_, var has, ..] ? has : 0, XmlModel.Get<XmlLeaderAdd>(value.Level)?.need_exp ?? 0);
        mBar.Value = needed > 0 ? (float)points / needed : 0;
        mPoints.Text = $"{points}/{needed}";
        mLevel.Text = $"共主声望: 等级{value.Level}";
        mAttribute.Data = mData as OpenDistrictLeaderValue;
        // The last row is taken for the highest level, so the table has to be sorted by lv.
        mHighest.Text = mModel.Describe(XmlModel.GetAll<XmlLeaderAdd>()[^1].lv, 1);
        RedDot.Show(mControl.Object, value.BowsLeft > 0);
        if (value.BowsLeft > 0)
            mControl.Offer("膜拜");
        else
            mControl.Refuse("已膜拜");
    }

    void OnWorshipped()
    {
        // The reward shown is read from the local table, not from the server's answer.
        RewardPopup.Show(ResourceValue.ParseAll(XmlModel.Get<XmlLeaderLike>(1)?.reward));
        mModel.DoEnterLeaderPanel();
    }

    /// <summary>The server has decided it already; the player sees how.</summary>
    void Replay(string? key)
    {
        if (string.IsNullOrEmpty(key))
            return;
        var battle = ModelManager.GetModel<BattleModel>();
        // Registered before the replay starts, so that its end can't be missed. The seat may have
        // changed hands by then.
        battle.AfterFight(_ => mModel.DoEnterLeaderPanel());
        battle.StartReportBattle(key);
    }

    public void OnWorship() => mModel.DoWorshipLeader();

    public void OnSwitch(Toggle toggle) => mModel.DoSetLeaderBrocast(toggle.IsOn ? 1 : 0);

    public void OnCandidates() => ServerLeaderBackUpPopup.Show(mData as OpenDistrictLeaderValue);

    public void OnBonus() => ServerLeaderAttributeAddPopup.Show(Value?.Level ?? 1);

    /// <summary>
    /// The popup's event name and value aren't needed here, since a challenge takes no arguments.
    /// </summary>
    public void OnBody() => ServerLeaderDetailPopup.Show(mData as OpenDistrictLeaderValue, (_, _) => mModel.DoChallengeLeader());
}
