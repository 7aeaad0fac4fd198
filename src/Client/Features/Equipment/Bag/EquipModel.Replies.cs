/*
 * Handles the server's replies to the model's requests. Each callback checks the status first; on
 * success it updates the global model where something has changed and only then notifies, so that
 * observers who read the global model find the new state. Strengthening, replacing a wash and
 * refining go through Store; selling and enlarging first ask OwnBag whether the request was about
 * a bag of this model.
 */
namespace Sixfold;

/// <summary>
/// What the server has decided. A grown piece is stored before anybody hears of it: a screen that was closed meanwhile, or shows another piece,
/// leaves nothing behind.
/// </summary>
public sealed partial class EquipModel
{
    void UpItemLevelCallback(ASObject? reply, ASObject? request) => Strengthened(reply, EquipEventType.UP_ITEM_LEVEL);

    void AutoUpItemLevelCallback(ASObject? reply, ASObject? request) => Strengthened(reply, EquipEventType.AUTO_UP_ITEM_LEVEL);

    void Strengthened(ASObject? reply, string happened)
    {
        var status = reply?["actionResult"];
        // This check is made with NONE, and a refusal is told by Tell instead.
        if (!ActionResult.Check(status, ActionResult.Type.NONE))
        {
            Tell(status);
            return;
        }

        // Observers get the whole reply, not the stored piece, so they have to read the record
        // from it themselves.
        Store(reply!["itemvo"]);
        NotifyAnObserver(happened, reply);
    }

    /// <summary>The result is only shown; the player decides whether to keep it. A lack of money is told by the check.</summary>
    void WashItemCallback(ASObject? reply, ASObject? request)
    {
        var status = reply?["actionResult"];
        if (ActionResult.Check(status, ActionResult.Type.LABEL))
            NotifyAnObserver(EquipEventType.WASH, ObjectHelper.Get<EquipValue>(reply!["washData"]));
        else if (ObjectHelper.Get<ActionResult>(status).status is not (0 or MajorType.Gold or MajorType.Silver or MajorType.SoulJade))
            Tell(status);
    }

    void ReplaceWashCallback(ASObject? reply, ASObject? request)
    {
        // The argument is evaluated before the call, so the piece is stored before the event goes
        // out.
        if (IsDone(reply?["actionResult"]))
            NotifyAnObserver(EquipEventType.REPLACE_WASH, Store(reply!["washData"]));
    }

    void EquipSuccinctCallback(ASObject? reply, ASObject? request)
    {
        if (ActionResult.Check(reply?["actionResult"], ActionResult.Type.ALERT))
            NotifyAnObserver(EquipEventType.EQUIP_SUCCINCT, Store(reply!["itemvo"]));
    }

    /// <summary>The new piece and the rest of the stack have been pushed before.</summary>
    void FragmentCombineCallback(ASObject? reply, ASObject? request)
    {
        if (!IsDone(reply?["actionResult"]))
            return;
        // The stack is found by the id in the request. If 45 fragments were there and 30 were
        // used, the 15 left are updated; a stack that is at 0 or not found is removed.
        var etid = TypeHelper.ToInt32(request?["etid"]);
        if (mGlobalModel.GetEquipFragmentByTID(etid) is { num: > 0 } stack)
            mGlobalModel.UpdateEquipFragment(stack);
        else
            mGlobalModel.RemoveEquipFragment(etid);
        // Asked for after the stack has been updated or removed, so that the new page shows what
        // is left.
        DoCopyEquipFragmentValue();
        var piece = ObjectHelper.Get<EquipValue>(reply!["itemvo"]);
        LabelAlert.Show("恭喜你获得" + XmlModel.Get<XmlItemArm>(piece.item_id)?.name);
        AudioManager.GetInstance().PlaySound("use_fragment");
    }

    void ExpansionBagCallback(ASObject? reply, ASObject? request)
    {
        // OwnBag comes first, so a reply about another bag ends here before its status is looked
        // at.
        if (OwnBag(request) is not { } bid || !IsDone(reply))
            return;
        LabelAlert.Show("扩充成功");
        // The room is raised on this side by the table's step: with each at 5, a max_equip of 100
        // becomes 105. Without a row nothing is added, but success is still told.
        var more = XmlModel.Get<XmlBagAdd>(bid)?.each ?? 0;
        var user = GlobalModel.GetUser();
        switch (bid)
        {
            case ResourceType.EquipBid: user.max_equip += more; break;
            case ResourceType.EquipFragmentBid: user.max_equip_fragment += more; break;
            case ResourceType.DressBid: user.max_dress += more; break;
        }

        // Sent after the new room is set, since the bag reads max_equip again when it hears this.
        NotifyAnObserver(EquipEventType.BUY_BAG_SUCC, null);
    }

    void SellItemCallback(ASObject? reply, ASObject? request)
    {
        if (OwnBag(request) is null || !IsDone(reply))
            return;
        Tell(reply);
        // The request goes along, because it names the bag and what was sold from it.
        NotifyAnObserver(EquipEventType.SELL_ITEM_SUCC, request);
    }

    /// <summary>Other models send the same requests for other bags.</summary>
    static int? OwnBag(ASObject? request)
    {
        var bid = TypeHelper.ToInt32(request?["bid"]);
        return bid is ResourceType.EquipBid or ResourceType.EquipFragmentBid or ResourceType.DressBid ? bid : null;
    }

    EquipValue Store(object? record)
    {
        var piece = ObjectHelper.Get<EquipValue>(record);
        mGlobalModel.UpdateEquip(piece);
        return piece;
    }

    static bool IsDone(object? status) => ActionResult.Check(status, ActionResult.Type.LABEL);

    static void Tell(object? status)
    {
        // A status without text shows nothing, so no empty label appears.
        if (ObjectHelper.Get<ActionResult>(status).msg is { Length: > 0 } text)
            LabelAlert.Show(text);
    }
}
