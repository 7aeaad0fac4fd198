namespace Sixfold.LocalServer;

/// <summary>
/// A static method that answers the requests of one pair. Its parameters are the session, the player, the world, or the
/// request's fields by name; what it returns becomes the reply.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class AnswersAttribute(int module, int command) : Attribute
{
    public (int Module, int Command) Pair => (module, command);
}
