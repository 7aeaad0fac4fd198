/*
 * Takes the steps of a fight record one by one from the screen's model and plays each according to
 * its action. PlayNext loops over Play, which begins a step, starts its time limit and hands it to
 * ExecuteCourse. The handlers show the step and apply its changes, then end it through Finish,
 * which asks the screen for the next one. When a step can't be shown or takes too long, GiveUp
 * applies the changes not yet settled and finishes it. The field holding the current step must be
 * set before a handler runs, because handlers read it to know what to finish.
 */
namespace Sixfold;

/// <summary>
/// Plays the steps of a record one after the other. Each kind of step ends by asking for the next one; one that can't be played to its end
/// is settled at once, so that no fight stands still.
/// </summary>
sealed partial class CoursePlayer(FightController screen)
{
    /// <summary>Seconds after which a step counts as stuck; the longest show needs eight.</summary>
    const float limit = 12;

    readonly EffectsAhead ahead = new(screen);
    /// <summary>
    /// The step begun last. Play replaces it, so a callback that may outlive its step keeps a
    /// reference of its own.
    /// </summary>
    PlayedCourse? course;
    bool isPlaying;
    /// <summary>
    /// Raised by PlayNext and cleared by the loop just before a step starts, so a request made
    /// during that step is still seen afterwards.
    /// </summary>
    bool wantsNext;

    Playback Playback => screen.Playback;

    float Speed => screen.Speed;

    public void Prepare() => ahead.Prepare();

    /// <summary>Steps without a motion follow each other within one frame, however many there are.</summary>
    public void PlayNext()
    {
        wantsNext = true;
        // A request made while a step is being started only leaves the flag behind, and the loop
        // further up the stack picks it up. Calling Play from here instead would deepen the stack
        // with every step that has no motion.
        if (isPlaying)
            return;
        isPlaying = true;
        try
        {
            while (wantsNext)
            {
                wantsNext = false;
                Play();
            }
        }
        finally
        {
            // Reset even when a step throws; otherwise every later PlayNext would return without
            // playing anything.
            isPlaying = false;
        }
    }

    /// <summary>Applies at once what has not reached its card yet, and goes on.</summary>
    public void GiveUp(PlayedCourse broken)
    {
        if (broken.IsOver || broken.IsBroken)
            return;
        // Marked before anything is settled, so a second call for the same step returns at once,
        // even one that comes out of the loop below.
        broken.IsBroken = true;
        // Both lists are copied into one array first, the acting side's changes before the
        // target's. Add fails for a change that is already in the set, so nothing is applied
        // twice.
        foreach (var change in (BattleActionValue[])[.. broken.Value.killer_update!, .. broken.Value.be_killer_update!])
            if (broken.Settled.Add(change))
                Settle(broken.Value, change);
        Finish(broken);
    }

    void Play()
    {
        if (screen.Model.GetNextCourse() is not { } value)
        {
            screen.EndRecord();
            return;
        }

        ahead.Prepare();
        screen.ShowCharge(value);
        screen.rewardController?.SetRound(value.round + 1);
        // From here on hero_skill holds the value of Cell; ParseCourse, ImmediateCourse and the
        // warning below all read it.
        value.hero_skill = value.Cell;
        var begun = course = Playback.Begin(value);
        // The limit is not divided by Speed. It watches this step through its own reference, so
        // when it runs out after the step has ended, it finds IsOver set and leaves the later step
        // alone.
        Playback.After(limit, () =>
        {
            if (begun.IsOver)
                return;
            Log.Warning($"A step of round {value.round + 1} with skill {value.hero_skill} did not end");
            GiveUp(begun);
        });
        Playback.Then(() => ExecuteCourse(value))();
    }

    void ExecuteCourse(BattleCourseValue value)
    {
        switch (value.action)
        {
            case BattleAction.ReduceHP or BattleAction.IncreaseHP or BattleAction.Strike or BattleAction.Death:
                ParseCourse(value);
                break;
            case BattleAction.StrikeBack:
                StrikeBackCourse(value);
                break;
            case BattleAction.SplashInk:
                SplashInkCourse(value);
                break;
            case BattleAction.Rebirth:
                RebirthCourse(value);
                break;
            case BattleAction.Linkage:
                SplashLinkageCourse(value);
                break;
            // Actions without a show of their own, such as a change of rage or a buff, have their
            // changes applied at once.
            default:
                ImmediateCourse(value);
                break;
        }
    }

    void ParseCourse(BattleCourseValue value)
    {
        if (value.hero_skill == 0)
        {
            Logger.Log("未识别的Course->Round: " + value.round);
            ImmediateCourse(value);
        }
        else if (screen.GetCard(value) is { } attacker && XmlModel.Get<XmlSkillCell>(value.hero_skill) is { } cell)
        {
            // Kept for the callback, which may come when the field already holds another step;
            // Finish then ignores the old one.
            var begun = course!;
            screen.Skills.ParseSkillCell(value, cell, attacker, () => Finish(begun));
        }
        else
        {
            Logger.Log("SkillCell.xml 不存在ID: " + value.hero_skill);
            GiveUp(course!);
        }
    }

