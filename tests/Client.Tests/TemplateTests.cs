using Sixfold.Workbench;

namespace Sixfold.Tests;

public class TemplateTests
{
    [Fact]
    public void EveryTemplateNamesOnlyWhatExists() => Assert.Empty(TemplateCheck.Run());
}
