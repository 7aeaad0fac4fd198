/*
 * Takes the server's answers to the fights that were begun. Waves go to a screen that already
 * stands: TakeWave parses the record and tells the observers. For whole fights no screen is open
 * yet, so the armies are built from the record first and Open comes last. A refused or incomplete
 * answer ends in ErrorBattle for a wave and in GiveUp for a whole fight, which also brings the
 * city back if no battle screen is left.
 */
namespace Sixfold;

public sealed partial class BattleModel
{
    /// <summary>
    /// Shown when the answer brings no message of its own.
    /// </summary>
    const string broken = "战斗数据出错!";

    /// <summary>Steps of the tutorial after the first bosses on the road.</summary>
    static readonly Dictionary<int, int> bossGuides = new() { [661003] = 14000, [661004] = 15000, [661005] = 19000, [661008] = 110000 };

    void MoveBattleCallback(ASObject? reply, ASObject? request) => TakeWave(reply);

    void GuideBattleCallback(ASObject? reply, ASObject? request) => TakeWave(reply);

    void DungeonBattleCallback(ASObject? reply, ASObject? request) => TakeWhole(reply);

    void TowerBattleCallback(ASObject? reply, ASObject? request) => TakeWhole(reply);

    void PlaceBattleCallback(ASObject? reply, ASObject? request) => TakePlaceBattle(RecordOf(reply), reply);

    void HandUpBossBattleCallback(ASObject? reply, ASObject? request)
    {
        var record = RecordOf(reply);
        var row = XmlModel.Get<XmlGuaji>(mHandUpModel.Gid);
        // The fight begins only with the answer, but before it is checked, so that a refusal finds
        // a begun fight to finish in GiveUp.
        Begin(BattleType.HandUp, row?.fire_scene ?? town, row?.fire_music ?? music, BattleSceneValue.Action.MOVE_ONE, null, 0);
        IsWin = record?.win == 1;
        // A missing record counts as a defeat too, so a refused challenge also stops the automatic
        // ones.
        if (!IsWin)
            mHandUpModel.IsAutoChallenge = false;
        if (!IsAccepted(record, reply))
            return;
        if (IsWin)
            GuideAfter(mHandUpModel.Gid);
        TakeArmies(record!);
        if (mHandUpModel.Gid > HandUpModel.FirstStage)
            mHandUpModel.DoHandUpBattleList();
        // Goes before Open, so IsGuide is already set when the screen appears.
        if (row is not null)
            TellStory(row);
        Open();
    }

    /// <summary>The record of the wave that has just walked in.</summary>
    void TakeWave(ASObject? reply)
    {
        // Its screen may have been closed meanwhile.
        if (!IsBattle)
            return;
        if (IsPlayable(reply, out var record))
        {
            ParseBattleData(record!);
            NotifyAnObserver(BattleEventType.BATTLE_START);
        }
        else
        {
            // The screen is open here, so the error is handled only once the player has closed the
            // message.
            Alert.Show(WhatIsWrong(reply, record), "", Alert.YES, closeHandler: ErrorBattle);
        }
    }

    /// <summary>The record of a fight whose screen waits for it.</summary>
    void TakeWhole(ASObject? reply)
    {
        if (IsPlayable(reply, out var record))
        {
            TakeArmies(record!);
            Open();
            return;
        }

        Alert.Show(WhatIsWrong(reply, record), "", Alert.YES, closeHandler: _ => GiveUp());
    }

    void TakePlaceBattle(BattleFightValue? record, ASObject? reply = null)
    {
        // A record that the caller already had comes without a reply; then only its own result can
        // refuse it.
        if (!IsAccepted(record, reply))
            return;
        TakeArmies(record!);
        Open();
    }

    /// <summary>Otherwise the fight is over. A plain refusal brings no record.</summary>
    bool IsAccepted(BattleFightValue? record, ASObject? reply)
    {
        // The result is looked for in the record and then in the reply itself. Even a granted
        // request is turned down here when it brings no battleInfo.
        if (ActionResult.Check(record?.actionResult ?? ObjectHelper.Get<ActionResult>(reply), alert: false, label: true) && record?.battleInfo is not null)
            return true;
        GiveUp();
        return false;
    }

    /// <summary>No screen opens. A replay has closed the one before it, with the city still hidden.</summary>
    void GiveUp()
    {
        FinishBattle();
        ErrorBattle();
        if (PopupManager.Root?.Find(ModuleName.Battle) is null)
            ModuleManager.Hide(null, showCity: true);
    }

    void TakeArmies(BattleFightValue record)
    {
        // Comes first, as the two builders are not handed the record. The enemies of a whole fight
        // form a single wave.
        ParseBattleData(record);
        mEnemyArmys = [BuildEnemyArmy()];
        mOwnerArmys = BuildOnwerArmy();
    }

    void GuideAfter(int stage)
    {
        // Stage 661008 has two outcomes: with a list whose hgbox is not 0 it runs step 120000,
        // otherwise it falls through to the table and runs 110000. A stage such as 661003 runs
        // 14000, and one that is not in the table runs nothing.
        if (stage == 661008 && mHandUpModel.HandUpBattleListValue is { hgbox: not 0 })
            ModelManager.GetModel<GuideModel>().Execute(120000);
        else if (bossGuides.TryGetValue(stage, out var step))
            ModelManager.GetModel<GuideModel>().Execute(step);
    }

    /// <summary>The screen waits for its end.</summary>
    void TellStory(XmlGuaji row)
    {
        if (!Config.IsShowStory || row.id <= HandUpModel.FirstStage || row.story_show <= 0 || XmlModel.Get<XmlStory>(row.story_show) is null)
            return;
        IsGuide = true;
        // The flag sent at the end is false only for firstStory and true for other stories.
        GuideStoryPopup.Show(row.story_show, () => NotifyAnObserver(BattleEventType.FINISH_GUIDE_STORY, row.story_show != firstStory));
    }

    static bool IsPlayable(ASObject? reply, out BattleFightValue? record)
    {
        record = RecordOf(reply);
        // A record without an actionResult fails as well. When this holds, the record is not null,
        // on which the callers rely.
        return record is { actionResult.result: not ActionResult.FAIL, battleInfo: not null };
    }

    /// <summary>
    /// The record's result goes before the reply's. If the one that is found has an empty message,
    /// the general text is used.
    /// </summary>
    static string WhatIsWrong(ASObject? reply, BattleFightValue? record) =>
        (record?.actionResult ?? ObjectHelper.Get<ActionResult>(reply)) is { msg.Length: > 0 } said ? said.msg : broken;

    /// <summary>
    /// Null when there is no reply, no "data" in it, or something else than a fight record.
    /// </summary>
    static BattleFightValue? RecordOf(ASObject? reply) => reply?.GetValueOrDefault("data") as BattleFightValue;
}
