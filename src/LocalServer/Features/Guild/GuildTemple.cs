namespace Sixfold.LocalServer.Features;

/// <summary>The salary that members get once a day, for a little of what they have given.</summary>
[Needs("ArmyGroup")]
static class GuildTemple
{
    public sealed class State : DailyState
    {
        public bool HasWorshipped;

        protected override void BeginDay() => HasWorshipped = false;
    }

    public static bool HasWorshipped(Player player) => player.Part<State>().HasWorshipped;

    /// <param name="nlevel">The client shows what the table says of that level, so it has to be the true one.</param>
    [Answers(9, 19)]
    static void Worship(Player player, int nlevel)
    {
        var state = player.Part<State>();
        if (state.HasWorshipped)
            throw new Refusal("今天已经参拜过了");
        if (nlevel != Guilds.Own(player).LevelOf(GuildBuilding.Temple))
            throw new Refusal("神殿刚刚升级，请重新进入");
        var row = player.World.Tables.Get<XmlBpTemple>(nlevel);
        if (player.Resource(MajorType.Contribution) < row.gx_cost)
            throw new Refusal("个人贡献不足");
        player.Pay(MajorType.Contribution, row.gx_cost);
        player.Add(row.temple_reward);
        state.HasWorshipped = true;
        Mark(player);
    }

    [AtEntry]
    static void Mark(Player player) => player.Mark(Marks.GuildWorship, HasWorshipped(player) ? 1 : 0);
}
