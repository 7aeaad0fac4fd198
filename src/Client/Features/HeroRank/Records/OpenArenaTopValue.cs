/*
 * Fills one rankRow on the fourth tab, where the lines keep the order of the reply.
 */
namespace Sixfold;

/// <summary>A line of the ranking by points.</summary>
[ForScripts]
public sealed class OpenArenaTopValue
{
    public string herolist = "";
    public string accountid = "";
    public string serverid = "";
    public int hero_id;
    public string nickname = "";
    public int level;
    public string fname = "";
    public int pnum;
    public int score;
    public int rank;
    public int image;
}
