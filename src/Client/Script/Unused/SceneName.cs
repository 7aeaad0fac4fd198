namespace Sixfold;

/// <summary>Modules of the way from the start into the game.</summary>
[ForScripts]
public static class SceneName
{
    public const string LOGIN = "Login";
    public const string CREATE = "Create";
    public const string LOAD = "Load";
    public const string CITY = "City";
    public const string BATTLE = "Battle";
}
