/*
 * Finds an open member of a class or object by name and changes the delegate it holds with the
 * function it is given, Delegate.Combine or Delegate.Remove. Fields and properties are read,
 * changed and written back, while events go through their add and remove methods. Changes to
 * static members are also noted in the state's hooks, which empty them later.
 */
using System.Reflection;

namespace Sixfold.Engine;

/// <summary>Adds script functions to the callbacks and events of client classes, and takes them off again.</summary>
static class ScriptHandlers
{
    /// <summary>
    /// FlattenHierarchy also finds the public static members of base classes.
    /// </summary>
    const BindingFlags Members = BindingFlags.Public | BindingFlags.Static | BindingFlags.Instance | BindingFlags.FlattenHierarchy;

    /// <summary>Reads the class or object, the member's name and the function from the stack.</summary>
    public static void Change(ScriptState state, nint L, Func<Delegate?, Delegate?, Delegate?> change)
    {
        // A class at place 1 leaves target null, which reflection takes for static access; an
        // object there becomes the target.
        var target = state.ClassAt(L, 1) is { } type ? null : state.ObjectAt(L, 1);
        type = state.ClassAt(L, 1) ?? target?.GetType() ?? throw new ScriptException("handlers belong to a class or an object");
        var name = Values.Text(state, L, 2)!;
        var function = state.FunctionAt(L, 3);
        var isStatic = target is null;
        switch (type.GetMember(name, Members).FirstOrDefault(ScriptTypes.IsOpen))
        {
            case FieldInfo field when field.FieldType.IsSubclassOf(typeof(Delegate)):
                field.SetValue(target, change((Delegate?)field.GetValue(target), function.As(field.FieldType)));
                if (isStatic)
                    state.Hooks.Add(field);
                break;
            case PropertyInfo property when property.PropertyType.IsSubclassOf(typeof(Delegate)):
                property.SetValue(target, change((Delegate?)property.GetValue(target), function.As(property.PropertyType)));
                if (isStatic)
                    state.Hooks.Add(property);
                break;
            case EventInfo signal:
                var handler = function.As(signal.EventHandlerType!);
                // The handlers of an event cannot be read, so change is tried on an empty list:
                // Combine(null, handler) gives the handler, Remove(null, handler) gives null, and
                // that tells adding from removing.
                if (change(null, handler) is null)
                    signal.RemoveEventHandler(target, handler);
                else
                    signal.AddEventHandler(target, handler);
                if (isStatic)
                    state.Hooks.Add(signal, handler);
                break;
            default:
                throw new ScriptException($"{type.Name} has no handlers named {name}");
        }
    }
}
