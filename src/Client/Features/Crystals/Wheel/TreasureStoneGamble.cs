/*
 * Lets the player lay one crystal or a batch on the wheel and start the draw. Choosing goes
 * through popups whose callbacks end in Lay, which keeps the chosen crystal, the batch and the
 * buttons in step. OnClickStart raises the model's IsGambling and sends the request; the answer
 * comes back as an event, turns the pointer, and ends in Finish, which empties the wheel. Clicks
 * for adding or starting are turned away while the flag is up.
 */
namespace Sixfold;

/// <summary>The wheel: it takes a crystal, or all with the same stars, and gives what the server draws.</summary>
[ForScripts]
[OnTemplate("TreasureStone/TreasureStoneGamble")]
public sealed partial class TreasureStoneGamble : UIScriptBehaviour
{
    /// <summary>
    /// Sets the angle between prizes and the pointer's steps alike, 360 / 8 = 45 degrees, and is
    /// also the id of the prize that ShowPrize treats apart.
    /// </summary>
    const int places = 8;

    [Child("Top/Resource/Value")] Label mResourceValue;
    [Child("Batch")] SceneObject mBatch;
    [Child("Center/LuckPlate/Background")] SceneObject mLuckPlateBackground;
    [Child("Center/LuckPlate/RollPlate/IconRender")] UITreasureStoneIconRenderer mIconRender;
    [Child("Center/LuckPlate/Pointer")] SceneObject mPointer;
    [Child("Center/Tips")] SceneObject mTips;
    [Child("Center/Start")] Button mStart;

    readonly ITreasureStoneModel mModel = ModelManager.GetModel<TreasureStoneModel>();

    /// <summary>What lies on the wheel; of a batch a record that counts it.</summary>
    TreasureStoneValue? mSelectedStone;

    /// <summary>The crystals of a batch.</summary>
    List<TreasureStoneValue> mBatchStones = [];

    protected override void OnStart()
    {
        var prizes = XmlModel.GetAll<XmlGemReward>();
        var template = AssetManager.Instace.LoadAtModule("GambleRewardRender", ModuleName.TreasureStone);
        // Stops at the shorter of the two, so a table with fewer rows leaves places empty and
        // further rows are not shown.
        for (var i = 0; i < Math.Min(places, prizes.Count); i++)
        {
            var prize = template!.Make(mLuckPlateBackground).Get<UIGambleRewardRender>()!;
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / places);
            // Row 0 lies at (0, 186) and row 2, a quarter of the circle on, at (186, 0). The
            // pointer counts its steps from won.id - 1, so the rows must stand in the order of
            // their ids, from 1.
            prize.Object.Position = new Vector2(sine, cosine) * radius;
            // Reads onTrigger at the time of the click, so a handler that is set after OnStart is
            // still reached.
            prize.eventHandler = (type, data) => onTrigger?.Invoke(type, data);
            prize.Data = prizes[i];
        }

