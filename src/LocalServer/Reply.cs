using ProtoBuf;

namespace Sixfold.LocalServer;

/// <summary>The content of a reply. Its status stands both under "actionResult" and at the top, since commands differ in where they look.</summary>
static class Reply
{
    const string Status = "actionResult";

    /// <summary>Whether replies of that class travel as messages in protocol-buffers form.</summary>
    public static bool IsMessage(Type type) => type.IsDefined(typeof(ProtoContractAttribute), false) && type.GetField(Status) is not null;

    public static Payload Of(object? answer, Type? message) => message is null
        ? With(answer is null ? [] : Wire.WriteObject(answer), ActionResult.OK, 0, "")
        : Message(answer ?? Activator.CreateInstance(message)!, ActionResult.OK, 0, "");

    /// <summary>Who waits for a message hears a refusal as one, too.</summary>
    public static Payload Refused(Refusal refusal, Type? message) => message is null
        ? With([], refusal.Result, refusal.Status, refusal.Message)
        : Message(Activator.CreateInstance(message)!, refusal.Result, refusal.Status, refusal.Message);

    static Payload Message(object message, int result, int status, string text)
    {
        var field = message.GetType().GetField(Status)!;
        if (field.GetValue(message) is null)
            field.SetValue(message, new ActionResult { result = result, status = status, msg = text });
        return Payload.Message(message);
    }

    static Payload With(ASObject content, int result, int status, string text)
    {
        if (content[Status] is not ASObject nested)
            content[Status] = nested = [];
        foreach (var target in (ASObject[])[nested, content])
        {
            target.TryAdd("result", result);
            target.TryAdd("status", status);
            target.TryAdd("msg", text);
        }

        return Payload.Object(content);
    }
}
