/*
 * Turns a script function into a delegate of a requested type. Bind takes the method compiled for
 * that type, or has Compile emit it, and binds the function as its hidden first argument. The
 * emitted code begins a call, pushes each argument with its static type and returns what Finish
 * gives.
 */
using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;

namespace Sixfold.Engine;

/// <summary>Callbacks of any signature that call a script function. One method is compiled for each delegate type.</summary>
static class Callbacks
{
    static readonly ConcurrentDictionary<Type, DynamicMethod> methods = new();

    const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>
    /// Threads that race for a new type may both compile it, but GetOrAdd hands them the same
    /// stored method.
    /// </summary>
    public static Delegate Bind(Type callback, ScriptFunction function) => methods.GetOrAdd(callback, Compile).CreateDelegate(callback, function);

    static DynamicMethod Compile(Type callback)
    {
        var invoke = callback.GetMethod("Invoke")!;
        var parameters = invoke.GetParameters().Select(static parameter => parameter.ParameterType).ToArray();
        // A by-ref type can't be a type argument of Push, so such delegates are refused before
        // anything is emitted.
        if (parameters.Length > ScriptFunction.MostArguments || parameters.Any(static type => type.IsByRef || type.IsByRefLike))
            throw new ScriptException($"A script function cannot be a {callback.Name}");
        var method = new DynamicMethod(callback.Name, invoke.ReturnType, [typeof(ScriptFunction), .. parameters], typeof(Callbacks).Module, true);
        var code = method.GetILGenerator();
        var call = code.DeclareLocal(typeof(ScriptCall));
        // For a Func<int, string, bool> the body amounts to Begin, Push<int>, Push<string>,
        // Finish<bool>, return.
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(OpCodes.Call, typeof(ScriptFunction).GetMethod(nameof(ScriptFunction.Begin), Members)!);
        code.Emit(OpCodes.Stloc, call);
        for (var i = 0; i < parameters.Length; i++)
        {
            // Loads the address, so that every Push works on the same local and not on a copy.
            code.Emit(OpCodes.Ldloca, call);
            // Argument 0 is the function, so parameter i sits at i + 1; Ldarg takes a two-byte
            // operand, hence the cast.
            code.Emit(OpCodes.Ldarg, (short)(i + 1));
            code.Emit(OpCodes.Call, typeof(ScriptCall).GetMethod(nameof(ScriptCall.Push))!.MakeGenericMethod(parameters[i]));
        }

        code.Emit(OpCodes.Ldloca, call);
        code.Emit(OpCodes.Call, Finish(invoke.ReturnType));
        code.Emit(OpCodes.Ret);
        return method;
    }

    static MethodInfo Finish(Type result)
    {
        var finish = typeof(ScriptCall).GetMethods().Where(static method => method.Name == nameof(ScriptCall.Finish));
        // void can't be a type argument, so it needs the overload that isn't generic.
        return result == typeof(void) ? finish.Single(static method => !method.IsGenericMethod)
            : finish.Single(static method => method.IsGenericMethod).MakeGenericMethod(result);
    }
}
