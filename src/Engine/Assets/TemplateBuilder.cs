/*
 * Turns a tree of TemplateNode into scene objects with components. Build calls Make for the root;
 * Make creates an object or copies a used template, and Fill adds components and children,
 * recursing through Make, before it sets the object's own fields. Field texts end in Set, which
 * writes plain values at once but queues references and handlers, and Build runs that queue after
 * the whole tree is made. The root and the queue stay in fields and are not reset, so a builder
 * serves one Build.
 */
using System.Reflection;

namespace Sixfold.Engine;

/// <summary>
/// Builds the hidden object tree of a template. Whatever is unknown or does not fit is logged and left out.
/// References and handlers are set last, when all objects stand.
/// </summary>
sealed partial class TemplateBuilder(string template)
{
    /// <summary>Classes that show themselves through a widget of their object.</summary>
    static readonly Dictionary<string, Type> standsOn = new()
    {
        [nameof(Button)] = typeof(Sprite),
        [nameof(Toggle)] = typeof(Sprite),
        [nameof(Input)] = typeof(Sprite),
        [nameof(Bar)] = typeof(Sprite),
        [nameof(FrameAnimation)] = typeof(Sprite),
        [nameof(TextList)] = typeof(Label),
    };

    readonly List<Action> references = [];
    SceneObject root = null!;

    public SceneObject Build(TemplateNode node)
    {
        Make(node, null);
        // The steps run in the order in which they were queued, so the later of two references for
        // one field wins. A step must not queue another: adding to the list during this loop would
        // make it throw.
        foreach (var set in references)
            set();
        return root;
    }

    void Make(TemplateNode node, SceneObject? parent)
    {
        // A "Use" whose template cannot be loaded becomes an empty object, so that its fields and
        // children still have a place to go.
        var place = (node.Tag == "Use" ? CopyOf(node["template"] ?? "", parent) : null) ?? new SceneObject("", parent, null);
        place.Name = node.Name ?? place.Name;
        root ??= place;
        Fill(place, node);
        // Comes after Fill, because the size is taken from the picture that Fill has set. A used
        // template keeps the size it brought.
        if (node.Tag != "Use" && node["size"] is null)
            UseNaturalSize(place);
    }

    SceneObject? CopyOf(string name, SceneObject? parent)
    {
        if (Assets.Load<Template>(Assets.TemplatePath(name)) is not { } used)
        {
            Problem($"no template is named \"{name}\"");
            return null;
        }

        var copier = new Copier();
        var copy = used.Tree.CopyInto(parent, null, copier);
        copier.FillFields();
        return copy;
    }

    /// <summary>
    /// Components and children come first, so that the fields of an object can reach them.
    /// An element that is named like something that a used template brought changes that, any other is added.
    /// </summary>
    void Fill(SceneObject place, TemplateNode node)
    {
        // Any other tag names the object's main component. It may be there already when the
        // element changes an object from a used template, and then it is not added twice.
        if (node.Tag is not ("Object" or "Use") && place.Get(node.Tag) is null)
            Add(node.Tag, place, standsOnItsOwn: node.Nodes.Exists(static inner => inner.Name is null && inner.Tag == nameof(Widget)));
        // Both lists are taken before the loop, so elements are matched with what was there and
        // not with what the loop adds. With one Sprite present, the first unnamed Sprite element
        // changes it and the second adds another. The main component and the widget added for it
        // are included, so a Sprite element inside a Button changes the button's sprite.
        var components = place.Components.ToArray();
        var children = place.Children.ToArray();
        for (var i = 0; i < node.Nodes.Count; i++)
        {
            var inner = node.Nodes[i];
            // A "Use" stands for an object even without a name. The count of earlier unnamed
            // siblings with the same tag pairs the nth element with the nth component of that
            // class.
            if (inner.Name is null && inner.Tag != "Use")
                FillComponent(place, inner, components, node.Nodes.Take(i).Count(other => other.Name is null && other.Tag == inner.Tag));
            else if (Array.Find(children, child => child.Name == inner.Name) is { } known)
                Fill(known, inner);
            else
                Make(inner, place);
        }

        // Make has already used "template" to choose the copy, so it is no field to set here.
        foreach (var (name, value) in node.Fields)
            if (node.Tag != "Use" || name != "template")
                SetOnObject(place, node.Tag, name, value);
    }

    void FillComponent(SceneObject place, TemplateNode node, Component[] present, int index)
    {
        // The class name has to match exactly; a component of a derived class is passed over. An
        // index beyond the present ones gives null, and a new component is added.
        var component = present.Where(other => other.GetType().Name == node.Tag).ElementAtOrDefault(index) ?? Add(node.Tag, place);
        // Add has logged the unknown class already.
        if (component is null)
            return;
        foreach (var (name, value) in node.Fields)
            if (!Set(component, name, value))
                Problem($"{node.Tag} of {place.FullPath} has no field \"{name}\"");
        foreach (var inner in node.Nodes)
            Problem($"{inner.Name ?? inner.Tag} lies in the component {node.Tag} of {place.FullPath}, and only objects hold others");
    }

