namespace Sixfold.LocalServer.Features;

/// <summary>Who stays in the game over midnight finds everything as he would at a new entry, and who reaches a new level is called to what has opened.</summary>
static class NewDay
{
    public sealed class State
    {
        public DateOnly Day;
        public int Level;
    }

    [AtEntry]
    static void Begin(Player player)
    {
        var state = player.Part<State>();
        state.Day = player.World.Today;
        // What an absence has brought may be a new level, too.
        if (state.Level == 0)
            state.Level = player.User.level;
    }

    [EverySecond]
    public static void Watch(Player player)
    {
        var state = player.Part<State>();
        if (state.Day != player.World.Today)
            Handlers.RunAtEntry(player);
        else if (state.Level != player.User.level)
        {
            state.Level = player.User.level;
            Handlers.RunAtNewLevel(player);
        }
    }
}
