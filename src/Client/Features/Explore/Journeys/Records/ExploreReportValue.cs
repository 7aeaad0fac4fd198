namespace Sixfold;

/// <summary>A fight on the way that can be seen again.</summary>
[ForScripts]
public sealed class ExploreReportValue
{
    /// <summary>3 against a boss; others against robbers.</summary>
    public int etype;
    public int ak_hero_id;
    public string ak_name = "";
    public int df_hero_id;
    public string df_name = "";

    /// <summary>In seconds since 1970.</summary>
    public int btime;
    public int win;
    public string battle_key = "";
}
