/*
 * Turns a tactic and its table row into label texts. WriteHead fills the heading and sets the
 * level beside the name. Bonuses and Unlocked share Lines, which parses the row's bonuses and
 * colours each by the tactic's level; they differ only in the prefix they hand to it.
 */
namespace Sixfold;

/// <summary>What a tactic gives, line by line.</summary>
static class TacticsText
{
    const string locked = "[aaaaaa]";
    const string unlocked = "[ffff00]";

    /// <summary>Name and kind, and the level right behind the name.</summary>
    public static void WriteHead(TacticsValue tactics, XmlFormation row, Label name, Label type, Label level)
    {
        name.WriteName(row.name, row.quality);
        type.Text = row.formation_type;
        level.Text = $"+{tactics.level}";
        // The name has to be written first, as its printed width counts here. Half of it is added,
        // which fits a name whose X is its middle: at X 100 and 80 wide, the level goes to 146.
        level.Object.X = name.Object.X + name.PrintedSize.X / 2 + 6;
    }

    /// <summary>"(5级) …", grey until the level is reached.</summary>
    public static string Bonuses(TacticsValue tactics, XmlFormation row) => Lines(tactics, row, static (level, _) => $"({level}级) ");

    /// <summary>"(已解锁)…" or "(5级解锁) …".</summary>
    public static string Unlocked(TacticsValue tactics, XmlFormation row) => Lines(tactics, row, static (level, isReached) => isReached ? "(已解锁)" : $"({level}级解锁) ");

    static string Lines(TacticsValue tactics, XmlFormation row, Func<int, bool, string> say)
    {
        var lines = new List<string>();
        // An entry needs a whole number, a colon and the id of a known bonus; others are skipped
        // without a word. Parts after the id are ignored. If none is left, the text is empty.
        foreach (var item in TableText.Words(row.formation_att).SelectMany(static words => words))
            if (item.Split(':') is [var from, var id, ..] && int.TryParse(from, out var level) && XmlModel.Get<XmlFormationAdd>(id) is { } bonus)
            {
                // The level itself counts: an entry for level 5 is reached at 5, not at 4.
                var isReached = tactics.level >= level;
                lines.Add(ColorConfig.FormatText(say(level, isReached) + bonus.info, isReached ? unlocked : locked));
            }

        return string.Join('\n', lines);
    }
}
