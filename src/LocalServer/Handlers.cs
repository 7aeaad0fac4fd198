/*
 * Collects the static methods of the assembly once, by reflection, and sorts them by their
 * attributes into tables for requests, forms, timers, entry and new levels. Answer looks up a
 * pair, checks the level and goes through Call, which fills each parameter by its type or, failing
 * that, by its name in the request. Forms and timed methods take the same way without a session.
 * Methods run at entry and at new levels skip the binding and are handed the player directly.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;

namespace Sixfold.LocalServer;

/// <summary>Finds the handlers of this assembly and calls them with what their parameters name.</summary>
static class Handlers
{
    /// <summary>
    /// Must stay above the other tables: static fields are initialized in the order they are
    /// written, and those below read this one.
    /// </summary>
    static readonly MethodInfo[] all =
        [.. typeof(Handlers).Assembly.GetTypes().SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))];

    static readonly Dictionary<(int, int), MethodInfo> answers = Find<AnswersAttribute, (int, int)>(attribute => attribute.Pair);
    static readonly Dictionary<string, MethodInfo> forms = Find<PostedAttribute, string>(attribute => attribute.Path);
    /// <summary>
    /// Under true stand methods whose parameters are all World, also those with none; under false
    /// those that need a session. The two EverySecond methods below each take one side.
    /// </summary>
    static readonly ILookup<bool, MethodInfo> everySecond = all.Where(method => method.IsDefined(typeof(EverySecondAttribute)))
        .ToLookup(method => method.GetParameters().All(parameter => parameter.ParameterType == typeof(World)));
    static readonly MethodInfo[] atEntry = [.. Find<AtEntryAttribute>()];
    static readonly MethodInfo[] atNewLevel = [.. Find<AtNewLevelAttribute>()];

    /// <summary>What happens at times of its own.</summary>
    public static readonly TimedMethod[] Timed = [.. all.Where(method => method.IsDefined(typeof(AtAttribute)))
        .Select(method => new TimedMethod(method, WeekTimes.Read(method.GetCustomAttribute<AtAttribute>()!.Times)))];

    public static IEnumerable<(int Module, int Command)> Pairs => answers.Keys;

    internal static IEnumerable<MethodInfo> Find<TAttribute>() where TAttribute : Attribute => all.Where(static method => method.IsDefined(typeof(TAttribute)));

    /// <summary>All methods with an attribute, by what it says.</summary>
    internal static Dictionary<TKey, MethodInfo> Find<TAttribute, TKey>(Func<TAttribute, TKey> key) where TAttribute : Attribute where TKey : notnull
    {
        var found = new Dictionary<TKey, MethodInfo>();
        // A method may carry the attribute several times and then stands under several keys. A key
        // used twice throws, and as the tables are static fields, that keeps the whole class from
        // being used.
        foreach (var method in all)
            foreach (var attribute in method.GetCustomAttributes<TAttribute>())
                if (!found.TryAdd(key(attribute), method))
                    throw new InvalidOperationException($"{method.DeclaringType}.{method.Name} and {found[key(attribute)].DeclaringType} both stand for {key(attribute)}");
        return found;
    }

    /// <summary>The class of the message that answers a pair; none for those that answer with plain objects.</summary>
    public static Type? MessageOf(int module, int command) =>
        answers.TryGetValue((module, command), out var method) && Reply.IsMessage(method.ReturnType) ? method.ReturnType : null;

    /// <summary>Pairs that nobody has built yet are refused without a word, so that no screen waits for them.</summary>
    public static object? Answer(Session session, int module, int command, ASObject request)
    {
        if (!answers.TryGetValue((module, command), out var method))
            throw new Refusal("", 0, Refusal.Silent);
        // Comes before the parameters are bound, so a player below the level gets the hint even if
        // the request lacks something.
        CheckLevel(method, session);
        return Call(method, session.World, session, request, (module, command));
    }

    static void CheckLevel(MethodInfo method, Session session)
    {
        // An attribute on the method wins over the one on its class.
        var needed = method.GetCustomAttribute<NeedsAttribute>() ?? method.DeclaringType!.GetCustomAttribute<NeedsAttribute>();
        // Without a player the comparison is null != false, which is true, so the check passes. A
        // handler that takes a Player is then refused in Bind.
        if (needed is null || session.Player?.HasReached(needed.Feature) != false)
            return;
        throw new Refusal(session.World.Tables.Get<XmlOpenConditions>(needed.Feature).point_out);
    }

    /// <summary>
    /// Null means that no handler has this path. There is no session here, so a handler with a
    /// Player parameter would be refused.
    /// </summary>
    public static string? AnswerForm(World world, string path, ASObject fields) =>
        forms.TryGetValue(path, out var method) ? (string)Call(method, world, null, fields)! : null;

    /// <summary>
    /// The request is empty, so a parameter bound by name needs a default value.
    /// </summary>
    public static void Run(TimedMethod timed, World world) => Call(timed.Method, world, null, []);

    /// <summary>
    /// Nothing is called yet: each action keeps its method and binds the parameters anew whenever
    /// it runs.
    /// </summary>
    public static List<Action> EverySecond(World world) => [.. everySecond[true].Select(method => (Action)(() => Call(method, world, null, [])))];

    public static List<Action> EverySecond(Session session) => [.. everySecond[false].Select(method => (Action)(() => Call(method, session.World, session, [])))];

    public static void RunAtEntry(Player player) => Run(atEntry, player);

    public static void RunAtNewLevel(Player player) => Run(atNewLevel, player);

    /// <summary>A feature that fails keeps nobody out of the others.</summary>
    static void Run(MethodInfo[] methods, Player player)
    {
        foreach (var method in methods)
            try
            {
                // The method must take exactly one Player, as Bind isn't used here.
                // DoNotWrapExceptions lets the log show the exception itself and not a
                // TargetInvocationException around it.
                method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [player], CultureInfo.InvariantCulture);
            }
            catch (Exception exception)
            {
                Log.Error($"{method.DeclaringType!.Name}.{method.Name} failed for {player}", exception);
            }
    }

    static object? Call(MethodInfo method, World world, Session? session, ASObject request, (int Module, int Command) pair = default)
    {
        var parameters = method.GetParameters();
        var arguments = new object?[parameters.Length];
        // A parameter of type (int, int) gets the pair that was asked for, which lets one method
        // answer several. Calls that come without a pair give it (0, 0).
        for (var i = 0; i < parameters.Length; i++)
            arguments[i] = parameters[i].ParameterType == pair.GetType() ? pair : Bind(parameters[i], world, session, request);
        // Without DoNotWrapExceptions a Refusal would arrive wrapped, and callers that catch it by
        // its type would miss it.
        return method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, arguments, CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// Types known to the server come first, then the request by name.
    /// </summary>
    static object? Bind(ParameterInfo parameter, World world, Session? session, ASObject request)
    {
        if (parameter.ParameterType == typeof(World))
            return world;
        if (parameter.ParameterType == typeof(Session))
            return session;
        if (parameter.ParameterType == typeof(Player))
            return session?.Player ?? throw new Refusal("请先登录", 0, Refusal.Silent);
        if (parameter.ParameterType == typeof(ASObject))
            return request;
        // The name of the C# parameter is the key in the request, so renaming a handler's
        // parameter changes what clients must send. A null counts as missing.
        if (request.TryGetValue(parameter.Name!, out var value) && value is not null)
            return Convert(value, parameter.ParameterType);
        return parameter.HasDefaultValue ? parameter.DefaultValue : throw new Refusal($"{parameter.Name} is missing");
    }

    /// <summary>Clients send a number now as a number, now as a text.</summary>
    static object Convert(object value, Type type)
    {
        try
        {
            // The text "12" becomes 12 for an int. Nullable types are unwrapped first, because
            // ChangeType can't convert to them. Fractions are rounded, not refused: 2.7 becomes 3.
            return type.IsArray
                ? ConvertArray((IList)value, type.GetElementType()!)
                : System.Convert.ChangeType(value, Nullable.GetUnderlyingType(type) ?? type, CultureInfo.InvariantCulture);
        }
        catch (Exception exception) when (exception is InvalidCastException or FormatException or OverflowException)
        {
            throw new Refusal($"{value} is no {type.Name}");
        }
    }

    static Array ConvertArray(IList values, Type element)
    {
        var array = Array.CreateInstance(element, values.Count);
        // Elements go through Convert too, so arrays may be nested and may mix numbers and texts.
        // A null element throws FormatException, which the Convert around this call turns into a
        // Refusal.
        for (var i = 0; i < values.Count; i++)
            array.SetValue(Convert(values[i] ?? throw new FormatException(), element), i);
        return array;
    }
}
