namespace Sixfold.LocalServer.Features;

/// <summary>Whom a blow or skill is meant for. The first one named is the one that its caster flies at.</summary>
static class Aim
{
    static readonly Dictionary<string, Func<Fighter, IEnumerable<Fighter>>> words = new()
    {
        ["one"] = hero => [Nearest(hero)],
        ["column"] = hero => Foes(hero).Where(foe => foe.Column == Nearest(hero).Column),
        ["front"] = hero => InRow(hero, isFront: true),
        ["back"] = hero => InRow(hero, isFront: false),
        ["all"] = Foes,
        ["weakest"] = hero => Foes(hero).OrderBy(foe => foe.Hp).Take(1),
        ["strongest"] = hero => Foes(hero).OrderByDescending(foe => foe.Hp).Take(1),
        ["weakest-behind"] = hero => InRow(hero, isFront: false).OrderBy(foe => foe.Hp).Take(1),
        ["self"] = hero => [hero],
        ["friends"] = hero => hero.Side.Living,
        ["weakest-friend"] = hero => hero.Side.Living.OrderBy(friend => friend.Health).Take(1),
        ["three-friends"] = hero => hero.Side.Living.OrderBy(friend => friend.Health).Take(3),
    };

    public static bool IsFriendly(string word) => word is "self" or "friends" or "weakest-friend" or "three-friends";

    public static List<Fighter> Find(Fighter hero, string word) => [.. words.GetValueOrDefault(word, words["one"])(hero)];

    static IEnumerable<Fighter> Foes(Fighter hero) => hero.Side.Foes.Living;

    /// <summary>Across from him, the front before the back; then whoever stands closest.</summary>
    static Fighter Nearest(Fighter hero) => Foes(hero).MinBy(foe => (foe.Column == hero.Column ? 0 : 1, foe.IsInFront ? 0 : 1, Math.Abs(foe.Column - hero.Column)))!;

    /// <summary>The other row when nobody is left in this one.</summary>
    static IEnumerable<Fighter> InRow(Fighter hero, bool isFront) =>
        Foes(hero).Where(foe => foe.IsInFront == isFront) is var row && row.Any() ? row : Foes(hero);
}
