/*
 * Compares the names shown over the foes on the battle screen with those on the cards of the side
 * that fought. The fight is played on the server, its record is handed to the model, and after
 * three seconds the labels are read.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public class FighterNameTests
{
    const int Archer = 11003;
    const int Boss = 11004;

    /// <summary>A side's name belongs to who leads it, even when he is not there or has fallen in an earlier duel.</summary>
    [Theory]
    [InlineData("story")]
    [InlineData("troop")]
    [InlineData("wounded")]
    public void WhoDoesNotLeadBearsHisOwnName(string kind)
    {
        using var host = new ClientHost();
        host.Enter();
        var (record, names) = host.See(player =>
        {
            var world = player.World;
            var foes = kind switch
            {
                "story" => Sides.Of(world, [(1, Boss), (2, Archer)], 1000),
                "troop" => Sides.OfTroop(world, [Archer, Boss], Boss, 1000),
                _ => Sides.Of(world, world.People.Select(person => Town.Find(world, person.Id)!).First(static citizen => citizen.Person!.IsComplete)),
            };
            // Leaves out the first fighter but keeps the leader, so the side's name belongs to
            // nobody on the field.
            if (kind == "wounded")
                foes = new Side(foes.Leader, foes.Fighters.Skip(1));
            // Both lists are sorted, since the order on the screen needn't be that of the side.
            return (Fight.Play(world, Sides.Of(player), foes).Record, foes.Fighters.Select(static foe => UprightText.Of(foe.Card.name)).Order().ToList());
        });
        // The record comes straight from Fight.Play and not as an answer to a request, so its
        // success is set by hand.
        record.actionResult = new ActionResult { result = 1 };
        ModelManager.GetModel<BattleModel>().StartBattle(record);
        host.Run(3);
        Assert.Equal(names, host.Find("Battle").Get<BattleController>()!.enemyTransform.GetBelow<FighterName>().Select(static name => name.Object.Get<Label>()!.Text).Order());
    }
}
