namespace Sixfold.Engine;

/// <summary>
/// All shown widgets and touch areas in the order in which they are drawn and touched.
/// Kept until something in the tree or an order changes.
/// </summary>
sealed class DrawList(Stage stage)
{
    // In tree order, so that a panel comes after the one around it. Layers beyond the count are kept for later.
    readonly List<Layer> layers = [];
    readonly List<Layer> sorted = [];

    // What everything below takes its alpha from; each names the one above it.
    readonly List<(IFading Fading, int Above)> faders = [];
    float[] alphas = [];
    int layerCount;
    int places;

    /// <summary>Number of the tree that it shows.</summary>
    public long BuiltFor { get; private set; } = -1;

    /// <summary>Lowest first.</summary>
    public List<Layer> Layers => sorted;

    /// <summary>Brings order, windows and alphas up to date.</summary>
    public void Update()
    {
        if (BuiltFor != stage.TreeChanges)
            Build();
        for (var i = 0; i < layerCount; i++)
            layers[i].MeasureWindow();
        for (var i = 0; i < faders.Count; i++)
        {
            var (fading, above) = faders[i];
            alphas[i] = AlphaOf(above) * fading.Alpha;
        }
    }

    /// <summary>What a fader hands down; −1 is the stage itself.</summary>
    public float AlphaOf(int fader) => fader < 0 ? 1 : alphas[fader];

    void Build()
    {
        BuiltFor = stage.TreeChanges;
        var countBefore = layerCount;
        layerCount = places = 0;
        faders.Clear();
        Collect(stage.Top, Begin(null, null), -1);
        for (var i = layerCount; i < countBefore; i++)
            layers[i].Forget();
        if (alphas.Length < faders.Count)
            alphas = new float[Math.Max(faders.Count, alphas.Length * 2)];

        sorted.Clear();
        for (var i = 0; i < layerCount; i++)
        {
            layers[i].Sort();
            sorted.Add(layers[i]);
        }

        sorted.Sort(Layer.Compare);
    }

    void Collect(SceneObject place, Layer layer, int fader)
    {
        var depth = 0;
        foreach (var component in place.Components)
        {
            if (!component.Enabled)
                continue;
            if (component is Panel panel)
            {
                layer = Begin(panel, layer);
                fader = AddFader(panel, fader);
            }
            else if (component is Widget widget)
            {
                depth = widget.Depth;
            }
        }

        var above = fader;
        foreach (var component in place.Components)
        {
            if (!component.Enabled)
                continue;
            if (component is Widget widget)
            {
                layer.Widgets.Add(new Layer.Drawn(widget, above, places++));
                if (place.Children.Count > 0)
                    fader = AddFader(widget, fader);
            }
            else if (component is TouchArea area)
            {
                layer.Areas.Add(new Layer.Touched(area, depth, places++));
            }
        }

        var children = place.Children;
        for (var i = 0; i < children.Count; i++)
            if (children[i].IsShown)
                Collect(children[i], layer, fader);
    }

    Layer Begin(Panel? panel, Layer? around)
    {
        if (layerCount == layers.Count)
            layers.Add(new Layer());
        var layer = layers[layerCount++];
        layer.Begin(panel, around, places++);
        return layer;
    }

    int AddFader(IFading fading, int above)
    {
        faders.Add((fading, above));
        return faders.Count - 1;
    }
}
