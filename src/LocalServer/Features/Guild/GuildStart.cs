/*
 * At entry, puts a player whose State.Leads names a guild into it, as leader if no player leads it
 * yet, and gives him his starting contribution.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Some characters begin at the head of a guild, or in it when another player leads it.</summary>
static class GuildStart
{
    public sealed class State
    {
        public string Leads = "";
        public int Contribution;
    }

    [AtEntry]
    static void Begin(Player player)
    {
        var (world, state) = (player.World, player.Part<State>());
        if (state.Leads.Length == 0)
            return;
        // If the guild is missing or full he gets no place in it, but still the contribution
        // below.
        if (Guilds.All(world).FirstOrDefault(guild => guild.Name == state.Leads) is { IsFull: false } guild)
        {
            var isLed = world.Find(guild.Leader) is not null;
            if (!isLed)
                guild.Badge = player.User.huid ?? "";
            // Joining comes first, since the member entry used below exists only afterwards.
            Guilds.Join(world, guild, player.Id);
            if (!isLed)
                Guilds.Appoint(world, guild, player.Id, GuildMember.Leader);
            guild.Find(player.Id)!.Contribution = state.Contribution;
        }

        player.Add(MajorType.Contribution, state.Contribution);
        // Emptied so that this happens at one entry only.
        state.Leads = "";
    }
}
