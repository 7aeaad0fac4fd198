namespace Sixfold.ContentBuilder.Tables;

/// <summary>The functions of content/tables/curves.xml, for whoever has to work them out while the game runs.</summary>
public sealed class Curves(string contentFolder)
{
    readonly Library library = new(TableSet.Folder(contentFolder));

    public double Of(string name, params IEnumerable<double> given) =>
        Formula.Number(library.Call(name, [.. given.Select(static value => (object)value)], new Scope(library)) ?? throw new ArgumentException($"No curve is called '{name}'"));
}
