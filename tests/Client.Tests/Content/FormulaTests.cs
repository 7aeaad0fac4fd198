/*
 * Evaluates formulas over the project's tables: pick(1, '9 10') gives the number 9, so the
 * comparison yields 1.0, while "9,10" stays a text.
 */
using Sixfold.ContentBuilder.Tables;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public class FormulaTests
{
    /// <summary>As texts, "9" would be more than "10".</summary>
    [Theory]
    [InlineData("pick(1, '9 10') < 10", 1.0)]
    [InlineData("pick(1, '9,10 11')", "9,10")]
    public void APickedNumberIsComparedAsOne(string formula, object value) =>
        Assert.Equal(value, new Formula(formula, new Scope(new Library(Path.Combine(Project.Content, "tables")))).Value());
}
