namespace Sixfold;

/// <summary>What the server knows of guilds: a list or what was searched for.</summary>
[ForScripts]
public sealed class FamilyValue
{
    public int can_create;
    public ListCollection listVO = new();

    /// <summary>What founding one costs.</summary>
    public BuildSpendValue[] spend_list = [];

    /// <summary>Seconds until the player may belong to another one.</summary>
    public int ctime;
}
