namespace Sixfold.Engine;

public sealed partial class Stage
{
    const int dragDepth = 998;

    SceneObject? dragLayer;

    /// <summary>Where dragged items move, above everything but input locks. Apart from the scene, with the units of the picture.</summary>
    public SceneObject DragLayer
    {
        get
        {
            if (dragLayer is not null)
                return dragLayer;
            dragLayer = new SceneObject("DragLayer", Top, this) { IsPersistent = true, Scale = new Vector2(2f / Screen.Height) };
            dragLayer.Add<Panel>().Depth = dragDepth;
            return dragLayer;
        }
    }
}
