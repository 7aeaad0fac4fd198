/*
 * Plays the halberd show as a list of steps: a yielded wait holds back what follows, while a step
 * without yield runs beside it. The tracker crosses twice, stops on its third flight and is
 * destroyed, and two blows follow.
 */
namespace Sixfold;

/// <summary>A halberd wheels through all of them, and comes back.</summary>
[ForScripts]
[OnTemplate("GuideAction/GuideAction1")]
public sealed class GuideAction1 : GuideAction
{
    [Child("Image2/130054")] SceneObject sweep;

    protected override IEnumerable<Wait?> Strike()
    {
        yield return Appear(-140);
        // Not waited for: its 0.5 spans the rise and the fall of 0.25 each.
        TurnOnce(mImage2, 0.5f);
        yield return MoveTo(mImage2, 0.25f, -140, 200, Easing.Out);
        Sound("230016");
        MoveTo(mImage2, 0.25f, -140, 0, Easing.In);
        mTracker.Active = true;
        FadeTo(mTracker, 0.05f, 1, from: 0);
        yield return MoveTo(mTracker, 0.7f, 920, 0, from: Vector2.Zero);
        yield return FadeTo(mImage2, 0.05f, 0);
        // Moved while he is invisible; he fades in here after the first blow.
        mImage2.Position = new Vector2(0, -60);
        yield return MoveTo(mTracker, 1, 920, 0, from: new Vector2(-400, 0));
        BringMonster();
        yield return MoveTo(mTracker, 0.3f, 300, 0, delay: 0.3f, from: new Vector2(-400, 0));

        Sound("240011");
        mTracker.Destroy();
        mExploder.Active = true;
        // The 1 is a delay: the explosion stays for the blow, then vanishes.
        FadeTo(mExploder, 0.05f, 0, 1);
        Shake(1);
        Hit(1);
        yield return MoveTo(mMonster, 1, 0, 50, Easing.Out);
        yield return MoveTo(mMonster, 0.2f, 0, 0, Easing.Out);
        Recover(isUpright: true);
        yield return FadeTo(mImage2, 0.1f, 1);

        Sound("240005");
        Show(sweep);
        mInjurer.Active = true;
        Shake(1);
        Hit(1);
        MoveTo(mMonster, 1, 0, 50, Easing.Out);
        yield return FadeTo(mInjurer, 0.05f, 0, 1);
    }
}
