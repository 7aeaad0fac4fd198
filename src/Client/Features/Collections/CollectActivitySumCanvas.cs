/*
 * Adds up what one collection gives and lists it under a title. The type of the first value
 * decides both the title and the handbook group, so a list must hold a single kind. An empty list
 * gets no title and group 0.
 */
namespace Sixfold;

/// <summary>What one collection gives, with its part of the handbook: a list of <see cref="CollectActivitySumValue"/>.</summary>
[ForScripts]
[OnTemplate("HeroBuff/HeroBuffSumPanel")]
public sealed class CollectActivitySumCanvas : DataView<List<CollectActivitySumValue>>
{
    const int lines = 6;

    [Child("Tittle")] Label mTitle;
    [Child("Grid")] Grid mGrid;

    protected override void CommitData()
    {
        if (mData is null)
            return;
        // The handbook counts equipment first.
        var (title, group) = mData.FirstOrDefault()?.type switch
        {
            ResourceType.Hero => ("武将狂人加成", 2),
            ResourceType.Equip => ("装备狂人加成", 1),
            ResourceType.Treasure => ("宝物狂人加成", 3),
            _ => ("", 0),
        };
        mTitle.Text = title;
        // Equipment, for example, takes the bonuses with stype 1. A bonus whose list is null adds
        // nothing.
        var handbook = ModelManager.GetModel<GlobalModel>().HandbookAttributes.Where(bonus => bonus.stype == group)
            .SelectMany(static bonus => bonus.list ?? []).Select(static bonus => (bonus.type, (double)bonus.value));
        // Entry is null when no table row fits the value, and OfType drops those before the sum.
        var entries = mData.Select(static value => value.Entry).OfType<CollectionEntry>();
        mGrid.Object.ShowEach<HeroBuffLabelItemRenderer>(CollectionSum.Of(CollectionSum.GainsOf(entries).Concat(handbook), lines));
        mGrid.Place();
    }
}
