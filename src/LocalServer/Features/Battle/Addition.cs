namespace Sixfold.LocalServer.Features;

/// <summary>A condition that a rage skill leaves: a bad one on the foes it has hit, a good one on the friends it is for, or on its caster.</summary>
sealed record Addition(Condition Condition, int Turns, double Strength = 1, double Chance = 1, bool IsBad = false)
{
    static readonly Dictionary<string, Addition> words = new()
    {
        ["burn"] = new(Condition.Burning, 2, 0.35, IsBad: true),
        ["poison"] = new(Condition.Poisoned, 2, 0.35, IsBad: true),
        ["stun"] = new(Condition.Stunned, 1, Chance: 0.4, IsBad: true),
        ["lower"] = new(Condition.Lowered, 2, 0.15, IsBad: true),
        ["blind"] = new(Condition.Blinded, 2, IsBad: true),
        ["raise"] = new(Condition.Raised, 2, 0.32),
        ["double"] = new(Condition.Raised, 3),
        ["guard"] = new(Condition.Guarded, 2, 0.36),
        ["mirror"] = new(Condition.Mirroring, 3, 0.5),
        ["cover"] = new(Condition.Covered, 3),
        ["mend"] = new(Condition.Mending, 2, 0.4),
        ["sure"] = new(Condition.Sure, 2),
        ["ward"] = new(Condition.Warded, 2),
    };

    public static bool IsUnwanted(Condition condition) => words.Values.Any(addition => addition.Condition == condition && addition.IsBad);

    public static Addition? Find(string word) => words.GetValueOrDefault(word);
}
