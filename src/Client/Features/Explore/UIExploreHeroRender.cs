namespace Sixfold;

/// <summary>A figure on the strip of a journey. Dust rises at its feet while it walks.</summary>
[ForScripts]
public sealed class UIExploreHeroRender : GuideShaker
{
    [Child("Body")] Picture mBody;
    [Child("Body")] Move mStep;
    [Child("Cloud")] SceneObject mCloud;

    public Picture Body => mBody;

    protected override (int Least, int Most) Reach => (1, 2);

    public void Walk()
    {
        mCloud.Active = true;
        mStep.PlayForward();
    }

    public void Stand()
    {
        mCloud.Active = false;
        mStep.Stop();
    }

    public void FadeIn(float duration)
    {
        Fade.Begin(mBody.Object, duration, 1, from: 0);
        Fade.Begin(mCloud, duration, 1, from: 0);
    }

    public Fade FadeOut(float duration) => Fade.Begin(mBody.Object, duration, 0);
}
