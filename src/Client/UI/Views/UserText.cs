namespace Sixfold;

/// <summary>How screens write what they say of a player.</summary>
static class UserText
{
    const int firstStaff = 16;

    /// <summary>Ranks from 16 on belong to the staff.</summary>
    public static string Vip(int rank, string gap = "") => rank < firstStaff ? $"VIP{gap}{rank}" : $"GM{gap}{rank - firstStaff + 1}";

    /// <summary>What a higher rank would bring; nothing for who has the highest.</summary>
    public static string OfHigherVip(string promise) => XmlModel.Get<XmlVip>(GlobalModel.GetUser().vip_lv + 1) is null ? "" : promise;

    /// <summary>The guild beside its member's name; nothing for who has none.</summary>
    public static string Guild(string? name, string colour = "", string gap = "") =>
        string.IsNullOrEmpty(name) ? "" : $"{gap}{colour}【{Label.LiteralLine(name)}】{(colour.Length > 0 ? "[-]" : "")}";

    /// <summary>The picture of a player's title; none without one.</summary>
    public static string TitlePicture(string cname) => cname switch
    {
        "1" => "flag_s",
        "2" => "flag_a",
        "3" => "flag_b",
        _ => "",
    };

    public static void WriteExperience(UserValue user, Bar bar, Label label)
    {
        var isMax = user.level >= user.max_level;
        label.Text = isMax ? "Max" : $"{user.exp}/{user.max_exp}";
        bar.Value = isMax ? 1 : (float)user.exp / user.max_exp;
    }
}