    /// <summary>All changes at once.</summary>
    public void ImmediateCourse(BattleCourseValue value)
    {
        foreach (var change in value.killer_update!)
            ExecuteAction(change, value.operServerid, value.operId, value.hero_skill);
        // Here the cards belong to the target's side, so the key is built from the target's server
        // and user; the loop above uses those of whoever acts.
        foreach (var change in value.be_killer_update!)
            ExecuteAction(change, value.targetServerid, value.targetId, value.hero_skill);
        Finish(course!);
    }

    void ExecuteAction(BattleActionValue change, string? server, string? user, int skillID)
    {
        // Settled before the card is looked up, so a change whose card can't be found counts as
        // dealt with too.
        Playback.Settle(change);
        if (screen.GetCard(FightController.Key(server, user, change.hero_id)) is not { } card)
            return;
        var place = screen.PositionOf(card);
        switch (change.action)
        {
            case BattleAction.IncreaseRage or BattleAction.ReduceRage:
                card.ChangeRage(change.rageCur);
                break;
            case BattleAction.AddBuff:
                card.AddBuff(change.buff);
                break;
            case BattleAction.RemoveBuff:
                card.RemoveBuff(change.buff);
                break;
            case BattleAction.Strike or BattleAction.Poison or BattleAction.Burn:
                if (change.action != BattleAction.Strike)
                    screen.Damage.ShowText(place, change.action == BattleAction.Poison ? "poison" : "burn", true, 1);
                screen.ShowDamageNumber(place, change.killNum, '-');
                card.ChangeHP(change.killNum, Speed, change.isDie == "Y");
                break;
        }

        screen.Damage.ShowWords(change, card, place);
        if (skillID != 0)
            screen.Damage.ParseBuffEffect(XmlModel.Get<XmlSkillCell>(skillID), place);
    }

    void StrikeBackCourse(BattleCourseValue value)
    {
        if (screen.GetCard(value) is not { } card)
        {
            GiveUp(course!);
            return;
        }

        screen.Damage.ShowText(screen.PositionOf(card), "fightback", false, 1);
        // The struck cards lose HP only when the striker's wave is over, and the step ends in that
        // same callback.
        card.CenterWave(Speed, Playback.Then(() =>
        {
            foreach (var change in value.be_killer_update!)
                StrikeBack(change);
            Finish(course!);
        }));
    }

    void StrikeBack(BattleActionValue change)
    {
        Playback.Settle(change);
        if (screen.GetCard(change) is not { } card)
            return;
        var place = screen.PositionOf(card);
        screen.ShowDamageNumber(place, change.killNum, '-');
        card.ChangeHP(change.killNum, Speed, change.isDie == "Y");
        card.InjureOnce(Speed);
        if (screen.CreateAnimation("130068") is { } blow)
        {
            blow.Object.Position = place;
            screen.Effects.PlayOnce(blow, null);
        }

        screen.PlaySound("230002", Speed);
    }

    void RebirthCourse(BattleCourseValue value)
    {
        foreach (var change in value.killer_update!)
            Rise(change);
        var begun = course!;
        // The changes are already applied; this wait only leaves time for the rising to be seen.
        // At Speed 2 it lasts 0.75 seconds.
        Playback.After(1.5f / Speed, () => Finish(begun));
    }

    void Rise(BattleActionValue change)
    {
        Playback.Settle(change);
        if (screen.GetCard(change) is not { } card)
            return;
        card.Rebirth(Speed);
        // HP and rage are set to the record's values outright, not changed by a difference as a
        // blow does with HP.
        card.SetHP(change.currentHp);
        card.SetRage(change.currentRage);
    }

    /// <summary>
    /// Applies one change left over from a broken step. The range test below relies on the order of
    /// the BattleAction members: whatever is declared between IncreaseRage and RemoveBuff takes
    /// that branch. The rest becomes a single blow with the whole killNum, which may kill: a hit of
    /// 300 planned as three blows lands as one 300.
    /// </summary>
    void Settle(BattleCourseValue value, BattleActionValue change)
    {
        if (value.action == BattleAction.Rebirth)
            Rise(change);
        else if (change.action is >= BattleAction.IncreaseRage and <= BattleAction.RemoveBuff && screen.GetCard(change) is not null)
            ExecuteAction(change, change.serverid, change.userid, 0);
        else
            screen.Damage.ParseDamage(change, change.killNum, null, true, false, 0);
    }

    /// <summary>The one call with which a step ends.</summary>
    void Finish(PlayedCourse over)
    {
        if (over.IsOver)
            return;
        // Set before the next step is asked for, since that step may start within this call. A
        // late callback or the time limit then finds the step over and can't skip the one that
        // follows.
        over.IsOver = true;
        screen.ExecuteNextCourse();
    }
}
