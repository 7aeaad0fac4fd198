/*
 * Asks whether to reset a place's tries for gold or one token, and hands the answer to the
 * caller's callback. Show creates the popup, registers it with PopupManager and then sets handler
 * and data; both buttons go through Close with YES or NO.
 */
namespace Sixfold;

/// <summary>Offers to have a place's fights of today back.</summary>
[ForScripts]
[OnTemplate("Dungeon/DungeonGoldBuyFightNum")]
public sealed class DungeonGoldBuyFightNum : UIAutoCommitBehaviour
{
    public const int YES = 1;
    public const int NO = 2;

    [Child("DescBackground/PayGoldDescLabel")] Label payGoldDescLabel;
    [Child("DescBackground/GoldIcon/Label")] Label goldLabel;

    CloseEventHandler? mCloseHandler;
    DungeonGoldBuyFightData? mData;

    public CloseEventHandler? CloseHandler
    {
        set => mCloseHandler = value;
    }

    public DungeonGoldBuyFightData? vipBuyData
    {
        set
        {
            mData = value;
            InvalidNow();
        }
    }

    /// <summary>
    /// Gives null, and never calls the handler, if the template can't be loaded. Of the flags only
    /// NONMODAL is looked at; the buttons stay the same whatever else is passed.
    /// </summary>
    public static DungeonGoldBuyFightNum? Show(DungeonGoldBuyFightData? data, uint flags, SceneObject? parent, CloseEventHandler? closeHandler)
    {
        if (AssetManager.Instace.LoadAtModule("DungeonGoldBuyFightNum", ModuleName.Dungeon)?.Make().Get<DungeonGoldBuyFightNum>() is not { } popup)
            return null;
        PopupManager.AddPopup(popup.Object, (flags & Alert.NONMODAL) == 0, true, parent);
        popup.CloseHandler = closeHandler;
        popup.vipBuyData = data;
        return popup;
    }

    public void Close(int detail)
    {
        // The handler hears the answer while the popup still stands; removal comes after it
        // returns.
        mCloseHandler?.Invoke(detail);
        PopupManager.RemovePopup(Object);
    }

    protected override void CommitData()
    {
        if (mData is null)
            return;
        payGoldDescLabel.Text = $"是否花费[ffff00]{mData.gold}元宝[ffffff]或消耗[ffff00]1个强攻牌(当前拥有:{mData.num})[ffffff]可将该关卡挑战次数重置。";
        goldLabel.Text = $"{mData.gold}";
    }

    public void OnComfirm() => Close(YES);

    public void OnCancel() => Close(NO);
}
