/*
 * Previews a banner part by part and hands it to the model once the player agrees. CommitData puts
 * the present banner in both renderers, shows the price and lists the parts of the tab that is on.
 * A chosen part goes through Choose, which marks it and alters only the new banner. OnConfirm then
 * compares that banner with the model's present one.
 */
namespace Sixfold;

/// <summary>Where a new banner is put together, beside the present one.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyPatternDesignWin")]
public sealed class ArmyPatternDesignWin : GuildWindow
{
    [Child("Now/Banner")] UIPatternItemRenderer mNowPatternItemRenderer;
    [Child("New/Banner")] UIPatternItemRenderer mNewPatternItemRenderer;
    [Child("Tabs")] SceneObject mTabs;
    [Child("ScrollView/ListContent")] UIListLayoutTiled mList;
    [Child("Price")] PriceTag mPrice;

    bool mIsReset;

    static bool IsInCharge => User.family_place is 1 or 2;

    List<Toggle> Tabs => mTabs.GetBelow<Toggle>(true);

    protected override void OnStart()
    {
        mList.EventHandler = (_, chosen) => Choose((ArmyPatternPartItemValue)chosen!);
        AskWhenLost(Model.DoGetArmyPatternInit);
        base.OnStart();
    }

    public override void Leave()
    {
        resetToggle();
        base.Leave();
    }

    /// <summary>Each opening begins with the cloth.</summary>
    public void resetToggle() => Tabs[0].SetSilently(true);

    protected override void CommitData()
    {
        var value = Model.ArmyPatternInitValue();
        if (mData is null)
            return;
        // OnReset only sets the flag and asks again, so the notice waits here until data has come.
        if (mIsReset)
            LabelAlert.Show("重置成功");
        mIsReset = false;
        ShowParts();
        mPrice.isClosed = !IsInCharge;
        mPrice.Show(value.spend_list);
        mNowPatternItemRenderer.Data = mNewPatternItemRenderer.Data = value.pattern;
    }

    public void OnTab(Toggle tab)
    {
        if (tab.IsOn && mIsStart)
            ShowParts();
    }

    /// <summary>
    /// Part ids count from 1 and tabs from 0: the third tab has index 2 and asks for part 3. With
    /// no tab on, FindIndex gives -1 and part 0 is asked for.
    /// </summary>
    void ShowParts() => mList.DataProvider = Model.PartsOf(Tabs.FindIndex(static tab => tab.IsOn) + 1);

    void Choose(ArmyPatternPartItemValue chosen)
    {
        var parts = Model.PartsOf(chosen.pattern.part_id);
        // Copied to a list first, so that UpdateItem doesn't work on a collection that is still
        // being enumerated.
        foreach (var entry in parts.Cast<ArmyPatternPartItemValue>().ToList())
        {
            entry.isSelected = entry.pattern.id == chosen.pattern.id;
            parts.UpdateItem(entry);
        }

        mNewPatternItemRenderer.SetPatternId(chosen.pattern.part_id, chosen.pattern.id);
    }

    public void OnConfirm()
    {
        if (!IsInCharge)
            LabelAlert.Show("只有团长或副团长可以更换社徽");
        else if (mNewPatternItemRenderer.Data is string banner && banner != Model.ArmyPatternInitValue().pattern)
            Alert.Ask("确定对社徽进行更改?", () => Model.DoArmyPatternBuild(banner));
        else
            LabelAlert.Show("请先选择新的社徽内容");
    }

    public void OnReset()
    {
        mIsReset = true;
        Model.DoGetArmyPatternInit();
    }
}
