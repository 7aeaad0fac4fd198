/*
 * Checks that a pause requested before any scene is loaded stays unheard, then is told exactly
 * once after loading and ticking.
 */
namespace Sixfold.Tests;

public class PauseTests
{
    [Fact]
    public void PausesAreToldOnceTheSceneHasRun()
    {
        var sample = new Sample();
        var heard = new List<bool>();
        sample.Stage.Paused.Add(heard.Add);
        sample.Stage.Pause(true);
        sample.Tick();
        Assert.Empty(heard);
        sample.Stage.LoadScene(static () => new SceneObject("Index"));
        sample.Tick(3);
        Assert.Equal([true], heard);
    }
}
