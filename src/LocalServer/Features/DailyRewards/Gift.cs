namespace Sixfold.LocalServer.Features;

/// <summary>One row of a list of gifts, each to be taken once.</summary>
sealed class Gift
{
    public const int Taken = 1;
    public const int Ready = 2;
    public const int NotYet = 3;

    public int flag;
    public List<ResourceValue> award = [];

    /// <summary>The day, or the level.</summary>
    public int day;

    public static Gift Make(int number, string rewards, bool isTaken, bool isReached) => new()
    {
        day = number,
        award = [.. Goods.Read(rewards)],
        flag = isTaken ? Taken : isReached ? Ready : NotYet,
    };

    /// <summary>Gives what is ready, and refuses everything else.</summary>
    public static void Take(Player player, IEnumerable<Gift> gifts, int number)
    {
        var gift = gifts.FirstOrDefault(gift => gift.day == number) ?? throw new Refusal("没有这个奖励");
        if (gift.flag == Taken)
            throw new Refusal("奖励已领取");
        if (gift.flag != Ready)
            throw new Refusal("尚未达到领取条件");
        player.Add(gift.award);
    }
}
