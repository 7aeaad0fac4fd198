namespace Sixfold.LocalServer.Features;

/// <summary>What the town owes its players lies here until they claim it: rewards of events that have ended, above all.</summary>
static class RewardCenter
{
    public sealed class State
    {
        public int LastId;
        public List<Grant> Grants = [];
    }

    public sealed class Grant
    {
        public int Id;
        public string Title = "";
        public string Text = "";

        /// <summary>kind,id,count joined by |.</summary>
        public string Reward = "";
        public int Time;
    }

    /// <summary>Also to somebody who isn't there.</summary>
    /// <param name="time">Since when he could have had it, if not since now.</param>
    public static void Give(Player player, string title, string text, string reward, int? time = null)
    {
        var state = player.Part<State>();
        state.Grants.Add(new Grant { Id = ++state.LastId, Title = title, Text = text, Reward = reward, Time = time ?? player.World.Now });
        ShowMark(player);
        player.Notify("award_center");
    }

    /// <summary>What earlier days have left.</summary>
    public static void Keep(Player player, string title, List<string> rewards) => Give(player, title, "前几天还没有领的奖励，都替您收着。", string.Join('|', rewards));

    [AtEntry]
    static void ShowMark(Player player) => player.Mark(Marks.Rewards, player.Part<State>().Grants.Count);

    [Answers(10, 1)]
    static object List(Player player) => new
    {
        awardList = player.Part<State>().Grants.AsEnumerable().Reverse()
            .Select(grant => new { tid = grant.Id, title = grant.Title, content = grant.Text, mtime = grant.Time, rewarddata = ResourceValue.Merge(Goods.Read(grant.Reward)) }),
    };

    [Answers(10, 2)]
    static void Claim(Player player, int tid) =>
        Pay(player, [player.Part<State>().Grants.Find(grant => grant.Id == tid) ?? throw new Refusal("奖励已领取")]);

    [Answers(10, 3)]
    static void ClaimAll(Player player) => Pay(player, [.. player.Part<State>().Grants]);

    static void Pay(Player player, Grant[] grants)
    {
        foreach (var grant in grants)
        {
            player.Add(grant.Reward);
            player.Part<State>().Grants.Remove(grant);
        }

        ShowMark(player);
    }
}
