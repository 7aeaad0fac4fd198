/*
 * Washes the line of a stone that Index names, in the way chosen by the toggles, or resets it. The
 * buttons only send requests, and the answers arrive as events observed in OnStart, which draw the
 * page again. Whenever CommitData finds a result still waiting, it opens StoneWash1ReplacePopup
 * over this page. Once that is decided, ShowAnew removes the popup and draws the line as it now
 * stands.
 */
namespace Sixfold;

/// <summary>Washes one line of a stone, in one of six ways, or empties it.</summary>
[ForScripts]
[OnTemplate("Stone/StoneWashReplacePopup")]
public sealed class StoneWashReplacePopup : UIScriptBehaviour
{
    const int toGain = 10;

    [Child("Background/WashBtn")] Button mWashBtn;
    [Child("Background/WashBtn/Cost")] StoneCost mCost;
    [Children("Background/Wash")] Toggle[] mTipSelect = [];
    [Child("Background/TipLabel")] Label mTipLabel;
    [Child("Background/Attr1")] StoneLineView mLine;
    [Child("Background/BoardNum/Label")] Label mMineBoardNum;
    [Child("Background/GoldNum/Label")] Label mMineGoldNum;
    [Child("Background/SilverNum/Label")] Label mMineSilverNum;

    readonly StoneModel mModel = ModelManager.GetModel<StoneModel>();
    StoneWash1ReplacePopup? mWash1Popup;

    /// <summary>
    /// Used both as the id of a way and, less 1, as the place of its toggle, so the ways have to be
    /// numbered from 1 in the order of the toggles.
    /// </summary>
    int mCurWashType = 1;

    /// <summary>The way to wash that it begins with. To be set before it starts.</summary>
    public int WashType
    {
        set => mCurWashType = value;
    }

    /// <summary>The line, 1 to 4.</summary>
    public int Index { get; set; }

    StoneValue? Stone => mData as StoneValue;

    /// <summary>
    /// Null without a stone, without washed lines, or when this line has none yet.
    /// </summary>
    StoneAddWashValue? Kept => Stone?.stone_add_data?.ElementAtOrDefault(Index - 1);

    XmlFushiWish? Way => XmlModel.Get<XmlFushiWish>(mCurWashType);

