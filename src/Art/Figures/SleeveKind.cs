namespace Sixfold.Art.Figures;

enum SleeveKind
{
    Tight,

    /// <summary>With metal on the forearm.</summary>
    Bracer,

    /// <summary>Hanging from the wrist.</summary>
    Wide,

    /// <summary>Ending at the elbow.</summary>
    Short,
    Bare,
}
