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
        else if (type == "EquipForce" && EquipGate.CanRefine(piece))
            Grow(EquipPromoteType.Succinct, piece);
    }

    public void OnShowSuccinct(object? data) => OnCell(EquipEventType.OPEN_SUCCINCT_WIN, data);

    void Grow(EquipPromoteType type, EquipValue piece) => EquipPromotePopup.Show(type, piece, null, OnGrown, 0);

    /// <summary>Pieces may have grown there.</summary>
    void OnGrown(string type, object? data)
    {
        if (type == "OnClickClose" && Object.Live() is not null)
            OnSucc(null);
    }

    /// <summary>Shows every piece as it is now, and leads back to the line-up if the player came from there.</summary>
    public void OnSucc(object? obj)
    {
        foreach (var copy in mPage.item.OfType<CopyEquipValue>())
        {
            copy.copy(Player.GetEquipByTID(copy.etid));
            mPage.item.UpdateItem(copy);
        }

        if (!mModel.isShowFromFormation)
            return;
        mModel.isShowFromFormation = false;
        ModuleGate.Open(ModuleName.Formation);
    }

    void OnShowExpansionBtn()
    {
        var user = GlobalModel.GetUser();
        mExpansionBtn.Object.Active = mTabEquip is { IsOn: true } ? user.max_equip < user.max_equip_expand
            : mTabFashion is { IsOn: true } && user.max_dress < user.max_dress_expand;
    }

    void OnExpansion()
    {
        AudioManager.PlayButtonSound();
        if (OpenBag() is not var (tab, bid, room) || XmlModel.Get<XmlBagAdd>(bid) is not { } row)
            return;
        if (room >= row.max)
        {
            LabelAlert.Show("携带数量已达上限，无法继续购买");
            return;
        }

        if (Array.Find(row.expand, step => step?.Split(',')[0] == $"{room + row.each}")?.Split(',') is not [_, var price, ..])
            return;
        var caption = tab.Object.Find<Label>("LabelSelect")?.Text;
        Alert.Ask($"购买{row.each}个{caption}背包携带数量\n需要花费{price}元宝", () => mModel.DoExpansionBag(bid));
    }

    void OnBuyBagSucc(object? data)
    {
        if (OpenBag() is var (_, _, room))
            ShowCount(room);
        OnShowExpansionBtn();
    }

    (Toggle Tab, int Bid, int Room)? OpenBag()
    {
        var user = GlobalModel.GetUser();
        if (mTabEquip is { IsOn: true })
            return (mTabEquip, ResourceType.EquipBid, user.max_equip);
        if (mTabEquipChip is { IsOn: true })
            return (mTabEquipChip, ResourceType.EquipFragmentBid, user.max_equip_fragment);
        return mTabFashion is { IsOn: true } ? (mTabFashion, ResourceType.DressBid, user.max_dress) : null;
    }

    void OnSell()
    {
        AudioManager.PlayButtonSound();
        mSellItemWin.Data = mPage.item;
        mSellItemWin.Object.Active = true;
        ShowBag(false);
    }

    void OnCloseSellWin(object? data)
    {
        ShowBag(true);
        ShowCount(mPage.max);
    }

    void ShowBag(bool isShown)
    {
        ModuleManager.CityBottom.Live()?.Active = isShown;
        mMenu.Active = isShown;
        mPanel.Object.Active = isShown;
        mPlaidNumPanel.Object.Active = isShown && mBagFlag == ResourceType.EquipBid;
    }
}
