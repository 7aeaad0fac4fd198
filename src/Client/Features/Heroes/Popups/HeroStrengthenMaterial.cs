namespace Sixfold;

/// <summary>A place for a hero that another one learns from.</summary>
[ForScripts]
public sealed class HeroStrengthenMaterial : Component
{
    public SceneObject heroItem;
    public Sprite itemColor;
    public Sprite itemFrame;
    public Sprite itemIcon;

    public void SetHero(HeroValue? hero)
    {
        var row = hero is null ? null : XmlModel.Get<XmlHero>(hero.hero_id);
        heroItem.Active = row is not null;
        if (row is not null)
            HeroHead.Show(row, itemColor, itemFrame, itemIcon);
    }
}
