/*
 * Shows a hero's awakening out of the AwakeVO in Data. CommitData looks up the step after the
 * hero's level, keeps it in mStep, and fills texts, items, costs and skills from it; later changes
 * to the player's purse redraw the costs alone from that same step. Taps go to the owner through
 * onTrigger, and no request is sent from here. While mIsPlaying is set, CommitData draws nothing,
 * so the effect runs over the old state.
 */
namespace Sixfold;

/// <summary>How far a hero is awakened, what the next time asks for, and what it brings.</summary>
[ForScripts]
[OnTemplate("Awake/HeroAwake", "AwakeCanvas")]
public sealed partial class AwakeCanvas : UIScriptBehaviour
{
    const int besideButton = -50;
    const string lastLevel = "[FFDE00]已达最高觉醒等级，所有觉醒技能已开放，武将怒气技能加成已达最高";
    const string everyLevel = "[FFDE00]本次觉醒后，已吸收的觉醒材料属性将被角色吸收";
    const string rageLevel = "[FFDE00]本次觉醒后，[FF8A00]角色的怒气技能强度将获得提升\n[FFDE00]已吸收的觉醒材料属性将被角色吸收";

    [Child("Border/HeroCanvas")] HeroPicture mPicture;
    [Child("Border/AwakeTittle/Label")] Label mLevel;
    [Child("Border/DescCanvas/Label")] Label mDescription;
    [Child("Border/DescCanvas/BtnLook")] Button mLook;
    [Children("Border/AwakeSkillCanvas")] AwakeSkillItemRenderer[] mSkills = [];
    [Children("Bottom/ItemCanvas/ItemSelect/Bg/Grid")] AwakeMaterial[] mItems = [];
    [Child("Bottom/ItemCanvas/LabelDesc")] Label mCostCaption;
    [Child("Bottom/ItemCanvas/Costs")] AwakeCosts mCosts;
    [Child("Bottom/ItemCanvas/Costs/ItemHero")] UIGoodsItemRenderer mCopy;
    [Child("Bottom/ItemCanvas/Costs/ItemHero/Label")] Label mCopies;
    [Child("Bottom/ItemCanvas/BtnAwake")] Button mAwake;
    [Child("Bottom/ItemCanvas/Label")] Label mLast;

    /// <summary>
    /// Written by Describe for OnClickLook, and empty when no step is left.
    /// </summary>
    string mStrDesc = "";

    /// <summary>The next time; none after the last.</summary>
    AwakeningStep? mStep;

    public SceneObject HeroBody => mPicture.Object;

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    HeroValue? Hero => (Data as AwakeVO)?.heroinfo;

    protected override void OnStart()
    {
        mCopy.eventHandler = UIGoodsItemRenderer.ShowTapped;
        foreach (var item in mItems)
            item.Object.Clicked.Add(_ => OnClickRender(item));
        foreach (var skill in mSkills)
            skill.eventHandler = OnClickSkill;
        // A changed awakening item can alter the places too, so all is drawn again; the other two
        // events touch just what can be paid.
        this.Observe(Player, GlobalEventType.UPDATE_AWAKEEQUIP, _ => InvalidNow());
        this.Observe(Player, GlobalEventType.UPDATE_USER_AFTER, _ => ShowCosts());
        this.Observe(Player, GlobalEventType.UPDATE_DIRECT, _ => ShowCosts());
        base.OnStart();
    }

    protected override void CommitData()
    {
        // What arrives during the effect is skipped here. Finish clears the flag and then sends
        // AWAKE_HERO_INFO, through which the new state comes back as Data.
        if (Hero is not { } hero || mIsPlaying)
            return;
        mPicture.Show(Player.GetHeroByTID(hero.htid));
        mLevel.Text = $"{ColorConfig.GreenString}+{hero.awaken_lv}";
        var line = AwakeningStep.LineOf(hero.hero_id, XmlModel.GetInstance());
        // A hero at +4 gets step 5. Two cases end in null and must be told apart: without a line
        // the hero can't awaken, with a line but no step the last level is reached.
        mStep = line is null ? null : AwakeningStep.Of(line, hero.awaken_lv + 1);
        Describe(hero, line is not null, mStep);
        ShowItems(hero, mStep);
        // Has to follow ShowItems, because IsFilled reads the Data that was just put into the
        // places.
        ShowCosts();
        ShowSkills(hero, line is null ? [] : AwakeningStep.OpeningsOf(line));
    }

    void Describe(HeroValue hero, bool canAwaken, AwakeningStep? step)
    {
        // The lord may have learned another skill, and not every skill can grow.
        var skill = XmlModel.Get<XmlBaseSkill>(hero.is_on == 1 && Player.User.rageskill_id > 0 ? Player.User.rageskill_id : XmlModel.Get<XmlHero>(hero.hero_id)?.rageskill_id ?? 0);
        // The label's shift and the choice of text below hang on this button, so it is settled
        // first. A step that grows rage for a skill without pre_grow hides it, and the text is
        // everyLevel.
        mLook.Object.Active = step is { GrowsRage: true } && skill?.pre_grow is { Length: > 0 };
        mDescription.Object.X = mLook.Object.Active ? besideButton : 0;
        mDescription.Text = !canAwaken ? AwakeGate.Reason : step is null ? lastLevel : mLook.Object.Active ? rageLevel : everyLevel;
        mStrDesc = step is null ? "" : "本次觉醒后，怒：" + AwakeHelper.GetDesc(skill, step.Level, "[ffffff]", "");
        mLast.Object.Active = canAwaken && step is null;
        mAwake.Object.Active = mCostCaption.Object.Active = step is not null;
    }

