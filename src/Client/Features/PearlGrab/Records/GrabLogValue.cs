namespace Sixfold;

/// <summary>A raid that the player's guild made or suffered.</summary>
[ForScripts]
public sealed class GrabLogValue
{
    public int time;

    /// <summary>Who led it.</summary>
    public string nickname = "";
    public int enemy_family_id;
    public string enemy_family_name = "";
    public int win_flag;
    public int dragon_type;
    public int dragon_num;

    /// <summary>"ak" when it was the player's guild that went.</summary>
    public string fight_side = "";
}
