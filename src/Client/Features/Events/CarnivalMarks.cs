/*
 * Asks for a first list of both feasts and shows a feast's button in the city when its answer
 * comes, or hides it on a refusal. What the answer contains is ignored. The notice
 * "task_seven_day" flags the carnival's button.
 */
namespace Sixfold;

/// <summary>The buttons of the carnival and of the festival are there as long as these run.</summary>
sealed class CarnivalMarks : RemoteModel, INoticed
{
    const int Carnival = 32;
    const int Festival = 24;

    /// <summary>
    /// Both requests share this one object, so a change to it would reach both.
    /// </summary>
    static readonly ASObject firstDay = new() { ["type"] = 1, ["day"] = 1 };

    public CarnivalMarks() : base(Carnival, ActionResult.Type.NONE)
    {
        Follow(7, ModuleName.SevenDay, Carnival);
        Follow(42, ModuleName.FestivalActivity, Festival);
    }

    static CityModel City => ModelManager.GetModel<CityModel>();

    [FirstQuestion]
    static void AskFirst()
    {
        var marks = ModelManager.GetModel<CarnivalMarks>();
        marks.Ask(7, firstDay);
        marks.Ask(42, firstDay, Festival);
    }

    void Follow(int command, string name, int module) =>
        Answer<ASObject>(command, _ => City.UpdateVisible(name, true), refused: () =>
        {
            // A lost answer does not tell whether the feast runs, so the button then stays as it
            // was.
            if (!SocketManager.IsAnswerLost)
                City.UpdateVisible(name, false);
        }, of: module);

    void INoticed.OnNotice(string type)
    {
        if (type == "task_seven_day")
            City.UpdateFlag(ModuleName.SevenDay, true, 0);
    }
}
