/*
 * Compares a hero's present life with the next and lists what the step costs. Show turns away
 * heroes that cannot rise, then Fill stores the hero and has the popup redrawn; CommitData draws
 * both sides and ShowCosts the materials. ShowCosts also leaves in mTip the reason why the step is
 * impossible, and OnRelive reads it before calling the handler.
 */
namespace Sixfold;

/// <summary>A hero's next life beside the present one, for scripts. It asks for nothing itself: its handler hears the hero, or nothing when it closes.</summary>
[ForScripts]
[OnTemplate("Controls/HeroRelivePopup")]
public sealed class HeroRelivePopup : SinglePopup<HeroRelivePopup>
{
    [Child("Content/Card/Source")] UIHeroBodyRender mSourceBody;
    [Child("Content/Card/Target")] UIHeroBodyRender mTargetBody;
    [Child("Content/Attribute/Source")] HeroReliveAttribute mSource;
    [Child("Content/Attribute/Target")] HeroReliveAttribute mTarget;
    [Child("Content/Silver/Label")] Label mSilver;
    [Child("Content/Attribute/Materials/Grid")] Grid mGrid;
    [Children("Content/Attribute/Materials/Grid")] HeroReliveMaterial[] mMaterials = [];

    EventHandler? mHandler;
    /// <summary>
    /// Why the step is refused; empty means that OnRelive may call the handler.
    /// </summary>
    string mTip = "";

    public HeroValue? Data { get; set; }

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    public static void Show(HeroValue hero, EventHandler? handler)
    {
        // The hero needs a row with awake_consume above 0, and must either have is_on at 1 or be
        // at least purple.
        if (XmlModel.Get<XmlHero>(hero.hero_id) is not { awake_consume: > 0 } row || (hero.is_on != 1 && row.quality < Quality.Purple))
            LabelAlert.Show("此武将不能进阶");
        else if (hero.relive_level >= Config.Relive)
            LabelAlert.Show("此武将已进阶至最高等级");
        else if (OpenOne() is { } popup)
        {
            popup.mHandler = handler;
            popup.Fill(hero);
        }
    }

    /// <summary>
    /// Redraws an open popup with the hero's new state and keeps its handler.
    /// </summary>
    public static void Reset(HeroValue hero) => mInstance.Live()?.Fill(hero);

    public void OnRelive()
    {
        if (mTip.Length > 0)
            LabelAlert.Show(mTip);
        else
            mHandler?.Invoke(Data);
    }

    public void OnClickPreview() => HeroReliveMaterialPopup.Show(Data?.hero_id ?? 0);

    protected override void OnClosed()
    {
        // Taken out before the fields are cleared, so the handler still hears the closing, but
        // with no hero.
        var handler = mHandler;
        (mHandler, Data) = (null, null);
        handler?.Invoke(null);
    }

    protected override void CommitData()
    {
        if (Data is not { } hero || XmlModel.Get<XmlHero>(hero.hero_id) is not { } row)
            return;
        var step = ReliveStep.Of(row, hero.relive_level + 1);
        // Without a further step both sides show the same life, and the gains come out as zero.
        var life = step is null ? hero.relive_level : hero.relive_level + 1;
        mSourceBody.Data = hero;
        // A temporary hero only for the picture: it takes change_hero_id when the step changes the
        // figure and the row names one.
        mTargetBody.Data = new HeroValue { hero_id = step?.ChangesFigure == true && row.change_hero_id > 0 ? row.change_hero_id : hero.hero_id, relive_level = life };
        var (old, then) = (HeroHelper.CalculateAwakeAttribute(hero, hero.relive_level), HeroHelper.CalculateAwakeAttribute(hero, life));
        Write(mSource, hero, row, hero.relive_level, old);
        // The target repeats the present sums on purpose of the layout: the growth stands beside
        // them, written by SetAttributeChange.
        Write(mTarget, hero, row, life, old);
        mTarget.SetAttributeChange(old, then);
        ShowCosts(hero, row, step);
    }

    void Fill(HeroValue hero)
    {
        Data = hero;
        InvalidNow();
    }

    static void Write(HeroReliveAttribute panel, HeroValue hero, XmlHero row, int life, AttributeValue sum)
    {
        panel.SetHeroName(string.IsNullOrEmpty(hero.hero_name) ? row.name : Label.LiteralLine(hero.hero_name));
        panel.SetReliveLevel(life);
        panel.SetQualification(row.qualifications);
        panel.SetAttribute(hero.hero_level, sum);
    }

    void ShowCosts(HeroValue hero, XmlHero row, ReliveStep? step)
    {
        // Steps may need fewer materials than the last one drawn, so each place is hidden until
        // something fills it.
        Array.ForEach(mMaterials, static material => material.SetActive(false));
        // Silver, materials and level are checked in this order and each failure writes over mTip,
        // so a hero whose level is too low hears of that first, even when silver is short too.
        mTip = step is null ? "此武将已进阶至最高等级" : "";
        if (step is null)
            return;
        mSilver.Text = $"消耗铜币:     {step.Silver}";
        if (Player.User.silver < step.Silver)
            mTip = "铜币不足";
        foreach (var (place, kind, id, count) in step.Things)
        {
            // The last place is kept for copies of the hero: with five places, things may use 0 to
            // 3.
            if (place >= mMaterials.Length - 1)
                continue;
            if (kind == ResourceType.TreasureBid && XmlModel.Get<XmlItemTreasure>(id) is { } treasure)
                Show(mMaterials[place], treasure.head_icon, treasure.quality, id, kind, Player.GetBackupTreasuresByID(id, 0).Count, count);
            else if (kind == ResourceType.DirectBid && XmlModel.Get<XmlItemDirect>(id) is { } item)
                Show(mMaterials[place], item.head_icon, item.quality, id, kind, Player.GetDirectCountByID(id), count);
        }

        if (step.Copies > 0)
            Show(mMaterials[^1], row.head_icon, row.quality, row.id, row.major_type, Player.GetHeroesCountByID(hero.hero_id, hero.htid), step.Copies);
        if (hero.hero_level < step.Level)
            mTip = $"{step.Level}级才能继续进阶";
        mGrid.Place();
    }

    void Show(HeroReliveMaterial material, string icon, int quality, int id, int kind, long owned, int needed)
    {
        material.SetIcon(icon, quality, kind);
        material.SetNumber($"{owned}/{needed}", Palette.Of(owned < needed ? ColorConfig.Red : ColorConfig.Green));
        material.SetItem(id, kind);
        material.SetActive(true);
        // Having 2 of 3 prints "2/3" in red and blocks the step.
        if (owned < needed)
            mTip = "材料不足";
    }

    [Hears]
    static void OnModule(ModuleEntered module) => Hide();
}
