namespace Sixfold.Bench;

/// <summary>One figure. Every class that implements this is found and run.</summary>
interface IBenchLine
{
    string Name { get; }

    /// <summary>How the game's work compares with a bare reference that is measured in the same run.</summary>
    double Measure();
}
