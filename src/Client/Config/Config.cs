namespace Sixfold;

/// <summary>Settings and switches of this client: of the screen, the build, its channel and the chosen server.</summary>
[ForScripts]
public static class Config
{
    public const int DesignWidth = 640;
    public const int DesignHeight = 1136;
    public const int NotificationHeight = 50;
    public const int NavigationHeight = 120;
    public const string FileName = "rwvd";
    public const int FileCount = 20;
    public const bool IsAppStore = false;
    public const bool PlanMode = false;
    public const bool ResBundleMode = true;
    public const string AppName = "Game";
    public const string LuaTempDir = "Lua/";
    public const string ExtName = ".sixfold";
    public const string AppPrefix = "Game_";

    /// <summary>Of the archive with the first resources. Comes with the build, and is nobody else's business.</summary>
    [NotForScripts]
    public static string Secret => BuildSettings.Current.ArchivePassword;

    /// <summary>Width of the screen in units of the design; every layout uses it.</summary>
    public static float RealWidth = 640;

    /// <summary>Height of the screen in units of the design.</summary>
    public static float RealHeight = 1136;

    /// <summary>How much wider than the design the screen is.</summary>
    public static float GameScale = 1;

    /// <summary>Width by height.</summary>
    public static float Aspect = 0.56338f;

    public static string AppID = "";
    public static string Version = "";
    public static string Platform = "";

    /// <summary>Code of the channel.</summary>
    public static string Channel = "0";

    /// <summary>Of the chosen server; base of its web requests.</summary>
    public static string Host = "";

    public static string PackageName = "";

    /// <summary>Rows of the recharge table with this type are offered.</summary>
    public static int ChargeType = 1;

    /// <summary>From entering the game until the return to login.</summary>
    public static bool IsLogined;

    /// <summary>Battles show their key and can always be skipped.</summary>
    public static bool IsDebugVersion;

    /// <summary>Edition of the build.</summary>
    public static PlatformTarget Target;

    public static PlatformTestTarget TestTarget;

    /// <summary>Rows of the share table with this game are used.</summary>
    public static int GameId;

    /// <summary>Where the content lies: address without the package folder.</summary>
    public static string XmlPath = "";

    /// <summary>Of the tables and scripts.</summary>
    public static int XmlVersion;

    /// <summary>Of the bundles.</summary>
    public static int ResVersion;

    public static int ScriptVersion;

    /// <summary>Seconds after which the waiting overlays give up.</summary>
    public static int Timeout = 15;

    /// <summary>Seconds between two polls of the guild-war screens.</summary>
    public static float GroupWarRequestTime = 3;

    public static bool IsShowVip = true;
    public static bool IsShowStory = true;

    /// <summary>Whether players' builds write a log.</summary>
    public static bool IsLog;

    /// <summary>Forces <see cref="IsLog"/> on.</summary>
    public static bool IsLocalDebug;

    /// <summary>Which of two payment paths one channel edition takes.</summary>
    public static int PayWay = 2;

    /// <summary>Whether the recharge screen opens.</summary>
    public static bool IsCanPay = true;

    public static bool Awaken = true;
    public static bool Share = true;
    public static bool Pattern = true;

    /// <summary>Of announcements made before login.</summary>
    public static string PreHost = "";

    /// <summary>Wording of the hero shop.</summary>
    public static bool NewHeroShop = true;

    /// <summary>Between older and newer entries of several screens.</summary>
    public static bool IsHideNewModules = true;

    /// <summary>Highest relive level of a hero.</summary>
    public static int Relive;

    /// <summary>Number of the chosen server.</summary>
    public static int ServerId;

    public static int TreasureRefine = 20;
    public static int TreasureStrengthen = 80;
    public static bool IsSkip = true;
    public static bool IsReport;

    /// <summary>Variant of the main background.</summary>
    public static int TextureType;

    /// <summary>Ending of the name of the loading background.</summary>
    public static string Package = "";

    public static int ServerNum;

    /// <summary>Title of notifications.</summary>
    public static string GameName = "";

    /// <summary>VIP points for one unit of money; 0 until scripts say it.</summary>
    public static int ChargeRate;

    public static int VipScore;
    public static string gamechannel = "";
    public static string prehost2 = "";

    /// <summary>The server list shows every server.</summary>
    public static bool IsForceShowAllServer;

    // For the scripts alone.
    public static string CustomLuaStr1 = "", CustomLuaStr2 = "", CustomLuaStr3 = "", CustomLuaStr4 = "", CustomLuaStr5 = "";
    public static bool CustomLuaBool1, CustomLuaBool2, CustomLuaBool3, CustomLuaBool4, CustomLuaBool5;
    public static int CustomLuaInt1, CustomLuaInt2, CustomLuaInt3, CustomLuaInt4, CustomLuaInt5;
}
