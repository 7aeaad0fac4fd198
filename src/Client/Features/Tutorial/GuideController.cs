using System.Globalization;
using System.Reflection;

namespace Sixfold;

/// <summary>
/// The tutorial's screen. It lies over whatever is open and runs numbered steps, each a public method "Action" with its number (folder Steps).
/// A step shows something and names what it waits for: a touch, some seconds, an event. Then the next one runs.
/// </summary>
[ForScripts]
[OnTemplate("Guide/GuideModule")]
public sealed partial class GuideController : Controller
{
    const string action = "Action";
    const float afterTalk = 0.5f;
    const float longestRest = 2;

    /// <summary>What the server is told before a step.</summary>
    static readonly Dictionary<int, int> SavePoint = new()
    {
        [9005] = 1002, [9023] = 1003, [9039] = 1004, [10005] = 1005, [10013] = 1006, [12003] = 1009, [13006] = 1011, [13028] = 1012,
        [14002] = 1012, [15004] = 1013, [17007] = 1015, [18011] = 1016, [19003] = 1017, [20004] = 1018, [20022] = 1019, [21000] = 1020,
    };

    static readonly Lazy<Dictionary<int, Action<GuideController>>> steps = new(FindSteps);

    readonly GuideModel mModel = ModelManager.GetModel<GuideModel>();
    readonly UserValue mUser = GlobalModel.GetUser();

    [Child("Overlay")] GuideOverlay mOverlay;
    [Child("Arrow")] GuideArrow mArrow;
    [Child("Talker")] GuideTalker mTalker;
    [Child("Popup")] GuidePopup mPopup;
    [Child("Animation")] GuideAnimation mAnimation;

    /// <summary>While it works, the screens below can't be touched.</summary>
    TouchArea mTouch;

    /// <summary>Runs the step whose turn it is.</summary>
    public void NextAction()
    {
        var step = mModel.Step;
        StopWaiting();
        try
        {
            if (SavePoint.TryGetValue(step, out var point))
                mModel.DoSavePoint(point);
            mModel.Step = step + 1;
            if (steps.Value.TryGetValue(step, out var run))
                run(this);
            else
                Fail("there is no such step");
        }
        catch (Exception exception)
        {
            Log.Error($"Step {step} of the tutorial failed", exception);
            Fail("it failed");
        }
    }

    /// <summary>Fits where events are heard.</summary>
    public void OnNextAction(object? data) => NextAction();

    public void JumpAction(int step)
    {
        mModel.Step = step;
        NextAction();
    }

    /// <summary>From within a step: runs the one before it again.</summary>
    public void BackAction() => JumpAction(mModel.Step - 2);

    protected override void OnCreated() => mIsCorss = false;

    protected override void OnStart()
    {
        mTouch = Object.GetOrAdd<TouchArea>();
        mTouch.Enabled = false;
        this.Observe(mModel, GuideEventType.EXECUTE_ACTION, OnNextAction);
        this.Observe(mModel, GuideEventType.DESTROY_GUIDE, _ => End());
        this.Observe(mBattle, BattleEventType.BATTLE_ERROR, _ => OnBattleError());
        if (mModel.Step != 0)
            NextAction();
    }

    protected override void OnDestroyed()
    {
        // Whoever ended this guide may have begun another one already.
        if (!mModel.IsLeading)
            mModel.Step = 0;
        StopWaiting();
        HandBack();
    }

    void End()
    {
        if (mIsClicking && !mBattle.IsBattle)
            Rest(Object.Stage!.RealTime + longestRest);
        else
            Object.Destroy();
    }

    /// <summary>Whoever skips a talk still means it with the touches that follow quickly, so what lies below hears only later ones. Who goes on for longer wants something there.</summary>
    void Rest(double end)
    {
        HideTalker();
        AddClick(() => Rest(end));
        UIDelayCall.Begin(Object, Math.Clamp((float)(end - Object.Stage!.RealTime), 0.01f, afterTalk), Object.Destroy);
    }

    /// <summary>Who tries the tutorial out sees where it stopped; for players it goes on.</summary>
    void Fail(string reason)
    {
        if (!Config.IsDebugVersion)
        {
            GiveUp(reason);
            return;
        }

        var step = mModel.Step - 1;
        Log.Warning($"The tutorial stops at step {step}: {reason}");
        Alert.Show($"Guide step: {step} exception!");
    }

    static Dictionary<int, Action<GuideController>> FindSteps() => typeof(GuideController).GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly)
        .Where(static method => method.Name.StartsWith(action, StringComparison.Ordinal))
        .ToDictionary(static method => int.Parse(method.Name[action.Length..], CultureInfo.InvariantCulture), static method => method.CreateDelegate<Action<GuideController>>());
}
