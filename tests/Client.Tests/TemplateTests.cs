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
}
