namespace Sixfold;

/// <summary>Kind numbers, and from 99901 on the ids of plain resources.</summary>
[ForScripts]
public static class MajorType
{
    public const int Equip = 1;
    public const int EquipFragment = 2;
    public const int Treasure = 3;
    public const int TreasureFragment = 4;
    public const int Dress = 5;
    public const int Direct = 6;
    public const int Hero = 7;
    public const int HeroDebris = 8;
    public const int Resource = 9;
    public const int Gift = 10;
    public const int Box = 11;
    public const int GenuineEnergy = 12;
    public const int Tactics = 13;
    public const int Stone = 14;
    public const int Silver = 99901;
    public const int Gold = 99902;
    public const int HeroSoul = 99903;

    /// <summary>What fights for the hero ranking bring.</summary>
    public const int RaceSoul = 99925;
    public const int Order = 99904;
    public const int Endurace = 99905;
    public const int SoulJade = 99906;
    public const int Prestige = 99907;
    public const int Contribution = 99908;
    public const int Star = 99909;
    public const int Ticket = 99910;

    /// <summary>Of the player.</summary>
    public const int Experience = 99911;

    /// <summary>What guilds win.</summary>
    public const int GodJade = 99922;

    /// <summary>What the wheel leaves of crystals.</summary>
    public const int Shards = 99924;

    /// <summary>Badges of the arena.</summary>
    public const int Medal = 99926;

    /// <summary>Buys the town's highest seat.</summary>
    public const int LeaderCoin = 99927;

    /// <summary>What the orchard bears, and the money that its furnace makes of that.</summary>
    public const int Peach = 99929;
    public const int OrchardCoin = 99930;
}
