namespace Sixfold.Tests;

public class LabelTests
{
    readonly Sample sample = new();

    Label Add(string text, Fit fit = Fit.Free, float width = 200, float height = 100)
    {
        var label = sample.Put<Label>("Label", Vector2.Zero, new Vector2(width, height));
        (label.Pivot, label.FontSize, label.Fit, label.Text) = (Pivot.TopLeft, 20, fit, text);
        return label;
    }

    [Theory]
    [InlineData("[ff0000]战力[-] [VIP6]", "战力 [VIP6]")]
    [InlineData("[-][b]元[/b][/url]宝[ffffff80]", "元宝")]
    [InlineData("[url=hero|12]赵铁山[/url] [黑龙会]", "赵铁山 [黑龙会]")]
    [InlineData("[b]笑😀[/b]", "笑😀")]
    [InlineData("[12345] [zzzzzz] [ [] [b", "[12345] [zzzzzz] [ [] [b")]
    public void MarkupTakesNoRoomAndOtherBracketsAreText(string marked, string plain)
    {
        // Areas are counted in UTF-16 units, so the emoji, a surrogate pair, takes two of them and
        // "笑😀" gives three.
        var label = Add(marked);
        var corners = label.CharacterAreas(marked);

        Assert.Equal(plain, Label.Strip(marked));
        Assert.Equal(plain.Length, corners.Length);
        Assert.Equal(corners[^1].High.X, label.Size.X, 1f);
        Assert.Equal(plain, Label.Strip(Label.Literal(plain)));
    }

    [Fact]
    public void APlayersTextStaysText()
    {
        const string Name = "[ff0000]{gold}[url=x]红[/url]";
        var label = Add($"[00ff00]{Label.Literal(Name)}[-]");

        Assert.Equal(Name, Label.Strip(label.Text));
        Assert.Equal(Name.Length, label.CharacterAreas(label.Text).Length);
        // Strip leaves braces alone, so it would not show whether Literal had broken up "{gold}";
        // this looks at the marked text itself.
        Assert.DoesNotMatch(@"\{\S+?\}", label.Text);
    }

    [Fact]
    public void SizeAndCornersAreRightInTheCallThatSetTheText()
    {
        var label = Add("战力");
        Assert.Equal(new Vector2(40, 25), label.Size);
        label.Text = "战力战力";
        Assert.Equal(80, label.Size.X);
        label.FontSize = 30;
        Assert.Equal(120, label.Size.X);
        Assert.Equal(120, label.CharacterAreas(label.Text)[^1].High.X, 0.01f);

        label.Pivot = Pivot.Centre;
        Assert.Equal(-60, label.CharacterAreas(label.Text)[0].Low.X, 0.01f);
        (label.Fit, label.Size) = (Fit.Grow, new Vector2(65, 10));
        // At size 30 a width of 65 holds two characters, so four make two lines of 37.5 and the
        // height grows from 10 to 75.
        Assert.Equal(new Vector2(65, 75), label.Size);
    }

    [Fact]
    public void ATextWithoutEndStaysInItsBox()
    {
        var label = Add(new string('长', 5000), Fit.Shrink, 200, 30);
        Assert.InRange(label.PrintedSize.Y, 20, 32);
    }

    // Ten characters fit into a line; "/" marks where the next begins. A last line of two gets company.
    [Theory]
    [InlineData("一二三四五六七八九十一二", "一二三四五六七八/九十一二")]
    [InlineData("一二三四五六七八九十。一二", "一二三四五六七八九/十。一二")]
    [InlineData("一二三四五六七八九（十）", "一二三四五六七八/九（十）")]
    [InlineData("一二三四五六七八 1,284,560", "一二三四五六七八 /1,284,560")]
    [InlineData("一二三四五六七18：00可以报名", "一二三四五六七/18：00可以报名")]
    [InlineData("一二\n三", "一二\n/三")]
    public void LinesBreakWhereReadersExpectIt(string text, string expected)
    {
        var areas = Add(text, Fit.Grow).CharacterAreas(text);
        var broken = "";
        // Lines run downwards with falling Y, so a top lower than the previous character's means a
        // new line. The texts hold no markup, so areas and characters share their indexes.
        for (var i = 0; i < text.Length; i++)
            broken += (i > 0 && areas[i].High.Y < areas[i - 1].High.Y ? "/" : "") + text[i];
        Assert.Equal(expected, broken);
    }

    [Fact]
    public void TextShrinksUntilItFitsAndLinksAreFound()
    {
        var label = Add("一二三四五六七八九十", Fit.Shrink, 100, 20);
        // Ten characters across 100 leave 10 for each, half the font size.
        Assert.Equal(100, label.PrintedSize.X);

        label.Text = "见[url=hero|12]赵铁山[/url]。";
        string? At(float x) => label.LinkAt(Vector2.Transform(new Vector2(x, -10), label.Object.ToWorld));
        // The new text is back at 20 a character: the link covers 20 to 80, between "见" and "。".
        Assert.Equal((null, "hero|12", "hero|12", null), (At(10), At(25), At(75), At(85)));
    }
}
