namespace Sixfold.LocalServer.Features;

/// <summary>Pearls of seven colours, which belong to the whole guild.</summary>
[Needs("ArmyGroup")]
static class GuildPearls
{
    const int First = 99913;
    const int Kinds = 7;

    [Answers(9, 47)]
    static object List(Player player)
    {
        var guild = Guilds.Own(player);
        return new { listInfo = Enumerable.Range(First, Kinds).Select(pearl => new { id = pearl, num = guild.Pearls.GetValueOrDefault(pearl) }), opens = Array.Empty<int>() };
    }
}
