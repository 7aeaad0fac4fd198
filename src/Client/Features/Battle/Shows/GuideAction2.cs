/*
 * Plays the beacon show: the tracker crosses twice and halts on its third flight, then one blow
 * falls by the injurer and a longer one by explosions. The first shake lasts from the first flight
 * until EndShake after the first blow.
 */
namespace Sixfold;

/// <summary>Beacon after beacon takes fire, until the flames are everywhere.</summary>
[ForScripts]
[OnTemplate("GuideAction/GuideAction2")]
public sealed class GuideAction2 : GuideAction
{
    [Child("Monster/Exploder")] SceneObject flames;

    protected override IEnumerable<Wait?> Strike()
    {
        yield return Appear(-140);
        yield return LeaveShadow();
        Sound("240014");
        StartShake(BattleSceneShaker.Type.Horizontal);
        mTracker.Active = true;
        FadeTo(mTracker, 0.05f, 1, from: 0);
        yield return MoveTo(mTracker, 0.7f, 1060, 0, from: Vector2.Zero);
        yield return FadeTo(mImage2, 0.05f, 0);
        yield return MoveTo(mTracker, 1, 1060, 0, delay: 0.2f, from: new Vector2(-350, 0));
        BringMonster();
        yield return MoveTo(mTracker, 0.3f, 360, 0, delay: 0.3f, from: new Vector2(-400, 0));

        Sound("240013");
        mInjurer.Active = true;
        Hit(1);
        MoveTo(mMonster, 1, 0, 50, Easing.Out);
        yield return FadeTo(mInjurer, 0.05f, 0, 1);
        // Only the red goes; they keep leaning, since the next blow follows soon.
        Recover(isUpright: false);
        EndShake();
        FadeTo(mTracker, 0.2f, 0);
        yield return MoveTo(mMonster, 0.2f, 0, 0, Easing.Out);

        Sound("240009");
        mExploder.Active = true;
        StartShake(BattleSceneShaker.Type.Horizontal);
        Explode(flames, 220, 150);
        Hit(1.5f);
        yield return MoveTo(mMonster, 1.5f, 0, 100, Easing.Out);
        // Each explosion starts itself anew when it ends, so the loop needs this call once the 1.5
        // of the blow are over.
        StopExploding();
    }
}
