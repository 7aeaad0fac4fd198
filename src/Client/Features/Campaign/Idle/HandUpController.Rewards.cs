/*
 * Brings the player the extra rewards of the home screen. StartRewards listens for the model's
 * answers, while the click methods open popups whose callbacks send the requests, so a reward is
 * shown when its answer arrives and not at the click. ShowBox is called by ShowList with the
 * current list and leaves its result in mProgressBar.Value, which OnClickBox reads to tell whether
 * the box is full. Report runs at the start and after a login, and its popup leads through GoOn to
 * the offers.
 */
namespace Sixfold;

/// <summary>What the road brings besides: boxes, sweeps, hours at once, and the report of one's absence.</summary>
public sealed partial class HandUpController
{
    internal const int SweepLevel = 42;
    const int stagesOfBox = 5;
    const int depth = 95;
    const string confirm = "确定";

    /// <summary>From this level on there is a show worth going to.</summary>
    const int showLevel = 19;

    [Child("Foreground/Center/Progress")] Bar mProgressBar;
    [Child("Foreground/Center/Progress/Label")] Label mLblProgressBar;
    [Child("Foreground/Center/Box")] Sprite mBtnBox;
    [Child("Foreground/Center/Box/Light")] SceneObject mBoxLight;

    /// <summary>Each thing of a report once; none when it names nothing.</summary>
    public static List<ResourceValue>? GetOutLineRewardList(HandUpLeaveValue report) =>
        string.IsNullOrEmpty(report.reward) ? null : ResourceValue.Merge(ResourceValue.ParseAll(report.reward));

    /// <summary>
    /// OnStart calls it once. The handlers cast the event's data unchecked, so whoever sends one of
    /// these events must pass the matching value type.
    /// </summary>
    void StartRewards()
    {
        this.Observe(mHandUpModel, HandUpEventType.HAND_UP_GET_REWARD_COMPLETE, data =>
        {
            RewardPopup.Show(((HandUpGetRewardValue)data!).rewardinfo);
            // The claimed box moves the start of the next count, so the list is asked for again
            // and its answer redraws the progress through ShowList.
            mHandUpModel.DoHandUpBattleList();
        });
        this.Observe(mHandUpModel, HandUpEventType.HAND_UP_QUICK_BATTLE_COMPLETE, data => RewardPopup.Show(((HandUpQuickBattleValue)data!).rewardinfo, static _ => LevelTours.CelebrateMissed(), "扫荡奖励"));
        // The numbers in this text are fixed and follow the rates that Report uses: 7200 seconds
        // make 120 events at one in 60, and 12 special ones at one in 600.
        this.Observe(mHandUpModel, HandUpEventType.HAND_UP_TIME_JUMP_COMPLETE, data => HangUpFastRewardPopup.Show(((HandUpTimeJumpValue)data!).rewardVO, static _ => LevelTours.CelebrateMissed(),
            $"您加速挂机了 [00ff00]2小时[-] \n在 [00ff00]第{mHandUpModel.GetCurStarCount()}关[-] 完成 [00ff00]120[-] 次事件，其中 [00ff00]12[-] 次为特殊事件", "快速挂机报告", depth, 0, confirm));
    }

    void ShowBox(HandUpBattleListValue list)
    {
        // Counts both ends: with hgbox 5 and gid 7 above FirstStage it gives 7 - 5 + 1 = 3, so
        // "3/5" and a bar at 0.6. An hgbox below FirstStage, such as 0, counts from FirstStage
        // instead. Further wins stay at 5.
        var beaten = Math.Min(list.gid - Math.Max(list.hgbox, HandUpModel.FirstStage) + 1, stagesOfBox);
        var isFull = beaten == stagesOfBox;
        mLblProgressBar.Text = $"{beaten}/{stagesOfBox}";
        mProgressBar.Value = (float)beaten / stagesOfBox;
        mBtnBox.Picture = isFull ? "gold_normal1" : "gold_normal0";
        mBoxLight.Active = isFull;
    }

    public void OnClickBox()
    {
        AudioManager.GetInstance().PlaySound("icon_button");
        if (mHandUpModel.HandUpBattleListValue is { } list)
            HandUpBoxRewardPopup.Show(list.hgbox, mProgressBar.Value >= 1, (_, _) => ClaimBox(list.hgbox));
    }

    void ClaimBox(int last)
    {
        // The gifts form a chain: 0 means none was taken yet and begins with the table's first
        // row, otherwise the last one names its successor. A missing row gives null, which ends in
        // the notice just as a next_gift of 0 does.
        var next = last == 0 ? XmlModel.GetAll<XmlGuajiGift>().FirstOrDefault()?.id : XmlModel.Get<XmlGuajiGift>(last)?.next_gift;
        if (next is > 0 and var box)
            mHandUpModel.DoHandUpGetReward(box);
        else
            LabelAlert.Show("已领取所有关卡奖励");
    }

    public void OnClickMopup()
    {
        AudioManager.GetInstance().PlaySound("icon_button");
        // SweepLevel itself is enough. The popup's callback must hand over a boxed int, the number
        // of sweeps asked for.
        if (User.level < SweepLevel)
            LabelAlert.Show($"扫荡需要人物{SweepLevel}级开放");
        else
            HandUpMopupPopup.Show((_, num) => mHandUpModel.DoHandUpQuickBattle((int)num!));
    }

    public void OnClickTimeJump()
    {
        AudioManager.GetInstance().PlaySound("icon_button");
        if (mHandUpModel.HandUpBattleListValue is { } list)
            HandUpFastHandUpPopup.Show(list, (_, _) => mHandUpModel.DoHandUpTimeJump());
    }

    /// <summary>Tells once what was earned while the player was away, and goes on with the list.</summary>
    void Report()
    {
        // The counters are written with or without a report. With one, the celebrations wait for
        // the popup's callback; without one they come at once and no offers follow. Unless
        // is_newer is 1, neither happens, but the list is still asked for.
        var report = mHandUpModel.TakeReport();
        ShowGains();
        if (report is not null && User.is_newer == 1)
            HangUpFastRewardPopup.Show(GetOutLineRewardList(report), _ => GoOn(),
                $"您离线挂机了[00ff00] {TimeHelper.GetStringToChineseNoSecond(report.mtime)} [-]\n在 [00ff00]第{report.gid - HandUpModel.FirstStage}关[-] 完成 [00ff00]{report.mtime / 60}[-] 次事件，其中 [00ff00]{report.mtime / 600}[-] 次为特殊事件",
                "离线挂机报告", depth, 0, confirm);
        else if (User.is_newer == 1)
            LevelTours.CelebrateMissed();
        mHandUpModel.DoHandUpBattleList();
    }

    /// <summary>Levels that came meanwhile are celebrated, and their tours come before any offer.</summary>
    void GoOn() => LevelTours.CelebrateMissed(() =>
    {
        // Tours that are due take precedence, and the offers are then left out on this occasion.
        if (!ModelManager.GetModel<LevelTours>().AreDue)
            ShowOffers();
    });

    public void ShowOffers()
    {
        if (!Config.IsShowVip)
            return;
        // A running offer hides the hero show. The comparison is strict, so level 20 is the first
        // that can be sent there.
        if (FirstOffer is { } offer)
            VipLimitPopup.Show(offer);
        else if (User.level > showLevel && ModuleGate.Stands(ModuleName.HeroShowActivity))
            Go(ModuleName.HeroShowActivity);
    }
}