        this.Observe(mModel, TreasureStoneEventType.GAMBLE_STONE_SUCCEED, OnGambleStoneSucceed);
        this.Observe(mModel, TreasureStoneEventType.GAMBLE_GEM_BATCH_SUCCEED, OnGambleGemBatchSucceed);
        // Without an answer it is unknown whether the crystals were used up, so the wheel is
        // emptied.
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ => Lay(null, []));
        Lay(null, []);
        base.OnStart();
    }

    /// <summary>The number of shards. What has been set into a treasure meanwhile lies here no more.</summary>
    protected override void CommitData()
    {
        // Looks at the single crystal and the batch together; a position above 0 means that it
        // sits in a socket. The pattern skips null, and the record that counts a batch has
        // position 0.
        if (mBatchStones.Append(mSelectedStone).Any(static crystal => crystal is { position: > 0 }))
            Lay(null, []);
        mResourceValue.Text = $"结晶碎片：{Data}";
        SubUserInfoController.Show(Object, Object.Get<Panel>()!.Depth + 4, -32, SubUserInfoType.Other, ResourceType.ResourceBid, MajorType.Shards, mModel.CuilianZhi);
    }

    public void OnStone() => onTrigger?.Invoke(TreasureStoneEventType.OPEN_TREASURE_STONE_STORE, null);

    /// <summary>
    /// Both fields change only here, so that icon, tips and start button follow them. Null with an
    /// empty list clears the wheel; a crystal with an empty list means a single draw.
    /// </summary>
    void Lay(TreasureStoneValue? crystal, List<TreasureStoneValue> batch)
    {
        (mSelectedStone, mBatchStones) = (crystal, batch);
        mIconRender.Data = crystal;
        mIconRender.Object.Active = crystal is not null;
        // Without a crystal the tips show and the start button is dim.
        mTips.Active = mStart.IsDim = crystal is null;
        mBatch.Active = false;
    }

    public void OnClickAdd()
    {
        if (mModel.IsGambling)
            return;
        // The batch button belongs to the open list and appears only if there is something to
        // choose; Lay hides it again.
        mBatch.Active = mModel.GambleStoneList.Count > 0;
        CommonListPopup.Show(mModel.GambleStoneList, OnChosen, Object, "TreasureStoneGambleDetailItemRender", ModuleName.TreasureStone, "选择结晶");
    }

    void OnChosen(string type, object? data)
    {
        // The list popup can answer after this screen is gone, and its objects must then not be
        // touched.
        if (IsDestroyed)
            return;
        if (data is TreasureStoneValue crystal)
            Lay(crystal, []);
        // Also hides the button when the list answers with something other than a crystal.
        mBatch.Active = false;
    }

    public void OnClickBatch()
    {
        // Offers the stars of the batch that lies on the wheel, or 1 if there is none.
        var star = mBatchStones is [var first, ..] ? StarsOf(first) : 1;
        TreasureStoneGambleSelectedPopup.Show(star, (_, chosen) => LayAll((int)chosen!));
    }

    void LayAll(int star)
    {
        if (IsDestroyed)
            return;
        // The batch button is pressed while the list of single crystals is open, so that list has
        // to go.
        CommonListPopup.Hide();
        // Crystals without a table row count as 0 stars and so match none of the choices, which
        // begin at 1.
        var batch = mModel.GambleStoneList.Cast<TreasureStoneValue>().Where(crystal => StarsOf(crystal) == star).ToList();
        if (batch.Count == 0)
            LabelAlert.Show("没有该星数的结晶");
        // The record borrows the first crystal's item for the icon and carries the batch's size as
        // its number: seven crystals give num 7. It has no etid of its own, so a draw must send
        // the numbers from mBatchStones instead.
        Lay(batch.Count == 0 ? null : new TreasureStoneValue { item_id = batch[0].item_id, major_type = batch[0].major_type, num = batch.Count, isGamble = true }, batch);
    }

    static int StarsOf(TreasureStoneValue crystal) => XmlModel.Get<XmlItemTreasureGem>(crystal.item_id)?.quality ?? 0;

    public void OnClickStart()
    {
        if (mModel.IsGambling)
        {
            LabelAlert.Show("正在抽奖中");
            return;
        }

        if (mSelectedStone is not { } crystal)
        {
            LabelAlert.Show("请先选择一个结晶");
            return;
        }

        // Raised before sending, so that a second click finds it up. Finish lowers it after the
        // turn, and the model does so when the server refuses.
        mModel.IsGambling = true;
        // An empty batch means a single crystal, sent by its etid. Otherwise the star goes with
        // all numbers in one text, such as "11|12|15".
        if (mBatchStones.Count == 0)
            mModel.DoGambleStone(new ASObject { ["etid"] = crystal.etid });
        else
            mModel.DoGambleGemBatch(new ASObject { ["star"] = StarsOf(crystal), ["istr"] = string.Join('|', mBatchStones.Select(static one => one.etid)) });
    }

    public void OnClickBack()
    {
        Lay(null, []);
        onTrigger?.Invoke(TreasureStoneEventType.CLOSE_STONE_GAMBLE, null);
    }
}
