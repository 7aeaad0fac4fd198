namespace Sixfold;

/// <summary>Up to nine guilds.</summary>
[ForScripts]
[OnTemplate("GrabPearl/GrabPageItemRenderer")]
public sealed class UIGrabPageItemRenderer : UIItemRenderer
{
    [Child("Grid")] Grid mGrid;

    List<UIMountainsItemRenderer> Mountains => mGrid.Object.GetBelow<UIMountainsItemRenderer>(true);

    protected override void OnStart()
    {
        foreach (var mountain in Mountains)
            mountain.eventHandler = (type, guild) => eventHandler?.Invoke(type, guild);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is List<FamilyDragonInfValue> guilds)
            Mountains.ShowEach(guilds);
    }
}
