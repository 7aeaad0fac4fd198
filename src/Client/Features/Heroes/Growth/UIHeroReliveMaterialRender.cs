/*
 * Fills one list cell from a row object: its own and level entries pick the ReliveStep, whose
 * things go into the fixed slots by their Place while copies of the hero take the last slot.
 */
namespace Sixfold;

/// <summary>One life of a hero with what it asks for; the copies stand at the end.</summary>
[ForScripts]
[OnTemplate("Controls/HeroReliveMaterialRender")]
public sealed class UIHeroReliveMaterialRender : Cell<ASObject>
{
    static readonly Colour green = new(0, 255, 0);

    [Child("Level/Label")] Label mLevel;
    [Child("Materials")] Grid mGrid;
    [Children("Materials")] HeroReliveMaterial[] mMaterials = [];

    protected override void Show(ASObject row)
    {
        // Without a template or a matching step the cell keeps whatever it showed before.
        if (row.GetValueOrDefault("own") is not XmlHero hero || ReliveStep.Of(hero, row.Int("level")) is not { } step)
            return;
        mLevel.Text = $"+{row.Int("level")}";
        // All slots are hidden first, because only those that this step fills are switched on
        // again below.
        Array.ForEach(mMaterials, static material => material.SetActive(false));
        foreach (var (place, kind, id, count) in step.Things)
        {
            // The last slot is kept for the copies: with five slots, things at places 0 to 3 are
            // shown and one at place 4 is skipped.
            if (place >= mMaterials.Length - 1)
                continue;
            if (kind == ResourceType.TreasureBid && XmlModel.Get<XmlItemTreasure>(id) is { } treasure)
                Show(mMaterials[place], treasure.head_icon, treasure.quality, id, kind, count);
            else if (kind == ResourceType.DirectBid && XmlModel.Get<XmlItemDirect>(id) is { } item)
                Show(mMaterials[place], item.head_icon, item.quality, id, kind, count);
        }

        if (step.Copies > 0)
            Show(mMaterials[^1], hero.head_icon, hero.quality, hero.id, hero.major_type, step.Copies);
        mGrid.Place();
    }

    static void Show(HeroReliveMaterial material, string icon, int quality, int id, int kind, int count)
    {
        material.SetIcon(icon, quality, kind);
        material.SetNumber($"{count}", green);
        material.SetItem(id, kind);
        material.SetActive(true);
    }
}
