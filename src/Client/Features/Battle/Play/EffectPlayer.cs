/*
 * Plays the release, flight and hit effects that a skill cell describes in its text fields. The
 * three public methods work alike: they read their fields, let Begin start shake, dimming and
 * sound, place the effect and call onFinish when the caller may go on. Where fields, card or
 * animation are missing, they close the overlay due at that phase and call onFinish at once, so
 * the skill never waits for an effect that isn't there. Times given in frames are multiplied by
 * FRAME_TIME and divided by Speed.
 */
namespace Sixfold;

/// <summary>Plays the three effects of a skill: around whoever acts, on the way, and on whom it hits. Each reports its end exactly once.</summary>
sealed partial class EffectPlayer(FightController screen)
{
    Playback Playback => screen.Playback;

    float Speed => screen.Speed;

    /// <summary>Once through its pictures, then it is gone. One that would never end is taken away when it should have.</summary>
    public void PlayOnce(UIAnimation effect, Action? then)
    {
        // Both the animation's end and the timer below call finish; this flag lets only the first
        // one through, so the follow-up runs once.
        var isOver = false;
        var finish = Playback.Then(() =>
        {
            if (isOver)
                return;
            isOver = true;
            effect.Object.Destroy();
            then?.Invoke();
        });
        effect.loop = false;
        effect.destroyOnFinish = true;
        effect.onFinished = finish;
        effect.Play();
        // Two pictures of grace beyond the full length: 10 pictures at a frame rate of 8 give 1.5
        // seconds. A rate of 0 counts as 1, which avoids dividing by zero. The rate is read here,
        // so callers set it beforehand.
        Playback.After((effect.SpriteNames.Count + 2f) / Math.Max(1, effect.framerate), finish);
    }

    public void PlayReleaseAnimation(UIBattleHalfBodyRender attacker, UIBattleHalfBodyRender? defender, XmlSkillCell cell, Action onFinish)
    {
        var fields = SkillText.Fields(cell.use_effect_id);
        if (fields.Length < 8 || screen.CreateAnimation(fields[3]) is not { } effect)
        {
            // The overlay may have been meant to last until this phase; without this call the
            // stage would stay dark when the effect is missing.
            HideOverlay(cell.scene_change, 2);
            onFinish();
            return;
        }

        Begin(cell, 1, fields, 6);
        var isEnemy = attacker.Direction == BattleDirection.Enemy;
        var offset = fields.Place(1);
        if (fields[5] == "0" && isEnemy)
            offset = Invert(effect, offset);

        // A moment that the effect doesn't have is its end.
        var moment = fields.Whole(4);
        // Decides which of two places calls onFinish, never both. With 12 pictures, moment 5
        // reports at picture 5, while 0 or 12 reports at the end. The overlay stays until the end
        // in either case.
        var reportsEarly = moment > 0 && moment < effect.SpriteNames.Count;
        PlayOnce(effect, () =>
        {
            HideOverlay(cell.scene_change, 2);
            if (!reportsEarly)
                onFinish();
        });
        if (reportsEarly)
            effect.AddEvent(moment, Playback.Then(onFinish));
        if (PlaceRelease(fields, offset, attacker, defender) is { } place)
            effect.Object.Position = place;
    }

    public void PlayTrackAnimation(UIBattleHalfBodyRender attacker, BattleActionValue target, XmlSkillCell cell, Action onFinish)
    {
        var fields = SkillText.Fields(cell.trajectory_effect_id);
        if (screen.GetCard(target) is not { } card || fields.Length < 5 || screen.CreateAnimation(fields[1]) is not { } effect)
        {
            HideOverlay(cell.scene_change, 3);
            onFinish();
            return;
        }

        Begin(cell, 2, fields, 3);
        if (fields[2] == "0" && attacker.Direction == BattleDirection.Enemy)
            effect.Invert(true);
        // The pictures repeat for as long as the flight takes, so its end is reported by
        // onMoveFinished and not by the last picture.
        effect.loop = true;
        effect.destroyOnFinish = true;
        effect.onMoveFinished = Playback.Then(() =>
        {
            HideOverlay(cell.scene_change, 3);
            onFinish();
        });
        (effect.Object.Position, var end) = PlaceTrack(fields[0], attacker, screen.PositionOf(card), effect.height);
        effect.Move(FightController.TRACK_SPEED * Speed, end);
        effect.Play();
    }

