/*
 * Turns the action_id of a skill cell into movement and hands over to SkillSeries for the effects.
 * ParseSkillCell reads two fields: the first chooses how the figure travels, the second what it
 * does once there. AttackInPlace, Rush and StrikeFromMiddle then start a motion and wait, through
 * Playback, before the series begins; PlayShow replaces the series with a show of its own. Steps
 * given to Playback are dropped once the wave has ended or the course is broken, and then onFinish
 * isn't reached through them. Times are divided by the speed of the screen.
 */
namespace Sixfold;

/// <summary>
/// Plays a skill as its cell describes it: how the figure moves, then the series of effects at whose moments the damage is shown.
/// </summary>
sealed class SkillPlayer(FightController screen)
{
    /// <summary>Until the weapon is out.</summary>
    const float waving = 0.3f;

    /// <summary>
    /// Seconds at speed 1, like the other waits here; at speed 2 this one lasts 0.25.
    /// </summary>
    const float swelling = 0.5f;
    const float posing = 0.25f;

    /// <summary>A show that covers the whole picture.</summary>
    SceneObject? show;

    /// <summary>
    /// Read from the screen at each use, so a step is tied to the playback that is current when it
    /// is scheduled.
    /// </summary>
    Playback Playback => screen.Playback;

    float Speed => screen.Speed;

    /// <summary>
    /// Reaches only the show made last, as PlayShow overwrites the field.
    /// </summary>
    public void EndShow() => show.Live()?.Destroy();

    public void ParseSkillCell(BattleCourseValue value, XmlSkillCell cell, UIBattleHalfBodyRender attacker, Action onFinish)
    {
        var fields = SkillText.Fields(cell.action_id);
        // Word gives "0" for a missing field, so an empty action_id leads to case "0" and plays no
        // motion or series, while "1" alone means motion "1" with attack "0".
        var (motion, attack) = (fields.Word(0), fields.Word(1));
        screen.Effects.ShowOverlay(cell.scene_change, 1);
        switch (motion)
        {
            case "0":
                screen.ApplyAtOnce(value);
                break;
            case "1":
                AttackInPlace(value, cell, attacker, attack, onFinish);
                break;
            case "2" or "4":
                // The card is looked up before anything moves, so a record that names an absent
                // one fails with the figure still at home.
                if (screen.GetCard(FightController.Key(value.targetServerid, value.targetId, value.flyHeroid)) is not { } target)
                    throw new InvalidDataException($"Skill {cell.id} flies at a card that isn't there");
                // Moves the figure so that its root, not its object, covers the target's root.
                // With both roots offset by (0, 10) and the target's root at (50, 200) in the
                // parent's space, unscaled, this gives (50, 200) + (0, 10) - (0, 20) = (50, 190),
                // which puts the attacker's root at (50, 200).
                var place = attacker.Object.Parent!.FromWorld(target.root.WorldPosition) + target.root.Position - 2 * attacker.root.Position;
                // Motion "4" keeps only the height of the target and sets X to 0. The dash is for
                // "2" with attack "9" alone.
                Rush(value, cell, attacker, attack, motion == "4" ? place with { X = 0 } : place, motion == "2" && attack == "9", onFinish);
                break;
            case "3":
                Rush(value, cell, attacker, attack, Middle(attacker), false, onFinish);
                break;
            default:
                // The overlay shown above stays until the series is over and is hidden before the
                // caller goes on.
                PlaySeriesAnimation(value, cell, attacker, () =>
                {
                    screen.Effects.HideOverlay(cell.scene_change, 1);
                    onFinish();
                });
                break;
        }
    }

    void AttackInPlace(BattleCourseValue value, XmlSkillCell cell, UIBattleHalfBodyRender attacker, string attack, Action onFinish)
    {
        switch (attack)
        {
            case "6" or "11":
                Pose(waving, () => attacker.Wave(Speed, Playback.Then(attacker.ResetDepth)));
                break;
            case "7":
                Pose(swelling, () => attacker.Zoom(Speed));
                break;
            case "8":
                Pose(posing, () => attacker.LongAttack1(Speed));
                break;
            case "9":
                Pose(posing, () => attacker.LongAttack2(Speed));
                break;
            case "10":
                StrikeFromMiddle(value, cell, attacker, onFinish);
                break;
            case "12" or "13" or "14" or "15" or "16" or "17":
                // "12" to "17" become shows 1 to 6.
                PlayShow(value, cell, int.Parse(attack) - 11, onFinish);
                break;
            default:
                Logger.Log("默认的ActionID: " + cell.action_id);
                Series();
                break;
        }

        // Starts the motion and the wait together: the series begins after the given time, without
        // asking whether the motion has ended.
        void Pose(float time, Action move)
        {
            attacker.BeTopDepth();
            move();
            Playback.After(time / Speed, Series);
        }

        // The depth raised in Pose is put back here, before onFinish lets the next step begin.
        void Series() => PlaySeriesAnimation(value, cell, attacker, () =>
        {
            screen.Effects.HideOverlay(cell.scene_change, 1);
            attacker.ResetDepth();
            onFinish();
        });
    }

