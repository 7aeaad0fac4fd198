namespace Sixfold;

/// <summary>What one collection gives.</summary>
[ForScripts]
[OnTemplate("HeroBuff/HeroBuffSumPanel")]
public sealed class CollectActivitySumCanvas : Component
{
    const int lines = 6;

    [Child("Title")] Label mTitle;
    [Child("Grid")] Grid mGrid;

    internal void Show(string title, List<CollectionEntry> entries, int group)
    {
        mTitle.Text = $"{title} {entries.Count(static entry => entry.Level > 0)}/{entries.Count}";
        var handbook = ModelManager.GetModel<GlobalModel>().HandbookAttributes.Where(bonus => bonus.stype == group)
            .SelectMany(static bonus => bonus.list ?? []).Select(static bonus => (bonus.type, (double)bonus.value));
        mGrid.Object.ShowEach<HeroBuffLabelItemRenderer>(CollectionSum.Of(CollectionSum.GainsOf(entries).Concat(handbook), lines));
        mGrid.Place();
    }
}
