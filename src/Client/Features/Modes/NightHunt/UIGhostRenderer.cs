/*
 * Draws a person's picture and name from XmlGhost for the cells derived from it, and fades them
 * out after a catch.
 */
namespace Sixfold;

/// <summary>Somebody's picture on a wanted poster, which lights up and fades.</summary>
public abstract class UIGhostRenderer<T> : Cell<T>
{
    [Child("Ghost")] Sprite mGhost;
    [Child("Shadow")] UIAnimation mShadowEffect;
    [Child("Name")] Label mName;

    public virtual void ShowDisappearEffect(float time)
    {
        mShadowEffect.Object.Active = false;
        mName.Text = "";
        Fade.Begin(mGhost.Object, time, 0);
    }

    protected void Show(int suspect, bool isLit)
    {
        // A fade still running would go on dimming the picture after its alpha is set back to 1.
        mGhost.Object.Get<Fade>()?.Stop();
        mGhost.Alpha = 1;
        var row = XmlModel.Get<XmlGhost>(suspect);
        mGhost.Picture = row?.ghost_head_icon ?? "";
        mName.Text = row?.name ?? "";
        if (!isLit)
            mShadowEffect.Object.Active = false;
        else if (!mShadowEffect.Object.Active)
            mShadowEffect.ShowAnew();
    }
}
