namespace Sixfold.Tests;

/// <summary>A cell that counts how often any of its kind is drawn.</summary>
public sealed class NumberRow : UIItemRenderer
{
    public static int Drawn { get; set; }

    protected override void CommitData() => Drawn++;
}
