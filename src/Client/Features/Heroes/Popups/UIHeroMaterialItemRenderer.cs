/*
 * Wraps a hero cell loaded from the hero module and adds the experience that CalculateExperience
 * gives for that hero.
 */
namespace Sixfold;

/// <summary>A hero whom another one could learn from, and how much.</summary>
[ForScripts]
[OnTemplate("Controls/HeroMaterialItemRenderer")]
public sealed class UIHeroMaterialItemRenderer : Cell<HeroCheckValue>
{
    [Child("Exp/Label")] Label mExp;

    UIHeroSellItemRenderer? mHero;

    protected override void OnStart()
    {
        mHero = AssetManager.Instace.LoadAtModule("HeroSellItemRenderer", ModuleName.Hero)?.Make(Object).Get<UIHeroSellItemRenderer>();
        // Whatever the inner cell raises goes on as "Change" with this cell's Record, so listeners
        // need only this cell.
        mHero?.eventHandler = (_, _) => eventHandler?.Invoke("Change", Record);
        mHero?.hasPrice = false;
        base.OnStart();
    }

    protected override void Show(HeroCheckValue entry)
    {
        mHero?.Data = entry;
        mExp.Text = $"{HeroHelper.CalculateExperience(entry.hero)}";
    }
}
