namespace Sixfold;

/// <summary>The way from the channel's files to a player in the game.</summary>
[ForScripts]
public sealed partial class LoginModel : Model
{
    /// <summary>The login record of the present entry.</summary>
    public UdidValue? Parameter { get; set; }
}
