namespace Sixfold;

/// <summary>A place for a hero that another one learns from.</summary>
[ForScripts]
public sealed class HeroStrengthenMaterial : Component
{
    [Child("Hero")] SceneObject heroItem;
    [Child("Hero")] HeroHead mHead;

    public bool IsTaken => heroItem.Active;

    public void SetHero(HeroValue? hero)
    {
        var row = hero is null ? null : XmlModel.Get<XmlHero>(hero.hero_id);
        heroItem.Active = row is not null;
        mHead.Show(row);
    }
}
