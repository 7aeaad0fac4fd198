namespace Sixfold;

/// <summary>Places in <see cref="UserValue.ext_icon"/>: what the server says at the login about things that wait, each for one button or screen.</summary>
public static class Marks
{
    /// <summary>0 as long as today's worship is to be done.</summary>
    public const int GuildWorship = 0;

    /// <summary>Fights with the guild's bosses that are left.</summary>
    public const int GuildCopy = 1;
    public const int FriendGifts = 2;
    public const int Letters = 3;
    public const int TowerResets = 4;
    public const int TownBoss = 5;
    public const int OtherModes = 6;
    public const int Fate = 7;
    public const int Ghosts = 8;
    public const int Rewards = 9;
    public const int Tournament = 10;
    public const int Offers = 11;
    public const int GiftCodes = 12;
    public const int Campaign = 13;
    public const int Exploration = 14;
    public const int Gauntlet = 15;
    public const int Fighting = 16;
    public const int PearlGrabs = 17;
    public const int Missions = 18;
    public const int OtherMissions = 19;
    public const int SignIn = 20;
    public const int SevenDays = 21;

    /// <summary>The row of <see cref="XmlLoginPrompt"/> whose picture is shown today.</summary>
    public const int LoginPicture = 22;
    public const int CupGame = 23;

    /// <summary>0 as long as something waits.</summary>
    public const int GuildHall = 24;
    public const int GroupWar = 25;
    public const int Expedition = 26;
    public const int AttributeGame = 27;

    // The buttons of these three are hidden below 0.
    public const int MonthCard = 28;
    public const int Wishing = 29;
    public const int Dragon = 30;
    public const int Festival = 31;
    public const int VipOnly = 32;
    public const int LevelGifts = 33;

    /// <summary>0 until one can stand for the district's leader.</summary>
    public const int Election = 34;

    public const int Count = 35;
}
