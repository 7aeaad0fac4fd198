/*
 * Keeps the player's day of duels and tells observers when it changes. Each Do method sends a
 * numbered request; the matching handler stores the answer and then notifies, so observers read
 * the fields afresh. Answers 2 and 4 only amend the day that answer 1 brought, so their handlers
 * do nothing before it has come.
 */
namespace Sixfold;

/// <summary>Three duels a day, at noon, in the evening and at night.</summary>
[ForScripts]
public sealed class FightingModel : RemoteModel
{
    /// <summary>None before the first answer.</summary>
    public FightingDayVO? mFightingInfoVO;
    public ListCollection mFightingBattleListContent = new();
    public ListCollection mFightingMailInfoListContent = new();

    public FightingModel() : base(34)
    {
        // A refusal of request 1 clears the mark as well, whether it was to join or to look.
        Answer<FightingDayVO>(1, OnDay, refused: static _ => ClearMark());
        Answer<ASObject>(2, OnBonus);
        Answer<ASObject>(3, OnNotes, ActionResult.Type.NONE);
        Answer<ASObject>(4, OnAuto);
    }

    /// <param name="active">1 to join today's duels, 0 to look.</param>
    public void DoInitializeFighting(int active)
    {
        var request = new ASObject { ["active"] = active };
        if (active == 0)
            Ask(1, request);
        else
            Send(1, request);
    }

    /// <summary>Draws a bonus for the day in place of the present one.</summary>
    public void DoInitializeFightingAdd() => Send(2);

    public void DoInitializeFightingMailInfo() => Ask(3);

    public void DoAutoFightRequest() => Send(4);

    /// <param name="text">"kind,id,count".</param>
    public ItemValue GetResourceValue(string text) => ItemValue.Of(ResourceValue.Parse(text) ?? new ResourceValue());

    void OnDay(FightingDayVO day, ASObject request)
    {
        mFightingInfoVO = day;
        // A new collection replaces the old one, so whoever shows the list must take it from the
        // field again after the notice.
        mFightingBattleListContent = new ListCollection(day.info.battle);
        if (request.Int("active") == 1)
            ClearMark();
        NotifyAnObserver(FightingEventType.FIGHTING_INIT_RESULT);
    }

    static void ClearMark() => GlobalModel.GetUser().SetMark(Marks.Fighting, 0);

    void OnBonus(ASObject reply)
    {
        if (mFightingInfoVO?.info.akinfo is not { } own)
            return;
        own.attribute = ObjectHelper.Get<FightingAttributeVO>(reply["attribute"]);
        own.costnum++;
        NotifyAnObserver(FightingEventType.FIGHTING_ADD_RESULT);
    }

    void OnNotes(ASObject reply)
    {
        mFightingMailInfoListContent = new ListCollection(ObjectHelper.Get<List<FightingMailInfoVO>>(reply["mailinfo"]));
        NotifyAnObserver(FightingEventType.FIGHTING_MAIL_INFO_RESULT);
    }

    void OnAuto(ASObject reply)
    {
        if (mFightingInfoVO?.info is not { } info)
            return;
        // The reply isn't read, so the flag is flipped here: 1 becomes 0, anything else becomes 1.
        info.auto = info.auto == 1 ? 0 : 1;
        NotifyAnObserver(FightingEventType.FIGHTING_AUTO_RESULT);
    }
}
