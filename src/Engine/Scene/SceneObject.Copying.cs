namespace Sixfold.Engine;

public sealed partial class SceneObject
{
    /// <summary>
    /// A deep copy with the state of this moment; references inside the copied tree lead to the copies.
    /// Handlers that code added are not copied, those of the template are.
    /// </summary>
    public SceneObject Copy(SceneObject? parent = null, string? name = null)
    {
        var copier = new Copier();
        var target = parent ?? Stage.Current.Top;
        var copy = CopyInto(target, target.Stage, copier);
        copy.Name = name ?? Name + "(Clone)";
        copier.FillFields();
        copier.Begin();
        // A reply that comes after a screen was closed may still fill its lists.
        if (target.IsDestroyed)
            copy.Destroy();
        return copy;
    }

    /// <summary>What is seen of it at this moment, without anything that acts or can be touched. It can linger when the original is gone.</summary>
    public SceneObject CopyImage(SceneObject parent)
    {
        var copier = new Copier();
        var copy = CopyInto(parent, parent.Stage, copier, isImage: true);
        copier.FillFields();
        copier.Begin();
        return copy;
    }

    internal SceneObject CopyInto(SceneObject? target, Stage? stage, Copier copier, bool isImage = false)
    {
        var copy = new SceneObject(Name, target, stage)
        {
            Tag = Tag,
            position = position,
            scale = scale,
            turn = turn,
            isMirrored = isMirrored,
            active = active,
        };
        copy.IsShown = active && copy.IsShown;
        copier.Add(this, copy);
        foreach (var component in components)
        {
            if (isImage && component is not (Widget or Panel))
                continue;
            var twin = ComponentTypes.Make(component.GetType());
            copy.Attach(twin);
            copier.Add(component, twin);
        }

        foreach (var child in Children)
            if (child != copier.Root && (child.active || !isImage))
                child.CopyInto(copy, stage, copier, isImage);
        return copy;
    }

    internal void CopyHandlers(SceneObject from, Copier copier) => clicked = (Handlers<SceneObject>?)((ICopied?)from.clicked)?.Copy(copier);
}
