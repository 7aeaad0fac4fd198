namespace Sixfold.Tests;

public class LifetimeTests
{
    readonly Stage stage = new();

    public LifetimeTests() => Recorder.Take();

    [Fact]
    public void StepsRunInOrderAndNeverInsideTheCallThatShowed()
    {
        var parent = new SceneObject("parent");
        var child = new SceneObject("child", parent);
        child.Add<Recorder>();
        parent.Add<Recorder>();
        Assert.Equal("child created, parent created", Recorder.Take());

        stage.Tick(0.1f);
        Assert.Equal("parent start, parent shown, child start, child shown, parent frame, child frame", Recorder.Take());

        parent.Active = false;
        Assert.Equal("parent hidden, child hidden", Recorder.Take());
        stage.Tick(0.1f);
        Assert.Equal("", Recorder.Take());

        parent.Active = true;
        Assert.Equal("parent shown, child shown", Recorder.Take());
    }

    [Fact]
    public void ADestroyedObjectIsGoneAtOnceButItsStepsComeLater()
    {
        var list = new SceneObject("list");
        foreach (var name in "abc")
            new SceneObject(name.ToString(), list).Add<Recorder>();
        stage.Tick(0.1f);
        Recorder.Take();

        var old = list.Children[0];
        foreach (var cell in list.Children)
            cell.Destroy();
        new SceneObject("new", list).Add<Recorder>();

        Assert.True(old == null);
        Assert.Null(old.Live());
        Assert.Equal(["new"], list.Children.Select(child => child.Name));
        Assert.Equal("new created", Recorder.Take());

        stage.Tick(0.1f);
        Assert.Equal("a hidden, a destroyed, b hidden, b destroyed, c hidden, c destroyed, new start, new shown, new frame", Recorder.Take());
    }

    [Fact]
    public void WhatIsRemovedBeforeItsStartNeverStarts()
    {
        var place = new SceneObject("a");
        place.Add<Recorder>().Destroy();
        place.Add<Recorder>().Enabled = false;
        stage.Tick(0.1f);
        Assert.Equal("a created, a created, a destroyed", Recorder.Take());
    }

    [Fact]
    public void WhatAStartStepMakesStartsInTheSameTick()
    {
        new SceneObject("screen").Add<Recorder>().Started = screen => new SceneObject("cell", screen.Object).Add<Recorder>();
        stage.Tick(0.1f);
        Assert.EndsWith("cell created, screen shown, screen frame, cell start, cell shown", Recorder.Take());
    }

    [Fact]
    public void TheTreeSaysWhoStartsFirst()
    {
        var screen = new SceneObject("screen");
        new SceneObject("host", screen).Add<Recorder>();
        new SceneObject("tab", screen).Add<Recorder>();
        screen.Children[1].Index = 0;
        stage.Tick(0.1f);
        Assert.Contains("tab start, tab shown, host start", Recorder.Take());
    }

    [Fact]
    public void WhatIsMadeInAClosedScreenEndsToo()
    {
        var screen = new SceneObject("screen");
        var row = new SceneObject("row");
        row.Add<Recorder>();
        screen.Destroy();
        row.Copy(screen, "late");
        row.Active = false;
        stage.Tick(0.1f);
        Assert.Equal("row created, late created, late destroyed", Recorder.Take());
    }

    [Fact]
    public void AnErrorEndsOnlyItsOwnStep()
    {
        new SceneObject("a").Add<Recorder>().Started = _ => throw new InvalidOperationException("as planned");
        new SceneObject("b").Add<Recorder>();
        stage.Tick(0.1f);
        Assert.EndsWith("a start, a shown, b start, b shown, a frame, b frame", Recorder.Take());
    }

    [Fact]
    public void ARoutineBegunWithinATickWaitsForTheNext()
    {
        var steps = 0;
        IEnumerator<Wait?> Count()
        {
            foreach (var wait in (Wait?[])[null, Wait.Seconds(0.5f), Wait.EndOfTick])
            {
                yield return wait;
                steps++;
            }
        }

        new SceneObject("a").Add<Recorder>().Started = started => started.StartRoutine(Count());
        foreach (var expected in (int[])[0, 1, 3])
        {
            stage.Tick(0.5f);
            Assert.Equal(expected, steps);
        }
    }

    [Fact]
    public void RoutinesOutliveHidingButNotTheirComponent()
    {
        var place = new SceneObject("a");
        var steps = 0;
        IEnumerator<Wait?> Count()
        {
            while (true)
            {
                steps++;
                yield return Wait.Seconds(1);
            }
        }

        place.Add<Recorder>().StartRoutine(Count());
        place.Active = false;
        for (var i = 0; i < 4; i++)
            stage.Tick(0.5f);
        Assert.Equal(3, steps);

        place.Destroy();
        stage.Tick(5);
        Assert.Equal(3, steps);
    }

    [Fact]
    public void LoadingASceneKeepsOnlyWhatIsPersistent()
    {
        new SceneObject("old").Add<Recorder>();
        new SceneObject("audio") { IsPersistent = true };
        stage.LoadScene(() => new SceneObject("Index"));
        stage.Tick(0.1f);
        Assert.EndsWith("old hidden, old destroyed", Recorder.Take());
        Assert.Equal(["audio", "Index"], stage.Top.Children.Select(child => child.Name));
    }
}
