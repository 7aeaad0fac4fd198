/*
 * Travels whole with the rank event; the fourth tab lists its arenalistvo.
 */
namespace Sixfold;

/// <summary>The ranking by points.</summary>
[ForScripts]
public sealed class OpenArenaTopListValue
{
    public ActionResult? actionResult;
    public OpenArenaTopSelfValue selfinfo = new();
    public List<OpenArenaTopValue> arenalistvo = [];
}
