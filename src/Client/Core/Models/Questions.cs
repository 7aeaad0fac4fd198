namespace Sixfold;

static class Questions
{
    /// <summary>
    /// Names the question whose answer a screen shows. It is asked now, and again whenever the answer may have become another one: after a lost answer,
    /// after a payment, also one of which a lost connection has told nothing, and with each half hour of the server, when everything turns.
    /// The player doesn't wait for those, and lists stay where he reads.
    /// </summary>
    /// <param name="atOnce">False where a tab asks that tells of itself at the start.</param>
    /// <param name="isDaily">Only after a lost answer and with each new day, where the answer opens or closes something.</param>
    public static void KeepAsking(this Component screen, Action question, bool atOnce = true, bool isDaily = false)
    {
        screen.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ => AskAgain(question));
        if (isDaily)
            screen.Hear<DayBegan>(_ => AskAgain(question));
        else
        {
            screen.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_HASPAY, _ => AskAgain(question));
            screen.Hear<HalfHourBegan>(_ => AskAgain(question));
        }

        if (atOnce)
            question();
    }

    /// <summary>For what the game asks by itself: the player goes on meanwhile, hears no refusal, and lists stay where he reads.</summary>
    public static void AskAgain(Action question) => SocketManager.GetInstance().Quietly(question);
}
