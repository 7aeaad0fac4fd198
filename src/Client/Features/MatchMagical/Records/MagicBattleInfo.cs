namespace Sixfold;

/// <summary>A match of the bracket: "ak" stands on the left, "df" on the right.</summary>
[ForScripts]
public sealed class MagicBattleInfo
{
    public const int LeftWins = 1;
    public const int RightWins = 0;
    public const int NotFought = 2;

    public int ak;
    public string ak_name = "";
    public int ak_hero_id;
    public string ak_fn = "";
    public int df;
    public string df_name = "";
    public int df_hero_id;
    public string df_fn = "";
    public int id;
    public int win;

    /// <summary>Empty as long as it has not been fought.</summary>
    public string battle_key = "";

    /// <summary>1 while somebody can be cheered.</summary>
    public int sup;

    /// <summary>Both are its round's, which the server tells once for all of them.</summary>
    public int round;
    public List<MagicBattleSupport> support = [];

    public MatchPlayer Left => new(ak_hero_id, Title(ak, ak_name, ak_fn), win == LeftWins, ak, battle_key);

    public MatchPlayer Right => new(df_hero_id, Title(df, df_name, df_fn), win == RightWins, df, battle_key);

    static string Title(int id, string name, string guild) =>
        (id == GlobalModel.GetUser().id ? "[00ff9e]" : "[ffffff]") + Label.LiteralLine(name) + UserText.Guild(guild, "[ff990e]", "\n");
}
