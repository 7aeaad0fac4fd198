/*
 * Measure times a million subtractions done by a Lua function behind a C# delegate, then a million
 * protected calls of os.difftime made by hand on the Lua stack. It leaves difftime on top of that
 * stack, and the second Repeat counts on finding it there. Both run once before Timing compares
 * them.
 */
namespace Sixfold.Bench;

/// <summary>The client calling a script function, against the bare protected call of a C function with the same work.</summary>
sealed class ClientCallsScript : IBenchLine
{
    const int Times = 1_000_000;

    public string Name => "client calls script";

    public double Measure()
    {
        using var state = new ScriptState();
        var difference = ((ScriptFunction)state.DoString("return function(left, right) return left - right end")!).As<Func<double, double, double>>();
        var L = state.Running;
        Lua.PushText(L, "os");
        Lua.RawGet(L, Lua.Globals);
        Lua.PushText(L, "difftime");
        Lua.RawGet(L, -2);
        void Own() => Repeat(difference);
        void Bare() => Repeat(L);
        Own();
        Bare();
        return Timing.Ratio(Own, Bare);
    }

    static void Repeat(Func<double, double, double> difference)
    {
        var sum = 0.0;
        for (var i = 0; i < Times; i++)
            sum += difference(i, 1);
        GC.KeepAlive(sum);
    }

    static void Repeat(nint L)
    {
        var sum = 0.0;
        for (var i = 0; i < Times; i++)
        {
            // The call consumes the function and both arguments, so a copy is called; popping the
            // result leaves the function on top for the next round.
            Lua.PushCopy(L, -1);
            Lua.PushNumber(L, i);
            Lua.PushNumber(L, 1);
            _ = Lua.Call(L, 2, 1, 0);
            sum += Lua.ToNumber(L, -1);
            Lua.Pop(L);
        }

        GC.KeepAlive(sum);
    }
}
