/*
 * Builds expression trees for methods, constructors, fields and properties and compiles them to
 * ScriptCode delegates, so that reflection is done once and not at every call. Call, Getter and
 * Setter put the work together from Self, Argument and Read, which become calls into Values that
 * read the stack by place. Compile then adds the pushing of the results and returns their number.
 * For an instance member the object takes place 1, which moves the arguments to 2 and up.
 */
using System.Linq.Expressions;
using System.Reflection;

namespace Sixfold.Engine;

/// <summary>Turns members of client classes into code that reads its arguments from scripts and gives its result back.</summary>
static class ScriptCompiler
{
    /// <summary>
    /// Expression trees bind parameters by instance and not by name, so the bodies and the lambda
    /// in Compile must share these two objects.
    /// </summary>
    static readonly ParameterExpression state = Expression.Parameter(typeof(ScriptState), "state");
    static readonly ParameterExpression stack = Expression.Parameter(typeof(nint), "L");

    /// <summary>
    /// Out parameters are exempt from the by-ref test because Call gives them a variable, but
    /// Compile has room for only one, hence the limit below 2. Other by-ref and pointer types
    /// cannot be type arguments of Values.Read.
    /// </summary>
    public static bool CanCall(MethodBase method) => !method.ContainsGenericParameters
        && method.GetParameters().Count(static parameter => parameter.IsOut) < 2
        && method is not MethodInfo { ReturnType: { IsByRef: true } or { IsByRefLike: true } or { IsPointer: true } }
        && !method.GetParameters().Any(static parameter => !parameter.IsOut && parameter.ParameterType is { IsByRef: true } or { IsByRefLike: true } or { IsPointer: true });

    /// <summary>What a script gives; a parameter that takes a result becomes a second result.</summary>
    public static IEnumerable<ParameterInfo> Given(MethodBase method) => method.GetParameters().Where(static parameter => !parameter.IsOut);

    public static bool TakesRest(ParameterInfo parameter) => parameter.IsDefined(typeof(ParamArrayAttribute), false);

    /// <summary>The place of the first argument: after the object on which an instance method is called.</summary>
    public static int FirstArgument(MethodBase method) => method.IsStatic || method.IsConstructor ? 1 : 2;

    public static ScriptCode Call(MethodBase method)
    {
        // Only arguments that are read move next on, so an out parameter takes no place: in an
        // instance method (string key, out int value) key is read at 2 and value becomes a
        // variable. ToArray runs the selection at once, which sets second before Compile is given
        // it.
        var next = FirstArgument(method);
        ParameterExpression? second = null;
        var arguments = method.GetParameters().Select(parameter =>
            parameter.IsOut ? second = Expression.Variable(parameter.ParameterType.GetElementType()!) : Argument(parameter, next++)).ToArray();
        return method is ConstructorInfo constructor ? Compile(Expression.New(constructor, arguments))
            : Compile(Expression.Call(method.IsStatic ? null : Self(method.ReflectedType!), (MethodInfo)method, arguments), second);
    }

    public static ScriptCode Getter(MemberInfo member) => Compile(Access(member));

    public static ScriptCode Setter(MemberInfo member)
    {
        var target = Access(member);
        // The block of type void drops the assigned value, so Compile counts no result.
        var set = Compile(Expression.Block(typeof(void), Expression.Assign(target, Read(target.Type, IsStatic(member) ? 1 : 2))));
        if (!IsStatic(member) || !(target.Type == typeof(ScriptFunction) || target.Type.IsSubclassOf(typeof(Delegate))))
            return set;
        // What a static member holds outlives the scripts, so the member is noted before the set
        // and ScriptHooks can empty it later.
        return (state, L) =>
        {
            state.Hooks.Add(member);
            return set(state, L);
        };
    }

    static ScriptCode Compile(Expression work, ParameterExpression? second = null)
    {
        // A bool method with an out parameter gives 3 results (value, null, second), a void one 2
        // (null, second).
        var count = work.Type == typeof(void) ? 0 : 1;
        if (count == 1)
            work = Push(work);
        // Between the two stands the place of a failure.
        var body = second is null ? Expression.Block(work, Expression.Constant(count))
            : Expression.Block([second], work, Push(Expression.Constant(null)), Push(second), Expression.Constant(count + 2));
        return Expression.Lambda<ScriptCode>(body, state, stack).Compile();
    }

    static Expression Push(Expression value) => Expression.Call(typeof(Values), nameof(Values.Push), [value.Type], state, stack, value);

    static MemberExpression Access(MemberInfo member) => Expression.MakeMemberAccess(IsStatic(member) ? null : Self(member.ReflectedType!), member);

    static bool IsStatic(MemberInfo member) => member is FieldInfo { IsStatic: true }
        || (member is PropertyInfo property && (property.GetMethod ?? property.SetMethod)!.IsStatic);

    // A structure is changed in its box, which the script holds.
    static Expression Self(Type type) => type.IsValueType
        ? Expression.Unbox(Expression.Call(typeof(Values), nameof(Values.SelfBox), null, state, stack, Expression.Constant(type)), type)
        : Expression.Call(typeof(Values), nameof(Values.Self), [type], state, stack);

    static Expression Argument(ParameterInfo parameter, int index)
    {
        if (TakesRest(parameter))
            return Expression.Call(typeof(Values), nameof(Values.Rest), [parameter.ParameterType.GetElementType()!], state, stack, Expression.Constant(index));
        var read = Read(parameter.ParameterType, index);
        if (!parameter.HasDefaultValue)
            return read;
        // Both branches of a condition need the same type, which is why Default converts: a
        // default of 5 for an int? parameter is an int constant at first.
        var isAbsent = Expression.Call(typeof(Values), nameof(Values.IsAbsent), null, stack, Expression.Constant(index));
        return Expression.Condition(isAbsent, Default(parameter), read);
    }

    static Expression Default(ParameterInfo parameter) => parameter.DefaultValue is not { } value ? Expression.Default(parameter.ParameterType)
        : Expression.Convert(Expression.Constant(value), parameter.ParameterType);

    static Expression Read(Type type, int index) => type == typeof(string)
        ? Expression.Call(typeof(Values), nameof(Values.Text), null, state, stack, Expression.Constant(index))
        : Expression.Call(typeof(Values), nameof(Values.Read), [type], state, stack, Expression.Constant(index));
}
