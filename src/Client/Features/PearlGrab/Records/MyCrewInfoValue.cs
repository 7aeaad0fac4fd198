namespace Sixfold;

/// <summary>A member of the player's guild who could go along.</summary>
[ForScripts]
public sealed class MyCrewInfoValue
{
    public int user_id;

    /// <summary>The hero whose head stands for him.</summary>
    public int img_id;
    public string nick_name = "";
    public int level;
    public int battle_num;
    public int call_num;

    /// <summary>He went along today and wants to be paid for more.</summary>
    public bool have_call;

    /// <summary>1 while he is chosen.</summary>
    public int selected;
}
