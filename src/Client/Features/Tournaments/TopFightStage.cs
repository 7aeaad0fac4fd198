namespace Sixfold;

/// <summary>The stages of the top fight's week, and who may take part in them, on both sides of the connection.</summary>
public static class TopFightStage
{
    public const int SigningUp = 1;
    public const int Groups = 2;
    public const int Elites = 3;
    public const int Guessing = 4;
    public const int Last = 5;
    public const int TakesPart = 2;

    /// <summary>What players hear in a week without the fight.</summary>
    public const string NotOpen = "本周活动人数不足未能开启，请期待下周活动";

    /// <summary>Who may be signed up, and fight, without doing anything for it.</summary>
    public const int VipOfSignUp = 6;
    public const int VipOfFights = 10;
}
