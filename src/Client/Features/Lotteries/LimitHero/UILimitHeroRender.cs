namespace Sixfold;

/// <summary>One of the limited heroes.</summary>
[ForScripts]
public sealed class UILimitHeroRender : Cell<XmlHero>
{
    [Child("Body")] Picture mTexture;
    [Child("Name")] Label mName;

    protected override void Show(XmlHero hero)
    {
        mTexture.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(hero.body_img));
        mName.Text = hero.name;
    }

    protected override void OnClick()
    {
        if (Record is { } hero)
            HeroPopup.Show(hero, HeroPopup.Back, null, HeroPopup.Type.Owner, null, null);
    }
}
