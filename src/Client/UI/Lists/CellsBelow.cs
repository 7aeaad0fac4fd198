using System.Collections;

namespace Sixfold;

static class CellsBelow
{
    /// <summary>
    /// Gives each value a cell below an object, and hides the rest. What is missing is copied from the first one, which the template brings.
    /// For a few rows that are all seen at once; longer lists have views that recycle.
    /// </summary>
    public static void ShowEach<T>(this SceneObject place, IList values) where T : UIScriptBehaviour
    {
        var cells = place.GetBelow<T>(true);
        while (cells.Count > 0 && cells.Count < values.Count)
            cells.Add(cells[0].Object.Copy(cells[0].Object.Parent).Get<T>()!);
        cells.ShowEach(values);
    }

    /// <summary>Gives each value one of the cells, and hides the rest.</summary>
    public static void ShowEach<T>(this IReadOnlyList<T> cells, IList values) where T : UIScriptBehaviour
    {
        for (var i = 0; i < cells.Count; i++)
        {
            cells[i].Object.Active = i < values.Count;
            if (i < values.Count)
                cells[i].Data = values[i];
        }
    }
}
