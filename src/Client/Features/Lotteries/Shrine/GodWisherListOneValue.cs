namespace Sixfold;

/// <summary>How wishes stand.</summary>
[ForScripts]
public sealed class GodWisherListOneValue
{
    /// <summary>The step that the next wish is made on.</summary>
    public int id;

    /// <summary>The card in force, 1 for a fifth less, 2 for a tenth, and how many seconds it lasts.</summary>
    public int dtype;
    public int dtime;
}
