/*
 * Plays the prologue from story pictures to a staged battle, then takes the player to the road and
 * the first boss, and hands over to the recruit at 11000. The steps run by number, and each one
 * ends by starting the pause, talk, wait or jump that brings the next. mBattle carries the staged
 * fight across them, so changes to its wave index must stay paired between steps.
 * Config.IsShowStory leaves out the pictures and the story popup, but not the battle.
 */
namespace Sixfold;

/// <summary>The opening, the fight of a night that is still to come, and the first boss on the road.</summary>
public sealed partial class GuideController
{
    // Prologue.
    public void Action9000()
    {
        AudioManager.GetInstance().PlayMusic("main_bg", true);
        AudioManager.GetInstance().PlayMusic("fight_bg1", false);
        // Done before the story check so that both ways start from the same screen; the matching
        // call with true follows in Action9008, after the battle has been started.
        ShowBlackBackground(0, false);
        // Without the story, 9001 to 9006 are passed over and the battle starts at once.
        if (!Config.IsShowStory)
        {
            JumpAction(9007);
            return;
        }

        mAnimation.Show("guide1");
        DelayCallNext(1);
    }

    /// <summary>
    /// The line is told first and the pause then gives it time: 4 here, 3 and 2 for the two later
    /// lines.
    /// </summary>
    public void Action9001()
    {
        Tell(261);
        DelayCallNext(4);
    }

    public void Action9002()
    {
        Tell(262);
        DelayCallNext(3);
    }

    public void Action9003()
    {
        PlaySound("");
        // The old subtitle has to go before the next picture, since 263 is told a step later.
        mAnimation.HideSubtitle();
        mAnimation.Show("guide2");
        DelayCallNext(1);
    }

    public void Action9004()
    {
        Tell(263);
        DelayCallNext(2);
    }

    public void Action9005()
    {
        PlaySound("");
        mAnimation.HideSubtitle();
        mAnimation.ShowText();
        DelayCallNext(4);
    }

    /// <summary>
    /// NextAction is handed over and not called here, so the battle waits until the animation
    /// reports that it is hidden.
    /// </summary>
    public void Action9006() => mAnimation.Hide(NextAction);

    public void Action9007()
    {
        TakeOver();
        mBattle.StartGuideOneBattle();
    }

    /// <summary>
    /// Without a battle controller the move is left out, but the background call still runs and the
    /// guide is not stopped.
    /// </summary>
    public void Action9008()
    {
        GetBattleController()?.MoveToNext();
        ShowBlackBackground(0.5f, true);
    }

    public void Action9009() => CreateBattleCard(4, false);

    /// <summary>
    /// Raises the index by one, say from 0 to 1, so that card 3 is created for the coming wave. It
    /// stays raised through talks 5 to 8 until Action9015 lowers it again; leaving the guide in
    /// between would keep it one too high.
    /// </summary>
    public void Action9010()
    {
        // Her place is that of the wave that will come.
        mBattle.WaveIndex++;
        CreateBattleCard(3, false);
    }

    public void Action9011() => CreateTalker(5);
    public void Action9012() => CreateTalker(6);
    public void Action9013() => CreateTalker(7);
    public void Action9014() => CreateTalker(8);

    public void Action9015()
    {
        HideTalker();
        // Takes back the step made in Action9010, so that the next call fetches the wave that was
        // meant.
        mBattle.WaveIndex--;
        // The second one stands there already.
        var wave = mBattle.GetNextEnemyArmy();
        // The index counts from zero: A, B, C becomes A, C, and B is not created twice. The list
        // needs two entries, and a null wave skips the removal.
        wave?.RemoveAt(1);
        GetBattleController()?.CreateListEffectCard(wave, BattleDirection.Enemy);
        DelayCallNext(0.5f);
    }

