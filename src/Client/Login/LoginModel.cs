namespace Sixfold;

[ForScripts]
public sealed class LoginModel : Model
{
    /// <summary>The login record of the present entry.</summary>
    public UdidValue? Parameter { get; set; }

    /// <summary>The servers that the player may choose from.</summary>
    public ListCollection ChannelCollection { get; } = [];
}
