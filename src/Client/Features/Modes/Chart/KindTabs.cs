namespace Sixfold;

/// <summary>Buttons of which one chooses what a list shows: a country of heroes, a kind of gear or of treasures.</summary>
public sealed class KindTabs : Component
{
    [Child] Grid mGrid;

    public Template? cell;

    Action<int>? mChosen;

    /// <param name="first">Is chosen at once, or else the first one there is.</param>
    public void Show(int majorType, IReadOnlyList<int> kinds, Action<int> chosen, int first = 0)
    {
        mChosen = chosen;
        while (Object.Children.Count < kinds.Count)
            cell!.Make(Object).Get<ChartMinorItemRendererController>()!.eventHandler = (_, kind) => Choose(((ASObject)kind!).Int("minor"));
        Object.GetBelow<ChartMinorItemRendererController>(true).ShowEach(kinds.Select(kind => new ASObject { ["majorType"] = majorType, ["minor"] = kind }).ToList());
        mGrid.Place();
        Choose(kinds.Contains(first) ? first : kinds.Count > 0 ? kinds[0] : 0);
    }

    void Choose(int chosen)
    {
        foreach (var tab in Object.GetBelow<ChartMinorItemRendererController>())
        {
            (tab.Data as ASObject)?["is_on"] = chosen;
            tab.InvalidNow();
        }

        mChosen?.Invoke(chosen);
    }
}
