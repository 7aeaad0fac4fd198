using static Sixfold.PlatformTarget;

namespace Sixfold;

/// <summary>What this edition of the game does differently on the way through the login.</summary>
static class Edition
{
    public static bool IsDefault => Config.Target == None;

    public static bool IsAppStore => Config.Target == AppStore;

    /// <summary>Players can tell their friends elsewhere.</summary>
    public static bool Shares => (IsDefault || IsAppStore) && Config.Share;

    /// <summary>Players may begin without an account of their own.</summary>
    public static bool IsGuest => Config.Target is GuestStore or GuestPartner;

    /// <summary>Keeps the typed account, and asks for it only on the way into the game.</summary>
    public static bool IsLocalAccount => Config.Target is GuestPartner or Binding;

    public static bool OffersBinding => Config.Target == Binding;

    /// <summary>Its accounts are a partner's, and players of an older game are sent to its successor.</summary>
    public static bool HasPartner => Config.Target == GuestPartner;

    /// <summary>Accounts are the channel's.</summary>
    public static bool IsAccountPlatform => Config.Target is AppStore or GuestStore or Publisher1 or Publisher2 or Publisher3 or Publisher4 or Publisher5;

    public static bool HasAccountButton => IsDefault || IsAccountPlatform || IsLocalAccount || Config.Target == Publisher6;

    public static bool LocksEnter => HasAccountButton && !OffersBinding;

    public static bool AsksAgreement => IsAppStore || IsGuest || OffersBinding || Config.Target is Publisher7 or Publisher8 or Publisher9 or Publisher10;

    /// <summary>Players log in with the account of a messenger.</summary>
    public static bool IsSocial => Config.Target is Social1 or Social2;

    /// <summary>The channel wants to know which server is chosen.</summary>
    public static bool TellsServer => Config.Target == Publisher11;

    /// <summary>The channel wants to know that a character is being made.</summary>
    public static bool TellsCreation => Config.Target == Publisher12;

    /// <summary>The channel wants to know how each fight of the campaign has ended.</summary>
    public static bool TellsFights => Config.Target is Publisher13 or Publisher14;

    /// <summary>The channel wants to know how much each payment was.</summary>
    public static bool TellsPayments => Config.Target == Publisher11;

    /// <summary>The channel has presents of its own for payments.</summary>
    public static bool HasChargeMission => Config.Target == Publisher12;

    /// <summary>There are two ways to pay.</summary>
    public static bool HasPayWays => Config.Target == Publisher15;

    /// <summary>The channel has a page of its own for its players.</summary>
    public static bool HasUserCentre => Config.Target is Publisher1 or Publisher2 or Publisher3 or Publisher4 or Publisher5;

    /// <summary>Elsewhere players change their account within the channel's own software.</summary>
    public static bool LogsOut => !IsSocial;

    /// <summary>Whose account is used elsewhere is logged out on the device.</summary>
    public static bool LogsOutOnDevice => Config.Target == Quick || (Config.Target == Channel63 && Config.Channel != "710");

    /// <summary>Accounts can be bound to a name, here or by the channel.</summary>
    public static bool BindsAccounts => IsGuest || TurnsGuests || Config.Target == Publisher8;

    /// <summary>The channel makes a regular account of a guest's.</summary>
    public static bool TurnsGuests => Config.Target == Publisher7;
}
