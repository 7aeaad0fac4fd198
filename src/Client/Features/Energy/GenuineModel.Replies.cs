namespace Sixfold;

public sealed partial class GenuineModel
{
    const float noticeDelay = 1.5f;
    const int mostLines = 10;

    void OnPractice(GenuineVO state)
    {
        (GenuineVO.max, GenuineVO.cur_star, GenuineVO.gold, GenuineVO.status) = (state.max, state.cur_star, state.gold, state.status);
        TakeStored();
        Invalidate = true;
        NotifyAnObserver(GenuineEventType.GET_GENUINE_LIST_RESULT);
    }

    /// <summary>New orbs come with the reply; pieces among them are only counted.</summary>
    void Draw(ASObject reply, string result)
    {
        var drawn = new GenuineVO { listvo = ObjectHelper.Get<List<GenuineValue>>(reply["listvo"]), cur_star = reply.Int("cur_star") };
        GenuineVO.cur_star = drawn.cur_star;
        drawn.listvo.RemoveAll(static orb => XmlModel.Get<XmlZhenqi>(orb.item_id) is null);
        Piece += drawn.listvo.Count(static orb => orb.item_id == PieceOrb);
        mGlobalModel.AddGenuine(drawn.listvo.FindAll(static orb => orb.item_id != PieceOrb));
        TakeStored();
        NotifyAnObserver(result, drawn);
        // The player sees the orb first, and then reads its name.
        if (drawn.listvo.Count > 0)
            UpdateManager.GetInstance().DelayCall(() => Announce(drawn.listvo), noticeDelay);
    }

    /// <summary>A line for each; of many, which would run off the picture, a line for each kind.</summary>
    static void Announce(List<GenuineValue> orbs)
    {
        var lines = orbs.Count <= mostLines ? orbs.Select(static orb => NameOf(orb.item_id))
            : orbs.CountBy(static orb => orb.item_id).OrderByDescending(static kind => XmlModel.Get<XmlZhenqi>(kind.Key)?.quality).Select(static kind => $"{NameOf(kind.Key)} x{kind.Value}");
        LabelAlert.Show("恭喜获得新的真气:\n\n" + string.Concat(lines.Select(static line => line + "\n")));
    }

    static string NameOf(int id) => XmlModel.Get<XmlZhenqi>(id) is { } row ? SetGenuineName(row.quality) + row.name : "";

    void OnNothingDrawn() => NotifyAnObserver(GenuineEventType.BTN_RESULT);

    void OnQuickCall(ASObject reply)
    {
        GenuineVO.status = 1;
        DoCallGenuineRequest();
    }

    void OnExchange(ASObject reply)
    {
        Piece = reply.Int("piece");
        var offers = XmlModel.GetAll<XmlZhenqi>().FindAll(static row => row.exchange_able == 1).ConvertAll(static row => new GenuineValue { item_id = row.id, shop = 1, level = 1 });
        NotifyAnObserver(GenuineEventType.OPEN_CHANGE_ENERGY_RESULT, new GenuineVO { listvo = offers });
    }

    void OnExchanged(ASObject reply, ASObject request)
    {
        var orb = ObjectHelper.Get<GenuineValue>(reply["resultVO"]);
        mGlobalModel.AddGenuine(orb);
        TakeStored();
        Announce([orb]);
        Piece -= XmlModel.Get<XmlZhenqi>(request.Int("item_id"))?.exchange_cost ?? 0;
        NotifyAnObserver(GenuineEventType.CHANGE_ENERGY_RESULT);
    }

    void OnFed(ASObject reply, ASObject request)
    {
        var grown = Merge(reply, request);
        RemoveGe(request["istr"] as string ?? "");
        TakeStored();
        NotifyAnObserver(GenuineEventType.UP_ENERGY_LEVEL_RESULT, grown);
    }

    /// <summary>The server has practised meanwhile, and what it has kept is not in the reply.</summary>
    void OnSmartlyFed(ASObject reply, ASObject request)
    {
        var grown = Merge(reply, request);
        TakeStored();
        DoGetGenuines();
        Questions.AskAgain(DoOpenChangeEnergyRequest);
        NotifyAnObserver(GenuineEventType.UP_ENERGY_LEVEL_RESULT, grown);
    }

    /// <summary>Takes the grown orb into the store. Who wears it is known there.</summary>
    ASObject Merge(ASObject reply, ASObject request)
    {
        var grown = ObjectHelper.Get<GenuineValue>(reply["listvo"]);
        var stored = mGlobalModel.GetGenuineByTID(request.Int("etid"));
        var isHigher = stored?.level < grown.level;
        grown.hero_id = stored?.hero_id ?? 0;
        mGlobalModel.UpdateGenuine(grown);
        return new ASObject { ["result"] = grown, ["up"] = isHigher ? 1 : 0 };
    }

    /// <summary>The orbs that were taken in: a number and a "," for each.</summary>
    void RemoveGe(string istr)
    {
        foreach (var number in istr.Split(',')[..^1])
            mGlobalModel.RemoveGenuine(TypeHelper.ToInt32(number));
    }

    void TakeStored() => GenuineVO.listvo = mGlobalModel.GetBackupGenuines();
}
