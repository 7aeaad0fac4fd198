/*
 * Plays the effects of one skill as a chain of callbacks that ends in onFinish. Play starts the
 * release, Fly chooses between no flight, one for each target and a single one, and Hit or HitOne
 * ends the chain. The count in ended is shared by the targets and is not reset, so an instance
 * serves for one Play only.
 */
namespace Sixfold;

/// <summary>The effects of one skill: release, flight and hit, with the moments at which damage may be due: 3, 2 and 1, each 1 before and 2 after.</summary>
sealed class SkillSeries(FightController screen, BattleCourseValue value, XmlSkillCell cell, UIBattleHalfBodyRender attacker, Action onFinish)
{
    /// <summary>Targets whose effects are over.</summary>
    int ended;

    /// <summary>
    /// The acting side's changes are used when the other side has none; be_killer_update itself
    /// must not be null.
    /// </summary>
    BattleActionValue[] Targets => value.be_killer_update!.Length > 0 ? value.be_killer_update : value.killer_update!;

    public void Play()
    {
        var defender = value.be_killer_update!.Length > 0 ? screen.GetCard(value.be_killer_update[0]) : null;
        ShowGroup(3, 1);
        screen.Effects.PlayReleaseAnimation(attacker, defender, cell, () =>
        {
            ShowGroup(3, 2);
            Fly();
        });
    }

    void ShowGroup(int timing, int point) => screen.Damage.ShowGroupDamage(value, cell, timing, point);

    void ShowSingle(BattleActionValue target, int timing, int point) => screen.Damage.ShowSingleDamage(target, cell, timing, point);

    void Fly()
    {
        // "2" alone has too few fields and goes straight to the hit; with three fields, a leading
        // "1" or "5" sends a flight to each target, and another value sends one flight for all.
        var track = SkillText.Fields(cell.trajectory_effect_id);
        // Without targets no effect would report its end, so onFinish has to be called here.
        if (Targets.Length == 0)
            onFinish();
        else if (track.Length < 3)
            Hit();
        else if (track[0] is "1" or "5")
            Array.ForEach(Targets, FlyTo);
        else
            FlyToAll();
    }

    void FlyTo(BattleActionValue target)
    {
        ShowSingle(target, 2, 1);
        screen.Effects.PlayTrackAnimation(attacker, target, cell, () =>
        {
            ShowSingle(target, 2, 2);
            HitOne(target);
        });
    }

    void FlyToAll()
    {
        ShowGroup(2, 1);
        screen.Effects.PlayTrackAnimation(attacker, Targets[0], cell, () =>
        {
            ShowGroup(2, 2);
            Hit();
        });
    }

    void Hit()
    {
        if (SkillText.Fields(cell.hit_effect_id).Word(0) == "1")
        {
            // All hits start together, and HitOne counts them off.
            Array.ForEach(Targets, HitOne);
            return;
        }

        // One effect at the first target stands for the whole group, so nothing is counted and its
        // end finishes the skill.
        ShowGroup(1, 1);
        screen.Effects.PlayHittingAnimation(Targets[0], cell, () =>
        {
            ShowSingle(Targets[0], 1, 2);
            onFinish();
        });
    }

    void HitOne(BattleActionValue target)
    {
        ShowSingle(target, 1, 1);
        screen.Effects.PlayHittingAnimation(target, cell, () =>
        {
            ShowSingle(target, 1, 2);
            // Of three targets, the last to end calls onFinish, whichever it is.
            if (++ended == Targets.Length)
                onFinish();
        });
    }
}
