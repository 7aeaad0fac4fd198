using System.Globalization;

namespace Sixfold;

/// <summary>What a partner lends the others, step by step: "10:1,200;2,30|20:…" gives so much from level 10 on, and more from 20 on.</summary>
static class PartnerLadder
{
    const string nothing = "0,0;0,0";

    /// <summary>What he gives now, and the next step.</summary>
    /// <param name="isFull">He has come as far as anybody can, whatever the last steps ask for.</param>
    public static (PartnerAttributeCellValue Now, PartnerAttributeCellValue Next) Read(string? ladder, int reached, bool isFull = false)
    {
        var (now, next) = (new PartnerAttributeCellValue { attributes = nothing, level = reached }, new PartnerAttributeCellValue { attributes = nothing, level = -1 });
        foreach (var step in (ladder ?? "").Split('|'))
        {
            if (step.Split(':') is not [var threshold, var gain, ..] || !int.TryParse(threshold, CultureInfo.InvariantCulture, out var level))
                continue;
            if (!isFull && reached < level)
            {
                (next.attributes, next.level) = (gain, level);
                return (now, next);
            }

            now.attributes += "|" + gain;
        }

        now.level = -1;
        return (now, next);
    }
}
