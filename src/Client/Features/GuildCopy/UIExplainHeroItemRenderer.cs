/*
 * Shows a troop's leader with its number; a hero_id without a table row leaves the cell as it was.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("ArmyGroup/ArmyCopyExplainWin", "Heroes/Hero")]
public sealed class UIExplainHeroItemRenderer : Cell<ExplainHeroValue>
{
    [Child("Head")] HeroHead mHead;
    [Child("Number")] Label mNumber;
    [Child("Name")] Label mName;

    protected override void Show(ExplainHeroValue troop)
    {
        if (XmlModel.Get<XmlHero>(troop.hero_id) is not { } hero)
            return;
        mHead.Show(hero);
        mNumber.Text = $"部队{troop.troops_num}";
        mName.WriteName(hero.name, hero.quality);
    }
}
