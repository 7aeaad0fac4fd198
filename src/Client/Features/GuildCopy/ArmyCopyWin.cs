/*
 * Shows the guild's bosses and acts on what is tapped in their rows. CommitData fills the window
 * from the record in mData, and ShowBosses rebuilds the list and the claim button from its fblist.
 * OnEventHandler takes events from the rows as well as from the fight window, which shares the
 * handler. A single claimed reward comes back as a model event and is marked in the record already
 * held, while a closed fight or a claim of all rewards fetches the list anew.
 */
namespace Sixfold;

/// <summary>The guild's bosses of this week: the one that stands in the way, the next one, and those that have fallen.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyCopyWin")]
public sealed class ArmyCopyWin : GuildWindow
{
    [Child("Info")] Label mInfo;
    [Child("Time")] Countdown mTime;
    [Child("Fights")] Label mFights;
    [Child("GetReward")] Button mGetReward;
    [Child("ScrollView")] ScrollView mScroll;
    [Child("ScrollView/ListContent")] UIListLayoutVertical mListContent;

    /// <summary>
    /// The one fight window this window has opened. It may be destroyed elsewhere, so it is read
    /// through Live().
    /// </summary>
    ArmyCopyFightWin? mCopyFightWin;

    GetFamilyBpBossListVO? Bosses => mData as GetFamilyBpBossListVO;

    protected override void OnStart()
    {
        mListContent.EventHandler = OnEventHandler;
        this.Observe(Model, ArmyGroupEventType.GET_FAMILY_FUBEN_REWARD_SUCCESS, stage => OnClaimed((int)stage!));
        base.OnStart();
    }

    public override void Leave()
    {
        CloseFight();
        base.Leave();
    }

    protected override void CommitData()
    {
        if (Bosses is not { } bosses)
            return;
        mInfo.Text = $"[ffc900]演武场级别：[-]{bosses.teachInfo?.lv}\n新的首领每周一来";
        mFights.Text = $"今日剩余 [ffd36a]{bosses.fightnum}[-] 次";
        mTime.Begin(bosses.ctime, "重置倒计时:{words}", Model.DoOpenFamilyFuben);
        ShowBosses(bosses);
    }

    void ShowBosses(GetFamilyBpBossListVO bosses)
    {
        mListContent.DataProvider = new ListCollection(Listed(bosses.fblist).ToList());
        // Bright as soon as one stage has rstatus 1. OnGetReward checks again for itself, as this
        // only changes the look.
        mGetReward.IsDim = !Array.Exists(bosses.fblist, static stage => stage.rstatus == 1);
    }

    public void OnHurtRank() => this.Host<ArmyCopyDangerPopup>("ArmyCopyDangerPopup", ModuleName.ArmyGroup);

    public void OnReward() => this.Host<ArmyCopyRewardWin>("ArmyCopyRewardWin", ModuleName.ArmyGroup);

    /// <summary>Those further on are still a secret.</summary>
    static IEnumerable<FamilyBpBossListVO> Listed(FamilyBpBossListVO[] stages)
    {
        // With stage 1 fallen, 2 standing and 3 and 4 locked, and 3 as the next_eliteid of 2, the
        // list reads 2, 3, 1. When none stands, only the fallen are listed; a missing table row
        // gives null, which matches no id, so no next one is shown.
        if (Array.Find(stages, static stage => stage.opend == 1) is { } current)
        {
            yield return current;
            if (Array.Find(stages, stage => stage.opend == 0 && stage.fuben_id == XmlModel.Get<XmlBpDungeon>(current.fuben_id)?.next_eliteid) is { } next)
                yield return next;
        }

        foreach (var fallen in stages.Where(static stage => stage.opend == 2))
            yield return fallen;
    }

    void OnEventHandler(string type, object? data)
    {
        if (type == ArmyGroupEventType.COPY_FIGHT_CLOSE)
        {
            // The fight may have changed health and fights left, so the list is asked for again.
            CloseFight();
            Questions.AskAgain(Model.DoOpenFamilyFuben);
        }
        else if (type == ArmyGroupEventType.OPEN_COPY_REWARD_WIN)
        {
            // Batch 0 claims this stage alone, and its answer ends in OnClaimed.
            Model.DoGetFamilyFubenReward(((FamilyBpBossListVO)data!).fuben_id, 0);
        }
        else if (type == ArmyGroupEventType.OPEN_COPY_TEAM_WIN)
        {
            // A second tap reuses the open window and only gives it the new stage.
            mCopyFightWin = mCopyFightWin.Live() ?? this.Host<ArmyCopyFightWin>("ArmyCopyFightWin", ModuleName.ArmyGroup);
            mCopyFightWin?.eventHandler = OnEventHandler;
            mCopyFightWin?.Data = data;
        }
    }

    void CloseFight()
    {
        if (mCopyFightWin.Live() is { } fight)
            fight.Object.Destroy();
        mCopyFightWin = null;
    }

    /// <summary>Before the boss who stands, or the last one who fell.</summary>
    public void OnTeam()
    {
        // An empty list opens nothing, as there would be no last stage to fall back on.
        if (Bosses is { fblist: { Length: > 0 } stages })
            ArmyCopyRankWin.Show((Array.Find(stages, static stage => stage.opend == 1) ?? stages[^1]).fuben_id);
    }

    public void OnGetReward()
    {
        // Stage 0 with batch 1 claims all. The model answers that by fetching the list again, not
        // with the event that OnClaimed hears.
        if (Array.Exists(Model.FamilyBpBossList.fblist, static stage => stage.rstatus == 1))
            Model.DoGetFamilyFubenReward(0, 1);
        else
            LabelAlert.Show("没有奖励可以领取");
    }

    void OnClaimed(int stage)
    {
        if (Bosses is not { } bosses || Array.Find(bosses.fblist, one => one.fuben_id == stage) is not { } claimed)
            return;
        // Must precede ShowBosses, which reads rstatus for the claim button and the rows.
        claimed.rstatus = 2;
        mScroll.KeepPlace(() => ShowBosses(bosses));
    }
}
