namespace Sixfold.LocalServer.Features;

/// <summary>Who has come how far: players and people in town alike.</summary>
static class Rankings
{
    const int Shown = 50;

    /// <summary>The player's own line, and the first ones. Among equals the strongest stands first.</summary>
    /// <param name="describe">Makes the line of somebody from his place and what he has reached.</param>
    public static (T Own, List<T> First) Of<T>(Player player, Func<Citizen, int> reached, Func<Citizen, int, int, T> describe, int shown = Shown)
    {
        var order = Town.All(player.World).Select(citizen => (Citizen: citizen, Reached: reached(citizen)))
            .OrderByDescending(static one => one.Reached).ThenByDescending(static one => one.Citizen.Power).ToList();
        T Describe((Citizen Citizen, int Reached) one, int index) => describe(one.Citizen, index + 1, one.Reached);
        var own = order.FindIndex(one => one.Citizen.Id == player.Id);
        return (Describe(order[own], own), [.. order.Take(shown).Select(Describe)]);
    }
}