    public void Action9016() => CreateTalker(10);
    public void Action9017() => CreateTalker(11);
    public void Action9018() => CreateBattleCard(12, false);
    public void Action9019() => CreateTalker(13);
    public void Action9020() => CreateBattleCard(14, false);
    public void Action9021() => CreateTalker(15);
    public void Action9022() => CreateBattleCard(16, false);
    public void Action9023() => CreateTalker(17);
    public void Action9024() => CreateBattleCard(18, false);
    public void Action9025() => CreateTalker(19);
    public void Action9026() => CreateBattleCard(20, false);
    public void Action9027() => CreateTalker(21);
    public void Action9028() => Strike();
    public void Action9029() => BringFoes();
    public void Action9030() => CreateTalker(24);
    public void Action9031() => CreateTalker(25);
    public void Action9032() => CreateTalker(26);
    public void Action9033() => CreateTalker(27);
    public void Action9034() => CreateTalker(28);

    /// <summary>
    /// The wait is set up before DoBattle, so a start event raised during that call is not missed.
    /// </summary>
    public void Action9035()
    {
        HideTalker();
        Await(mBattle, BattleEventType.BATTLE_START);
        mBattle.DoBattle();
    }

    public void Action9036() => Await(mBattle, BattleEventType.COURSE_FINISH);
    public void Action9037() => CreateTalker(29);
    public void Action9038() => CreateTalker(30);
    public void Action9039() => CreateTalker(31);
    public void Action9040() => CreateTalker(32);
    public void Action9041() => CreateTalker(33);
    public void Action9042() => CreateBattleCard(35, false);
    public void Action9043() => CreateTalker(36);
    public void Action9044() => CreateTalker(37);
    public void Action9045() => CreateTalker(38);

    /// <summary>
    /// The returned army is not used. The call is made for its effect on mBattle, and must come
    /// before the strike.
    /// </summary>
    public void Action9046()
    {
        // It has come already.
        mBattle.GetNextEnemyArmy();
        Strike();
    }

    public void Action9047() => ShowBlackBackground(1, false);

    /// <summary>
    /// Jumps to 10001 and not to 10000, because 10000 goes straight to the road and would leave out
    /// the story popup.
    /// </summary>
    public void Action9048()
    {
        GetBattleController()?.FinishBattle(false);
        JumpAction(10001);
    }

    // After the prologue.
    public void Action10000() => JumpAction(10100);

    /// <summary>
    /// Touch is switched off before either branch. The popup calls NextAction itself when it is
    /// done; without the story a short pause does the same.
    /// </summary>
    public void Action10001()
    {
        mTouch.Enabled = false;
        if (Config.IsShowStory)
            GuideStoryPopup.Show(66001, NextAction);
        else
            DelayCallNext(0.5f);
    }

    public void Action10002() => ShowBlackBackground(0.5f, true);
    public void Action10003() => JumpAction(10100);

    /// <summary>
    /// The talk is started by the callback, so it does not begin before the road is open.
    /// </summary>
    public void Action10100() => OpenRoad(() => CreateTalker(322));

    /// <summary>
    /// The dimming lasts for talk 331 and is undone in Action10102. A jump between the two would
    /// leave the road dark.
    /// </summary>
    public void Action10101()
    {
        DimRoad(true);
        CreateTalker(331);
    }

    public void Action10102()
    {
        DimRoad(false);
        JumpAction(10103);
    }

    public void Action10103() => CreateTalker(332);
    public void Action10104() => Point(boss);
    public void Action10105() => JumpAction(10005);
    public void Action10005() => PointIfThere(bossChoice);
    public void Action10006() => TakeOver();
    public void Action10007() => BringIn();
    public void Action10008() => CreateTalker(40);
    public void Action10009() => CreateTalker(41);
    /// <summary>
    /// Another side run: 10200 to 10203 talk before the strike, and 10204 returns to 10011.
    /// </summary>
    public void Action10010() => JumpAction(10200);
    public void Action10200() => CreateTalker(42);
    public void Action10201() => CreateTalker(264);
    public void Action10202() => CreateTalker(265);
    public void Action10203() => CreateTalker(266);
    public void Action10204() => JumpAction(10011);
    public void Action10011() => Strike();
    public void Action10012() => ShowResult();
    public void Action10013() => CreateTalker(321);
    public void Action10014() => JumpAction(11000);
}
