/*
 * Changes the speed of the fight when the player asks, up to 3, or 2 below level 30.
 */
namespace Sixfold;

public abstract partial class FightController
{
    const int fastLevel = 30;

    protected abstract void ShowSpeed(int step);

    public void OnSpeed()
    {
        var highest = 3;
        if (Model.TimeStep == 2 && GlobalModel.GetUser().level < fastLevel)
        {
            LabelAlert.Show("等级达到30级后可开启战斗3倍加速");
            highest = 2;
        }

        Model.NextSpeed(highest);
        ShowSpeed(Model.TimeStep);
        // Scroll and walk got their speed when they began, so only they need telling.
        if (playback.State != Playback.Phase.WalkingIn)
            return;
        sceneController.TimeScale = Speed;
        SetMoveAnimateSpeed();
    }
}
