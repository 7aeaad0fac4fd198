/*
 * Sends the hero off to the right with two ghosts after him, then lets four shadows fly apart
 * before the closing blow. IsAlone makes that flight longer and leaves out the first Hit; both
 * ways share the ending.
 */
namespace Sixfold;

/// <summary>He calls each leaf by its name, and all of them come.</summary>
[ForScripts]
[OnTemplate("GuideAction/GuideAction4")]
public sealed class GuideAction4 : GuideAction
{
    [Child("Shadow1")] SceneObject mShadow1;
    [Child("Shadow2")] SceneObject mShadow2;
    [Child("Shadow3")] SceneObject mShadow3;
    [Child("Shadow4")] SceneObject mShadow4;

    protected override IEnumerable<Wait?> Strike()
    {
        yield return Appear(-140);
        Sound("230037");
        yield return MoveTo(mImage2, 0.2f, -180, 0, Easing.In);
        LeaveGhost(0.6f, 14, 0.15f);
        MoveTo(mImage2, 0.6f, 550, 0, Easing.In);
        // The wait covers delay and flight, 0.3 + 0.6, so the last ghost has arrived before the
        // victims come.
        yield return LeaveGhost(0.3f, 13, 0.3f);
        yield return BringMonster();

        Sound("240011");
        // Half the height plus 500 lies beyond the edge: a height of 1000 gives 1000.
        var height = Config.RealHeight * 0.5f + 500;
        var flight = IsAlone ? 1 : 0.5f;
        MoveTo(mShadow1, flight, 800, height);
        MoveTo(mShadow2, flight, -800, height);
        MoveTo(mShadow3, flight, 800, -height);
        MoveTo(mShadow4, flight, -800, -height);
        // Both branches outlast the flight by 0.2: 1.2 against 1, and 0.2 + 0.5 against 0.5.
        if (IsAlone)
        {
            yield return After(1.2f);
        }
        else
        {
            yield return After(0.2f);
            Sound("230035");
            Hit(0.2f);
            yield return After(0.5f);
        }

        mTracker.Active = true;
        MoveTo(mMonster, 0.7f, 0, 100, Easing.Out);
        Hit(0.7f);
        Shake(0.7f);
        yield return After(0.8f);
        mInjurer.Active = true;
        Shake(1);
        yield return After(1);
    }
}
