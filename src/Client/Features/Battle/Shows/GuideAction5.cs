/*
 * Plays the thread show: the tracker sweeps over the picture several times, then the victims are
 * struck in two phases, first by the injurer and then by explosions that run until StopExploding.
 */
namespace Sixfold;

/// <summary>Ten threads, and they strike themselves.</summary>
[ForScripts]
[OnTemplate("GuideAction/GuideAction5")]
public sealed class GuideAction5 : GuideAction
{
    [Child("Image2/130006")] SceneObject threads;
    [Child("Monster/Exploder")] SceneObject blows;

    protected override IEnumerable<Wait?> Strike()
    {
        yield return Appear(-140);
        yield return LeaveShadow();
        Show(threads);
        yield return After(0.1f);
        Sound("240016");
        mTracker.Active = true;
        FadeTo(mTracker, 0.05f, 1, from: 0);
        yield return MoveTo(mTracker, 0.3f, 490, 0);
        FadeTo(mImage2, 0.05f, 0);
        yield return MoveTo(mTracker, 0.35f, -45, 0, delay: 0.2f, from: new Vector2(-565, 0));
        // Without a start given, it goes on from -45, where the last flight ended.
        yield return MoveTo(mTracker, 0.35f, 490, 0, delay: 0.3f);
        BringMonster();
        MoveTo(mTracker, 0.7f, 490, 0, delay: 0.3f, from: new Vector2(-565, 0));
        // The flight takes 0.3 + 0.7 and is not waited for, so its own end removes the tracker.
        mTracker.Get<Move>()!.Ended.AddOnce(mTracker.Destroy);
        yield return After(0.6f);

        Sound("230058");
        mInjurer.Active = true;
        MoveTo(mMonster, 0.8f, 0, 100, Easing.Out);
        // 2.4 covers both phases, 0.8 + 1.6; alone, they tremble only in the first.
        Hit(IsAlone ? 0.8f : 2.4f);
        yield return After(0.8f);
        mInjurer.Destroy();
        mExploder.Active = true;
        Explode(blows, 180, 230);
        yield return After(1.6f);
        StopExploding();
    }
}
