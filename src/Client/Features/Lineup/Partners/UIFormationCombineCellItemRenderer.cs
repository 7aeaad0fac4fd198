namespace Sixfold;

/// <summary>A hero of a recommended team.</summary>
[ForScripts]
public sealed class UIFormationCombineCellItemRenderer : UIItemRenderer
{
    [Child("Body")] Picture mBody;
    [Child("Name")] Label mLblName;

    bool IsLord => (mData as HeroValue)?.hero_id == GlobalModel.GetUser().hero_id;

    protected override void CommitData()
    {
        if (mData is not HeroValue hero || XmlModel.Get<XmlHero>(hero.hero_id) is not { } template)
            return;
        mBody.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(template.body_img));
        mLblName.WriteName(IsLord ? Label.LiteralLine(GlobalModel.GetUser().nickname) : template.name, template.quality);
    }

    protected override void OnClick()
    {
        if (mData is HeroValue hero)
            HeroPopup.Show(hero, IsLord ? HeroPopup.Back : "DropSearch|Back", (_, found) => eventHandler?.Invoke("DropSearch", found), HeroPopup.Type.Owner, null, null);
    }
}