    /// <summary>Flies out, strikes and flies back.</summary>
    void Rush(BattleCourseValue value, XmlSkillCell cell, UIBattleHalfBodyRender attacker, string attack, Vector2 target, bool isDash, Action onFinish)
    {
        // Home has to be read before the move starts, since the way back ends there.
        var (home, duration) = (attacker.Object.Position, FightController.MOVE_TIME / Speed);
        attacker.BeTopDepth();
        attacker.Move(target, duration, Playback.Then(() =>
        {
            if (attack == "6")
            {
                attacker.Wave(Speed);
                Playback.After(waving / Speed, Series);
            }
            else if (attack == "7")
            {
                attacker.Zoom(Speed);
                Playback.After(swelling / Speed, Series);
            }
            else
            {
                Logger.Log("默认的ActionID: " + cell.action_id);
                Series();
            }
        }), isDash);

        // The flight home starts only when the effects are over, and onFinish waits for the
        // landing, so the next step finds the card in its place.
        void Series() => PlaySeriesAnimation(value, cell, attacker, () => attacker.Move(home, duration, Playback.Then(() =>
        {
            screen.Effects.HideOverlay(cell.scene_change, 1);
            attacker.ResetDepth();
            onFinish();
        }), false));
    }

    void StrikeFromMiddle(BattleCourseValue value, XmlSkillCell cell, UIBattleHalfBodyRender attacker, Action onFinish)
    {
        var (home, duration) = (attacker.Object.Position, FightController.MOVE_TIME / Speed);
        screen.CreateOverlay(79, 0.3f / Speed);
        attacker.BeTopDepth();
        // Four stages follow each other: the flight to the middle, the long attack, the zoom with
        // its wait, and the series with the flight home. Each is wrapped by Playback, so a skipped
        // wave stops the chain at the next stage.
        attacker.Move(Middle(attacker), duration, Playback.Then(() => attacker.LongAttack3(Speed, Playback.Then(() =>
        {
            attacker.Zoom(Speed);
            Playback.After(swelling / Speed, () =>
            {
                screen.CloseOverlay(0.2f / Speed);
                PlaySeriesAnimation(value, cell, attacker, () => attacker.Move(home, duration, Playback.Then(() =>
                {
                    attacker.ResetDepth();
                    onFinish();
                }), false));
            });
        }))), false);
    }

    void PlayShow(BattleCourseValue value, XmlSkillCell cell, int number, Action onFinish)
    {
        // Kept in the field before the check below, so that EndShow can reach the object even if
        // it has no GuideAction.
        show = screen.Make($"GuideAction{number}", screen.Object, "GuideAction");
        if (show?.Get<GuideAction>() is not { } action)
            throw new InvalidDataException($"There is no show {number}");
        BattleEffects.Prepare(show);
        action.Object.Position = screen.Centre;
        action.HasSound = !screen.IsSilent;
        action.Data = value.be_killer_update;
        // No series runs here, so the damage of all targets is applied in one go when the show
        // ends, before onFinish.
        action.onFinished = Playback.Then(() =>
        {
            foreach (var change in value.be_killer_update!)
                screen.Damage.ParseDamage(change, change.killNum, cell, true, false, 0);
            onFinish();
        });
    }

    void PlaySeriesAnimation(BattleCourseValue value, XmlSkillCell cell, UIBattleHalfBodyRender attacker, Action onFinish) =>
        new SkillSeries(screen, value, cell, attacker, onFinish).Play();

    /// <summary>
    /// Converts the centre into the space of the attacker's parent and takes off the root's offset:
    /// a centre at (0, 100) and a root at (0, 20) give (0, 80).
    /// </summary>
    Vector2 Middle(UIBattleHalfBodyRender attacker) => screen.Object.PointIn(attacker.Object.Parent!, screen.Centre) - attacker.root.Position;
}
