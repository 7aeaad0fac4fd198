namespace Sixfold;

/// <summary>
/// A static method that asks the server what a feature has to know before its screen is opened, for a red dot, say. It is called when the player is in the game,
/// when he reaches the feature's level there, and again with every full hour, since much opens and closes then: <c>[FirstQuestion(ModuleName.Shop)] static void Ask() => …</c>.
/// </summary>
/// <param name="feature">The row of <see cref="XmlOpenConditions"/> that opens it; none for what is asked from the beginning.</param>
[AttributeUsage(AttributeTargets.Method)]
sealed class FirstQuestionAttribute(string feature = "") : FoundAttribute
{
    static readonly Lazy<(string Feature, Action Ask)[]> all = new(static () =>
        [.. Find<FirstQuestionAttribute>().Select(static found => (found.Marks[0].Feature, found.Method.CreateDelegate<Action>()))]);

    string Feature => feature;

    public static void AskAll()
    {
        foreach (var (feature, ask) in all.Value)
            if (ModuleGate.IsReached(feature))
                Try(ask);
    }

    [Hears]
    static void OnEntered(GameEntered game) => AskAll();

    [Hears]
    static void OnHour(HourBegan hour) => AskAll();

    [Hears]
    static void OnLevel(LevelReached level)
    {
        foreach (var (feature, ask) in all.Value)
            if (level.Opens(feature))
                Try(ask);
    }

    static void Try(Action ask)
    {
        try
        {
            Questions.AskAgain(ask);
        }
        catch (Exception exception)
        {
            Log.Error($"{ask.Method.DeclaringType?.Name} could not ask its first question", exception);
        }
    }
}
