namespace Sixfold;

/// <summary>
/// Sizes and stacks everything shown below its object, the innermost first, once all of it has drawn its data and before anybody sees it.
/// </summary>
public sealed class Settling : Component
{
    public void Begin() => Enabled = true;

    protected override void OnLate(float elapsed)
    {
        Settle(Object);
        Object.GetAbove<ScrollView>()?.MeasureAgain();
        Enabled = false;
    }

    static void Settle(SceneObject tree)
    {
        foreach (var child in tree.Children)
            if (child.Active)
                Settle(child);
        tree.Get<UIAutoSize>()?.Resize();
        tree.Get<UILayoutBox>()?.Layout();
    }
}