    public void PlayHittingAnimation(BattleActionValue target, XmlSkillCell cell, Action onFinish)
    {
        var fields = SkillText.Fields(cell.hit_effect_id);
        if (fields.Length < 7 || screen.GetCard(target) is not { } card || screen.CreateAnimation(fields[3]) is not { } effect)
        {
            HideOverlay(cell.scene_change, 4);
            onFinish();
            return;
        }

        Begin(cell, 3, fields, 5);
        // The mirrored side is the reverse of the release: there an enemy attacker turns the
        // effect, here an owner's card that is hit.
        var isOwner = card.Direction == BattleDirection.Owner;
        var offset = fields.Place(1);
        if (fields[4] == "0" && isOwner)
            offset = Invert(effect, offset);
        var place = screen.PositionOf(card);
        // The switch binds more tightly than the plus, so the offset is added to whichever place
        // is chosen. Kind 2 keeps the card's height but moves to X = 0: a card at (120, 300) with
        // offset (0, 10) gives (0, 310).
        effect.Object.Position = offset + fields[0] switch
        {
            "3" => CentreOf(isOwner),
            "2" => place with { X = 0 },
            _ => place,
        };
        PlayOnce(effect, () =>
        {
            HideOverlay(cell.scene_change, 4);
            onFinish();
        });
    }

    /// <param name="parameter">A cell's "scene_change": how it is dimmed, from which phase, until which.</param>
    /// <param name="timing">The phase that begins: 1 for the whole skill, 2 release, 3 flight, 4 hit.</param>
    public void ShowOverlay(string? parameter, int timing)
    {
        var fields = SkillText.Fields(parameter);
        if (fields.Length >= 3 && fields.Whole(1) == timing)
            screen.CreateOverlay(fields[0] == "2" ? 79 : 90, 0.3f / Speed);
    }

    /// <summary>
    /// Field 2 names the phase after which the light returns, in the same count as ShowOverlay:
    /// fields 2, 2, 4 dim from the release until the hit is over.
    /// </summary>
    public void HideOverlay(string? parameter, int timing)
    {
        var fields = SkillText.Fields(parameter);
        if (fields.Length >= 3 && fields.Whole(2) == timing)
            screen.CloseOverlay(0.2f / Speed);
    }

    /// <summary>What belongs to each of the three phases: a shake, a dimmed stage, a sound.</summary>
    void Begin(XmlSkillCell cell, int phase, string[] fields, int sound)
    {
        ShowShaker(cell.injur_id, phase);
        // Shakes count the phases from 1 to 3, but overlays keep 1 for the whole skill, hence the
        // shift by one.
        ShowOverlay(cell.scene_change, phase + 1);
        // The field after the sound holds its delay in frames. That is why the callers ask for at
        // least sound + 2 fields: 8, 5 and 7.
        if (fields.Word(sound) != "0")
            screen.PlaySound(fields[sound], Speed, fields.Whole(sound + 1) * FightController.FRAME_TIME / Speed);
    }

    void ShowShaker(string? parameter, int timing)
    {
        var fields = SkillText.Fields(parameter);
        // Tested before the length, so a cell without a shake is not logged as wrongly configured.
        if (fields.Word(0) != "1")
            return;
        if (fields.Length < 5)
        {
            Logger.Log("Shaker配置错误:" + parameter);
            return;
        }

        if (fields.Whole(2) != timing)
            return;
        var type = fields[1] == "1" ? BattleSceneShaker.Type.Vertical : BattleSceneShaker.Type.Horizontal;
        var duration = fields.Number(4) * FightController.FRAME_TIME / Speed;
        Playback.Land(fields.Number(3) * FightController.FRAME_TIME / Speed, () => screen.Shaker.Shake(duration, type));
    }

    /// <summary>
    /// Turns the picture over and mirrors only the height of the offset: (10, 40) becomes (10,
    /// -40).
    /// </summary>
    static Vector2 Invert(UIMovableSpriteAnimation effect, Vector2 offset)
    {
        effect.Invert(true);
        return offset with { Y = -offset.Y };
    }
}
