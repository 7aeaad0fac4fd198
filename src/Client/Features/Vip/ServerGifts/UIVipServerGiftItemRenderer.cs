namespace Sixfold;

/// <summary>A <see cref="VipShareServerListValue"/>. What is in a box its owner learns by tapping it.</summary>
[ForScripts]
[OnTemplate("VipServerGift/VipServerGiftItemRenderer")]
public sealed class UIVipServerGiftItemRenderer : Cell<VipShareServerListValue>
{
    [Child("Title")] Label mTitle;
    [Child("Desc")] Label mAbout;
    [Child("Boxes")] SceneObject mBoxes;

    protected override void OnStart()
    {
        foreach (var (index, box) in mBoxes.GetBelow<RewardBox>(true).Index())
            box.Object.Get<Button>()!.Clicked.Add(() => Open(index));
        base.OnStart();
    }

    protected override void Show(VipShareServerListValue tier)
    {
        if (tier.Row is not { } row)
            return;
        var colour = tier.cur_num >= row.People ? "[00ff00]" : CostText.Red;
        var rank = UserText.Vip(row.Level);
        mTitle.Text = $"{rank} 福利";
        mAbout.Text = tier.IsOnce
            ? $"{rank} 玩家达标数 [ffff00]{row.People}人[-] (当前{colour}{tier.cur_num}人[-])全服玩家可领取奖励（点击宝箱）"
            : $"{rank} 玩家每增加 [ffff00]1人[-] (当前{colour}{tier.cur_num}人[-])即可不断领奖（点击宝箱）";
        foreach (var (index, box) in mBoxes.GetBelow<RewardBox>(true).Index())
        {
            var least = index < tier.list.Count ? row.get_limit[index] : 0;
            box.Object.Active = least > 0;
            if (least > 0)
                box.Show(StateOf(tier, row, index), TextOf(tier, index, least));
        }
    }

    /// <summary>0 is not reached yet, 1 can be opened, 2 has been.</summary>
    static int StateOf(VipShareServerListValue tier, VipTier row, int index)
    {
        var state = tier.list[index][1];
        if (tier.IsOnce)
            return state;
        return GlobalModel.GetUser().vip_lv < row.get_limit[index] ? 0 : state > 0 ? 1 : 2;
    }

    static string TextOf(VipShareServerListValue tier, int index, int least)
    {
        var (state, rank) = (tier.list[index][1], $"{UserText.Vip(least)}可领取");
        if (tier.IsOnce)
            return (state == 0 ? "条件未达成" : "条件满足") + "\n" + (state == 2 ? ButtonState.Claimed : rank);
        return $"[ffff00]剩余: {(GlobalModel.GetUser().vip_lv < least ? "???" : $"{state}")}[-]\n{rank}";
    }

    void Open(int index)
    {
        if (Record is not { Row: { } row } tier)
            return;
        var canOpen = StateOf(tier, row, index) == 1;
        void Claim(object? rewards) => ModelManager.GetModel<VipServerGiftModel>().DoGetVipServerGiftReward(tier.activity_id, tier.sid, tier.list[index][0]);
        RewardPreviewPopup.Show(ResourceValue.ParseAll(row.reward[index]), "奖励预览", handler: canOpen ? Claim : null, btnColor: canOpen ? 1 : 0);
    }
}
