namespace Sixfold;

/// <summary>One of the limited heroes.</summary>
[ForScripts]
public sealed class UILimitHeroRender : UIItemRenderer
{
    [Child("Body")] Picture mTexture;
    [Child("Name")] Label mName;

    protected override void CommitData()
    {
        if (Data is not XmlHero hero)
            return;
        mTexture.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(hero.body_img));
        mName.Text = hero.name;
    }

    protected override void OnClick()
    {
        if (Data is XmlHero hero)
            HeroPopup.Show(hero, HeroPopup.Back, null, HeroPopup.Type.Owner, null, null);
    }
}
