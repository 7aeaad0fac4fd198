/*
 * Open writes a panel as XML, registers it as a template, puts it into a new host and runs that
 * briefly before returning it. The caller must dispose of the host. ScreenTick repeats its bare
 * calls by the same two counts.
 */
using System.Text;
using Sixfold.Workbench;

namespace Sixfold.Bench;

/// <summary>A client that shows 600 pictures and 200 texts, as the fullest screens do.</summary>
static class FullScreen
{
    public const int Pictures = 600;
    public const int Texts = 200;

    public static ClientHost Open()
    {
        var host = new ClientHost();
        var xml = new StringBuilder("<Panel name=\"Full\" look=\"screen\" depth=\"5\">");
        // Thirty to a row, 21 apart: picture 31 lies at 1 * 21 - 305 = -284 and 1 * 50 - 480 =
        // -430.
        for (var i = 0; i < Pictures; i++)
            xml.Append($"""<Sprite name="S{i}" picture="Common/Controls:cover" size="20 20" pos="{i % 30 * 21 - 305} {i / 30 * 50 - 480}"/>""");
        for (var i = 0; i < Texts; i++)
            xml.Append($"""<Label name="L{i}" text="战力{i}" fontSize="16" size="60 20" pos="{i % 10 * 62 - 280} {i / 10 * 50 - 460}"/>""");
        host.AddTemplate("Bench/Full", xml.Append("</Panel>").ToString());
        host.Put("Bench/Full");
        host.Run(1);
        return host;
    }
}
