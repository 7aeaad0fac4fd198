namespace Sixfold.Engine;

public sealed partial class Stage
{
    readonly List<Motion>[] motions = [[], [], [], []];

    internal void Run(Motion motion) => motions[(int)motion.Order].Add(motion);

    void RunMotions(float elapsed)
    {
        foreach (var list in motions)
        {
            var count = list.Count;
            for (var i = 0; i < count; i++)
                list[i].Step(elapsed);
            if (count > 0)
                list.RemoveAll(static motion => !motion.IsRunning);
        }
    }
}
