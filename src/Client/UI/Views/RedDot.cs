namespace Sixfold;

/// <summary>
/// Keeps the red dot of a button, card or tab as it should be: there as long as something waits. In a template it stands inside the button.
/// </summary>
public sealed class RedDot : Component
{
    const string made = "NumberFlag";
    const string prepared = "Flag";

    /// <summary>After a change many others may follow.</summary>
    const float pause = 0.2f;

    /// <summary>What templates call their dots.</summary>
    static readonly string[] names = [made, prepared, "Red", "RedPoint", "RedDot"];

    /// <summary>The module that <see cref="Waiting"/> is asked about; without it the one that the button is named after.</summary>
    public string? place;

    Func<bool>? asks;
    int seen = -1;
    float since = pause;

    /// <summary>For what belongs to no module. None asks about <see cref="place"/> again.</summary>
    internal Func<bool>? Asks
    {
        get => asks;
        set => (asks, seen) = (value, -1);
    }

    /// <summary>Shows or hides the dot. Where the template has none, one is put onto the upper right corner.</summary>
    public static void Show(SceneObject button, bool isWaiting, int number = 0)
    {
        var dot = DotOf(button);
        if (dot is null && isWaiting)
            dot = Make(button, made, number);
        dot?.Active = isWaiting;
    }

    /// <summary>Puts a hidden dot onto the button, which scripts find as "Flag" and show themselves.</summary>
    internal static void Prepare(SceneObject button) => Make(button, prepared)?.Active = false;

    /// <summary>Shows the dot as long as something waits at that place.</summary>
    public static RedDot Follow(SceneObject button, string place)
    {
        var dot = button.GetOrAdd<RedDot>();
        (dot.place, dot.Asks) = (place, null);
        return dot;
    }

    protected override void OnFrame(float elapsed)
    {
        since += elapsed;
        if (seen == Waiting.Version || since < pause)
            return;
        (seen, since) = (Waiting.Version, 0);
        var at = place ?? Object.Name;
        Show(Object, asks?.Invoke() ?? Waiting.At(at), Waiting.NumberAt(at));
    }

    static SceneObject? DotOf(SceneObject button)
    {
        foreach (var name in names)
            if (button.Find(name) is { } dot)
                return dot;
        return null;
    }

    static SceneObject? Make(SceneObject button, string name, int number = 0)
    {
        var dot = AssetManager.Instace.LoadAtModule(made, ModuleName.City)?.Make(button, name);
        if (dot is null || button.Get<Widget>() is not { } ground)
            return dot;
        // Round pictures leave their corners free.
        dot.Position = ground.Width == ground.Height ? new Vector2(ground.Width * 0.31f, ground.Height * 0.21f) : new Vector2(ground.Width / 2 - 8, ground.Height / 2 - 4);
        if (number > 0 && dot.Find<Label>("Label") is { } label)
        {
            label.Text = number.ToString();
            label.Object.Active = true;
        }

        return dot;
    }
}
