using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>What has happened to a player's trees.</summary>
static class OrchardReports
{
    const int MostKept = 50;

    public sealed class State
    {
        /// <summary>The last one is the newest.</summary>
        public List<CopperMailVO> Reports = [];
    }

    /// <param name="battle">The key of the fight, if there was one.</param>
    public static void Write(Player player, string title, string text, string battle = "")
    {
        var reports = player.Part<State>().Reports;
        reports.Add(new CopperMailVO { mtitle = title, text = text, battle_key = battle, time_str = player.World.Clock.GetLocalNow().ToString("M月d日 HH:mm", CultureInfo.InvariantCulture) }, MostKept);
    }

    [Answers(30, 19), Needs("Factory")]
    public static object Show(Player player, int page) => new { mailinfo = Enumerable.Reverse(player.Part<State>().Reports).Page(page) };
}
