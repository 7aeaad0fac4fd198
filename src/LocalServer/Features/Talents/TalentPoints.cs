namespace Sixfold.LocalServer.Features;

/// <summary>Where the points for talents come from: what the lord wears, and crystals that he takes in.</summary>
static class TalentPoints
{
    public sealed class State
    {
        /// <summary>Crystals that have become points.</summary>
        public int Converted;
    }

    const int Step = 5;
    const int PointsOfStep = 2;
    const int CrystalQuality = 5;

    /// <summary>As long as nobody's clothes are better, three levels of the player do for one of them.</summary>
    const int LevelsOfOne = 3;

    public static int Converted(Player player) => player.Part<State>().Converted;

    /// <summary>What is learned stays learned when a costume is made as it came, and nobody owes points for it.</summary>
    public static int All(Player player) => Math.Max(OfCostume(player) + Converted(player), TalentTree.Spent(player));

    public static int BestCostume(Player player) => player.Things.Dresses.Select(static dress => dress.level).DefaultIfEmpty().Max();

    /// <summary>So many, and as many crystals may follow.</summary>
    public static int OfCostume(Player player) => Of(Math.Max(BestCostume(player), player.User.level / LevelsOfOne));

    /// <summary>Of the costume that can rise highest.</summary>
    public static int Most(World world) => Of(world.Tables.All<XmlDressLevel>().Max(static row => row.LV.Count(static cost => cost?.Contains('|') == true)));

    static int Of(int level) => level / Step * PointsOfStep;

    /// <param name="istr">Numbers of loose crystals, joined by |.</param>
    [Answers(2, 31), Needs("SkillTree")]
    static void Convert(Player player, string istr)
    {
        var crystals = player.OwnAll<TreasureStoneValue>(istr, '|');
        if (crystals.Exists(crystal => crystal.hpos > 0 || player.World.Tables.Get<XmlItemTreasureGem>(crystal.item_id).quality != CrystalQuality))
            throw new Refusal("只能转化未镶嵌的五星结晶");
        var state = player.Part<State>();
        if (state.Converted + crystals.Count > OfCostume(player))
            throw new Refusal("剩余转化次数不足");
        foreach (var crystal in crystals)
            player.Use(crystal);
        state.Converted += crystals.Count;
    }
}
