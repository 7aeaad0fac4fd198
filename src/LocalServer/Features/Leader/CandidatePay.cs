namespace Sixfold.LocalServer.Features;

/// <summary>Who has signed up for the town's seat gets something back, a little every day.</summary>
static class CandidatePay
{
    public const int Days = 10;
    const int Gold = 5;

    public sealed class State
    {
        /// <summary>Still to be paid.</summary>
        public int Days;
    }

    [At("12:00")]
    static void Pay(World world)
    {
        foreach (var player in world.Players.Where(static player => player.Part<State>().Days > 0))
        {
            var left = --player.Part<State>().Days;
            Mailbox.Post(player, new Letter
            {
                Kind = Letter.FromTown,
                Sender = "城主府",
                Title = "参选津贴",
                Text = left > 0 ? $"参选辛苦。这是今天的一份，还有{left}天。" : "参选辛苦。这是最后一份。",
                Reward = $"9,{MajorType.Gold},{Gold}",
            });
        }
    }
}
