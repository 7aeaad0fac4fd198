namespace Sixfold;

/// <summary>Fights that begin by themselves, and what they leave behind.</summary>
public sealed partial class HandUpController
{
    /// <summary>Of a fight's stage, from the middle of the upper edge.</summary>
    static readonly Vector2 stage = new(0, -615);

    /// <summary>Until a fight has faded in over the road.</summary>
    const float fadeTime = 0.4f;

    [Child("Foreground/Top/Spoils/Label")] Label mLblSpoils;
    [Child("Foreground/Top/Soul/Label")] Label mLblExp;
    [Child("Foreground/Top/Silver/Label")] Label mLblSilver;
    [Child("Scenery/Background")] HandUpBackgroundMove mBackground;
    [Child("Foreground/HandUpHeroJumpView")] HandUpHeroJumpController mHandUpHeroJumpController;

    HandUpBattleController? mHandUpBattleController;

    // Counters run behind what was earned while things still fly.
    long mSpoils;
    long mExp;
    long mSilver;

    /// <summary>One that was asked for before the screen stood.</summary>
    bool mIsShowBattle;
    bool mIsInit;

    /// <summary>Shows the fight that the model has prepared.</summary>
    public void ShowBattle()
    {
        mIsShowBattle = !mIsInit;
        if (!mIsInit || mHandUpModel.IsInBattle)
            return;
        if (!Object.IsShown || Load("HandUpBattleView")?.Make(Object) is not { } view)
        {
            ShowGains();
            return;
        }

        view.Position = stage;
        mHandUpBattleController = view.Get<HandUpBattleController>();
        mHandUpBattleController?.Handler = Handler;
        mHandUpBattleController?.BattleStart();
        mGoResource.PlayForward();
        Walk(false);
    }

    /// <summary>Hears from the fight what has landed.</summary>
    public void Handler(string name, object? data)
    {
        if (name != "Dorpout" || data is not BattleDropoutValue drop)
            return;
        var gains = mHandUpModel.Gains;
        switch (drop.type)
        {
            case "spoils":
                mSpoils = Math.Min(mSpoils + drop.value, gains.Spoils);
                break;
            case "exp":
                mExp = Math.Min(mExp + drop.value, gains.Exp);
                break;
            default:
                mSilver = Math.Min(mSilver + drop.value, gains.Silver);
                break;
        }

        WriteGains();
    }

    void StartFights()
    {
        mIsInit = true;
        this.Observe(mGlobalModel, GlobalEventType.ON_SHOW_HAND_UP_BATTLE, _ => ShowBattle());
        this.Observe(mHandUpModel, HandUpEventType.BATTLE_FINISH, _ => OnBattleFinish());
        Walk(true);
        if (mIsShowBattle)
            ShowBattle();
    }

    void OnBattleFinish()
    {
        if (!mGoNextTime.Active)
            mGoResource.PlayBackward();
        Walk(true);
        ShowGains();
    }

    void Walk(bool isWalking)
    {
        mGoNextTime.Active = isWalking;
        if (isWalking)
        {
            ShowRoad();
            mHandUpHeroJumpController.StartWalk();
            return;
        }

        mHandUpHeroJumpController.StopWalk();
        UIDelayCall.Begin(mBackground.Object, fadeTime, ShowRoad);
    }

    void ShowRoad() => mBackground.Object.Active = mHandUpHeroJumpController.Object.Active = mGoNextTime.Active;

    /// <summary>All of it, with what nobody saw being won.</summary>
    void ShowGains()
    {
        var gains = mHandUpModel.Gains;
        (mSpoils, mExp, mSilver) = (gains.Spoils, gains.Exp, gains.Silver);
        WriteGains();
    }

    void WriteGains()
    {
        mLblSpoils.Text = $"{mSpoils}";
        mLblExp.Text = StringHelper.Short(mExp);
        mLblSilver.Text = StringHelper.Short(mSilver);
    }
}