    /// <param name="tag">Of a component class.</param>
    /// <param name="place">Gets it.</param>
    /// <param name="standsOnItsOwn">The template brings the widget. A second one beneath it would decide where it can be touched.</param>
    Component? Add(string tag, SceneObject place, bool standsOnItsOwn = false)
    {
        if (ComponentTypes.Find(tag) is not { } type)
        {
            Problem($"no component class is named {tag} ({place.FullPath})");
            return null;
        }

        // An object that has the widget already, perhaps from a used template, keeps that one and
        // gets no second.
        if (!standsOnItsOwn && standsOn.TryGetValue(tag, out var widget) && place.Get(widget.Name) is null)
            place.Attach(ComponentTypes.Make(widget));
        var component = ComponentTypes.Make(type);
        place.Attach(component);
        return component;
    }

    void SetOnObject(SceneObject place, string tag, string name, string value)
    {
        // The search goes from the object's own fields to its main component and then to its
        // components in their order. The first that knows the field ends it, even when the value
        // does not fit, because Set returns true then too.
        if (SetOwn(place, name, value))
            return;
        if (place.Get(tag) is { } main && Set(main, name, value))
            return;
        foreach (var component in place.Components)
            if (Set(component, name, value))
                return;
        // Lets an object such as a button pass its text on to a child named "Label", which exists
        // by now because children are made before fields are set. After that, a field known to
        // Widget brings a widget to an object that has none.
        if (name == "text" && place.Find<Label>("Label") is { } label)
            label.Text = value;
        else if (place.Get<Widget>() is null && ComponentFields.Of(typeof(Widget)).Find(name) is not null)
            Set(Add(nameof(Widget), place)!, name, value);
        else
            Problem($"{place.FullPath} has no field \"{name}\"");
    }

    /// <summary>The fields that every object has.</summary>
    bool SetOwn(SceneObject place, string name, string value)
    {
        switch (name)
        {
            case "active":
                place.Active = Read(place, name, value, true);
                break;
            case "pos":
                place.Position = Read(place, name, value, Vector2.Zero);
                break;
            case "turn":
                place.Turn = Read(place, name, value, 0f);
                break;
            case "scale":
                place.Scale = Read(place, name, value, Vector2.One);
                break;
            case "mirrored":
                place.IsMirrored = Read(place, name, value, false);
                break;
            case "tag":
                place.Tag = value;
                break;
            case "click":
                // Queued, since the path may lead to an object that is made later.
                references.Add(() => AddClick(place, value));
                break;
            case "press":
                Set(place.Get<PressHandlers>() ?? Add(nameof(PressHandlers), place)!, "pressed", value);
                break;
            default:
                return false;
        }

        return true;
    }

    /// <summary>
    /// A text that does not fit sets the fallback and does not keep the old value: "1 2 3" for
    /// "pos" logs a problem and gives zero, even over a position from a used template.
    /// </summary>
    T Read<T>(SceneObject place, string name, string value, T otherwise) where T : struct
    {
        if (TemplateValue.Read(typeof(T), value) is T read)
            return read;
        Problem($"\"{value}\" does not fit {name} of {place.FullPath}");
        return otherwise;
    }

    /// <summary>False when the component has no such field; a value that does not fit is logged.</summary>
    bool Set(Component component, string name, string value)
    {
        // Has to come before the lookup, since a name such as a panel's "depth" can be both a
        // short form and a field.
        if (SetShortForm(component, name, value))
            return true;
        if (ComponentFields.Of(component.GetType()).Find(name) is not { } field)
            return false;
        // Handlers are added to the list that the component holds when the step runs; they replace
        // nothing that is in it.
        if (ComponentField.IsHandlers(field.Type))
            references.Add(() => AddHandlers(component.Object, field.Get!(component)!, value));
        else if (TemplateValue.IsReference(field.Type))
            references.Add(() => SetReference(component, field, name, value));
        else if (TemplateValue.Read(field.Type, value) is { } read)
            Assign(component, field, name, read);
        else
            Problem($"\"{value}\" does not fit {name} of {component.Object.FullPath}");
        // True says that the field exists, not that the value was set. Otherwise callers would try
        // other components or log a second problem.
        return true;
    }

    void SetReference(Component component, ComponentField field, string name, string value)
    {
        var kind = TemplateValue.ItemType(field.Type);
        object?[] found = [.. (kind is null ? [value] : TemplateValue.Split(value)).Select(path => ChildFields.Pick(Find(component.Object, path), kind ?? field.Type))];
        if (found.Contains(null))
            Problem($"{name} of {component.Object.FullPath} finds no {(kind ?? field.Type).Name} at \"{value}\"");
        else
            Assign(component, field, name, kind is null ? found[0]! : TemplateValue.List(field.Type, found));
    }

    void Assign(Component component, ComponentField field, string name, object value)
    {
        try
        {
            field.Set!(component, value);
        }
        catch (TargetInvocationException exception)
        {
            // The setter's own exception is wrapped by reflection, so the inner one is logged. The
            // build goes on with the next field.
            Log.Error($"{template}: setting {name} of {component.Object.FullPath} failed", exception.InnerException!);
        }
    }

    /// <summary>"@Path" leads on from the template's root, "@./Path" from this object.</summary>
    SceneObject? Find(SceneObject place, string path) => path switch
    {
        "@." => place,
        _ when path.StartsWith("@./", StringComparison.Ordinal) => place.Find(path[3..]),
        _ when path.StartsWith('@') => root.Find(path[1..]),
        _ => null,
    };

    void Problem(string text) => Log.Warning($"{template}: {text}");
}
