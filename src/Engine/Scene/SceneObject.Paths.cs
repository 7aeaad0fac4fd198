namespace Sixfold.Engine;

public sealed partial class SceneObject
{
    /// <summary>
    /// Goes down by names split at "/": direct children, hidden ones included, the first match each time. "" is this object.
    /// </summary>
    public SceneObject? Find(string path)
    {
        var place = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            if (path.Length == 0)
                return place;
            if (place.FindChild(path.AsSpan()[part]) is not { } next)
                return null;
            place = next;
        }

        return place;
    }

    public T? Find<T>(string path) where T : class => Find(path)?.Get<T>();

    SceneObject? FindChild(ReadOnlySpan<char> name)
    {
        foreach (var child in Children)
            if (name.SequenceEqual(child.Name))
                return child;
        foreach (var component in components)
            if (component is Alias alias && name.SequenceEqual(alias.As))
                return alias.FindTarget();
        return null;
    }
}
