namespace Sixfold.Workbench;

public sealed partial class ClientHost
{
    const int dragSteps = 8;

    /// <summary>The object at a path below the root of all screens, else below the scene's root.</summary>
    public SceneObject Find(string path) =>
        Root.Find(path) ?? Stage.SceneRoot!.Find(path) ?? throw new ArgumentException(WhatIsThere(path));

    /// <summary>Names the last object on the way that exists, and what lies in it.</summary>
    string WhatIsThere(string path)
    {
        var place = Root;
        foreach (var name in path.Split('/'))
            if (place.Find(name) is { } next)
                place = next;
            else
                break;
        return $"Nothing is at \"{path}\". {place.Name} holds: {string.Join(", ", place.Children.Select(static child => child.Name))}";
    }

    /// <summary>Presses and releases at the object's middle, and fails when something else lies there.</summary>
    public void Tap(string path) => Tap(Find(path));

    public void Tap(SceneObject target)
    {
        TapAt(MiddleOf(target, mustBeHit: true));
        Tick();
    }

    /// <summary>At a point in units of the picture, whatever lies there; origin at the bottom left.</summary>
    public void TapAt(Vector2 point)
    {
        Stage.Input.MoveTo(point);
        Stage.Input.Press();
        Tick();
        Stage.Input.Release();
        Tick();
    }

    /// <summary>Presses at the object's middle and moves by so many units before the release.</summary>
    public void Drag(string path, float x, float y) => Drag(Find(path), x, y);

    public void Drag(SceneObject target, float x, float y)
    {
        var from = MiddleOf(target, mustBeHit: true);
        Stage.Input.MoveTo(from);
        Stage.Input.Press();
        Tick();
        for (var i = 1; i <= dragSteps; i++)
        {
            Stage.Input.MoveTo(from + new Vector2(x, y) * i / dragSteps);
            Tick();
        }

        Stage.Input.Release();
        Tick();
    }

    /// <summary>Into the input that has the focus.</summary>
    public void Type(string text)
    {
        Stage.Input.Type(text);
        Tick();
    }

    /// <summary>Draws the screen into build/pictures and tells where.</summary>
    public string Picture(string name)
    {
        var path = Path.Combine(Project.Build, "pictures", name + ".png");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, Snapshot.Take(Stage));
        return path;
    }

    Vector2 MiddleOf(SceneObject target, bool mustBeHit)
    {
        var centre = target.Get<TouchArea>() is { Size: var size, Centre: var middle } && size != Vector2.Zero ? middle : target.Get<Widget>()?.Area.Centre ?? Vector2.Zero;
        var world = Vector2.Transform(centre, target.ToWorld);
        if (mustBeHit && Stage.Input.TargetAt(world) is var hit && !ReferenceEquals(hit, target))
            throw new InvalidOperationException($"A tap on {target} hits {hit?.FullPath ?? "nothing"}.");
        return world * (Screen.Height / 2f) + new Vector2(Screen.Width, Screen.Height) / 2;
    }
}
