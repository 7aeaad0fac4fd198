/*
 * Leads a touched box through buying to opening. A touch sets mBoxVal and hands the kind to the
 * buying canvas, which answers with requests that OnWanted sorts. For paid openings the order is
 * boxes, keys, use: each step is skipped if nothing is missing, and otherwise the next waits for
 * the model's BUY_BOX_RESULT. mBoxBuy remembers which purchase is under way and mUseNum how many
 * to open. Copper boxes and free openings go to the model without any purchase.
 */
namespace Sixfold;

/// <summary>Three kinds of boxes, each opened with a touch. What is missing for the better ones is bought on the way: the boxes, then their keys.</summary>
[ForScripts]
[OnTemplate("BoxActivity/BoxActivityModule")]
public sealed class BoxActivityController : EventController
{
    const int one = 1;
    const int ten = 10;
    /// <summary>
    /// Shares mBoxBuy with the counts 1 and 10, so it must differ from both.
    /// </summary>
    const int keys = 0;
    const int nothing = -1;

    [Child] BoxActivityCanvas mCanvas;
    [Child("BoxActivityBuyCanvas")] BoxActivityBuyCanvas mBoxActivityCanvas;
    [Child("RewardPopup")] BoxActivityRewardPopup mBoxActivityRewardPopup;

    BoxActivityModel mModel;

    /// <summary>What is being bought: the boxes for one opening or for ten, or the keys to them.</summary>
    int mBoxBuy = nothing;

    /// <summary>How many are opened when all is there.</summary>
    int mUseNum;
    /// <summary>
    /// The kind touched last; purchases and the showing of gains go by it.
    /// </summary>
    BoxActivityItemValue? mBoxVal;

    protected override void Hear()
    {
        mModel = ModelManager.GetModel<BoxActivityModel>();
        mPage.About = "点一下箱子就打开。金箱和银箱缺什么，当场按标价买齐。\n每种箱子隔几天还能免费开一次。";
        mCanvas.onTrigger = (_, kind) => OnBox((BoxActivityItemValue)kind!);
        mBoxActivityCanvas.onTrigger = (type, request) => OnWanted(type, (ASObject)request!);
        // Once the gains are closed, the offer of more goes too, and a new list brings fresh
        // counts and free times.
        mBoxActivityRewardPopup.onTrigger = (_, _) =>
        {
            mBoxActivityRewardPopup.Object.Active = false;
            mBoxActivityCanvas.OnClickClose();
            Ask();
        };
        this.Observe(mModel, BoxActivityEventType.GET_BOXKEYLIST_RESULT, boxes => Show((BoxActivityVO)boxes!));
        this.Observe(mModel, BoxActivityEventType.BUY_BOX_RESULT, _ => OnBought());
        // A refused purchase or opening ends the chain; the buttons are hidden.
        this.Observe(mModel, BoxActivityEventType.BUY_BOX_RESULT_FALSE, _ => mBoxActivityCanvas.OnClickClose());
        this.Observe(mModel, BoxActivityEventType.USE_BOX_RESULT, gains => OnOpened((List<ResourceValue>)gains!));
    }

    protected override void Ask() => mModel.DoGetBoxKeyListRequest();

    void Show(BoxActivityVO boxes)
    {
        mPage.Begin(0, text: (boxes.dis.Length > 0 ? $"[ffff00]限时{boxes.dis}折[-] " : "") + (boxes.time_str.Length > 0 ? $"限时折扣时间: {boxes.time_str}" : ""));
        mCanvas.Data = boxes;
    }

    void OnBox(BoxActivityItemValue kind)
    {
        // Set before the canvas gets the kind, because BuyBoxes returns without it.
        mBoxVal = kind;
        if (kind.ctid == BoxActivityItemValue.Copper)
        {
            OpenCopper(kind);
            return;
        }

        // Tells the canvas to open one right away; it puts this back to 0, so later data only
        // shows prices.
        kind.buyType = 1;
        mBoxActivityCanvas.Object.Active = true;
        mBoxActivityCanvas.Data = kind;
    }

