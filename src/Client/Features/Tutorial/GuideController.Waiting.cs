namespace Sixfold;

/// <summary>What a step waits for, and what happens when it doesn't come: nobody may be stuck in the tutorial.</summary>
public sealed partial class GuideController
{
    const float lookEvery = 0.1f;

    /// <summary>Seconds without what a step waits for: until the screens below can be touched again, a missing control is given up, and an event is.</summary>
    const float longestLock = 5;
    const float longestSearch = 10;
    const float longestSilence = 30;

    /// <summary>The same for the screens below when a talk is over and the hand doesn't come, or something lies over its place.</summary>
    const float longestEcho = 0.6f;

    /// <summary>The same for what may have been done already.</summary>
    const float shortSearch = 3;
    const int stepsOfPart = 1000;
    const int mostReturns = 5;

    readonly List<(Model Model, string Name, NotificationObserver Observer)> mAwaited = [];

    /// <summary>What follows from an event, once everybody has heard of it.</summary>
    Action? mHeardOf;

    /// <summary>How often somebody who has gone elsewhere was led back.</summary>
    int mReturns;

    Action? mOnClick;

    /// <summary>How many touches it hears.</summary>
    int mEventCount;
    bool mIsClicking;
    float mSinceLook;
    float mWaited;
    float mLocked;

    /// <summary>The next touch anywhere is meant for the tutorial, and one more with each further call.</summary>
    public void AddClick(Action handler)
    {
        mTouch.Enabled = true;
        mOverlay.KeepTouches(false);
        mOnClick = handler;
        mEventCount++;
    }

    protected override void OnClick()
    {
        if (mOnClick is null)
            return;
        // It may ask for the next one.
        mIsClicking = true;
        try
        {
            mOnClick();
        }
        finally
        {
            mIsClicking = false;
            if (--mEventCount <= 0)
                DropClicks();
        }
    }

    void DropClicks() => (mOnClick, mEventCount) = (null, 0);

    /// <summary>Goes on after so many seconds, in which nothing can be touched.</summary>
    public void DelayCallNext(float seconds)
    {
        mTalker.Hide();
        HideHole();
        mTouch.Enabled = true;
        UIDelayCall.Begin(Object, seconds, NextAction);
    }

    /// <summary>Goes on with the next event of this name.</summary>
    void Await(Model model, string name, NotificationObserver? then = null)
    {
        void Hear(object? data) => mHeardOf ??= () => (then ?? OnNextAction)(data);
        NotificationObserver observer = Hear;
        mAwaited.Add((model, name, observer));
        model.AddObserver(name, observer);
    }

    /// <summary>Goes on as soon as there is something in the list, which an event of the model tells.</summary>
    void AwaitItems(ListCollection list, Model model, string name)
    {
        if (list.Count > 0)
            NextAction();
        else
            Await(model, name);
    }

    protected override void OnFrame(float elapsed)
    {
        if (mHeardOf is { } next)
        {
            Forget();
            next();
        }

        if ((mSinceLook += elapsed) < lookEvery)
            return;
        // Whoever reads or only doesn't touch yet has all the time in the world. An open popup only stops the clock: many follow one another.
        if (mOnClick is not null || mHeard is not null || mBattle.IsBattle)
            mWaited = 0;
        else if (!PopupManager.IsAnyOpen)
            mWaited += mSinceLook;
        mLocked = mTouch.Enabled && mOnClick is null ? mLocked + mSinceLook : 0;
        mSinceLook = 0;
        if (mTarget is not null)
            Look();
        Watch();
    }

    /// <summary>A part that begins with a fight waits for it, however late it comes.</summary>
    bool BeginsWithFight => (mModel.Step - 1) % stepsOfPart == 0;

    void Watch()
    {
        if (mLocked > (mTarget is null ? longestLock : longestEcho))
            mTouch.Enabled = false;
        if (mTarget is not null && mMayBeDone && mWaited > shortSearch)
            GoOnAfterTouch();
        else if (mTarget is not null && mWaited > longestSearch)
            GiveUp("what it points at isn't there");
        else if (mAwaited.Count > 0 && mWaited > longestSilence && !BeginsWithFight)
            GiveUp($"nobody has told it of {mAwaited[0].Name}");
    }

    /// <summary>A tour is over then. The first evening leads back to where its part begins, and goes on with the next one when that doesn't help.</summary>
    void GiveUp(string reason)
    {
        var step = mModel.Step - 1;
        Log.Warning($"The tutorial gives up at step {step}: {reason}");
        StopWaiting();
        HandBack();
        ClearScreen();
        if (mUser.is_newer == 0 && BeginningOf(step) is { } beginning && mReturns++ < mostReturns)
            JumpAction(beginning);
        else if (mUser.is_newer == 0 && PartAfter(step) is { } next)
            JumpAction(next);
        else
            End();
    }

    /// <summary>None once something has come of it. Who has placed or strengthened his companion by himself isn't asked for it again.</summary>
    int? BeginningOf(int step)
    {
        var companion = ModelManager.GetModel<GlobalModel>().GetHeroByHPos(2);
        return step switch
        {
            10000 or 10005 or (>= 10100 and <= 10105) => 10100,
            11000 or 11001 or 11100 or 11101 => 11000,
            >= 12000 and <= 12005 => companion is null ? 12000 : 13000,
            >= 13000 and <= 13004 => companion is { hero_level: 1 } && mUser.level > 1 ? 13000 : 13005,
            >= 13005 and <= 13008 => 13005,
            >= 13014 and <= 13017 => 13014,
            _ => null,
        };
    }

    static int? PartAfter(int step) => step switch
    {
        >= 9000 and < 10000 => 10001,
        >= 10000 and < 11000 => 11000,
        >= 11000 and < 12000 => 12000,
        >= 12000 and < 13000 => 13000,
        >= 13000 and < 13028 => 13028,
        _ => null,
    };

    /// <summary>Nothing of the last step runs another one any more.</summary>
    void StopWaiting()
    {
        mWaited = 0;
        if (!mIsClicking)
            DropClicks();
        Forget();
        Object.Get<UIDelayCall>()?.Enabled = false;
        StopPointing();
    }

    void Forget()
    {
        foreach (var (model, name, observer) in mAwaited)
            model.RemoveObserver(name, observer);
        mAwaited.Clear();
        mHeardOf = null;
    }
}
