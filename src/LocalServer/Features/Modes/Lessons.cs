namespace Sixfold.LocalServer.Features;

/// <summary>Famous heroes give lessons for a token: whoever wins gets pieces of them.</summary>
static class Lessons
{
    const int FullLuck = 5;

    /// <summary>Twice through all hearts and back: nobody gets less for asking for many lessons at once, and his luck stays as it is.</summary>
    const int Many = 2 * (FullLuck + 1);
    const int PiecesOfMany = 2 * (FullLuck + FullLuck);

    /// <summary>Beside the player's power.</summary>
    const double Strength = 0.9;
    const string Token = "6,12132,";

    public sealed class State
    {
        /// <summary>Single wins by hero. After the fifth one the next is worth five.</summary>
        public SortedDictionary<int, int> Luck = [];
    }

    [Offers("HeroChallance")]
    static string Offer(Player player) => $"武将令 {player.Count(ResourceType.DirectBid, 12132)} 枚";

    [Answers(2, 23), Needs("HeroChallance")]
    static object Show(Player player) => new { heroinfo = player.Part<State>().Luck.Select(static hero => new[] { hero.Key, hero.Value }) };

    [Answers(2, 24), Needs("HeroChallance")]
    static BattleFightValue Ask(Player player, int hero_id, int num)
    {
        var (world, luck) = (player.World, player.Part<State>().Luck);
        var row = world.Tables.All<XmlHeroFight>().FirstOrDefault(row => row.hero_id == hero_id) ?? throw new Refusal("找不到这位武将");
        if (num is not (1 or Many))
            throw new Refusal("数量不正确");
        if (player.User.level < row.open_lv)
            throw new Refusal($"需要{row.open_lv}级才能进行挑战");
        if (num == Many && player.User.vip_lv < row.vip)
            throw new Refusal($"该功能需VIP{row.vip}开放！");
        if (player.Count(ResourceType.DirectBid, 12132) < row.cost * num)
            throw new Refusal("武将令不够，无法挑战！");

        var fight = Fight.Play(world, Sides.Of(player), Sides.Of(world, SchoolOf(world, row), (long)(player.User.battle_num * Strength)));
        if (!fight.IsWon)
            return fight.Record;
        player.Pay(Token + row.cost * num);
        var pieces = PiecesOfMany;
        if (num == 1)
        {
            var before = luck.GetValueOrDefault(hero_id);
            (luck[hero_id], pieces) = before < FullLuck ? (before + 1, 1) : (0, FullLuck);
        }

        fight.Record.spoils = [player.Add(ResourceType.HeroDebrisBid, row.hero_piece, pieces)];
        return fight.Record;
    }

    /// <summary>The hero in the middle of the first row, and others of his country around him.</summary>
    static IEnumerable<(int Place, int Hero)> SchoolOf(World world, XmlHeroFight row)
    {
        var others = world.Tables.All<XmlHeroFight>().Where(other => other.race == row.race && other.hero_id != row.hero_id).Select(static other => other.hero_id).OrderBy(_ => world.Random.Next()).Take(5);
        return new[] { row.hero_id }.Concat(others).Zip([2, 1, 3, 4, 5, 6], static (hero, place) => (place, hero));
    }
}
