namespace Sixfold;

/// <summary>Level and name of whoever holds something stand in the middle together.</summary>
static class HolderLabels
{
    const float gap = 6;

    /// <param name="level">Both begin at their left.</param>
    public static void Centre(Label level, Label name)
    {
        var first = level.Text.Length > 0 ? level.PrintedSize.X + gap : 0;
        level.Object.X = -(first + name.PrintedSize.X) / 2;
        name.Object.X = level.Object.X + first;
    }
}
