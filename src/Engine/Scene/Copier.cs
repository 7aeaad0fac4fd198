namespace Sixfold.Engine;

/// <summary>One copying of a tree: which copy stands for which original.</summary>
public sealed class Copier
{
    readonly Dictionary<Mortal, Mortal> copies = [];
    readonly List<(SceneObject From, SceneObject To)> objects = [];
    readonly List<(Component From, Component To)> components = [];

    /// <summary>The copy of what lies inside the copied tree; anything else stays itself.</summary>
    public T? Aim<T>(T? original) where T : Mortal =>
        original is null ? null : copies.TryGetValue(original, out var copy) ? (T)copy : original;

    /// <summary>The copy of the whole tree. It may stand inside the tree that it is made from, and is no part of that.</summary>
    internal SceneObject Root => objects[0].To;

    internal void Add(SceneObject from, SceneObject to)
    {
        copies.Add(from, to);
        objects.Add((from, to));
    }

    internal void Add(Component from, Component to)
    {
        copies.Add(from, to);
        components.Add((from, to));
    }

    internal void FillFields()
    {
        foreach (var (from, to) in objects)
            to.CopyHandlers(from, this);
        foreach (var (from, to) in components)
        {
            CopiedFields.Copy(from, to, this);
            to.Enabled = from.Enabled;
        }
    }

    /// <summary>Created steps, parents first, once everything stands and finds its children.</summary>
    internal void Begin()
    {
        foreach (var (_, to) in components)
            ChildFields.Fill(to);
        foreach (var (_, to) in components)
            to.Object.Create(to);
    }
}
