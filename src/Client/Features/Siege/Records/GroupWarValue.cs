namespace Sixfold;

/// <summary>How the week of the siege stands for the player's guild.</summary>
[ForScripts]
public sealed class GroupWarValue
{
    /// <summary>1 the guild can sign up, 2 it has done so.</summary>
    public int sign_flag;
    public int ctime;

    /// <summary>1 guilds sign up, 2 the war runs, 3 it is over.</summary>
    public int passhow;

    /// <summary>How many of the guild fight.</summary>
    public int join_num;

    /// <summary>For each of the six days: 0 not open yet, 1 the present one, 2 over.</summary>
    public int[] round = [];

    /// <summary>Who fights has this level, and was there within so many days.</summary>
    public int nlv;
    public int nday;
    public GroupWarShowinfoValue showinfo = new();
}
