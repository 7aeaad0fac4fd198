/*
 * Holds an opponent as the server sends him; isWin is worked out here later, from the ids in
 * SelfInfoValue.failHeroId.
 */
namespace Sixfold;

/// <summary>An opponent.</summary>
[ForScripts]
public sealed class HeroInfoValue
{
    public int id;
    public int level;
    public string nickName = "";
    public string family_name = "";
    public long power;

    /// <summary>The figure itself first.</summary>
    public List<int> heroId = [];
    public int serverid;
    public int userid;
    public string accountid = "";

    /// <summary>Not sent.</summary>
    public bool isWin;
}
