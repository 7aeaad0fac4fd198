namespace Sixfold.Tests;

public class CopyTests
{
    readonly Stage stage = new();

    sealed class View : Component
    {
        public List<SceneObject> Parts = [];
        public Widget? Inner;
        public SceneObject? Outer;
        public int Presses;

        [Child("Body/Label")] public Label? label;
        [Children("Stars")] public Widget[]? stars;

        public void Press() => Presses++;
    }

    sealed class Frame : Component
    {
        public string Text = "";

        [Child("View")] public View? view;

        protected internal override void OnCreated() => Text = view!.label!.Text;
    }

    [Fact]
    public void ReferencesLeadIntoTheCopyAndChildrenAreFound()
    {
        var outside = new SceneObject("outside");
        var root = new SceneObject("Popup");
        var body = new SceneObject("Body", root) { Position = new Vector2(3, 4), Active = false };
        new SceneObject("Label", body).Add<Label>().Text = "公告";
        var stars = new SceneObject("Stars", root);
        for (var i = 0; i < 3; i++)
            new SceneObject("star", stars).Add<Widget>().Depth = i;
        var view = root.Add<View>();
        view.Parts.Add(body);
        view.Inner = stars.Children[1].Get<Widget>();
        view.Outer = outside;
        root.Clicked.AddFromTemplate(view.Press);
        root.Clicked.Add(() => view.Outer = null);

        var copy = root.Copy();
        var copied = copy.Get<View>()!;

        Assert.Equal("Popup(Clone)", copy.Name);
        Assert.Same(copy.Find("Body"), copied.Parts.Single());
        Assert.Same(copy.Find("Stars")!.Children[1].Get<Widget>(), copied.Inner);
        Assert.Same(outside, copied.Outer);
        Assert.Equal("公告", copied.label!.Text);
        Assert.Equal([0, 1, 2], copied.stars!.Select(star => star.Depth));
        Assert.Equal((new Vector2(3, 4), false), (copy.Find("Body")!.Position, copy.Find("Body")!.Active));

        copy.Clicked.Invoke(copy);
        Assert.Equal((1, 0), (copied.Presses, view.Presses));
        Assert.Same(outside, view.Outer);
    }

    [Fact]
    public void CreatedStepsFindWhatTheViewsBelowDeclare()
    {
        var root = new SceneObject("Screen", null, null);
        var view = new SceneObject("View", root, null);
        root.Attach(new Frame());
        view.Attach(new View());
        var label = new Label { Text = "公告" };
        new SceneObject("Label", new SceneObject("Body", view, null), null).Attach(label);
        Assert.Equal("公告", root.Copy().Get<Frame>()!.Text);
    }

    [Fact]
    public void ACopyMayStandInsideItsOriginal()
    {
        var emblem = new SceneObject("Emblem");
        var ring = new SceneObject("Ring", emblem);
        Assert.Equal(["Ring"], emblem.CopyImage(ring).Children.Select(child => child.Name));
        Assert.Equal("Ring", emblem.CopyImage(emblem).Children.Single().Name);
    }

    [Theory]
    [InlineData("", "Index")]
    [InlineData("City/Top", "Top")]
    [InlineData("City/Buttons/Mail", "Mail")]
    [InlineData("city/Top", null)]
    [InlineData("City/Top/", null)]
    [InlineData("City//Mail", null)]
    [InlineData("City/Lost", null)]
    public void PathsGoDownByExactNames(string path, string? found)
    {
        var index = new SceneObject("Index");
        var city = new SceneObject("City", index) { Active = false };
        new SceneObject("Mail", new SceneObject("Top", city));
        foreach (var (name, target) in new[] { ("Buttons", "Top"), ("Lost", "Lost/Mail") })
        {
            var alias = city.Add<Alias>();
            (alias.As, alias.To) = (name, target);
        }

        Assert.Equal(found, index.Find(path)?.Name);
        Assert.Single(city.Children);
    }

    [Fact]
    public void PointsPassBetweenTurnedMirroredAndScaledSpaces()
    {
        var left = new SceneObject("left") { Position = new Vector2(10, 0), Scale = new Vector2(2), IsMirrored = true };
        var right = new SceneObject("right", new SceneObject("holder") { Turn = 90 }) { Position = new Vector2(0, 5) };
        var there = left.PointIn(right, new Vector2(1, 1));
        Assert.Equal(new Vector2(2, -13), new Vector2(MathF.Round(there.X, 3), MathF.Round(there.Y, 3)));

        right.WorldPosition = new Vector2(7, 7);
        Assert.Equal(7, right.WorldPosition.X, 3);
        stage.Tick(0);
    }
}
