/*
 * Plays one hero's stay on a side from joining to leaving: two rises, then the way back. The
 * server is given souls and gold, the client runs until it knows of them, and the starting
 * strength and gold are kept for the comparison at the end. The hero record is fetched once and
 * changes in place, so its race_level tells when each answer has arrived.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class FactionTests
{
    const int soul = 12134;

    [Fact]
    public void AHeroJoinsASideRisesInItAndGetsEverySoulBack()
    {
        using var host = new ClientHost();
        host.Enter();
        host.Do(static player => player.Add($"6,{soul},30|9,99902,20000"));
        var player = ModelManager.GetModel<GlobalModel>();
        host.WaitFor(() => player.GetDirectByID(soul)?.num == 30 && player.User.gold == host.See(static player => player.User.gold));
        var hero = player.GetHeroByHPos(2)!;
        var (strength, gold) = (HeroHelper.CalculateAttribute(hero).hp, player.User.gold);

        HeroPromotePopup.Show(FormationPromoteType.Others, hero, host.ModulePlace, null, false);
        var page = AssetManager.Instace.LoadAtModule("HeroAssociation", "Formation")!.Make(host.ModulePlace, "Page");
        page.Get<IHostedView>()!.ShowHosted(new FormationItemValue { hero = hero, hpos = 2 }, FormationPromoteType.Association, null, false);
        HeroPromotePopup.Hide();
        host.Run(0.5f);
        foreach (var level in (int[])[1, 2])
        {
            host.Tap("Modules/Page/Center/Hero/Confirm");
            host.RunUntil(() => hero.race_level == level);
        }

        // The two levels cost 11 souls together, so 19 of the 30 are left until the way back
        // returns them.
        Assert.Equal(30 - 5 - 6, player.GetDirectByID(soul)!.num);
        Assert.True(HeroHelper.CalculateAttribute(hero).hp > strength);

        // The other side offers the way back.
        host.Tap("Modules/Page/Center/Wack/Confirm");
        host.Run(0.5f);
        host.Tap("FormationHeroAssociationResetPopup(Clone)/Popup/Confirm");
        host.RunUntil(() => hero.race_level == 0 && player.GetDirectByID(soul)!.num == 30);
        // Side and strength are as at the start; only 10000 gold is gone.
        Assert.Equal((0, gold - 10000, strength), (hero.race_type, player.User.gold, HeroHelper.CalculateAttribute(hero).hp));
    }
}
