/*
 * Compares the client's sums of hero attributes with the server's for three sample players, and
 * what a forged piece says with what its hero gets. The client reckons through a Lua function
 * hooked in at HeroHelper.onCalculate, so the script is tested along with it. Hook and cache are
 * static and outlive a host, so Dispose clears both before the scripts they depend on go.
 */
using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The number that a player sees is the strength he fights with.</summary>
public sealed class StrengthTests : IDisposable
{
    readonly ScriptState scripts = new();

    public void Dispose()
    {
        HeroHelper.onCalculate = null;
        HeroHelper.InvalidateCache();
        scripts.Dispose();
    }

    [Theory]
    [InlineData("begin")]
    [InlineData("middle")]
    [InlineData("top")]
    public void ClientAndServerComeToTheSameSum(string player)
    {
        using var host = new ClientHost(new HostOptions { Player = player });
        host.Enter();
        // The last lists arrive when the game has begun.
        host.Run(1);
        ScriptTypes.Register(typeof(HeroHelper));
        scripts.DoString(File.ReadAllText(Path.Combine(Project.Content, "scripts/module/herohelper.lua")));
        HeroHelper.onCalculate = scripts.GetFunction("herohelper.calculateattribute");
        // Sums from before the hook was set could otherwise be answered from the cache.
        HeroHelper.InvalidateCache();

        var served = host.See(static player => player);
        EnterCollections(served.Things);
        // Loads the client's data again, since the collections were entered on the server's side
        // alone.
        ModelManager.GetModel<GlobalModel>().DoInitializeData();
        host.Run(1);
        Assert.All(ModelManager.GetModel<GlobalModel>().Heroes, hero =>
        {
            // Both sides know a hero by his htid, so each is compared with himself.
            var own = served.Own<HeroValue>(hero.htid);
            Assert.Equivalent(served.Attributes.Sum(own), HeroHelper.CalculateAttribute(hero));
            Assert.Equal(Given(served.Attributes.All(own)), Given(HeroHelper.CalculateAllAttribute(hero)));
        });
    }

    /// <summary>What the windows say of a forged piece is what its hero gets.</summary>
    [Fact]
    public void AForgedPieceGivesWhatItSays()
    {
        var tables = new HandMadeTables(
            new XmlNumericBaseCell { id = 1, num_type = 1 }, new XmlItemArm { id = 21, base_hp = 100, grow_hp = 300, evolve_id = 1 }, new XmlItemEvolve { id = 1, add_attribute = "1_1,2|2_1,5" });
        var belt = new EquipValue { item_id = 21, level = 40, evolve_lv = 2, hpos = 1 };
        var hero = new HeroAttributes(new ThingsHoldings(new UserValue(), new Things { Equips = [belt] }, tables), tables).Sum(new HeroValue { hpos = 1 });
        // Expects no fixed number, only that both calculators agree on a piece that has grown and
        // been forged.
        Assert.Equal(new EquipCalculator(tables).CalculateCurrentAttribute(belt).hp, hero.hp);
    }

    static void EnterCollections(Things things)
    {
        things.DaohengHeroes.Add(new DaoHengHeroValue { hero_id = 11001, activate = 1 });
        things.EquipCollect.Add(new CollectInfoVO { id = 21004, level = 3, activate = 2 });
        things.TreasuresCollect.Add(new CollectInfoVO { id = 31005, level = 2, activate = 2 });
        // Takes a costume the player owns if there is one, and 51001 otherwise.
        things.DressCollect.Add(new CollectInfoVO { id = things.Dresses.Count > 0 ? things.Dresses[0].item_id : 51001, level = 1, activate = 2 });
        things.HandbookAttributes.Add(new HandbookAttributesDataValue { list = [new HandbookAttributesAddValue { type = 1, value = 77 }] });
    }

    /// <summary>
    /// Drops zeros and sorts by type, so that a missing entry equals one of 0: 1 → 5 and 2 → 0 is
    /// the same as 1 → 5 alone.
    /// </summary>
    static IEnumerable<KeyValuePair<int, float>> Given(Dictionary<int, float> map) => map.Where(static entry => entry.Value != 0).OrderBy(static entry => entry.Key);
}
