/*
 * Runs the workshop screen, from filling the pedestal to the outcome. OnStart subscribes to both
 * models, starts the animations and has the level asked for; Draw then builds the places for that
 * level. A tap on a place opens a list of treasures, and the choice returns through OnCell to the
 * model's UpdateMaterial. OnClickEvolution sends what was placed and raises mOverlay, which stays
 * until the request is refused or the outcome has been shown.
 */
namespace Sixfold;

/// <summary>The workshop: treasures on a pedestal, an arm with a hammer, and luck.</summary>
[ForScripts]
[OnTemplate("TreasureEvoluation/TreasureEvoluationModule")]
public sealed partial class TreasureEvoluationController : Controller
{
    [Child("BoxColider/Overlay")] SceneObject mOverlay;
    [Child("Bottom/ScrollView/Content")] UIListLayoutHorizontal mMaterialListContent;
    [Child("Bottom/SuccessTips")] Label mSuccessTips;
    [Child("Center/Progress/ProgressBar")] Bar mProgress;
    [Child("Center/Progress/Label")] Label mLabelProgress;
    [Child("Center/PeiTai")] Sprite mPeiTai;
    [Child("Center/TechnologyBox/Shine")] SceneObject mTechnologyBoxShine;

    readonly ITreasureEvoluationModel mModel = ModelManager.GetModel<TreasureEvoluationModel>();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();

    /// <summary>The place for which a treasure is being chosen.</summary>
    int mSelectedPos;

    /// <summary>
    /// Empty before the first Draw. The places are the model's own objects, so what UpdateMaterial
    /// puts on them is seen here.
    /// </summary>
    IEnumerable<TreasureEvoluationMaterialValue> TreasurePlaces =>
        mMaterialListContent.DataProvider?.OfType<TreasureEvoluationMaterialValue>().Where(static place => place.isTreasure) ?? [];

