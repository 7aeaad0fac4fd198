namespace Sixfold.LocalServer;

/// <summary>The content of a reply. Its status stands both under "actionResult" and at the top, since commands differ in where they look.</summary>
static class Reply
{
    public static byte[] Of(object? answer) => With(answer is null ? [] : Wire.WriteObject(answer), ActionResult.OK, 0, "");

    public static byte[] Refused(Refusal refusal) => With([], refusal.Result, refusal.Status, refusal.Message);

    static byte[] With(ASObject content, int result, int status, string text)
    {
        if (content["actionResult"] is not ASObject nested)
            content["actionResult"] = nested = [];
        foreach (var target in (ASObject[])[nested, content])
        {
            target.TryAdd("result", result);
            target.TryAdd("status", status);
            target.TryAdd("msg", text);
        }

        return AMFCoder.Encode(content);
    }
}
