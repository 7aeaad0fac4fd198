/*
 * Shows one piece with its present and next refining bonus, its progress and the stones it can be
 * fed. A tapped stone goes through Feed and the popup of many steps answers through EventHandler;
 * both end in Send, which notes the stones used and passes the request to EquipModel. The answer
 * arrives in OnRefined, which takes over the new record, redraws and tells the host.
 */
namespace Sixfold;

/// <summary>The page on which stones refine a piece.</summary>
[ForScripts]
[OnTemplate("Equip/EquipSuccinctView")]
public sealed class EquipSuccinctController : GrowthPage<EquipValue>
{
    [Child("Center/EquipBodyRender")] UIEquipBodyRender mEquip;
    [Child("Center/Name")] Label mName;
    [Child("Center/Effects")] UIAnimation mAniEffects;
    [Child("Bottom/NowAttribute/Title")] Label mLblNowAttributeTitle;
    [Child("Bottom/NowAttribute/Label")] Label mLblNowAttribute;
    [Child("Bottom/NewAttribute/Title")] Label mLblNewAttributeTitle;
    [Child("Bottom/NewAttribute/Label")] Label mLblNewAttribute;
    [Child("Bottom/Exp")] Bar mProgressBar;
    [Child("Bottom/Exp/Label")] Label mLblProgress;
    [Child("Bottom/Exp/Level")] Label mLblLevel;
    [Child("Bottom/Grid")] Grid mGrid;
    [Child("Bottom/Wash/Flag")] SceneObject mWashFlag;
    [Child("Bottom/Once")] Button mOnce;

    readonly List<UIEquipSuccinctMaterialItemRenderer> mMaterial = [];
    EquipModel mEquipModel;

    /// <summary>The stones of the last request.</summary>
    HashSet<int> mDictUseMaterialsId = [];

    protected override EquipValue? Find(EquipValue thing) => Player.GetEquipByTID(thing.etid);

