/*
 * Builds scene objects from XML templates and checks their components, references and click
 * handlers, and the log lines for mistakes. The constructor registers this assembly's components,
 * makes a stage, and fills a TestAssets with looks, two templates and an atlas. Each test then
 * loads a template through Assets, calls Make and inspects the copy. Assets.Source and Log.Written
 * are static, so Dispose must undo both.
 */
namespace Sixfold.Tests;

public class TemplateTests : IDisposable
{
    /// <summary>
    /// smallButton names only its own size and takes picture, touch area and label from button,
    /// which makes it the test of inheritance.
    /// </summary>
    const string looks = """
        <Looks>
          <Look name="frame" depth="3"><TouchArea size="10 10"/></Look>
          <Look name="button" normal="Common/Controls:wide" size="180 64" sound="tap">
            <TouchArea/> <Label name="Label" size="160 40" fontSize="26" outline="true"/>
          </Look>
          <Look name="smallButton" from="button" size="120 48"/>
        </Looks>
        """;

    /// <summary>
    /// A path after @ starts at the popup, a semicolon parts the items of a list, and @: names a
    /// method of a component there. A depth with a plus counts from the panel above, so "+2" under
    /// 70 gives 72.
    /// </summary>
    const string notice = """
        <Panel name="NoticePopup" depth="70" clip="0 -20 560 720">
          <TestView row="Sample/Row" shown="@Title;@Close/Label"/>
          <Alias as="Heading" to="Title"/>
          <Label name="Title" text="公告" colour="#102030"/>
          <Button name="Close" look="smallButton" text="关闭" click="@:OnClose"><Label name="Label" fontSize="20"/></Button>
          <Panel name="Above" depth="+2"><Button name="Pick" look="button" click="@:OnPicked"/></Panel>
          <Use template="Sample/Row" name="First" pos="0 40"><Label name="Name" text="one"/><Sprite name="Flag"/></Use>
        </Panel>
        """;

    /// <summary>
    /// The path "@./Name" starts at the object that carries the view, so it must still find its own
    /// Name when the row is used inside another template.
    /// </summary>
    const string row = """<Sprite name="Row" look="frame" size="560 112"><TestView own="@./Name"/><Label name="Name" text="none"/></Sprite>""";

    readonly TestAssets assets = new();
    readonly List<string> lines = [];

    public TemplateTests()
    {
        ComponentTypes.Register(typeof(TemplateTests).Assembly);
        _ = new Stage();
        Assets.Source = assets;
        Log.Written += Hear;
        // Looks come before the templates, because TestAssets applies them while a template is
        // being added.
        assets.Looks.Add(looks, "looks.xml");
        assets.Add("Modules/Sample/Row.tmpl", row);
        assets.Add("Modules/Sample/Notice.tmpl", notice);
        assets.Values["Atlases/Common/Controls.tmpl"] = new Atlas("Controls", [new("wide", null!, new(0, 0, 30, 20), default)]);
    }

    /// <summary>
    /// Without this the static log event would keep calling the lists of finished tests.
    /// </summary>
    public void Dispose()
    {
        Log.Written -= Hear;
        Assets.Source = null;
        GC.SuppressFinalize(this);
    }

    [Fact]
    public void CopiesStandAsTheTemplateSays()
    {
        var popup = Assets.Load<Template>("Modules/Sample/Notice.tmpl")!.Make();
        Stage.Current.Tick(Stage.TickLength);

        Assert.Equal("NoticePopup(Clone)", popup.Name);
        Assert.Equal(new Area(new(0, -20), new(560, 720)), popup.Get<Panel>()!.Clip);
        Assert.Equal(new Colour(0x10, 0x20, 0x30), popup.Find<Label>("Heading")!.Tint);
        Assert.Equal(72, popup.Find<Panel>("Above")!.Depth);

        var close = popup.Find("Close")!;
        Assert.Equal(new Vector2(120, 48), close.Get<Widget>()!.Size);
        Assert.Equal("wide", close.Get<Sprite>()!.Picture);
        // Three sources meet in one label: the text comes from the button's attribute, the size of
        // 20 from the nested Label, and the outline from the look it inherits.
        Assert.Equal(("关闭", 20, true), close.Find<Label>("Label") is { } label ? (label.Text, label.FontSize, label.HasOutline) : default);
        Assert.Single(close.GetAll<TouchArea>());

        var view = popup.Get<TestView>()!;
        Assert.Equal([popup.Find<Label>("Title")!, close.Find<Label>("Label")!], view.Shown);
        Assert.Equal("Row", view.Row!.Tree.Name);
        // One click is raised at the button and one at the scene object, and each handler must
        // hear its own once. OnPicked takes an argument and is handed the touched object.
        close.Get<Button>()!.Clicked.Invoke(close.Get<Button>()!);
        popup.Find("Above/Pick")!.Clicked.Invoke(popup.Find("Above/Pick")!);
        Assert.Equal(["closed", "Pick"], view.Heard);

        var first = popup.Find("First")!;
        // The nested Name changes the label that the row already has, while Flag is new, so there
        // are two children and not three.
        Assert.Equal((new Vector2(0, 40), "one", 2), (first.Position, first.Find<Label>("Name")!.Text, first.Children.Count));
        Assert.Same(first.Find("Name"), first.Get<TestView>()!.Own);
        Assert.Empty(lines);
    }

