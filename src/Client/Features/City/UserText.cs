namespace Sixfold;

/// <summary>How the player's panel and popup say the same things.</summary>
static class UserText
{
    const int firstStaff = 16;

    /// <summary>Ranks from 16 on belong to the staff.</summary>
    public static string Vip(int rank, string gap) => rank < firstStaff ? $"VIP{gap}{rank}" : $"GM{gap}{rank - firstStaff + 1}";

    public static void WriteExperience(UserValue user, Bar bar, Label label)
    {
        var isMax = user.level >= user.max_level;
        label.Text = isMax ? "Max" : $"{user.exp}/{user.max_exp}";
        bar.Value = isMax ? 1 : (float)user.exp / user.max_exp;
    }
}
