/*
 * Pins down when views draw and when their callbacks run, frame by frame. Small private views
 * write to the shared list steps whenever they draw, and the tests compare that list with the
 * expected order after moving the host on. Delayed calls and the clicks of a springy button are
 * recorded in the same way.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>When views draw themselves.</summary>
public sealed class ViewTests : IDisposable
{
    readonly ClientHost host = new();
    readonly List<string> steps = [];

    public void Dispose() => host.Dispose();

    sealed class Cell : UIScriptBehaviour
    {
        public List<string> Steps = null!;

        protected override void CommitData() => Steps.Add($"draw {Data}");
    }

    sealed class Popup : UIAutoCommitBehaviour
    {
        public List<string> Steps = null!;

        protected override void CommitData() => Steps.Add("draw");
    }

    sealed class Parts : UIVlidateBehaviour
    {
        public List<string> Steps = null!;

        /// <summary>
        /// Writes down which names are marked at the moment of drawing, so the test sees both what
        /// was gathered and what was cleared.
        /// </summary>
        protected override void CommitData() => Steps.Add($"draw{(IsInvalid("head") ? " head" : "")}{(IsInvalid("foot") ? " foot" : "")}");
    }

    /// <summary>
    /// Adds the view to an object below the root. Steps is still null then, so a test must set it
    /// before the first frame.
    /// </summary>
    T Make<T>() where T : Component, new() => new SceneObject(typeof(T).Name, host.Root).Add<T>();

    [Fact]
    public void ACellDrawsOnceAtItsStartAndThenAtEveryChange()
    {
        var cell = Make<Cell>();
        cell.Steps = steps;
        cell.onValidate = () => steps.Add("drawn");
        (cell.Data, cell.Data, cell.Data) = (1, 2, 3);
        // Three values are set before the first frame, and only the last is drawn. Setting 3 once
        // more later draws again, so an equal value counts as a change too.
        Assert.Empty(steps);
        host.Tick();
        cell.Data = 3;
        host.Run(0.1f);
        Assert.Equal(["draw 3", "drawn", "draw 3", "drawn"], steps);
    }

    [Fact]
    public void APopupTellsOnlyOfItsFirstDrawing()
    {
        var popup = Make<Popup>();
        popup.Steps = steps;
        popup.onValidate = () => steps.Add("drawn");
        popup.InvalidNow();
        popup.InvalidNow();
        host.Tick();
        popup.InvalidNow();
        // Three calls and one frame give two drawings, and the callback follows just the first of
        // them.
        Assert.Equal(["draw", "drawn", "draw"], steps);
    }

    [Fact]
    public void NamedPartsAreDrawnTogetherInTheNextFrame()
    {
        var parts = Make<Parts>();
        parts.Steps = steps;
        // Time passes without any drawing, as no part has been marked. Later "head" is marked
        // twice but drawn once, and it is no longer marked when "foot" comes again.
        host.Run(0.1f);
        parts.Invalidate("head");
        parts.Invalidate("foot");
        parts.Invalidate("head");
        Assert.Empty(steps);
        host.Run(0.1f);
        parts.Invalidate("foot");
        host.Run(0.1f);
        Assert.Equal(["draw head foot", "draw foot"], steps);
    }

    [Fact]
    public void ADelayedCallThatBeginsAgainReplacesTheOldOne()
    {
        var place = new SceneObject("Delays", host.Root);
        UIDelayCall.Begin(place, 2, () => steps.Add("old"));
        host.Run(0.5f);
        // The old call was due at 2 seconds, the new one is due at 1.5. Nothing has run at 1.4,
        // and by 3.4 only the new one has.
        UIDelayCall.Begin(place, 1, () => steps.Add("new"));
        host.Run(0.9f);
        Assert.Empty(steps);
        host.Run(2);
        // A delay of 0 still waits for the next frame, so the caller's own code finishes first.
        UIDelayCall.Begin(place, 0, () => steps.Add("at once"));
        Assert.Equal(["new"], steps);
        host.Tick();
        Assert.Equal(["new", "at once"], steps);
    }

    [Fact]
    public void ASpringyButtonHearsClicksAtItsRimAndComesBackToItsSize()
    {
        host.AddTemplate("Sample/Round", """<Panel name="Round"><Button name="Button" look="close" scale="0.5"/></Panel>""");
        var button = host.Put("Sample/Round").Find<Button>("Button")!;
        button.Clicked.Add(() => steps.Add("click"));
        var middle = new Vector2(Screen.Width, Screen.Height) / 2;
        for (var i = 0; i < 3; i++)
        {
            // Presses 18 beside the middle, near the rim of a button at half size. The next press
            // follows 0.03 seconds after the release, while the button is still changing its size,
            // and must count as well.
            host.Stage.Input.MoveTo(middle + new Vector2(18, 0));
            host.Stage.Input.Press();
            host.Run(0.1f);
            host.Stage.Input.Release();
            // It is not back at rest yet.
            host.Run(0.03f);
        }

        // Takes the pointer off the button, so that it can settle at the scale 0.5 of its template
        // and not at full size.
        host.Stage.Input.MoveTo(Vector2.Zero);
        host.Run(0.2f);
        Assert.Equal(["click", "click", "click"], steps);
        Assert.Equal(0.5f, button.Object.Scale.X, 3);
    }
}
