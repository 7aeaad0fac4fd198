/*
 * Shows one step of the daily win rewards, with its first two goods in two places; any further
 * goods are not shown.
 */
namespace Sixfold;

/// <summary>What so many wins bring.</summary>
[ForScripts]
public sealed class FightingBoxItemRenderer : Cell<XmlFightDayAward>
{
    [Child("WinLabel")] Label winLabel;
    [Child("Reward1")] Sprite reward1;
    [Child("Reward2")] Sprite reward2;

    protected override void Show(XmlFightDayAward step)
    {
        winLabel.Text = $"[00ff18]{step.info}：";
        var things = ResourceValue.ParseAll(step.award);
        Show(reward1, things.ElementAtOrDefault(0));
        Show(reward2, things.ElementAtOrDefault(1));
    }

    /// <summary>
    /// A place is hidden if its reward is missing, isn't a resource or has no row in the resource
    /// table, so a shorter award leaves no empty icon.
    /// </summary>
    static void Show(Sprite place, ResourceValue? thing)
    {
        var resource = thing is { bid: ResourceType.ResourceBid } ? XmlModel.Get<XmlResourceBaseCell>(thing.id) : null;
        place.Object.Active = resource is not null;
        place.Picture = resource?.head_icon ?? "";
        place.Object.Find<Label>("Label")!.Text = $"[f0ff00]x{thing?.num}";
    }
}
