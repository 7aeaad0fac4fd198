namespace Sixfold;

/// <summary>Somebody who has won the week.</summary>
[ForScripts]
public sealed class GroupWarMemberHeroValue
{
    public int hero_id;

    /// <summary>1 and 2 lead the guild, 3 belong to it, others came from a stronghold to help.</summary>
    public int ftype;
    public string nickname = "";
    public string platformid = "";
}
