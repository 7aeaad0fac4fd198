namespace Sixfold;

/// <summary>Editions of the game that code tells apart. Others are known by their number alone.</summary>
[ForScripts]
public enum PlatformTarget
{
    None,
    Quick,
    QuickIos,
    AppStore,
    GuestStore,
    GuestPartner,
    Binding,
    Social1,
    Social2,
    Publisher1 = 11,
    Publisher2,
    Publisher3,
    Publisher4,
    Publisher5,
    Publisher6,
    Publisher7,
    Publisher8,
    Publisher9,
    Publisher10,
    Publisher11,
    Publisher12,
    Solvane = 31,
    Publisher13 = 35,
    Publisher14 = 40,
    Publisher15,
    Channel63 = 63,
}
