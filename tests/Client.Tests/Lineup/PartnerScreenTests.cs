/*
 * Opens the partner screen by taps, scrolls its attribute list and has the lineup controller fill
 * that list again, which must leave the scroll position as it was.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class PartnerScreenTests
{
    [Fact]
    public void WhoHasLookedAfterAPartnerIsBackWhereHeRead()
    {
        using var host = new ClientHost(new HostOptions { Player = "top" });
        host.OpenModule(ModuleName.Formation);
        host.Run(1);
        const string screen = "Modules/Formation/Lineup/FormationPartner/";
        host.Tap("Modules/Formation/Lineup/HeadPanel/Partner");
        host.Run(0.5f);
        host.Tap(screen + "Title/Buttons/ToAttribute");
        host.Run(0.5f);
        var list = host.Find(screen + "Content/PartnerAttribute/ScrollView");
        list.Get<ScrollView>()!.ScrollBy(new Vector2(0, 400));
        host.Run(1);
        // Taken a second after the scroll, so that the list's own settling can't pass for a jump
        // caused by the refill.
        var place = list.Position;
        host.Root.GetBelow<FormationController>().Single().lineupController.UpdatePartnerAttribute();
        host.Run(1);
        Assert.Equal(place, list.Position);
    }
}
