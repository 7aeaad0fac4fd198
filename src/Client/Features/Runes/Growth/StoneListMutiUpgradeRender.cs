/*
 * Lists the free stones that the stone in Eater can consume, and turns a choice of food into marks
 * on the items. The star popup answers through OnChosen, which picks either by stars or up to the
 * next level. Both ways end in Select, which replaces the whole marking and hands the chosen
 * stones to the event handler. OnUpgrade sends no stones with its event, so the listener has to
 * remember them from the events before.
 */
namespace Sixfold;

/// <summary>What a stone can eat: free stones without washed lines.</summary>
[ForScripts]
[OnTemplate("Stone/StoneUpgradeRender", "Strength/StoneListMutiUpgradeRender")]
public sealed class StoneListMutiUpgradeRender : StoneList
{
    const int precious = 5;

    [Child("Bottom/Upgrade")] Button mUpgrade;

    UIStoneStarUpgradePopup? mStarUpgradeSelect;

    /// <summary>The stars that were chosen last.</summary>
    int[]? mCurSelect;

    /// <summary>The stone that is to grow.</summary>
    public StoneValue? Eater
    {
        private get;
        set
        {
            field = value;
            // Dims the button and no more. OnUpgrade tests the level again for itself.
            mUpgrade.IsDim = value is { level: >= StoneRules.TopLevel };
        }
    }

    protected override string Cell => "StoneItemMuriSelectRender";

    protected override void CommitData() => FillInPlace();

    protected override ListCollection Find()
    {
        mModel.SetStoneNoSelect();
        var stones = mModel.GetStoneByStar(null, true, true);
        if (stones.Contains(mData))
            stones.Remove(mData);
        return stones;
    }

    public void OnAutoSelect()
    {
        // Made at the first call and kept, so later calls open the same popup. If it could not be
        // made, the next call tries again.
        mStarUpgradeSelect ??= UIStoneStarUpgradePopup.Make(Object, OnChosen);
        mStarUpgradeSelect?.Open(mCurSelect);
    }

    void OnChosen(string type, object? data)
    {
        if (type == UIStoneStarUpgradePopup.Upgrade)
        {
            Select(UpToNextLevel());
            return;
        }

        // Kept so that the popup opens next time with the same stars ticked. The cast relies on
        // every answer other than Upgrade bringing an int[].
        mCurSelect = (int[])data!;
        // What has grown is left to the player.
        Select([.. Stones.OfType<StoneValue>().Where(stone => stone.level == 1 && mCurSelect.Contains(XmlModel.Get<XmlFushi>(stone.item_id)?.star ?? 0))]);
    }

    /// <summary>Untouched stones, the plainest first, until it is enough.</summary>
    List<StoneValue> UpToNextLevel()
    {
        List<StoneValue> food = [];
        // Without an eater, or without a step for it, the empty list goes on to Select and clears
        // all marks.
        if (Eater is null || StoneRules.Step(XmlModel.GetInstance(), Eater) is not { } step)
            return food;
        // With need_exp 100 and exp 30, 70 is missing. Stones worth 40 each bring that to 30 and
        // then to -10, so two are taken and the rest are passed over.
        var missing = step.need_exp - Eater.exp;
        foreach (var stone in Stones.OfType<StoneValue>().Reverse())
            if (stone.level == 1 && missing > 0)
            {
                food.Add(stone);
                missing -= StoneRules.Step(XmlModel.GetInstance(), stone)?.cost_exp ?? 0;
            }

        return food;
    }

    void Select(List<StoneValue> chosen)
    {
        var marked = chosen.ToHashSet();
        foreach (StoneValue stone in Stones)
        {
            // Written for every stone, chosen or not, so nothing of an earlier choice stays
            // marked.
            stone.isSelect = marked.Contains(stone);
            Stones.UpdateItem(stone);
        }

        eventHandler?.Invoke(StoneEventType.ON_SELECTED_BY_STAR, chosen);
    }

    public void OnUpgrade()
    {
        // A stone at the top level is refused first. Then a single marked stone of 5 stars or more
        // is enough to ask the player, while stones of 4 stars go without a question.
        if (Eater is { level: >= StoneRules.TopLevel })
            LabelAlert.Show("该符石已满级，无法进行强化");
        else if (Stones.OfType<StoneValue>().Any(static stone => stone.isSelect && XmlModel.Get<XmlFushi>(stone.item_id)?.star >= precious))
            Alert.Ask("你选择了高级符石作为经验，是否确定强化？", () => eventHandler?.Invoke(StoneEventType.ON_UPGRADE, null), "提示");
        else
            eventHandler?.Invoke(StoneEventType.ON_UPGRADE, null);
    }
}