    protected override void OnStart()
    {
        mOverlay.Active = false;
        mMaterialListContent.EventHandler = OnCell;
        foreach (var change in (string[])[TreasureEvoluationEventType.INIT_SUCCEED, TreasureEvoluationEventType.OPEN_TREASURE_EVOLUATION_SUCCEED, TreasureEvoluationEventType.CHANGE_TECHNOLOGY_BOX_SUCCEED])
            this.Observe(mModel, change, _ => Draw());
        // Luck and failure start the same animation; OnArmFinished tells them apart by suc.
        this.Observe(mModel, TreasureEvoluationEventType.TREASURE_EVOLUATION_SUCCEED, OnEvolved);
        this.Observe(mModel, TreasureEvoluationEventType.TREASURE_EVOLUATION_FAILED, OnEvolved);
        // After a refusal the arm doesn't strike, so OnArmFinished can't take the overlay away.
        this.Observe(mModel, TreasureEvoluationEventType.TREASURE_EVOLUATION_TRUE_FAILED, _ => mOverlay.Active = false);
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_USER_AFTER, _ => OnRiches());
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_DIRECT, _ => OnRiches());
        StartShow();
        this.KeepAsking(mModel.DoOpenTreasureEvoluation, isDaily: true);
    }

    public void OnShop() => Load("TreasureEvoluationStore")?.Make(Object);

    public void OnSnatchTreasure() => ModuleGate.Open(ModuleName.SnatchTreasure);

    public void OnPeiTai() => LabelAlert.Show(XmlModel.Get<XmlTreasureBlank>(mModel.PeiTaiLevel)?.info ?? "");

    public void OnClose() => ModuleManager.Back(Object);

    void Draw()
    {
        if (XmlModel.Get<XmlTreasureBlank>(mModel.PeiTaiLevel) is not { } row)
            return;
        mPeiTai.Picture = row.source_id;
        // The new list has empty treasure places. That is why OnRiches updates single cells
        // instead of calling Draw, which would drop the player's choice.
        mMaterialListContent.DataProvider = mModel.EvoluationMaterialList(row.id);
        // With a base_random of "150" and a random of "25" this reads 15%+2.5%.
        mSuccessTips.Text = $"[FFFF00]橙宝成功几率:[-]\n{Rate(row.base_random)}%[00FF00]+{Rate(row.random)}%[-]";
        ShowSkill();
    }

    /// <summary>What the store below has sold counts at once. While the hammer falls nothing shows how it will end.</summary>
    void OnRiches()
    {
        if (mOverlay.Active || mMaterialListContent.DataProvider is not { } places)
            return;
        foreach (TreasureEvoluationMaterialValue place in places)
            if (!place.isTreasure)
                places.UpdateItem(place);
        ShowSkill();
    }

    /// <summary>Fills the gauge of the box.</summary>
    void ShowSkill()
    {
        var (skill, goal) = (mGlobalModel.GetDirectCountByID(TreasureEvoluationModel.SkillItem), SkillForBox);
        // A goal of 0 leaves the gauge empty and avoids dividing by it; 30 of 120 gives 0.25.
        mProgress.Value = goal == 0 ? 0 : (float)skill / goal;
        mLabelProgress.Text = $"{skill}/{goal}";
        mTechnologyBoxShine.Active = IsBoxFull;
    }

    /// <summary>Thousandths as per cent.</summary>
    [NotForScripts]
    public static string Rate(string thousandths) => TypeHelper.ToString(TypeHelper.ToSingle(thousandths) / 10);

    /// <summary>
    /// Reads the third field of the first entry in spend, so fields of 1, 12119 and 300 give 300. A
    /// missing row or a shorter entry gives 0.
    /// </summary>
    static int SkillForBox => TableText.Rows(XmlModel.Get<XmlTreasureBlankChest>(1)?.spend) is [[_, _, var count, ..], ..] ? (int)count : 0;

    /// <summary>
    /// A goal of 0 means there is no usable row, and must not pass for a full box.
    /// </summary>
    bool IsBoxFull => SkillForBox is > 0 and var goal && mGlobalModel.GetDirectCountByID(TreasureEvoluationModel.SkillItem) >= goal;

    void OnCell(string type, object? data)
    {
        if (type == TreasureEvoluationEventType.OPEN_TREASURE_LIST && data is TreasureEvoluationMaterialValue place)
        {
            // Remembered until the popup answers, because the chosen treasure arrives without its
            // place.
            mSelectedPos = place.pos;
            // FreeTreasures leaves out what lies on other places, but keeps this place's own
            // treasure. The popup reports to OnCell as well, which tells the two lists apart by
            // the type.
            CommonListPopup.Show(FreeTreasures(place), OnCell, Object, "TreasureEvoluationListRenderer", ModuleName.TreasureEvoluation, "选择宝物");
        }
        else if (type == TreasureEvoluationEventType.CHOOSE_TREASURE_EVOLUATION && data is TreasureValue treasure)
            mModel.UpdateMaterial(mSelectedPos, treasure);
    }

    /// <summary>What lies on another place can't lie here, too.</summary>
    ListCollection FreeTreasures(TreasureEvoluationMaterialValue place) => new(mModel.TreasureEvoluationListCollection.OfType<TreasureValue>()
        .Where(treasure => !TreasurePlaces.Any(other => other != place && other.treasure?.etid == treasure.etid)).ToArray());

    public void OnClickEvolution()
    {
        // Empty places stay in the list as null, so a single one stops the attempt below.
        var placed = TreasurePlaces.Select(static place => place.treasure).ToList();
        if (placed.Contains(null))
        {
            LabelAlert.Show("请先填充满材料宝物");
            return;
        }

        // The etids go out in the order of the places, such as "41:57:63".
        mModel.DoTreasureEvoluation(new ASObject { ["idstr"] = string.Join(':', placed.Select(static treasure => treasure!.etid)) });
        // Lowered in three places: on TREASURE_EVOLUATION_TRUE_FAILED, in OnArmFinished after a
        // failure, and at the end of ShowSuccess. A new outcome has to lower it, too, or the
        // overlay stays.
        mOverlay.Active = true;
    }

    public void OnClickTechnologyBox()
    {
        // The model shows the gains when the reply comes, and its event then redraws the screen.
        if (IsBoxFull)
            mModel.DoChangeTechnologyBox();
        else
            LabelAlert.Show("科技槽满后，可获得大量宝物材料");
    }
}
