/*
 * Writes one guild's name, kills, best fighter and survivors. ShowPlace and ShowChance each fill
 * the rank label in their own way, with the place among all or the chance against one rival, and
 * leave the rest to the shared Show.
 */
namespace Sixfold;

/// <summary>How a guild does in the fights that go on.</summary>
public sealed class GuildForce : Component
{
    const int certain = 100;

    [Child("Name")] Label mName;
    [Child("Rank")] Label mRank;
    [Child("Killer")] Label mKiller;
    [Child("Fierce")] Label mFierce;
    [Child("Survival")] Bar mSurvival;
    [Child("Survival/Label")] Label mSurvivors;

    /// <summary>The player's own among all.</summary>
    public void ShowPlace(GroupWarMessageSelfValue own)
    {
        // An order_num of 0 means no place yet and is written as a word.
        mRank.Text = $"当前排名：[00ff00]{(own.order_num == 0 ? "无" : own.order_num)}[-]";
        Show(own.platformid, own.name, own.kill_num, own.nickname, own.cur_num, own.max_num);
    }

    /// <summary>Against one other.</summary>
    public void ShowChance(GroupWarMessageRankValue guild, GroupWarMessageRankValue other)
    {
        // When nobody stands on either side the chance is 0, which avoids dividing by zero.
        var all = guild.cur_num + other.cur_num;
        var chance = all == 0 ? 0 : (float)guild.cur_num / all * certain;
        // A chance of 75 gives 3.75, rounded up to 4, and so quality 5; a chance of 0 is lifted to
        // the lowest step, quality 2.
        mRank.Text = $"赢面：{ColorConfig.GetColorStr(QualityOf(chance))}{MathF.Round(chance)}%[-]";
        Show(guild.platformid, guild.family_name, guild.kill_num, guild.nickname, guild.cur_num, guild.max_num);
    }

    void Show(string server, string name, int kills, string best, int standing, int came)
    {
        // Names go through LiteralLine, as the text around them carries colour tags in the same
        // brackets.
        mName.Text = $"[ffff00][{Label.LiteralLine(server)}][-] {Label.LiteralLine(name)}";
        mKiller.Text = $"已击杀敌人：[ff0000]{kills}[-]";
        mFierce.Text = $"最给力团员：[ff7100]{(best.Length == 0 ? "无" : Label.LiteralLine(best))}[-]";
        mSurvival.Value = (float)standing / came;
        mSurvivors.Text = $"{standing}/{came}";
    }

    /// <summary>Green up to a fifth, then blue, purple, orange and red.</summary>
    static int QualityOf(float chance) => Math.Clamp((int)MathF.Ceiling(chance / 20), 1, 5) + 1;
}
