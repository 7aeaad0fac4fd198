namespace Sixfold;

/// <summary>What the player does in the bag.</summary>
public sealed partial class EquipController
{
    void OnCell(string type, object? data)
    {
        switch (type)
        {
            case EquipEventType.SHOW_EQUIP_ITEM when data is CopyEquipValue copy:
                var canForge = XmlModel.Get<XmlItemArm>(copy.item_id)?.forge_able > 0;
                EquipPopup.Show(copy.GetEquipValue(), canForge ? "Forge|Strengthen" : "Strengthen", OnShowStrengthenWin, EquipPopup.Type.Owner);
                break;
            case EquipEventType.SHOW_FRAGMENT_ITEM when data is CopyEquipValue copy:
                EquipPopup.Show(copy.GetEquipValue(), EquipPopup.None, null, EquipPopup.Type.Owner);
                break;
            case EquipEventType.OPEN_STRENGTHEN_WIN when data is CopyEquipValue copy:
                Grow(EquipPromoteType.Strengthen, copy.GetEquipValue());
                break;
            case EquipEventType.OPEN_SUCCINCT_WIN when data is EquipValue piece && EquipGate.CanRefine(piece):
                Grow(EquipPromoteType.Succinct, piece);
                break;
            case EquipEventType.FRAG_COMPOSITE when data is CopyEquipFragmentValue stack:
                mModel.DoFragmentCombine(stack.etid);
                break;
            case EquipEventType.SHOW_DRESS_ITEM when data is CopyEquipDressValue dress:
                UIGoodsItemRenderer.ShowItem(dress.GetEquipDressValue());
                break;
        }
    }

    /// <summary>The popup about a piece has buttons that lead on.</summary>
    public void OnShowStrengthenWin(string type, object? data)
    {
        if (data is not EquipValue piece)
            return;
        if (type == "EquipStrengthen")
            Grow(EquipPromoteType.Strengthen, piece);
        else if (type == "EquipForce" && EquipGate.CanRefine(piece, "装备强化等级到达5级才能进行精炼"))
            Grow(EquipPromoteType.Succinct, piece);
    }

    public void OnShowSuccinct(object? data) => OnCell(EquipEventType.OPEN_SUCCINCT_WIN, data);

    void Grow(EquipPromoteType type, EquipValue piece) => EquipPromotePopup.Show(type, piece, null, OnGrown, 0);

    void OnGrown(string type, object? data)
    {
        if (type == "OnClickClose" && Object.Live() is not null)
            OnSucc(null);
    }

    /// <summary>Shows the piece as it has grown, and leads back to the line-up if the player came from there.</summary>
    public void OnSucc(object? obj)
    {
        if (obj is EquipValue piece)
            ShowGrown(piece);
        if (!mModel.isShowFromFormation)
            return;
        mModel.isShowFromFormation = false;
        ModuleGate.Open(ModuleName.Formation);
    }

    /// <summary>Pieces grow in popups above the list, and forging turns them into others. What is being sold counts for itself.</summary>
    void OnPiece(Change<EquipValue> change)
    {
        if (mSellItemWin.Object.Active)
            return;
        if (change.After is { } piece)
            ShowGrown(piece);
        else if (RowOf(change.Thing) is not null)
            // Its successor comes with the same answer.
            UIDelayCall.Begin(Object, 0, Refresh);
    }

    void ShowGrown(EquipValue piece)
    {
        if (RowOf(piece) is not { } row)
            return;
        row.copy(piece);
        mPage.item.UpdateItem(row);
    }

    CopyEquipValue? RowOf(EquipValue piece) => mPage.item.OfType<CopyEquipValue>().FirstOrDefault(copy => copy.etid == piece.etid);

    public override void OnClickExpand() => AskForRoom(ResourceType.EquipBid, Player.User.max_equip, "装备", "携带数量已达上限，无法继续购买", static () => ModelManager.GetModel<EquipModel>().DoExpansionBag(ResourceType.EquipBid));

    public override void OnClickSell()
    {
        // A list of its own: the bag's stays where the player has read.
        mSellItemWin.Data = new ListCollection(mPage.item);
        mSellItemWin.Object.Active = true;
        ModuleManager.CityBottom.Live()?.Active = false;
        mMenu.Active = false;
        ShowLists(false);
    }

    void OnSellingEnded()
    {
        ModuleManager.CityBottom.Live()?.Active = true;
        mMenu.Active = true;
        ShowLists(true);
        Refresh();
    }
}
