/*
 * Keeps docs/screens.md and the sample classes beside this test the same, then runs the example as
 * a reader would. The code is compared first; the templates are then cut out of the page itself,
 * so a mistake in the written markup fails here as well.
 */
using System.Text.RegularExpressions;
using Sixfold.Workbench;

namespace Sixfold.Tests.Docs;

public partial class ScreenExampleTests
{
    static readonly string page = File.ReadAllText(Path.Combine(Project.Folder, "docs/screens.md"));

    [Fact]
    public void TheScreenOfTheDocumentationWorksAsItIsWritten()
    {
        // The namespace line is cut off by its length, and the whole rest of each file has to
        // stand in the page word for word.
        foreach (var type in (Type[])[typeof(NoticePopup), typeof(NoticeRow), typeof(WishingWellModel), typeof(HarvestPage), typeof(HarvestRow), typeof(StallRow)])
            Assert.Contains(File.ReadAllText(Path.Combine(Project.Folder, $"tests/Client.Tests/Docs/{type.Name}.cs"))["namespace Sixfold.Tests.Docs;\n\n".Length..], page);

        using var host = new ClientHost();
        // After the client's own: somebody may have copied the example there.
        ComponentTypes.Register(typeof(NoticePopup).Assembly);
        // Group 2 is the template's name and group 1 its markup.
        foreach (Match template in Templates().Matches(page))
            host.AddTemplate($"Sample/{template.Groups[2].Value}", template.Groups[1].Value);

        var taken = new List<object?>();
        var notices = new ListCollection(Enumerable.Range(1, 50).Select(static i => $"第{i}条公告").ToArray());
        NoticePopup.Show(notices);
        host.Find("NoticePopup(Clone)/ScrollView/ListContent").Get<UIListContent>()!.eventHandler = (_, data) => taken.Add(data);
        host.Run(1);
        host.Picture("docs/screens");
        host.Tap("NoticePopup(Clone)/ScrollView/ListContent/NoticeRow(Clone)/Get");
        host.Tap("NoticePopup(Clone)/Close");

        host.Put("Sample/HarvestPage");
        host.Run(1);
        host.Picture("docs/kinds");
        host.Tap("HarvestPage/ScrollView/ListContent/HarvestRow(Clone)/Get");

        // One tap brings exactly one event, with the first of the fifty notices.
        Assert.Equal(["第1条公告"], taken);
        Assert.DoesNotContain(host.Root.Children, static child => child.Name.StartsWith("Notice", StringComparison.Ordinal));
        Assert.DoesNotContain(host.Lines, static line => line.Contains("Row:") || line.Contains("Page:") || line.Contains("Popup:"));
    }

    /// <summary>
    /// The lazy match ends at the first closing fence, and Singleline lets it run over line ends.
    /// </summary>
    [GeneratedRegex("```xml\n(<\\w+ name=\"(\\w+)\".*?)```", RegexOptions.Singleline)]
    private static partial Regex Templates();
}
