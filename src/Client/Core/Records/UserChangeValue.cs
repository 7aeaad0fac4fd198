namespace Sixfold;

/// <summary>One changed field of the player, as the server names it.</summary>
[ForScripts]
public sealed class UserChangeValue
{
    public string type;
    public string value;
}
