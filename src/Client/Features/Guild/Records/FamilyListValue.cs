namespace Sixfold;

/// <summary>A guild in the list.</summary>
[ForScripts]
public sealed class FamilyListValue
{
    public int family_id;
    public string family_name = "";

    /// <summary>Members.</summary>
    public int cur_player;
    public int max_player;

    /// <summary>What it says to everybody.</summary>
    public string outside_desc = "";

    /// <summary>Its leader.</summary>
    public string owner_name = "";

    /// <summary>1 when the player has asked to be taken in, -1 for the last row, which asks for more.</summary>
    public int have_apply;

    /// <summary>The leader's level.</summary>
    public int own_lv;
    public string huid = "";
    public int level;

    /// <summary>Its place in the list, from 1.</summary>
    public int index;

    /// <summary>Construction points.</summary>
    public int allscore;
    public int creator_time;

    /// <summary>Its banner, see <see cref="UIPatternItemRenderer"/>.</summary>
    public string pattern = "";

    /// <summary>The last row of a list that may go on.</summary>
    internal const int More = 999999;
}
