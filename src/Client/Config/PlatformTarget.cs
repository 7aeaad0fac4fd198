namespace Sixfold;

/// <summary>Editions of the game that code tells apart. Others are known by their number alone.</summary>
[ForScripts]
public enum PlatformTarget
{
    None,
    Quick,
    QuickIos,
    Solvane = 31,
    Channel63 = 63,
}
