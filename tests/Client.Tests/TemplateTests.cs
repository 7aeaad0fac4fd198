/*
 * Checks the screen templates in the content folder: one test gathers the problems into a single
 * message, the other makes and destroys screens before they have run.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public class TemplateTests
{
    [Fact]
    public void EveryTemplateNamesOnlyWhatExists()
    {
        var problems = TemplateCheck.Run();
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }

    /// <summary>Two touches within one tick, and a screen is closed that has not begun.</summary>
    [Fact]
    public void EveryScreenMayGoBeforeItHasBegun()
    {
        using var host = new ClientHost();
        host.Enter();
        foreach (var module in Directory.EnumerateDirectories(Path.Combine(Project.Content, "modules")).Select(static folder => Path.GetFileName(folder)!))
        {
            // A module folder without a template of this name is passed over.
            if (Assets.Load<Template>(Assets.TemplatePath($"{module}/{module}Module")) is not { } screen)
                continue;
            // No tick lies between making and destroying; the tick afterwards would bring out work
            // that still counts on the screen.
            screen.Make(host.Root, module).Destroy();
            host.Tick();
        }
    }
}