    /// <summary>Neither boxes nor keys of this kind are sold here.</summary>
    void OpenCopper(BoxActivityItemValue kind)
    {
        var player = ModelManager.GetModel<GlobalModel>();
        // A free opening goes first and names the kind; otherwise one box from the bag is used, by
        // its etid.
        if (kind.ctime == 0)
            mModel.DoUseDirect(new ASObject { ["type"] = 1, ["is_free"] = kind.ctid });
        else if (player.GetDirectByID(kind.Box) is { } boxes)
            mModel.DoUseDirect(new ASObject { ["type"] = 1, ["etid"] = boxes.etid, ["num"] = one });
        else
            LabelAlert.Show($"需要1个{XmlModel.Get<XmlItemDirect>(kind.Box)?.name}" + (player.GetDirectCountByID(kind.Key) > 0 ? "" : $"与{XmlModel.Get<XmlItemDirect>(kind.Key)?.name}"));
    }

    void OnWanted(string type, ASObject request)
    {
        switch (type)
        {
            case BoxActivityEventType.BUY_BOX:
                BuyBoxes(one, request);
                break;
            case BoxActivityEventType.BUY_BOX_TEN:
                BuyBoxes(ten, request);
                break;
            case BoxActivityEventType.BUY_KEY:
                // No key is missing, so the boxes can be opened at once; else OnBought does it
                // after the purchase.
                if (!Buy(keys, request))
                    mBoxActivityCanvas.OnUseBox(mUseNum);
                break;
            default:
                mModel.DoUseDirect(request);
                break;
        }
    }

    /// <summary>
    /// Checks level, then gold, then buys. With no box missing it goes straight on to the keys.
    /// </summary>
    void BuyBoxes(int count, ASObject request)
    {
        if (mBoxVal is not { } kind)
            return;
        mUseNum = count;
        if (kind.LevelFor(count) is var level && level > GlobalModel.GetUser().level)
            LabelAlert.Show(ButtonState.OpensAt(level));
        // Nobody pays for boxes without the keys to them.
        else if (GlobalModel.GetUser().gold < kind.Price(count))
            News.Tell(new Shortage(MajorType.Gold));
        else if (!Buy(count, request))
            BuyKeys();
    }

    /// <summary>
    /// Asks the canvas for the request, which comes back through OnWanted as BUY_KEY with the
    /// number that is missing.
    /// </summary>
    void BuyKeys()
    {
        if (mUseNum == ten)
            mBoxActivityCanvas.OnClickTenKey();
        else
            mBoxActivityCanvas.OnClickOneKey();
    }

    /// <returns>Whether anything is missing.</returns>
    bool Buy(int what, ASObject request)
    {
        // For ten openings with 4 boxes in the bag the request says 6 and is sent; with 10 or more
        // it says 0, and the caller goes on.
        if (Convert.ToInt64(request["num"]) < 1)
            return false;
        mBoxBuy = what;
        mModel.DoBuy(request);
        return true;
    }

    void OnBought()
    {
        // Cleared before BuyKeys, which may set it to keys again; clearing it afterwards would
        // lose that, and the opening would not follow.
        var bought = mBoxBuy;
        mBoxBuy = nothing;
        if (bought == keys)
            mBoxActivityCanvas.OnUseBox(mUseNum);
        else if (bought != nothing)
            BuyKeys();
    }

    void OnOpened(List<ResourceValue> gains)
    {
        // Copper, or no touched box at all, gets the common popup, with no offer of further
        // openings.
        if (mBoxVal is not { ctid: not BoxActivityItemValue.Copper } kind)
        {
            RewardPopup.Show(gains, _ => Ask());
            return;
        }

        // Each opening is heard and seen to come.
        mBoxActivityRewardPopup.Object.Active = false;
        // Switched off and on again, so that a popup still open from the last opening starts
        // afresh.
        mBoxActivityRewardPopup.Object.Active = true;
        mBoxActivityRewardPopup.Data = gains;
        // This was the free one. Below 0 the held kind no longer counts as free, so the next
        // opening is paid for, and the list is asked for again.
        if (kind.ctime == 0)
        {
            kind.ctime = -1;
            Ask();
        }

        mBoxActivityCanvas.OnCreateBtnPnl(kind);
    }
}