    void ShowCosts()
    {
        var costs = mStep?.Costs ?? [];
        mCopy.Object.Active = mStep is { Copies: > 0 };
        mCosts.Show(costs);
        mAwake.IsDim = !IsFilled || !costs.TrueForAll(CostText.CanPay);
        if (mStep is not { Copies: > 0 } || Hero is not { } hero || XmlModel.Get<XmlHero>(hero.hero_id) is not { } row)
            return;
        // Where the hero's row names a union_realid, copies of that hero are counted instead of
        // its own id.
        var copy = row.union_realid > 0 ? row.union_realid : row.id;
        mCopy.Data = new HeroValue { hero_id = copy, num = 1 };
        var owned = Player.GetHeroesCountByID(copy, hero.htid);
        mCopies.Text = CostText.Of(owned, mStep.Copies);
        // Adds to the dimming from above: too few copies dim the button, but enough of them don't
        // light it up while items or money are missing.
        mAwake.IsDim |= owned < mStep.Copies;
    }

    bool IsFilled => Array.TrueForAll(mItems, static item => item.Data is { equip: 1 });

    void ShowItems(HeroValue hero, AwakeningStep? step)
    {
        for (var i = 0; i < mItems.Length; i++)
        {
            mItems[i].Object.Active = step is not null;
            mItems[i].SetData(null);
            // Data tells what the place asks for, filled or not, so that a tap finds it; SetData
            // gets the record only once the item is in. Places count from 1, the array from 0.
            mItems[i].Data = step?.Items.ElementAtOrDefault(i) is { } needed ? PlaceOf(needed.id, i + 1, hero) : null;
            if (mItems[i].Data is { equip: 1 } filled)
                mItems[i].SetData(filled);
        }
    }

    /// <summary>
    /// Whether the place is filled comes from the hero and not from the bag: an item may have num 0
    /// there and still be in its place. Without one in the bag, etid and num are 0.
    /// </summary>
    static AwakeBagValue PlaceOf(int item, int place, HeroValue hero)
    {
        var owned = Player.GetAwakeEquipByID(item);
        return new AwakeBagValue
        {
            bid = ResourceType.AwakenEquipBid, item_id = item, place = place, etid = owned?.etid ?? 0, num = owned?.num ?? 0, equip = hero.awaken_equip?.At(place) > 0 ? 1 : 0,
        };
    }

    void ShowSkills(HeroValue hero, int[] openings)
    {
        for (var i = 0; i < mSkills.Length; i++)
        {
            var owned = hero.awaken_skill?.ElementAtOrDefault(i);
            // Gaps become zeros, so every cell gets a record: with two skills owned, the third has
            // place 3 with id and level 0.
            mSkills[i].Data = new AwakenSkillVO
            {
                place = i + 1, lvOpen = openings.ElementAtOrDefault(i), id = owned?.id ?? 0, level = owned?.level ?? 0, wash = hero.awaken_wash_skill?.ElementAtOrDefault(i)?.id ?? 0,
            };
        }
    }

    /// <summary>
    /// Places count from 1, so place 1 is mSkills[0]; a place outside the array throws.
    /// </summary>
    internal AwakenSkillVO? SkillAt(int place) => mSkills[place - 1].Data as AwakenSkillVO;

    public void OnClickAwake()
    {
        // Missing items are told before missing silver. Silver equal to the cost passes.
        if (!IsFilled)
            LabelAlert.Show("先装备齐四件觉醒材料");
        else if (mStep?.Costs.Exists(static cost => cost.id == MajorType.Silver && cost.num > Player.User.silver) == true)
            ItemAlert.Show(ItemAlert.SILVER, 0);
        else
            onTrigger?.Invoke(AwakeEventType.ON_CLICK_AWAKEN_HERO_TO_AWAKE, Data);
    }

    public void OnClickLook() => Alert.Show(mStrDesc + "\n[FFDE00](角色每觉醒5级，会提升1次怒技强度)", "怒气技能强度提升");

    public void OnClickBag() => onTrigger?.Invoke(AwakeEventType.ON_CLICK_AWAKE_BAG, null);

    public void OnClickStore() => onTrigger?.Invoke(AwakeEventType.ON_CLICK_STORE, null);

    void OnClickRender(AwakeMaterial item)
    {
        // After the last step the places hold no record, and taps do nothing.
        if (item.Data is { } place)
            onTrigger?.Invoke(AwakeEventType.ON_CLICK_AWAKE_EQUIP, place);
    }

    void OnClickSkill(string type, object? data)
    {
        if (type == AwakeEventType.ON_CLICK_AWAKEN_SKILL)
            onTrigger?.Invoke(type, data);
    }
}
