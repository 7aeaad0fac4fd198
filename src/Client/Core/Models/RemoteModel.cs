namespace Sixfold;

/// <summary>
/// Base of models that ask the server. Answers arrive as records, and only when they are a yes; a no is said in the server's words, or leads to
/// what the player lacks. An answer that belongs to no request, because it came late or twice, never reaches a handler that needs the request.
/// </summary>
/// <param name="module">The number under which the server answers this feature. What another one answers names it with "of".</param>
/// <param name="refusal">How a no is shown, where the answer doesn't say otherwise.</param>
public abstract class RemoteModel(int module, ActionResult.Type refusal = ActionResult.Type.LABEL) : Model
{
    readonly SocketManager socket = SocketManager.GetInstance();

    /// <summary>For what changes nothing, or nothing more when it comes twice: it is asked again when the connection was lost.</summary>
    protected void Ask(int command, ASObject? arguments = null, int? of = null) => socket.Ask(of ?? module, command, arguments);

    /// <summary>For changes. They are never repeated.</summary>
    protected void Send(int command, ASObject? arguments = null, int? of = null) => socket.PushMessage(of ?? module, command, arguments);

    /// <param name="take">Gets the record that the answer fills, or all of it as an <see cref="ASObject"/>, and the fields of the request.</param>
    /// <param name="refused">Called with the fields of the request after a no was shown.</param>
    /// <param name="isAwaited">Whether the player sees that he has to wait.</param>
    /// <param name="isOwn">Tells from its fields whether the request was made here, where others use the same pair.</param>
    protected void Answer<T>(int command, Action<T, ASObject> take, ActionResult.Type? say = null, Action<ASObject>? refused = null, int? of = null, bool isAwaited = true,
        Predicate<ASObject>? isOwn = null)
        where T : new() => Take(command, of, isAwaited, (reply, request) =>
    {
        if (request is null || isOwn?.Invoke(request) == false)
            return;
        if (IsFine(reply, say ?? refusal))
            take(Read<T>(reply), request);
        else
            refused?.Invoke(request);
    });

    protected void Answer<T>(int command, Action<T> take, ActionResult.Type? say = null, Action? refused = null, int? of = null, bool isAwaited = true)
        where T : new() => Take(command, of, isAwaited, (reply, _) =>
    {
        if (IsFine(reply, say ?? refusal))
            take(Read<T>(reply));
        else
            refused?.Invoke();
    });

    /// <summary>Whoever observes the event gets the record.</summary>
    protected void Answer<T>(int command, string happened, ActionResult.Type? say = null, int? of = null)
        where T : new() => Answer<T>(command, record => NotifyAnObserver(happened, record), say, of: of);

    /// <summary>An answer that comes as a message, like the record of a fight. Whoever takes it sees to its status.</summary>
    /// <param name="say">How the player hears that none has come, for instance after a lost connection. Of most fights <see cref="BattleModel"/> tells him.</param>
    protected void Message<T>(int command, Action<T> take, int? of = null, ActionResult.Type say = ActionResult.Type.NONE) where T : class
    {
        socket.RegisterProtocol(of ?? module, command, typeof(T));
        Take(command, of, true, (reply, _) =>
        {
            if (reply["data"] is T message)
                take(message);
            else if (say != ActionResult.Type.NONE)
                IsFine(reply, say);
        });
    }

    /// <summary>What the server sends by itself.</summary>
    protected void Hear<T>(int command, Action<T> take, int? of = null) where T : new() => Take(command, of, false, (push, _) => take(Read<T>(push)));

    /// <summary>Says why not. Models whose failures lack nothing that could be bought say all of them in plain words.</summary>
    protected virtual bool IsFine(object status, ActionResult.Type say) => ActionResult.Check(status, say);

    void Take(int command, int? of, bool isAwaited, Action<ASObject, ASObject?> take) =>
        socket.RegisterCallback(of ?? module, command, (reply, request) => take(reply ?? [], request), isAwaited);

    // Servers put the status into either place. Nobody has to hear why he isn't told what he hasn't asked.
    bool IsFine(ASObject reply, ActionResult.Type say) => IsFine(reply["actionResult"] ?? reply, SocketManager.IsUnasked ? ActionResult.Type.NONE : say);

    static T Read<T>(ASObject reply) where T : new() => reply is T whole ? whole : ObjectHelper.Get<T>(reply);
}
