namespace Sixfold;

static class AddedRender
{
    const int mostArguments = 5;

    /// <summary>A routine that tells the scripts of a view at the end of the tick, when it stands.</summary>
    /// <param name="hook">Looked up then: scripts may have set it meanwhile.</param>
    public static IEnumerator<Wait?> Tell(Func<ScriptFunction?> hook, object?[]? arguments)
    {
        yield return Wait.EndOfTick;
        if (arguments is null || arguments.Length <= mostArguments)
            hook()?.Call(arguments ?? []);
    }
}