    protected override void OnStart()
    {
        // Set silently and before the handlers are attached, so that the first way is not taken
        // for a choice of the player.
        mTipSelect[mCurWashType - 1].SetSilently(true);
        // Pairs each toggle with the entry at the same place. Whatever is left over on either side
        // gets no text and no handler.
        foreach (var (tab, way) in mTipSelect.Zip(XmlModel.GetAll<XmlFushiWish>()))
        {
            tab.Text = way.type;
            tab.Changed.Add(_ => Choose(tab, way));
        }

        // Drawing anew is enough here, because CommitData finds the new result and opens the popup
        // for it.
        this.Observe(mModel, StoneEventType.WASH_STONE_SUCCESS, _ => InvalidNow());
        this.Observe(mModel, StoneEventType.REPLACE_STONE_WASH_SUCCESS, OnDecided);
        this.Observe(mModel, StoneEventType.RETSET_STONE_PROPERY_SUCCESS, _ => InvalidNow());
        this.Observe(mModel, StoneEventType.GET_STONE_DB_SUCCESS, _ => ShowLuck());
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ => ShowRiches());
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_DIRECT, _ => ShowRiches());
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ => ShowAnew());
        this.KeepAsking(mModel.DoGetStoneBd);
        base.OnStart();
        ShowWay();
    }

    protected override void CommitData()
    {
        if (Stone is not { } stone)
            return;
        if (Kept is null || !mLine.Show(stone, Kept, "[00ff00]"))
            mLine.Show("空属性");
        ShowRiches();
        ShowLuck();
        // A result left from an earlier wash is shown at once, as it has to be decided before the
        // line can be washed again.
        if (StoneRules.ResultOf(stone, Index) is not null)
            ShowResult();
    }

    public void OnClose() => PopupManager.RemovePopup(Object);

    void ShowRiches()
    {
        var user = GlobalModel.GetUser();
        mMineGoldNum.Text = StringHelper.FormatNumber(user.gold);
        mMineSilverNum.Text = StringHelper.FormatNumber(user.silver);
        mMineBoardNum.Text = $"{ModelManager.GetModel<GlobalModel>().GetDirectCountByID(StoneRules.Paper)}";
    }

    void Choose(Toggle tab, XmlFushiWish way)
    {
        // Leaves out the toggle that goes off, and the way that is already chosen.
        if (!tab.IsOn || way.id == mCurWashType)
            return;
        if (GlobalModel.GetUser().vip_lv < way.vip_limit)
        {
            LabelAlert.Show($"需要VIP等级达到 {way.vip_limit} 级");
            // mCurWashType still holds the old way here. Turning its toggle back on calls Choose
            // again, which ends at the first test, so the refused way changes nothing.
            mTipSelect[mCurWashType - 1].IsOn = true;
            return;
        }

        mCurWashType = way.id;
        ShowWay();
    }

    void ShowWay()
    {
        mWashBtn.Text = Way?.type ?? "";
        mCost.Show(Way);
        ShowLuck();
    }

    /// <summary>How long until a wash surely gains.</summary>
    void ShowLuck()
    {
        // help_type counts from 1 into the counters. With a counter of 7 and a time of 5, the
        // label says 5 * (10 - 7) = 15 more washes, and from 10 on it promises the gain. Without a
        // counter the label stays as it is.
        if (Way is { } way && mModel.StoneWashBD?.ElementAtOrDefault(way.help_type - 1) is { } count)
            mTipLabel.Text = count >= toGain ? "本次洗练必然增加属性" : $"再洗练{way.time * (toGain - count)}次后，必然增加属性";
    }

    public void OnWash()
    {
        if (Stone is not { } stone || Way is not { } way)
            return;
        // No new wash is sent while a result waits. The player gets that result to decide on
        // instead.
        if (StoneRules.ResultOf(stone, Index) is not null)
        {
            ShowResult();
            return;
        }

        // A line that has reached its maximum, such as 120 of 120, is not washed. If the model
        // does not give exactly two bounds, this test is passed over.
        if (Kept is { } kept && mModel.GetStoneProperyMaxByType(stone, kept.type) is [_, var most] && StoneText.ValueOf(kept) >= most)
        {
            LabelAlert.Show("当前洗练属性已满，不需要再洗练");
            return;
        }

        AudioManager.GetInstance().PlaySound("xilian");
        mModel.DoWashStone(stone.etid, Index, way.id, way.time);
    }

    public void OnReset()
    {
        if (Stone is not { } stone)
            return;
        // Read before the question is asked, so that the answer resets the line it was asked about
        // even if Index has changed meanwhile.
        var line = Index;
        Alert.Ask("重置会清空副属性，并返还80%的洗练消耗，是否确认重置？", () => mModel.DoResetStonePropery(stone.etid, line));
    }

    void ShowResult()
    {
        // Loaded and added once. While the popup is there, later calls only give it the present
        // values.
        if (mWash1Popup == null)
        {
            mWash1Popup = AssetManager.Instace.LoadAtModule("StoneWash1ReplacePopup", ModuleName.Stone)?.Make(Object).Get<StoneWash1ReplacePopup>();
            PopupManager.AddPopup(mWash1Popup?.Object, Object);
        }

        // Nothing more to do if loading failed. Data comes last in the assignment below, so that
        // WashType and Index are already there when the popup draws the stone.
        if (mWash1Popup is not { } popup)
            return;
        (popup.WashType, popup.Index, popup.Data) = (mCurWashType, Index, mData);
    }

    void OnDecided(object? data)
    {
        if (data is StoneAddWashValue change)
        {
            var gain = StoneText.ValueOf(change);
            // The text is made from the amount without its sign. For a change of -8 the plus is
            // then turned into a minus and the label is red. Other data than a change brings no
            // label, but the page is still drawn anew.
            if (StoneText.Of(change.type, Math.Abs(gain)) is { } text)
                LabelPopup.Show(gain > 0 ? "[00ff00]" + text : "[ff0000]" + text.Replace('+', '-'), Object, false, 24);
        }

        ShowAnew();
    }

    /// <summary>Without the result, unless one still waits.</summary>
    void ShowAnew()
    {
        PopupManager.RemovePopup(mWash1Popup.Live()?.Object);
        // Forgotten before the redraw, so that ShowResult makes a new popup if a result still
        // waits.
        mWash1Popup = null;
        InvalidNow();
    }
}
