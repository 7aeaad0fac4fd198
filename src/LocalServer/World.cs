using System.Globalization;
using Sixfold.LocalServer.Features;

namespace Sixfold.LocalServer;

/// <summary>All that players share. Requests are handled one after the other, so handlers need no locks.</summary>
public sealed partial class World
{
    const string playerPrefix = "player ";

    readonly Store store;
    readonly List<Session> sessions = [];
    readonly HashSet<string> toldFailures = [];
    bool isClosed;

    public World(WorldOptions options)
    {
        Options = options;
        store = Open(options.StateFile);
        var keeping = store.Part<Timekeeping>("world");
        (clock, day) = (new WorldClock(options.Clock, keeping), keeping.Day);
        Tables = Tables.Of(options.ContentFolder);
    }

    public WorldOptions Options { get; }

    public Tables Tables { get; }

    /// <summary>Everybody in town who is nobody's character.</summary>
    public IReadOnlyList<Person> People => field ??= Person.ReadAll(Tables, "players/people.xml");

    public Random Random => Options.Random;

    public T Pick<T>(IReadOnlyList<T> from) => from[Random.Next(from.Count)];

    /// <summary>One of several by chance; what weighs twice as much comes twice as often.</summary>
    public T Pick<T>(IReadOnlyList<T> from, Func<T, double> weight)
    {
        var left = Random.NextDouble() * from.Sum(weight);
        return from.FirstOrDefault(one => (left -= weight(one)) < 0) ?? from[^1];
    }

    public IEnumerable<Player> Online => sessions.Select(session => session.Player).OfType<Player>();

    /// <summary>A part of the state that belongs to no single player. Ask for it in each handler; do not hold on to it.</summary>
    public T Part<T>() where T : class, new() => Part<T>("world");

    internal T Part<T>(int player) where T : class, new() => Part<T>(playerPrefix + player);

    /// <summary>Everyone who has a character, online or not.</summary>
    public IEnumerable<Player> Players => store.Owners.Select(NumberOf).OfType<int>().Select(number => new Player(this, number));

    /// <summary>Where the players lie that could not be read once; none when all has gone well.</summary>
    public string? DamagedState => store.Lost;

    public Player? Find(int id) => store.IsKnown(playerPrefix + id) ? new Player(this, id) : null;

    /// <summary>Everything that a player has, for people to read.</summary>
    internal string? Describe(string nickname)
    {
        lock (store)
            return Players.FirstOrDefault(player => player.User.nickname == nickname) is { } player ? store.Describe(playerPrefix + player.Id) : null;
    }

    /// <summary>The player's connection, while there is one.</summary>
    internal Session? FindSession(int player) => sessions.LastOrDefault(session => session.Player?.Id == player);

    internal void Enter(Session session)
    {
        lock (store)
            sessions.Add(session);
    }

    internal void Leave(Session session)
    {
        lock (store)
            sessions.Remove(session);
    }

    /// <summary>When this returns, nothing is changed or written any more.</summary>
    internal void Close()
    {
        lock (store)
        {
            isClosed = true;
            store.Dispose();
        }
    }

    /// <summary>Handles a request whole or not at all, and sends what came of it.</summary>
    internal void Handle(Session session, Frame request)
    {
        lock (store)
        {
            if (isClosed)
                return;
            LiveThrough();
            var message = Handlers.MessageOf(request.Module, request.Command);
            var reply = Attempt($"{request.Module}-{request.Command}",
                () => Reply.Of(Answer(session, request), message),
                refusal => Reply.Refused(refusal, message));
            session.Connection.Send(request.Number, request.Module, request.Command, reply);
        }
    }

    static object? Answer(Session session, Frame request)
    {
        // At midnight this may be before the second in which everybody hears of it.
        if (session.Player is { } asking)
            NewDay.Watch(asking);
        var answer = Handlers.Answer(session, request.Module, request.Command, request.Content);
        if (session.Player is { } player)
            Deeds.Record(player, request, answer);
        return answer;
    }

    internal string? HandleForm(string path, ASObject fields)
    {
        lock (store)
        {
            LiveThrough();
            return Attempt(path, () => Handlers.AnswerForm(this, path, fields), refusal => $"fail::{refusal.Message}");
        }
    }

    internal void RunEverySecond()
    {
        lock (store)
        {
            if (isClosed)
                return;
            LiveThrough();
            RunAll(Handlers.EverySecond(this));
            foreach (var session in sessions.Where(session => session.Player is not null).ToList())
                RunAll(Handlers.EverySecond(session));
        }
    }

    /// <summary>All at once, so that they are written once. One that fails is undone with them, and the others happen without it.</summary>
    void RunAll(List<Action> happenings)
    {
        Action? failed;
        do
        {
            failed = null;
            Attempt("every second", () =>
            {
                foreach (var happening in happenings)
                {
                    failed = happening;
                    happening();
                }

                failed = null;
                return true;
            }, _ => false);
        }
        while (failed is not null && happenings.Remove(failed));
    }

    /// <summary>Runs something from outside the requests, like a push from the console.</summary>
    public void Do(Action action)
    {
        lock (store)
        {
            if (isClosed)
                return;
            LiveThrough();
            Attempt("a command", () => { action(); return true; }, refusal => { Log.Warning(refusal.Message); return false; });
        }
    }

    T Part<T>(string owner) where T : class, new()
    {
        var part = store.Part<T>(owner);
        (part as RenewedState)?.Update(Today);
        return part;
    }

    static Store Open(string? path)
    {
        var store = new Store(path);
        foreach (var owner in store.Owners.Where(static owner => owner.StartsWith(playerPrefix) && NumberOf(owner) is null))
            Log.Error($"\"{owner}\" in {path} has no number and is left out");
        return store;
    }

    static int? NumberOf(string owner) =>
        owner.StartsWith(playerPrefix) && int.TryParse(owner.AsSpan(playerPrefix.Length), CultureInfo.InvariantCulture, out var number) ? number : null;

    T Attempt<T>(string what, Func<T> handle, Func<Refusal, T> refuse)
    {
        try
        {
            var result = handle();
            // Nobody hears of something that a crash could still undo.
            store.Keep();
            foreach (var session in sessions)
                session.SendPushes();
            return result;
        }
        catch (Exception exception)
        {
            store.Undo();
            foreach (var session in sessions)
                session.Pushes.Clear();
            if (exception is Refusal refusal)
                return refuse(refusal);
            var isUnwritten = exception is IOException or UnauthorizedAccessException;
            // Once: what fails every second would drown everything else. On a full disk everything fails.
            if (toldFailures.Add(isUnwritten ? exception.GetType().Name : $"{what}: {exception.Message}"))
                Log.Error($"The server failed at {what}", exception);
            return refuse(new Refusal(isUnwritten ? "进度无法保存，请检查磁盘空间" : "服务器繁忙，请稍后再试"));
        }
    }
}
