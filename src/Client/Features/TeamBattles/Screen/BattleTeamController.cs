/*
 * Runs a recorded team battle from the opening fade to the result screen. OnStart places the first
 * card of each side in each lane, and Play starts once the fade has ended. Play then repeats one
 * step: NextClashes takes a course per lane, Prepare moves the cards, and Execute lets them fight.
 * The loop ends when no course is left, no lane can move or a step throws, and ShowFinish follows
 * in each case.
 */
namespace Sixfold;

/// <summary>Plays a battle between teams: in every step each lane has one clash, until none has any left.</summary>
[ForScripts]
[OnTemplate("BattleTeam/BattleTeamModule")]
public sealed partial class BattleTeamController : UIScriptBehaviour
{
    const float beforeFirst = 0.5f;
    const float betweenSteps = 1;

    [Child("Battleground/CardSurface")] SceneObject mCardSurface;
    [Child("EffectSurface")] SceneObject mEffectSurface;
    [Child("Battleground")] BattleSceneShaker mShaker;
    [Child("Battleground/Background")] BattleTeamSceneController mScene;
    [Child("Foreground/Top/Round")] Label mRound;
    [Child] Fade mFade;

    /// <summary>
    /// Living fighters by "userid-hero_id".
    /// </summary>
    readonly Dictionary<string, UIBattleTeamHeroRender> mAllCards = [];
    readonly BattleTeamModel mModel = ModelManager.GetModel<BattleTeamModel>();
    int mRoundNumber;
    Action? mShowPopups;

    protected override void OnStart()
    {
        // Gives back the action that Close invokes to show the popups again.
        mShowPopups = PopupManager.HideBefore(Object);
        mScene.Data = mModel.SceneValue;
        foreach (var side in new[] { BattleDirection.Owner, BattleDirection.Enemy })
            for (var lane = 0; lane < BattleTeamModel.Lanes; lane++)
                if (mModel.GetCard(lane, side) is { } card)
                    CreateCard(card, side, lane, Config.RealHeight / 2f - 148);
        mFade.Ended.AddOnce(() => StartRoutine(Play()));
        base.OnStart();
    }

    IEnumerator<Wait?> Play()
    {
        // Max calls Enter on each card as it goes through them; DefaultIfEmpty makes the time 0
        // instead of throwing when there are no cards.
        var walk = mAllCards.Values.Select(static card => card.Enter()).DefaultIfEmpty().Max();
        yield return Wait.Seconds(walk + beforeFirst);
        while (NextClashes() is { } clashes)
        {
            mRound.Text = $"回合:   {++mRoundNumber}";
            var delay = 0f;
            // The lanes move at the same time, so the slowest one counts: 2.2 and 0.3 seconds make
            // a wait of 2.2.
            if (!Try(() => delay = clashes.Max(clash => Prepare(clash, clashes))))
                break;
            yield return Wait.Seconds(delay);
            // Lanes that only wait for each other would do so for ever.
            var isMoving = false;
            // FindAll runs Execute for every clash; a search that stops at the first success would
            // leave the other lanes out.
            if (!Try(() => isMoving = clashes.FindAll(clash => Execute(clash, clashes)).Count > 0) || !isMoving)
                break;
            yield return Wait.Seconds(betweenSteps);
        }

        ShowFinish();
    }

    /// <summary>One for each lane that still has any.</summary>
    List<TeamClash>? NextClashes()
    {
        var clashes = new List<TeamClash>();
        for (var lane = 0; lane < BattleTeamModel.Lanes; lane++)
            if (mModel.GetNextCourse(lane) is { } course)
                clashes.Add(new TeamClash(lane, course, mModel));
        return clashes.Count > 0 ? clashes : null;
    }

    /// <summary>A record that makes no sense ends the show, not the game.</summary>
    static bool Try(Action step)
    {
        // C# allows no yield return in a try block with a catch, so Play wraps just the work
        // between its waits.
        try
        {
            step();
            return true;
        }
        catch (Exception problem) when (problem is not OutOfMemoryException)
        {
            Logger.LogError(problem.ToString());
            if (Config.IsDebugVersion)
                Alert.Show("战斗出错, 提前结束战斗...", "提示");
            return false;
        }
    }
}
