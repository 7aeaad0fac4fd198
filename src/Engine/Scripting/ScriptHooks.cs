using System.Reflection;

namespace Sixfold.Engine;

/// <summary>
/// Where scripts have put functions that outlive them: static fields, properties and events. They are emptied when the scripts
/// end, so that the client goes back to its own ways.
/// </summary>
sealed class ScriptHooks(ScriptState state)
{
    readonly HashSet<MemberInfo> members = [];
    readonly HashSet<(EventInfo Signal, Delegate Handler)> handlers = [];

    public void Add(MemberInfo member) => members.Add(member);

    public void Add(EventInfo signal, Delegate handler) => handlers.Add((signal, handler));

    public void Clear()
    {
        foreach (var member in members)
        {
            try
            {
                Empty(member);
            }
            catch (TargetInvocationException exception)
            {
                Log.Error($"{member.DeclaringType?.Name}.{member.Name} keeps what a script put there", exception);
            }
        }

        foreach (var (signal, handler) in handlers)
            signal.RemoveEventHandler(null, handler);
        members.Clear();
        handlers.Clear();
    }

    void Empty(MemberInfo member)
    {
        if (member is FieldInfo field)
            field.SetValue(null, Without(field.GetValue(null)));
        else if (member is PropertyInfo { CanRead: true } property)
            property.SetValue(null, Without(property.GetValue(null)));
    }

    object? Without(object? value) => value switch
    {
        ScriptFunction function => function.State == state ? null : value,
        Delegate callbacks => Delegate.Combine([.. callbacks.GetInvocationList().Where(callback => (callback.Target as ScriptFunction)?.State != state)]),
        _ => value,
    };
}
