/*
 * Shows a player the twenty strongest and his own place, even if that is further down.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>The strongest in town.</summary>
static class PowerRanking
{
    const int Shown = 20;

    [Answers(2, 13)]
    static object List(Player player)
    {
        // Zero for everybody makes all equal, so the tie-break by power in Rankings.Of decides.
        var (own, first) = Rankings.Of(player, static _ => 0, static (citizen, place, _) => new
        {
            order = place,
            name = citizen.Name,
            family_name = citizen.Guild,
            hero_id = citizen.Hero,
            level = citizen.Level,
            cuser_id = citizen.Id,
            battle_num = citizen.Power,
        }, Shown);
        return new { order_num = own.order, listvo = first };
    }
}
