namespace Sixfold.LocalServer.Features;

/// <summary>Who stays in the game over midnight finds everything as he would at a new entry.</summary>
static class NewDay
{
    public sealed class State
    {
        public DateOnly Day;
    }

    [AtEntry]
    static void Begin(Player player) => player.Part<State>().Day = player.World.Today;

    [EverySecond]
    static void Watch(Player player)
    {
        if (player.Part<State>().Day != player.World.Today)
            Handlers.RunAtEntry(player);
    }
}
