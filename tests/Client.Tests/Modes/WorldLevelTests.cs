/*
 * Checks that an observer of the world level model gets the server's reply with its nested parts,
 * by writing it as JSON and waiting until listvo with its wlv appears.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class WorldLevelTests : IDisposable
{
    readonly ClientHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void ScriptsHearTheWholeAnswer()
    {
        host.Enter();
        var (model, told) = (ModelManager.GetModel<WorldLevelModel>(), "");
        model.AddObserver("OnOpenWorldLevelSucceed", reply => told = Json.Write(reply));
        model.DoOpenWorldLevel(0);
        host.RunUntil(() => told.Contains("\"listvo\":{\"wlv\":", StringComparison.Ordinal));
    }
}
