/*
 * Draws a hero's body picture and passes a tap on, with the hero, as CLICK_HERO.
 */
namespace Sixfold;

/// <summary>One of the limited heroes. The one in the middle stands in front.</summary>
[ForScripts]
[OnTemplate("LimitHero/LimitHeroRender")]
public sealed class UILimitHeroRender : Cell<XmlHero>
{
    const float time = 0.2f;
    const float behind = 0.72f;

    [Child("Body")] Picture mTexture;

    public void ShowInFront(bool isInFront)
    {
        // The front hero lies at depth 6 above the others at 5, which shrink to 0.72 of full size
        // within 0.2 seconds.
        mTexture.Depth = isInFront ? 6 : 5;
        Grow.Begin(mTexture.Object, time, new Vector2(isInFront ? 1 : behind)).Ease = Easing.Out;
    }

    protected override void Show(XmlHero hero) => mTexture.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(hero.body_img));

    protected override void OnClick() => eventHandler?.Invoke(LimitHeroEventType.CLICK_HERO, Record);
}