    protected override void OnStart()
    {
        mEquipModel = ModelManager.GetModel<EquipModel>();
        this.Observe(mEquipModel, EquipEventType.EQUIP_SUCCINCT, OnRefined);
        this.Observe(Player, GlobalEventType.UPDATE_DIRECT, _ => InvalidNow());
        // Hidden until OnRefined starts it, and hidden again by its own end.
        mAniEffects.Object.Active = false;
        mAniEffects.onFinished = () => mAniEffects.Object.Active = false;
        // Cells are made in the order of RefineStones.Ids. CommitData and ShowEffect pair the two
        // by position, so a cell added or moved elsewhere would show the wrong stone.
        foreach (var id in RefineStones.Ids)
        {
            var cell = AssetManager.Instace.LoadAtModule("EquipSuccinctMaterialItemRender", ModuleName.Equip)!.Make(mGrid.Object).Get<UIEquipSuccinctMaterialItemRenderer>()!;
            cell.eventHandler = EventHandler;
            cell.Data = Stone(id);
            mMaterial.Add(cell);
        }

        mGrid.Place();
        mInvalidate = true;
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not { } piece)
            return;
        mEquip.Data = piece;
        if (XmlModel.Get<XmlItemArm>(piece.item_id) is { } row)
            mName.WriteName(row.name, row.quality);
        ShowBonus(piece);
        ShowProgress(piece);
        // What the mark on the city's line-up stands for.
        mWashFlag.Active = Find(piece)?.isWash == 1;
        foreach (var (cell, id) in mMaterial.Zip(RefineStones.Ids))
            cell.Data = Stone(id);
    }

    void ShowBonus(EquipValue piece)
    {
        List<string> titles = [], now = [], then = [];
        // Each row holds an attribute and its gain for one step of refining: a gain of 30 at
        // refine 2 is written as 60 now and 90 next. A row with fewer than two numbers or an
        // unknown attribute is left out of all three lists, so their lines stay level with each
        // other.
        foreach (var bonus in TableText.Rows(XmlModel.Get<XmlItemArm>(piece.item_id)?.refine_effect))
            if (bonus is [var id, var value, ..] && XmlModel.Get<XmlNumericBaseCell>((int)id) is { } cell)
            {
                titles.Add($"{cell.display}:");
                now.Add(cell.Say(value * piece.refine));
                then.Add(cell.Say(value * (piece.refine + 1)));
            }

        mLblNowAttributeTitle.Text = mLblNewAttributeTitle.Text = string.Join('\n', titles);
        mLblNowAttribute.Text = string.Join('\n', now);
        // At the last step the next values mean nothing, so the text for the limit takes their
        // place.
        mLblNewAttribute.Text = RefineStones.Next(piece) is not null ? string.Join('\n', then) : "已达上限";
    }

    void ShowProgress(EquipValue piece)
    {
        mLblLevel.Text = $"{piece.refine}阶";
        var need = RefineStones.Next(piece);
        mLblProgress.Text = need is null ? "精炼已达上限" : $"{piece.refine_exp}/{need}";
        // The cast comes before the division, or whole numbers would give 0 until the end: 30 of
        // 120 fills 0.25. Without a next step the bar is full.
        mProgressBar.Value = need is null ? 1 : (float)piece.refine_exp / need.Value;
        mOnce.OfferUntilTop("一键精炼", need is null);
        // Owning one stone of one kind is enough to light the button.
        mOnce.IsDim = Array.TrueForAll(RefineStones.Ids, static id => RefineStones.Owned(id) == 0);
    }

    /// <summary>Hears the stones and the popup of many steps.</summary>
    public void EventHandler(string type, object? data)
    {
        if (mData is not { } piece)
            return;
        if (type == UIGoodsItemRenderer.ITEM_CLICK && data is DirectValue stone)
            Feed(piece, stone);
        else if (type == "OnClickConfirm")
            Send(piece, (string)data!);
    }

    /// <summary>
    /// Feeds at most what the next step still lacks: at 30 of 100 it asks for the stones that cover
    /// 70, or sends all the player has if those are fewer. One tap therefore aims at one step and
    /// not beyond.
    /// </summary>
    void Feed(EquipValue piece, DirectValue stone)
    {
        if (stone.num <= 0)
            LabelAlert.Show("没有足够的道具材料");
        else if (RefineStones.Next(piece) is { } need)
            Send(piece, $"{stone.item_id}:{Math.Min(stone.num, RefineStones.Needed(stone.item_id, need - piece.refine_exp))}");
        else
            LabelAlert.Show("装备精炼已达上限");
    }

    void Send(EquipValue piece, string stones)
    {
        // The popup of many steps hands over an empty text when no stone is to be used, for
        // example at 0 steps.
        if (stones.Length == 0)
        {
            LabelAlert.Show("没有足够的道具材料");
            return;
        }

        // Only the ids are kept: "7:3|8:1" leaves 7 and 8, by which ShowEffect picks the cells
        // that fly.
        mDictUseMaterialsId = [.. stones.Split('|').Select(static stone => TypeHelper.ToInt32(stone.Split(':')[0]))];
        mEquipModel.DoEquipSuccinct(piece.etid, stones);
    }

    public void OnClickOnce()
    {
        if (mData is not { } piece)
            return;
        if (RefineStones.Next(piece) is null)
            LabelAlert.Show("装备精炼已达上限");
        else
            EquipSuccinctQuickPopup.Show(piece, EventHandler, null);
    }

    public void OnClickWash()
    {
        if (mData is { } piece && ModuleGate.IsOpen("EquipForce"))
            EquipSuccinctWin.Open(piece, _ => ShowStored());
    }

    /// <summary>Another piece may be on show by now: then only the host's heads change.</summary>
    void OnRefined(object? data)
    {
        if (data is not EquipValue refined)
            return;
        if (refined.etid == mData?.etid)
        {
            // Compared while mData still holds the earlier record; once it is replaced, a gained
            // step could no longer be told from mere experience.
            LabelAlert.Show(mData.refine < refined.refine ? "精炼等级提升↑" : "精炼成功");
            mData = refined;
            CommitData();
            mAniEffects.ShowAnew();
        }

        Handler?.Invoke("UpdateEquipItemCell", refined.etid);
    }

    /// <summary>The stones of the last request fly into the piece. For scripts.</summary>
    public void ShowEffect(Action? onFinish) =>
        FeedingShow.Play(Object, mMaterial.Zip(RefineStones.Ids).Where(stone => mDictUseMaterialsId.Contains(stone.Second)).Select(static stone => stone.First.Object), mEquip.Object, onFinish);

    static ResourceValue Stone(int id) => new() { bid = ResourceType.DirectBid, ctype = ResourceType.Direct, id = id, num = RefineStones.Owned(id) };
}
