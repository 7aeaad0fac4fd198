namespace Sixfold;

/// <summary>A scroll view that reaches as far as one chosen object, measured once.</summary>
[ForScripts]
public class UIBoundScrollView : ScrollView
{
    public SceneObject? content;

    Area? mBounds;

    public override Area Bounds => mBounds ??= Measured();

    Area Measured()
    {
        if (content.Live() is not { IsShown: true } shown)
            return default;
        var own = shown.Get<Panel>()?.Window ?? shown.Get<Widget>()?.Area ?? default;
        return Area.Between(shown.PointIn(Object, own.Low), shown.PointIn(Object, own.High));
    }
}
