namespace Sixfold.Bench;

/// <summary>A script that calls a marked method, against the same script calling a C function of its own library with the same work.</summary>
[ForScripts]
sealed class ScriptCallsClient : IBenchLine
{
    const string Loop = "return function() local sum = 0 for i = 1, 1000000 do sum = sum + {0}(i, 1) end return sum end";

    public string Name => "script calls client";

    public static double Difference(double left, double right) => left - right;

    public double Measure()
    {
        ScriptTypes.Register(typeof(ScriptCallsClient));
        using var state = new ScriptState();
        var own = Make(state, "ScriptCallsClient.Difference");
        var bare = Make(state, "os.difftime");
        own();
        bare();
        return Timing.Ratio(own, bare);
    }

    static Action Make(ScriptState state, string call) => ((ScriptFunction)state.DoString(Loop.Replace("{0}", call))!).As<Action>();
}
