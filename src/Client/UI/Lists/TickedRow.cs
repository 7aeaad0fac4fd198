namespace Sixfold;

/// <summary>For rows with a box in which the player ticks an <see cref="ITickable"/>.</summary>
static class TickedRow
{
    /// <param name="word">What the row's list hears with the entry. Drawing a row says nothing.</param>
    public static void TellTicks(this UIItemRenderer row, Toggle box, string word = "Change") => box.Changed.Add(() =>
    {
        if (row.Data is not ITickable entry || entry.IsSelected == box.IsOn)
            return;
        entry.IsSelected = box.IsOn;
        row.eventHandler?.Invoke(word, entry);
    });
}
