/*
 * Types, composes and presses keys through the stage's input, and checks the text of the input,
 * what its label shows and which changes were announced. The constructor builds one input with a
 * label 180 wide at font size 20, so nine full-width characters fill a line. A click gives the
 * focus that typing needs, and a tick follows the keys before results are read.
 */
namespace Sixfold.Tests;

public class InputTests
{
    readonly Sample sample = new();
    readonly List<string> heard = [];
    readonly Engine.Input input;
    readonly Label label;

    public InputTests()
    {
        var place = sample.PutArea("Name", Vector2.Zero, new Vector2(200, 40));
        label = sample.Put<Label>("Label", new Vector2(-90, 0), new Vector2(180, 30), place);
        (label.Pivot, label.FontSize) = (Pivot.Left, 20);
        input = place.Add<Engine.Input>();
        input.Placeholder = "请输入";
        input.Changed.Add(changed => heard.Add(changed.Text));
        sample.Tick();
    }

    [Fact]
    public void TypedTextGoesToTheTouchedInputOnly()
    {
        // Nothing has the focus yet, so these characters are lost and the placeholder stays.
        sample.Stage.Input.Type("没人");
        sample.Tick();
        Assert.Equal("", input.Text);
        Assert.Equal("请输入", Label.Strip(label.Text));

        sample.Click(0, 0);
        sample.Stage.Input.Compose("hong");
        sample.Tick();
        // Text still being composed is shown in the label but isn't part of Text until it is
        // typed.
        Assert.Equal(("", "hong"), (input.Text, label.Text));
        sample.Stage.Input.Type("红缨枪");
        sample.Stage.Input.Press(Key.Left);
        // Left puts the caret before the last character, so Backspace takes the middle one and
        // "[b]" lands between the two. The line break is dropped.
        sample.Stage.Input.Press(Key.Backspace);
        sample.Stage.Input.Type("[b]\n");
        sample.Tick();
        Assert.Equal("红[b]枪", input.Text);
        // The typed "[b]" must appear as characters and not act as markup, so the label is
        // compared after stripping.
        Assert.Equal("红[b]枪", Label.Strip(label.Text));
        Assert.Equal(["红缨枪", "红枪", "红[b]枪"], heard);

        sample.Click(200, 300);
        sample.Stage.Input.Type("x");
        sample.Tick();
        Assert.Equal("红[b]枪", input.Text);
    }

    [Fact]
    public void TabLeadsToTheNextInputAndReplacesWhatStoodThere()
    {
        var panel = sample.PutPanel("Form", 10).Object;
        var form = new[] { 100, 0 }.Select(y => sample.PutArea("Input", new Vector2(0, y), new Vector2(200, 40), panel).Add<Engine.Input>()).ToArray();
        form[1].Text = "old";
        sample.Click(0, 100);
        sample.Stage.Input.Type("name");
        // Moving on selects all that the next input holds, so "new" replaces "old" instead of
        // joining it.
        sample.Stage.Input.Press(Key.Next);
        sample.Stage.Input.Type("new");
        sample.Tick();
        Assert.Equal(("name", "new"), (form[0].Text, form[1].Text));

        // Without a touch it begins with the first one that isn't behind something else.
        form[1].HasFocus = false;
        // The cover hides the first input, at y = 100, so the search must go on to the second.
        sample.PutArea("Cover", new Vector2(0, 100), new Vector2(200, 40), sample.PutPanel("Popup", 20).Object);
        sample.Tick();
        sample.Stage.Input.Press(Key.Next);
        sample.Stage.Input.Type("newer");
        sample.Tick();
        Assert.Equal(("name", "newer"), (form[0].Text, form[1].Text));
    }

    [Fact]
    public void APastedBookTakesNoLongerThanItsLastLine()
    {
        var watch = System.Diagnostics.Stopwatch.StartNew();
        sample.Click(0, 0);
        sample.Stage.Input.Type(new string('字', 100_000) + "完");
        sample.Tick();
        // The caret is at the end, so the last nine characters show: eight of the pasted ones and
        // the final one.
        Assert.Equal("字字字字字字字字完", label.Text);
        Assert.True(watch.Elapsed < TimeSpan.FromSeconds(10), $"took {watch.Elapsed}");
    }

    [Fact]
    public void HalfAnEmojiIsLeftOut()
    {
        sample.Click(0, 0);
        // Unpaired surrogates are dropped within each piece of typing, and only the complete pair
        // in the third piece survives. A lone half in a composition isn't shown either.
        foreach (var typed in (string[])["\ud83d", "a\ude00b\ud83d", "\ud83d\ude00"])
            sample.Stage.Input.Type(typed);
        sample.Stage.Input.Compose("\ud83d");
        sample.Tick();
        Assert.Equal(("ab😀", "ab😀"), (input.Text, label.Text));
    }

    [Fact]
    public void LimitPasswordAndNotices()
    {
        input.Limit = 4;
        input.IsPassword = true;
        // This handler sets Text from inside the notice. The new value must stay without a second
        // notice, so only "abcd" is heard.
        input.Changed.Add(changed => changed.Text = changed.Text.ToUpperInvariant());
        input.Text = "abcdef";
        Assert.Equal(("ABCD", "＊＊＊＊"), (input.Text, label.Text));
        Assert.Equal(["abcd"], heard);

        var backs = 0;
        sample.Stage.Input.BackPressed.Add(() => backs++);
        sample.Click(0, 0);
        sample.Stage.Input.Press(Key.SelectAll);
        // The limit counts UTF-16 units: each emoji takes two, so two of them fill the four, the
        // third isn't cut in half, and "x" finds no room.
        sample.Stage.Input.Type("😀😀😀");
        sample.Stage.Input.Type("x");
        sample.Stage.Input.Press(Key.Back);
        // The first Back is used up by the focused input, and only the second reaches BackPressed.
        sample.Stage.Input.Press(Key.Back);
        sample.Tick();
        Assert.Equal(("😀😀", 1), (input.Text, backs));
    }

    // Nine characters fill a line; the label has room for two.
    [Fact]
    public void AHighLabelShowsSeveralLinesAndScrollsByWholeOnes()
    {
        const string Text = "一二三四五六七八九甲乙丙丁戊己庚辛壬子丑";
        (label.Pivot, label.Size, label.Object.Position) = (Pivot.TopLeft, new Vector2(180, 50), new Vector2(-90, 25));
        input.Text = Text;
        // The 20 characters make lines of 9, 9 and 2. With the caret at the end, the last two
        // lines show.
        Assert.Equal(Text[9..], label.Text);

        // The press is 58 from the left edge, nearest to three characters, in the first visible
        // line: position 12. The drag ends one character into the line below, position 19. Typing
        // replaces those seven characters with "x".
        sample.Press(-32, 12);
        sample.MoveTo(-70, -12);
        sample.Release();
        sample.Stage.Input.Type("x");
        sample.Tick();
        Assert.Equal("一二三四五六七八九甲乙丙x丑", input.Text);

        input.Text = Text;
        // Two steps up from the end lead to the first line, behind its second character, which
        // Backspace removes. The view follows the caret to the top and shows 18 of the 19
        // characters left.
        sample.Stage.Input.Press(Key.Up);
        sample.Stage.Input.Press(Key.Up);
        sample.Stage.Input.Press(Key.Backspace);
        sample.Tick();
        Assert.Equal("一三四五六七八九甲乙丙丁戊己庚辛壬子", label.Text);
    }
}
