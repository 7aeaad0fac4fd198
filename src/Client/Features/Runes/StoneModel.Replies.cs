/*
 * Turns the server's answers about stones into changes of the store and events for the views.
 * RegisterReplies ties each request number to a handler, and those whose reply holds changed
 * stones pass it through Take, which updates them in GlobalModel. Handlers store first and notify
 * last, so observers find the new state when they look. Where the reply doesn't say what was asked
 * for, the handler reads it from the request.
 */
using System.Globalization;

namespace Sixfold;

// Stones that have come or gone were pushed before the reply.
public sealed partial class StoneModel
{
    /// <summary>
    /// The highest count a wash counter reaches before it starts again at 0.
    /// </summary>
    const int mostWashes = 10;

    void RegisterReplies()
    {
        Answer<ASObject>(7, OnInserted);
        Answer<ASObject>(8, (reply, _) => TellSmelted(reply, StoneEventType.FORGE_SUCCEED));
        Answer<ASObject>(9, (reply, _) => TellSmelted(reply, StoneEventType.MULTI_FORGE_SUCCEED));
        Answer<ASObject>(13, (reply, _) => TellIfAny(reply, StoneEventType.REFINE_SUCCEED));
        Answer<ASObject>(17, OnDropped);
        Answer<ASObject>(18, (reply, _) => NotifyAnObserver(StoneEventType.UPGRADE_SUCCESS, Take(reply)));
        Answer<ASObject>(19, OnBroken);
        Answer<ASObject>(20, OnWashed);
        Answer<ASObject>(21, OnDecided);
        Answer<ASObject>(22, (reply, _) =>
        {
            Take(reply);
            NotifyAnObserver(StoneEventType.CHANGE_STONE_PROPERY_SUCCESS);
        });
        Answer<ASObject>(23, OnEmptied);
        Answer<ASObject>(24, OnCounters);
        // The bag sells other things with the same request.
        Answer<ASObject>(5, (_, _) => NotifyAnObserver(StoneEventType.SELL_SUCCEED), of: 3, isOwn: static request => request.Int("bid") == ResourceType.StoneBid);
    }

    /// <summary>Stores what the reply says of stones; the last one is what it is about.</summary>
    StoneValue? Take(ASObject reply)
    {
        // Stays null when the list is empty, which TellIfAny relies on to keep silent.
        StoneValue? last = null;
        foreach (var changed in ObjectHelper.Get<List<StoneValue>>(reply["stoneList"]))
            last = mGlobalModel.UpdateStone(changed);
        return last;
    }

    void TellIfAny(ASObject reply, string happened)
    {
        if (Take(reply) is { } stone)
            NotifyAnObserver(happened, stone);
    }

    void OnInserted(ASObject reply, ASObject request) => NotifyAnObserver(StoneEventType.INSERT_SUCCEED, Take(reply));

    /// <summary>For scripts whose server can identify stones; they register it for their own request.</summary>
    public void IdentifyStoneCallback(ASObject? reply, ASObject? request)
    {
        if (ActionResult.Check(reply?["actionResult"], ActionResult.Type.LABEL))
            NotifyAnObserver(StoneEventType.IDENTIFY_SUCCEED, Take(reply!));
    }

    void OnDropped(ASObject reply, ASObject request) => TellIfAny(reply, StoneEventType.DROP_SUCCEED);

    /// <summary>
    /// Hands the list on without passing it through Take.
    /// </summary>
    void TellSmelted(ASObject reply, string happened) => NotifyAnObserver(happened, ObjectHelper.Get<List<StoneValue>>(reply["stoneList"]));

    void OnBroken(ASObject reply, ASObject request)
    {
        RewardPopup.Show(ObjectHelper.Get<List<ResourceValue>>(reply["rewardinfo"]));
        // An etid above 0 names one stone; otherwise istr lists them, so etid 0 with "12,15"
        // removes 12 and 15.
        var one = TypeHelper.ToInt32(request["etid"]);
        foreach (var number in one > 0 ? [$"{one}"] : $"{request["istr"]}".Split(','))
            mGlobalModel.RemoveStone(TypeHelper.ToInt32(number));
        NotifyAnObserver(StoneEventType.DECOM_SUCCESS);
    }

    void OnWashed(ASObject reply, ASObject request)
    {
        Take(reply);
        // help_type counts from 1, so 1 is entry 0; a value outside the array, or counters not yet
        // loaded, changes nothing. A request adds 1 whatever number of washes it stands for: 9
        // becomes 10, and 10 becomes 0, as 11 % 11.
        if (StoneWashBD is { } counters && XmlModel.Get<XmlFushiWish>(TypeHelper.ToInt32(request["wtype"])) is { } way && way.help_type >= 1 && way.help_type <= counters.Length)
            counters[way.help_type - 1] = (counters[way.help_type - 1] + 1) % (mostWashes + 1);
        NotifyAnObserver(StoneEventType.WASH_STONE_SUCCESS);
    }

    /// <summary>Tells by how much the line has changed, or nothing when all stays as it was.</summary>
    void OnDecided(ASObject reply, ASObject request)
    {
        var line = TypeHelper.ToInt32(request["line"]);
        // Has to be read before Take stores the new line, or the difference would be lost. A line
        // going from 40 to 55 is told as "15", one going down as a negative number.
        var before = StoneText.ValueOf(StoneRules.LineOf(mGlobalModel.GetStoneByTID(TypeHelper.ToInt32(request["etid"])), line));
        var kept = StoneRules.LineOf(Take(reply), line);
        // An od below 1 kept the earlier line, so null is told, though Take has still stored the
        // reply.
        NotifyAnObserver(StoneEventType.REPLACE_STONE_WASH_SUCCESS, TypeHelper.ToInt32(request["od"]) < 1 || kept is null ? null : new StoneAddWashValue
        {
            type = kept.type, od = kept.od, line = kept.line, value = (StoneText.ValueOf(kept) - before).ToString(CultureInfo.InvariantCulture),
        });
    }

    void OnEmptied(ASObject reply, ASObject request)
    {
        Take(reply);
        // The popup is left out when nothing is given back; the event follows either way.
        if (ObjectHelper.Get<List<ResourceValue>>(reply["rewardvo"]) is { Count: > 0 } back)
            RewardPopup.Show(back, tittle: "重置成功");
        NotifyAnObserver(StoneEventType.RETSET_STONE_PROPERY_SUCCESS);
    }

    void OnCounters(ASObject reply, ASObject request)
    {
        // Makes an array of its own, which OnWashed then counts up in place.
        StoneWashBD = [.. ObjectHelper.Get<List<int>>(reply["listvo"])];
        NotifyAnObserver(StoneEventType.GET_STONE_DB_SUCCESS);
    }
}
