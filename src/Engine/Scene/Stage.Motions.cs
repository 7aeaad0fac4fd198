namespace Sixfold.Engine;

public sealed partial class Stage
{
    readonly List<Motion>[] motions = [[], [], [], []];
    readonly List<Motion> begun = [];

    internal void Run(Motion motion) => begun.Add(motion);

    void RunMotions(float elapsed)
    {
        ListBegun();
        foreach (var list in motions)
        {
            var count = list.Count;
            for (var i = 0; i < count; i++)
                list[i].Step(elapsed);
            if (count > 0)
                list.RemoveAll(static motion => motion.Leaves());
        }
    }

    /// <summary>What began after the motions of this tick is at its beginning in the picture, not where it stood before.</summary>
    void ShowBegun()
    {
        var count = begun.Count;
        for (var i = 0; i < count; i++)
            begun[i].Step(0);
    }

    void ListBegun()
    {
        foreach (var motion in begun)
            motions[(int)motion.Order].Add(motion);
        begun.Clear();
    }
}
