namespace Sixfold;

// When there is nothing to choose, the player can go where such things are had.
public sealed partial class StrengthenMaterialPopup
{
    void ShowJump()
    {
        mJumpTipsView.Active = mDataProvider.Count == 0;
        (mJumpTips.Text, mJump.Normal) = Type switch
        {
            EType.Treasure => ("可在夺宝中获得更多的宝物", "Formation/Formation:SnatchTreasure"),
            EType.Hero => ("可在商城中获得更多的武将", "Formation/Formation:shangcheng"),
            _ => ("可在赌石中获得五星结晶", "City/Navigation:TreasureStone"),
        };
    }

    /// <summary>This popup and the one below it close themselves when another module opens. Otherwise the player hears why not, and stays.</summary>
    public void OnClickJumpTips()
    {
        switch (Type)
        {
            case EType.Treasure:
                ModuleGate.Open(ModuleName.SnatchTreasure);
                break;
            case EType.Hero:
                ModelManager.GetModel<ShopModel>().ShowType = 0;
                ModuleGate.Open(ModuleName.Shop);
                break;
            default:
                ModelManager.GetModel<TreasureStoneModel>().OpenType = 1;
                ModuleGate.Open(ModuleName.TreasureStone);
                break;
        }
    }

    /// <summary>To the shop's second shelf. For templates that have a button for it.</summary>
    public void OnClickJumpTips2()
    {
        ModelManager.GetModel<ShopModel>().ShowType = 1;
        ModuleGate.Open(ModuleName.Shop);
    }
}
