/*
 * Brings fighters into their lanes and plays each lane's clash. Play calls Prepare for all clashes
 * of a step, waits for the longest time returned, and only then calls Execute, so that the cards
 * have arrived before they fight. Both work on mAllCards, which CreateCard fills and from which
 * Hit takes the dead. A winner turns idle in Hit, and from then on another lane may claim him.
 */
namespace Sixfold;

public sealed partial class BattleTeamController
{
    const float untilHit = 0.3f;
    const float untilBack = 0.05f;

    /// <summary>Brings everybody into the lane who is needed there, and returns how long that takes.</summary>
    float Prepare(TeamClash clash, List<TeamClash> all)
    {
        if (clash.IsExit)
            return WinnerOf(clash.Lane)?.Leave() ?? 0;
        return clash.IsDuel ? Math.Max(Bring(clash.Attacker!, clash, all), Bring(clash.Defender!, clash, all)) : 0;
    }

    float Bring(BattleActionValue fighter, TeamClash clash, List<TeamClash> all)
    {
        if (!mAllCards.TryGetValue(TeamClash.KeyOf(fighter), out var card))
        {
            // A fighter without a card gets one beyond the edge of the field and walks in. With a
            // RealHeight of 1000 he starts 640 from the middle, walks 440 to his home at 200, and
            // at a speed of 200 needs 2.2 seconds.
            var side = mModel.GetDirection(fighter.userid);
            return mModel.GetCard(clash.Lane, side, fighter.userid) is { } next ? CreateCard(next, side, clash.Lane, Config.RealHeight / 2f + 140)?.Enter() ?? 0 : 0;
        }

        if (card.Channel == clash.Lane || !IsFree(card, fighter, clash, all))
            return 0;
        // Only the figure moves here. Channel stays as it was, so Execute checks once more whether
        // he is free before it claims him.
        card.MoveToChannel(clash.Lane);
        return untilHit;
    }

    /// <summary>Returns false when the lane has to wait for somebody.</summary>
    bool Execute(TeamClash clash, List<TeamClash> all)
    {
        if (!clash.IsDuel)
            return clash.IsExit;
        // A duel whose card is missing is skipped, yet counts as progress, so it doesn't end the
        // show.
        if (!mAllCards.TryGetValue(TeamClash.KeyOf(clash.Attacker!), out var attacker) || !mAllCards.TryGetValue(TeamClash.KeyOf(clash.Defender!), out var defender))
            return true;
        foreach (var (card, fighter) in new[] { (attacker, clash.Attacker!), (defender, clash.Defender!) })
        {
            if (card.Channel == clash.Lane)
                continue;
            if (!IsFree(card, fighter, clash, all))
            {
                // The course goes back to the model for this lane. An attacker claimed just before
                // keeps his new Channel, so the next attempt passes him at the first check.
                mModel.AddBackupCourse(clash.Lane, clash.Course);
                return false;
            }

            card.Idle = false;
            card.Channel = clash.Lane;
        }

        StartRoutine(Fight(clash, attacker, defender));
        return true;
    }

    /// <summary>
    /// If clashes of order 3 and 5 both name an idle fighter, 3 may have him and 5 must wait. The
    /// comparison is strict, so a clash doesn't block itself.
    /// </summary>
    static bool IsFree(UIBattleTeamHeroRender card, BattleActionValue fighter, TeamClash clash, List<TeamClash> all) =>
        card.Idle && !all.Exists(other => other.Order < clash.Order && other.Names(TeamClash.KeyOf(fighter)));

    IEnumerator<Wait?> Fight(TeamClash clash, UIBattleTeamHeroRender attacker, UIBattleTeamHeroRender defender)
    {
        attacker.MoveToCenter();
        // Only one of the two carries the callback, so the effect and the shake come once per
        // clash.
        defender.MoveToCenter(() => Clash(clash.Lane));
        yield return Wait.Seconds(untilHit);
        Hit(attacker, clash.Attacker!, defender);
        Hit(defender, clash.Defender!, attacker);
        yield return Wait.Seconds(untilBack);
        // The dead are left out because MoveToDead has already sent them flying off the field.
        foreach (var card in new[] { attacker, defender })
            if (!card.IsDestroyed && !card.IsDead)
                card.MoveToOriginal();
    }

    void Clash(int lane)
    {
        if (BattleEffects.Make("130113", mEffectSurface) is { } hit)
        {
            hit.Object.Position = new Vector2(UIBattleTeamHeroRender.LaneX(lane), 0);
            hit.Play();
        }

        mShaker.Shake(untilHit, BattleSceneShaker.Type.Vertical);
    }

    void Hit(UIBattleTeamHeroRender card, BattleActionValue change, UIBattleTeamHeroRender other)
    {
        ShowNumber(card, change.killNum);
        card.SetHP(change.currentHp);
        if (change.isDie != "Y")
            return;
        // Taken out at once, since the object destroys itself when its flight ends and later steps
        // must not find it.
        mAllCards.Remove(TeamClash.KeyOf(change));
        card.MoveToDead();
        other.Idle = true;
        other.Streak();
    }

    void ShowNumber(UIBattleTeamHeroRender card, long damage)
    {
        if (UIBattleNumberRenderer.Get(mEffectSurface, card.GetPosition(mEffectSurface))?.Get<UIBattleNumberRenderer>() is not { } number)
            return;
        // A killNum of 120 is shown with red_ and a minus, one of -120 with gre_ and a plus.
        number.SetPrefix(damage < 0 ? "gre_" : "red_");
        number.SetNumber(damage < 0 ? '+' : '-', damage);
        number.StartTween(1);
    }

    /// <summary>Whoever is left in the lane; the own side is asked first.</summary>
    UIBattleTeamHeroRender? WinnerOf(int lane) =>
        mAllCards.Values.Where(card => card.Channel == lane && card is { IsDead: false, IsGone: false, Idle: true }).MinBy(static card => card.Direction);

    UIBattleTeamHeroRender? CreateCard(BattleCardValue card, BattleDirection side, int lane, float distance)
    {
        if (mModel.GetUser(card.userid, side) is not { } user
            || AssetManager.Instace.LoadAtModule("BattleTeamHeroRender", ModuleName.BattleTeam)?.Make(mCardSurface).Get<UIBattleTeamHeroRender>() is not { } made)
            return null;
        (made.Nickname, made.Direction, made.Channel, made.Image) = (user.nickName, side, lane, user.image);
        made.Object.Position = new Vector2(UIBattleTeamHeroRender.LaneX(lane), side == BattleDirection.Owner ? -distance : distance);
        made.SavePosition();
        // The "or" belongs to the pattern, so the own side is required for both types.
        made.SetWinStreak(side == BattleDirection.Owner && mModel.Type is BattleTeamType.Dungeon or BattleTeamType.TreasureMap);
        // Set after Nickname, Direction and Image, because the card's CommitData reads all three.
        made.Data = card;
        // Must have the same form as TeamClash.KeyOf, by which all lookups are made.
        mAllCards[$"{card.userid}-{card.hero_id}"] = made;
        return made;
    }
}
