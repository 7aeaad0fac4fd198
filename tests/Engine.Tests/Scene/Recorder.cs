namespace Sixfold.Tests;

/// <summary>Writes down which steps its object lives through.</summary>
sealed class Recorder : Component
{
    public static readonly List<string> Lines = [];

    public Action<Recorder>? Started;

    protected internal override void OnCreated() => Add("created");

    protected internal override void OnStart()
    {
        Add("start");
        Started?.Invoke(this);
    }

    protected internal override void OnShown() => Add("shown");

    protected internal override void OnFrame(float elapsed) => Add("frame");

    protected internal override void OnHidden() => Add("hidden");

    protected internal override void OnDestroyed() => Add("destroyed");

    public static string Take()
    {
        var lines = string.Join(", ", Lines);
        Lines.Clear();
        return lines;
    }

    void Add(string step) => Lines.Add($"{Object.Name} {step}");
}
