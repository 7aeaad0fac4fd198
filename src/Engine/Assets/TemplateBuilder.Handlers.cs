/*
 * Binds the handler texts of a template to public methods of components. AddClick and AddHandlers
 * split a value at ";" and give each part to AddHandler, which finds the object at the path and
 * asks Bind for a delegate from its components in turn. The builder runs both as queued steps,
 * when the whole tree stands and paths can be followed.
 */
using System.Reflection;

namespace Sixfold.Engine;

sealed partial class TemplateBuilder
{
    /// <summary>A click goes to the button's own list, unless the method wants the object that was touched.</summary>
    void AddClick(SceneObject place, string value)
    {
        foreach (var text in TemplateValue.Split(value))
        {
            var button = place.Get<Button>();
            // A miss at the button stays silent because isLast is false; the text is then tried on
            // the object's own list, and only a miss there is logged.
            if (button is null || !AddHandler(place, button.Clicked, text, isLast: false))
                AddHandler(place, place.Clicked, text, isLast: true);
        }
    }

    void AddHandlers(SceneObject place, object handlers, string value)
    {
        foreach (var text in TemplateValue.Split(value))
            AddHandler(place, handlers, text, isLast: true);
    }

    /// <summary>"@Path:Method" names a public method of a component there, with or without what the list tells its handlers.</summary>
    bool AddHandler(SceneObject place, object handlers, string text, bool isLast)
    {
        var argument = handlers.GetType().GetGenericArguments()[0];
        if (text.Split(':') is [var path, var name] && Find(place, path) is { } target)
            foreach (var component in target.Components)
                if (Bind(component, name, argument) is { } handler)
                {
                    ((IHandlers)handlers).AddFromTemplate(handler);
                    return true;
                }

        if (isLast)
            Problem($"{place.FullPath} finds no method at \"{text}\"");
        return false;
    }

    Delegate? Bind(Component component, string name, Type argument)
    {
        MethodInfo? without = null;
        foreach (var method in component.GetType().GetMethods(BindingFlags.Instance | BindingFlags.Public))
        {
            if (method.Name != name || method.ReturnType != typeof(void))
                continue;
            var parameters = method.GetParameters();
            // A parameter of a base type of the argument fits too. Such a method wins at once,
            // even over one without parameters that was met earlier.
            if (parameters.Length == 1 && parameters[0].ParameterType.IsAssignableFrom(argument))
                return method.CreateDelegate(typeof(Action<>).MakeGenericType(argument), component);
            if (parameters.Length != 0)
                continue;
            // Reflection lists an overridden method once, but one hidden with "new" beside the one
            // that hides it, so a second match here means two separate methods. The first met is
            // kept.
            if (without is not null)
                Problem($"{component.GetType().Name} hides the {name} of the class below it: one of them has to override the other");
            without ??= method;
        }

        return without?.CreateDelegate<Action>(component);
    }
}
