using System.Reflection;

namespace Sixfold.Engine;

/// <summary>One of several methods with the same name. It is compiled when it is first chosen.</summary>
sealed class Overload(MethodBase method)
{
    readonly Shape[] shapes = [.. ScriptCompiler.Given(method).Select(static parameter => Shape.Of(parameter.ParameterType))];
    readonly int required = ScriptCompiler.Given(method).Count(static parameter => !parameter.IsOptional && !ScriptCompiler.TakesRest(parameter));
    readonly bool takesRest = method.GetParameters().Any(ScriptCompiler.TakesRest);
    readonly int first = ScriptCompiler.FirstArgument(method);
    ScriptCode? code;

    public ScriptCode Code => code ??= ScriptCompiler.Call(method);

    /// <summary>How many values its callbacks get.</summary>
    public static int Told(MethodBase method) => method.GetParameters().Sum(static parameter =>
        parameter.ParameterType.IsSubclassOf(typeof(Delegate)) ? parameter.ParameterType.GetMethod("Invoke")!.GetParameters().Length : 0);

    /// <summary>The one whose parameters suit number and kinds of the arguments best; the first of equals.</summary>
    public static Overload Choose(Overload[] overloads, ScriptState state, nint L)
    {
        Overload? best = null;
        var most = -1;
        foreach (var overload in overloads)
        {
            var fit = overload.Fit(state, L);
            if (fit > most)
                (best, most) = (overload, fit);
        }

        return best ?? throw new ScriptException("no form of it takes these arguments");
    }

    int Fit(ScriptState state, nint L)
    {
        var count = Lua.Top(L) - first + 1;
        var named = takesRest ? shapes.Length - 1 : shapes.Length;
        if (count < required || (count > named && !takesRest))
            return -1;
        // Among equals the one that leaves no parameter out.
        var sum = 1000 - (takesRest ? 100 : 0) - (named - Math.Min(count, named));
        for (var i = 0; i < Math.Min(count, named); i++)
        {
            var fit = shapes[i].Fit(state, L, first + i);
            if (fit == 0)
                return -1;
            sum += (fit - 4) * 4;
        }

        return sum;
    }
}
