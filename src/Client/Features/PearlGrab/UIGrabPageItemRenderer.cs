/*
 * Spreads a page of guilds over the mountains of its grid and passes their events on. The lambda
 * reads eventHandler only when an event comes, so the list may set it after OnStart.
 */
namespace Sixfold;

/// <summary>Up to nine guilds.</summary>
[ForScripts]
[OnTemplate("GrabPearl/GrabPageItemRenderer")]
public sealed class UIGrabPageItemRenderer : Cell<List<FamilyDragonInfValue>>
{
    [Child("Grid")] Grid mGrid;

    List<UIMountainsItemRenderer> Mountains => mGrid.Object.GetBelow<UIMountainsItemRenderer>(true);

    protected override void OnStart()
    {
        foreach (var mountain in Mountains)
            mountain.eventHandler = (type, guild) => eventHandler?.Invoke(type, guild);
        base.OnStart();
    }

    protected override void Show(List<FamilyDragonInfValue> guilds) => Mountains.ShowEach(guilds);
}
