/*
 * Runs the workshop's animations. StartShow wires the handlers: mEffect plays, hides, pauses for
 * idlePause and plays again. The reply to an attempt makes OnEvolved start the arm, and when that
 * has finished OnArmFinished reads EvolutionRewardValue, shows the outcome and redraws the
 * pedestal. The overlay goes at once after a failure, but only with the reward popup after a
 * success.
 */
namespace Sixfold;

// The arm strikes, and what lay on the pedestal has become better, or not.
public sealed partial class TreasureEvoluationController
{
    const float idlePause = 5;
    const float rewardDelay = 0.5f;

    [Child("Background/Arm_Bg/ArmEffect")] UIAnimation mArmEffect;
    [Child("Background/Arm_Bg/Effect")] UIAnimation mEffect;
    [Child("Center/SuccessEffect")] Sprite mSuccessEffect;

    void StartShow()
    {
        mSuccessEffect.Alpha = 0;
        mArmEffect.Object.Active = false;
        mArmEffect.onFinished = OnArmFinished;
        mEffect.onFinished = () =>
        {
            mEffect.Object.Active = false;
            UIDelayCall.Begin(mArmEffect.Object.Parent!, idlePause, PlayIdle);
        };
        PlayIdle();
    }

    void PlayIdle() => mEffect.ShowAnew();

    void OnEvolved(object? data)
    {
        PlayIdle();
        mArmEffect.ShowAnew();
        AudioManager.GetInstance().PlaySound("qianghua");
    }

    void OnArmFinished()
    {
        mArmEffect.Object.Active = false;
        if (mModel.EvolutionRewardValue is { suc: 1 } won)
            ShowSuccess(won);
        else
        {
            TreasureEvoluationPopup.Show(mModel.EvolutionRewardValue, null, null);
            mOverlay.Active = false;
        }

        // The level may have changed and the treasures are used up, so the places are built anew.
        Draw();
    }

    void ShowSuccess(TreasureEvoluationListValue won)
    {
        var flash = mSuccessEffect.Object;
        Grow.Begin(flash, 0.3f, Vector2.One, new Vector2(0.5f));
        var shine = Fade.Begin(flash, 0.3f, 1, 0);
        shine.Ease = Easing.InOut;
        // Emptied first, so that only the callback of this round is left.
        shine.Ended.Clear();
        shine.Ended.AddOnce(() =>
        {
            Fade.Begin(flash, 0.5f, 0);
            // The delay equals the 0.5 of the fade above, so the rewards appear when the flash has
            // gone.
            UIDelayCall.Begin(flash, rewardDelay, () =>
            {
                RewardPopup.Show(won.listvo, tittle: "[FFFF00]恭喜您获得如下奖励:");
                mOverlay.Active = false;
            });
        });
    }
}