    /// <summary>
    /// The TouchArea states no size, so it takes the 260 by 56 of the Widget on the same object.
    /// </summary>
    [Fact]
    public void ASwitchIsTouchedOnAllOfTheWidgetThatItBrings()
    {
        assets.Add("Modules/Sample/Tick.tmpl", """<Toggle name="Tick"><Widget size="260 56"/><TouchArea/></Toggle>""");
        var tick = Assets.Load<Template>("Modules/Sample/Tick.tmpl")!.Make();
        Assert.Equal(new Vector2(260, 56), tick.Get<TouchArea>()!.Area.Size);
    }

    /// <summary>
    /// Each case pairs one mistake with part of the line it must log. Names begin with Bad because
    /// the nameless root is called after its file. The case that uses Sample/Bad holds itself, as
    /// that is the path the XML is added under.
    /// </summary>
    [Theory]
    [InlineData("""<Panel><Nonsense name="A"/></Panel>""", "no component class is named Nonsense")]
    [InlineData("""<Panel><Label name="A" size="wide"/></Panel>""", "\"wide\" does not fit size of Bad/A")]
    [InlineData("""<Panel><Label name="A" fontSize="99999999999"/></Panel>""", "does not fit fontSize of Bad/A")]
    [InlineData("""<Panel><Label name="A" texture="x"/></Panel>""", "Bad/A has no field \"texture\"")]
    [InlineData("""<Panel><Sprite name="A" picture="Common/Controls:none"/></Panel>""", "finds no picture")]
    [InlineData("""<Panel><Sprite name="A" click="@:OnHidden"/></Panel>""", "finds no method at \"@:OnHidden\"")]
    [InlineData("""<Panel><HidingView/><Sprite name="A" click="@:OnClose"/></Panel>""", "HidingView hides the OnClose")]
    [InlineData("""<Panel><TestView own="@Missing"/></Panel>""", "finds no SceneObject at \"@Missing\"")]
    [InlineData("""<Panel><Use template="Sample/None" name="A"/></Panel>""", "no template is named \"Sample/None\"")]
    [InlineData("""<Panel><Use template="Sample/Bad" name="A"/></Panel>""", "holds itself")]
    [InlineData("""<Panel><Label name="A" look="none"/></Panel>""", "no look is named none")]
    public void WhatIsWrongIsLoggedAndTheRestStands(string xml, string line)
    {
        // The good label is put in after the faulty element, so finding it shows that building
        // went on past the mistake.
        assets.Add("Modules/Sample/Bad.tmpl", xml.Replace("</Panel>", """<Label name="Last" text="here"/></Panel>"""));
        Assert.Equal("here", Assets.Load<Template>("Modules/Sample/Bad.tmpl")!.Make().Find<Label>("Last")!.Text);
        Assert.Contains(lines, logged => logged.Contains(line));
    }

    void Hear(LogLevel level, string line) => lines.Add(line);
}

/// <summary>
/// Takes one field of each kind that a template can fill here: a template by name, a list of
/// components and a scene object by path. Heard records which handlers ran.
/// </summary>
public class TestView : Component
{
    public Template? Row;
    public List<Label> Shown = [];
    public SceneObject? Own;

    public List<string> Heard { get; } = [];

    public void OnClose() => Heard.Add("closed");

    public void OnPicked(SceneObject touched) => Heard.Add(touched.Name);
}

/// <summary>
/// Declares OnClose anew instead of overriding it, so a call through TestView would run the base
/// method. That ambiguity is what the loader must report.
/// </summary>
public sealed class HidingView : TestView
{
    public new void OnClose() => Heard.Add("hidden");
}
