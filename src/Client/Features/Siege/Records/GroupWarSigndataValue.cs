namespace Sixfold;

/// <summary>Who fights for a stronghold, and whether the player's guild can.</summary>
[ForScripts]
public sealed class GroupWarSigndataValue
{
    /// <summary>0 it can't, 1 it can sign up, 2 it has done so.</summary>
    public int signf;
    public GroupWarSigninfoValue[] signInfo = [];
}
