namespace Sixfold;

/// <summary>Which build this is.</summary>
[ForScripts]
public static partial class EnvUtil
{
    // Symbols that builds of each kind are made with, for the scripts to know.
    public static List<string> SymbolsTest = ["VORTAN", "HOTUPDATE", "LOG"];
    public static List<string> SymbolsRelease = ["VORTAN", "HOTUPDATE"];
    public static List<string> iosSymbols = ["VORTAN", "HOTUPDATE"];

    /// <summary>The build's channel define; empty until its file is read.</summary>
    public static string ChannelDefine { get; set; } = "";

    public static bool IsTestPackage => ChannelDefine is "NW_TEST" or "NW_TEST_QUICK" or "NW_TEST_WHITE";

    /// <summary>Whether the channel's SDK is part of this build.</summary>
    public static bool IsQuickPackage => ChannelDefine is not ("NW_TEST" or "NW_TEST_WHITE");
}
