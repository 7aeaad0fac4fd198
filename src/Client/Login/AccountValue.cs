namespace Sixfold;

/// <summary>The name and password of one account.</summary>
[ForScripts]
public sealed class AccountValue
{
    public string username = "";
    public string password = "";
}
