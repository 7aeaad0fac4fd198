/*
 * Lets the player choose how many steps of refining to gain and works out the stones for them.
 * CommitData loads the stones and the table of steps, then Aim limits the choice, lowers it until
 * Reaches succeeds and writes the result. OnConfirm hands the stones to the handler given to Show;
 * nothing is sent from here.
 */
namespace Sixfold;

/// <summary>Refines by several steps at once, as far as the stones reach.</summary>
[ForScripts]
[OnTemplate("Equip/EquipSuccinctQuickPopup")]
public sealed class EquipSuccinctQuickPopup : SinglePopup<EquipSuccinctQuickPopup>
{
    [Child("Item/GoodsItemRenderer")] UIGoodsItemRenderer mItem;
    [Child("Item/Name")] Label mLblName;
    [Child("Item/Level")] Label mLblLevel;
    [Child("Item/Exp")] Label mLblExp;
    [Child("Center/Input/Label")] Label mLblNum;
    [Child("Bottom/GridMaterial")] Grid mGridMaterial;

    List<EquipSuccinctQuickMaterialItemValue> mStones = [];
    EquipValue mData = new();
    TypeEventHandler? mHandler;
    int[] mSteps = [];

    /// <summary>Steps to gain.</summary>
    int mNum = 1;

    public static void Show(EquipValue data, TypeEventHandler? handler, SceneObject? parent)
    {
        if (OpenOne(parent) is not { } popup)
            return;
        (popup.mData, popup.mHandler) = (data, handler);
        popup.InvalidNow();
    }

    protected override bool IsModal => false;

    protected override void CommitData()
    {
        mStones = [.. RefineStones.Ids.Select(static id => new EquipSuccinctQuickMaterialItemValue { item_id = id, num = RefineStones.Owned(id) })];
        mItem.Data = mData;
        if (XmlModel.Get<XmlItemArm>(mData.item_id) is { } row)
            mLblName.WriteName(row.name, row.quality);
        mSteps = RefineStones.Steps(XmlModel.Get<XmlItemArm>(mData.item_id));
        Aim(mNum);
    }

    public void OnMore() => Step(1);

    public void OnMuchMore() => Step(10);

    public void OnLess() => Step(-1);

    public void OnMuchLess() => Step(-10);

    void Step(int by) => Aim(mNum + by);

    /// <summary>With too few stones, as many steps as they reach.</summary>
    void Aim(int steps)
    {
        // Never beyond the last step: with 10 steps in the table and refine 8, asking for 5 gives
        // 2.
        var wanted = Math.Clamp(steps, 0, Math.Max(0, mSteps.Length - mData.refine));
        mNum = wanted;
        while (mNum > 0 && !Reaches())
            mNum--;
        if (mNum < wanted)
            LabelAlert.Show("材料不足");
        // Reaches also fills each stone's need. When the loop ends at 0 it has not run for that
        // number, and the needs of the last failed try would stay.
        Reaches();
        var target = mData.refine + mNum;
        mLblLevel.Text = $"精炼等级: {mData.refine}->{(mNum > 0 ? ColorConfig.GreenString : ColorConfig.WhiteString)}{target}";
        mLblExp.Text = $"所需经验: {Missing}";
        mLblNum.Text = $"{mNum}";
        foreach (var (cell, stone) in mGridMaterial.Object.Children.Select(static child => child.Get<UIEquipSuccinctQuickMaterialItemRenderer>()!).Zip(mStones))
            cell.Data = stone;
    }

    /// <summary>
    /// Experience already gathered counts towards the first step: with 100 and 200 ahead and 30
    /// gathered, two steps lack 270.
    /// </summary>
    long Missing => mNum > 0 ? mSteps.Skip(mData.refine).Take(mNum).Sum() - mData.refine_exp : 0;

    /// <summary>Takes the plainest stones first.</summary>
    bool Reaches()
    {
        var left = Missing;
        foreach (var stone in mStones)
        {
            // What one kind can't cover is left to the next: 50 lacking and 3 stones of 10 leave
            // 20.
            stone.need = Math.Min(stone.num, RefineStones.Needed(stone.item_id, left));
            left -= stone.need * RefineStones.Experience(stone.item_id);
        }

        return left <= 0;
    }

    public void OnConfirm()
    {
        // Written as "id:count" joined by "|", without the stones that aren't needed.
        var (handler, stones) = (mHandler, string.Join('|', mStones.Where(static stone => stone.need > 0).Select(static stone => $"{stone.item_id}:{stone.need}")));
        Close();
        handler?.Invoke("OnClickConfirm", stones);
    }
}
