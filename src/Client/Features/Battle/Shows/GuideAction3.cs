namespace Sixfold;

/// <summary>They see themselves in the mirror, and it breaks.</summary>
[ForScripts]
[OnTemplate("GuideAction/GuideAction3")]
public sealed class GuideAction3 : GuideAction
{
    /// <summary>With it the mirror is whole.</summary>
    const int whole = 9;

    /// <summary>Of the one blow of a show that stands alone: the mirror breaks once more.</summary>
    const int unbroken = 8;

    [Child("Image3")] SceneObject mImage3;
    [Child("Monster/Injurer/130004", Optional = true)] UIAnimation? splinters;

    protected override IEnumerable<Wait?> Strike()
    {
        yield return Appear(-140);
        Sound("250003");
        mImage3.Active = true;
        FadeTo(mImage3, 0.5f, 1, from: 0);
        FadeTo(mImage2, 0.5f, 0);
        GrowTo(mImage2, 0.5f, 1.3f, 1.3f);
        mTracker.Active = true;
        MoveTo(mTracker, 0.3f, 45, 0, Easing.Out, from: new Vector2(-400, 0));
        var mirror = mTracker.GetBelow<UIAnimation>(hidden: false).FirstOrDefault();
        Show(mirror?.Object);
        yield return Wait.Seconds(whole / (float)Math.Max(1, mirror?.framerate ?? 1));

        mirror?.Pause();
        mImage2.Active = false;
        FadeTo(mImage3, 0.05f, 0);
        yield return FadeTo(mTracker, 0.05f, 0);
        mTracker.Scale = new Vector2(1.8f);
        MoveTo(mTracker, 0.2f, -460, 0, Easing.Out, 0.2f, from: new Vector2(-1185, 0));
        yield return FadeTo(mTracker, 0.05f, 1, 0.2f);
        // Only the pictures in which it breaks go on.
        mirror?.RemoveFreames(0, 5);
        mirror?.loop = true;
        mirror?.Play();
        yield return FadeTo(mTracker, 0.05f, 0, 1);

        BringMonster();
        FadeTo(mTracker, 0.05f, 1, 0.3f);
        yield return MoveTo(mTracker, 0.2f, -460, 0, Easing.Out, 0.3f, from: new Vector2(-1185, 0));
        Sound("230055");
        if (IsAlone)
        {
            splinters?.RemoveFreames(0, unbroken);
            mInjurer.Active = true;
        }
        else
        {
            Explode(mInjurer, 160, 120);
        }

        Hit(1.5f);
        Shake(1.5f);
        yield return After(1.5f);
    }
}
