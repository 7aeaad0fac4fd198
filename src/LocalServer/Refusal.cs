namespace Sixfold.LocalServer;

/// <summary>Thrown by a handler that says no. Everything it had changed and pushed until then is undone.</summary>
public sealed class Refusal(string text, int status = 0, int result = ActionResult.FAIL) : Exception(text)
{
    /// <summary>The client passes over this result without a word.</summary>
    public const int Silent = 2;

    /// <summary>0 shows the text where the screen wants it; the number of a currency opens its shortage popup.</summary>
    public int Status => status;

    public int Result => result;
}
