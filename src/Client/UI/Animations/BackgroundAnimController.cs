/*
 * Show makes the background from a template, sets its drawing order and calls StartAnimation. That
 * loads a picture for each layer, joins them into the lowest one and starts the routine that
 * scrolls it. The routine runs on in step with the frames, and isStart only pauses it.
 */
namespace Sixfold;

/// <summary>Three layers that scroll slowly behind a screen.</summary>
[ForScripts]
public class BackgroundAnimController : Component
{
    const float speed = 0.025f;

    public float offset_x;
    public float offset_y;
    public bool isStart = true;

    readonly Picture?[] layers = new Picture?[3];

    public static void Show(SceneObject parent, int depth, float y, int sortingOrder, int type)
    {
        // Without the template there is simply no background.
        if (AssetManager.Instace.LoadAtControls("BackgroundAnimRender") is not { } template)
            return;
        var background = template.Make(parent);
        background.Position = new Vector2(0, y);
        if (background.Get<Panel>() is { } panel)
        {
            panel.Depth = depth;
            panel.Order = sortingOrder;
        }

        background.Get<BackgroundAnimController>()?.StartAnimation(type);
    }

    public void StartAnimation(int type)
    {
        for (var i = 0; i < layers.Length; i++)
        {
            // The children are named from 1: layer 0 is Texture1, with the picture
            // backgroundAnim1_2 for type 2.
            layers[i] = Object.Find<Picture>($"Texture{i + 1}");
            if (layers[i] is not { } layer)
                continue;
            layer.Size = new Vector2(1280);
            layer.Image = AssetManager.Instace.LoadTexture(AssetURI.GetBackgroundPath($"backgroundAnim{i + 1}_{type}"));
        }

        // Has to follow the loop, as it joins the pictures loaded there.
        ShowAsOne();
        StartRoutine(MoveToPosition());
    }

    protected override void OnDestroyed() => isStart = false;

    /// <summary>The lowest layer shows all of them, as they never part: the processor has a third of the work.</summary>
    void ShowAsOne()
    {
        // Without the lowest layer nothing is joined, and the others stay enabled with their own
        // pictures.
        if (layers[0] is not { } lowest)
            return;
        // Layers or pictures that are missing drop out of the join.
        lowest.Image = Image.Join(layers.Select(static layer => layer?.Image).OfType<Image>());
        foreach (var layer in layers.Skip(1))
            layer?.Enabled = false;
    }

    IEnumerator<Wait?> MoveToPosition()
    {
        while (true)
        {
            // Comes first, so that each continue below still gives up the frame instead of
            // spinning.
            yield return null;
            if (!isStart)
                continue;
            // Counts on in the frames that aren't drawn too, so the speed doesn't depend on the
            // skipping: 0.025 a second moves by a full 1 in 40 seconds.
            offset_x += Object.Stage!.Elapsed * speed;
            // Each step draws the whole screen. So far away twelve a second are enough.
            if (Object.Stage.Ticks % 5 != 0)
                continue;
            foreach (var layer in layers)
                if (layer.Live() is { } moved)
                    moved.Region = new Area(new Vector2(offset_x + 0.5f, 0.5f), Vector2.One);
        }
    }
}
