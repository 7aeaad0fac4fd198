namespace Sixfold.Engine;

/// <summary>Few cells for an endless row: a cell that leaves the window at one end comes in again at the other.</summary>
public sealed class WrapList : Component
{
    ScrollView? scroll;

    public float Cell { get; set; } = 100;

    /// <summary>Real indices that exist, from the first to the last; equal ones mean that the row has no end.</summary>
    public int First { get; set; }

    public int Last { get; set; }

    /// <summary>Hears a cell, its place among the cells and the real index, which may be negative.</summary>
    public Action<SceneObject, int, int>? Placed { get; set; }

    protected internal override void OnStart()
    {
        scroll = Object.GetAbove<ScrollView>();
        if (scroll is not null)
            scroll.Panel.Moved = _ => Wrap();
        Place();
    }

    /// <summary>Lays the cells out from index 0.</summary>
    public void Place()
    {
        for (var i = 0; i < Object.Children.Count; i++)
            Put(i, i);
        Wrap();
    }

    void Wrap()
    {
        if (scroll.Live() is not { } view)
            return;
        var count = Object.Children.Count;
        var middle = scroll!.Object.PointIn(Object, view.Window.Centre);
        for (var i = 0; i < count; i++)
        {
            var index = IndexOf(Object.Children[i]);
            var rounds = MathF.Round((IndexAt(middle) - index) / count);
            var wanted = index + (int)rounds * count;
            if (rounds != 0 && (First == Last || (wanted >= First && wanted <= Last)))
                Put(i, wanted);
        }
    }

    void Put(int place, int index)
    {
        var cell = Object.Children[place];
        // The end of the row moves along, or a finger would have to draw against it.
        scroll.Live()?.MeasureAgain();
        cell.Position = scroll.Live()?.IsAcross ?? false ? new Vector2(index * Cell, 0) : new Vector2(0, -index * Cell);
        Placed?.Invoke(cell, place, index);
    }

    int IndexOf(SceneObject cell) => (int)MathF.Round(IndexAt(cell.Position));

    float IndexAt(Vector2 point) => (scroll.Live()?.IsAcross ?? false ? point.X : -point.Y) / Cell;
}
