/*
 * Shows what a hero gains from its next life and what that life costs, and sends the request for
 * it. CommitData draws the whole view. InitMaterial draws only the costs, and on the way rebuilds
 * mTip and mNeedStones, the state that OnClickRelive reads to decide between sending the request
 * and telling why not. Player updates run InitMaterial again, while a level reached or a
 * successful relive redraws everything.
 */
namespace Sixfold;

/// <summary>Where a hero goes on to its next life.</summary>
[ForScripts]
[OnTemplate("Formation/HeroRelive")]
public sealed class FormationHeroReliveController : HostedHeroView
{
    /// <summary>
    /// OnClickRelive compares mTip with these two texts to choose a popup, so they act as keys as
    /// well as messages. A reason worded differently falls through to the plain label.
    /// </summary>
    const string noSilver = "铜币不足";
    const string noMaterial = "材料不足";

    [Child("Center")] HeroPicture mPicture;
    [Child("Center/HeroInfo")] FormationHeroInfoController mHeroInfo;
    [Child("Center/UnlockSkill/Title")] Label mTalentTitle;
    [Child("Center/UnlockSkill/Label")] Label mTalent;
    [Child("Bottom")] SceneObject mBottom;
    [Child("Bottom/ScrollView/Grid")] Grid mMaterials;
    [Child("Bottom/Relive")] Button mRelive;
    [Child("Bottom/Relive/Price")] PriceTag mPrice;
    [Child("Bottom/Relive/Need")] Label mNeed;
    [Children("Bottom/NowAttribute/Grid")] UIHeroReliveAttributeItemRenderer[] mNow = [];
    [Children("Bottom/NewAttribute/Grid")] UIHeroReliveAttributeItemRenderer[] mNew = [];

    /// <summary>What keeps the hero from its next life; the last reason counts.</summary>
    string mTip = "";
    /// <summary>
    /// How many of NavigationHelper.reliveItem the step asks for. It stays 0 when the step doesn't
    /// name that item, and then a lack of material can't lead to the drop popup.
    /// </summary>
    int mNeedStones;

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    protected override void OnStart()
    {
        this.Observe(ModelManager.GetModel<HeroModel>(), HeroEventType.RELIVE_SUCCEED, OnReliveSucceed);
        this.Observe(Player, GlobalEventType.UPDATE_USER_AFTER, _ => InitMaterial());
        this.Observe(Player, GlobalEventType.UPDATE_DIRECT, _ => InitMaterial());
        this.Hear<LevelReached>(_ => InvalidNow());
        mHeroInfo.Handler = Tell;
        base.OnStart();
    }

    protected override void CommitData()
    {
        mPicture.Show(Hero);
        mHeroInfo.Object.Active = Hero is not null;
        mBottom.Active = Hero is not null && !IsCheckOthers;
        if (Hero is not { } hero || XmlModel.Get<XmlHero>(hero.hero_id) is not { } row)
            return;
        InitAttribute(hero, row);
        InitMaterial();
        (mHeroInfo.Type, mHeroInfo.IsCheckOthers) = (FormationPromoteType.Relive, IsCheckOthers);
        mHeroInfo.Data = Data;
    }

    void InitAttribute(HeroValue hero, XmlHero row)
    {
        // One life further, but not past Config.Relive, and never below the present one. With a
        // limit of 5, level 3 gives 4 and level 5 stays 5. A hero already at 6 stays 6 instead of
        // being shown a loss.
        var next = Math.Max(hero.relive_level, Math.Min(hero.relive_level + 1, Config.Relive));
        var now = HeroHelper.CalculateAwakeAttribute(hero, hero.relive_level);
        var then = HeroHelper.CalculateAwakeAttribute(hero, next);
        Array.ForEach(mNow, cell => cell.Data = now);
        Array.ForEach(mNew, cell => cell.Data = HeroGain.Between(now, then));
        // At the limit next equals the present level, so the gains are all zero and the talent is
        // that of the life the hero already has.
        var talent = ReliveStep.TalentOf(row, next);
        mTalentTitle.Text = "天赋解锁: " + (talent?.name ?? "无");
        mTalent.Text = talent?.info ?? "无";
    }

    /// <summary>Shows what the next life asks for, and finds out what of it is missing.</summary>
    void InitMaterial()
    {
        if (Hero is not { } hero || XmlModel.Get<XmlHero>(hero.hero_id) is not { } row)
            return;
        // The checks below only ever set a reason and don't clear one, so both fields must start
        // afresh or an old lack would go on blocking the button.
        mTip = "";
        mNeedStones = 0;
        var step = ReliveStep.Of(row, hero.relive_level + 1);
        // Costs are checked first, then level, then affection, and each overwrites mTip. A hero
        // short of silver and of level is therefore told about the level.
        ShowMaterials(step is null ? [] : CostsOf(step, row, hero));
        mPrice.Object.Active = step is not null;
        if (step is null)
        {
            mNeed.Text = "";
            mRelive.Refuse(ButtonState.TopReached);
            return;
        }

        mRelive.Offer("进阶");
        if (hero.hero_level < step.Level)
            mTip = $"{step.Level}级才能继续进阶";
        // Affection does more than return text: it may set mTip. It has to run before the next
        // line, which closes the price as soon as there is a reason.
        mNeed.Text = "需要: " + Need(step.Level, hero.hero_level) + Affection(hero);
        mPrice.isClosed = mTip.Length > 0;
        mPrice.Show(ResourceValue.Silver(step.Silver));
    }

    static string Need(int level, int owned) => $"{CostText.Colour(owned >= level)}Lv.{level}[-]";

    string Affection(HeroValue hero)
    {
        // Null, zero and negative values all mean that no affection is asked for, so neither text
        // nor reason comes of them.
        if (ReliveStep.AffectionFor(hero, XmlModel.GetInstance()) is not (> 0 and var needed))
            return "";
        if (hero.daoheng_lv < needed)
            mTip = $"情义值达到{needed}级才能继续进阶";
        return "\n情义值: " + Need(needed, hero.daoheng_lv);
    }

    /// <summary>By place: what the table names first, and copies of the hero at the end.</summary>
    SortedDictionary<int, ResourceNumValue> CostsOf(ReliveStep step, XmlHero row, HeroValue hero)
    {
        // Sorted by key, so the grid follows the places in the table whatever order step.Things
        // comes in.
        var costs = new SortedDictionary<int, ResourceNumValue>();
        if (Player.User.silver < step.Silver)
            mTip = noSilver;
        foreach (var (place, kind, id, count) in step.Things)
        {
            var isTreasure = kind == ResourceType.TreasureBid;
            // Treasures are counted as a list of backups, everything else by the direct count.
            // Whatever isn't a treasure is also labelled ResourceType.Direct in the cost.
            var owned = isTreasure ? Player.GetBackupTreasuresByID(id, 0).Count : Player.GetDirectCountByID(id);
            costs[place] = Cost(kind, isTreasure ? ResourceType.Treasure : ResourceType.Direct, id, count, owned);
            if (id == NavigationHelper.reliveItem)
                mNeedStones = count;
            if (owned < count)
                mTip = noMaterial;
        }

        if (step.Copies == 0)
            return costs;
        // A positive union_realid names the hero whose copies are used up; otherwise it is the
        // hero's own id. With union_realid 0 and hero_id 12, copies of 12 are counted.
        var copy = row.union_realid > 0 ? row.union_realid : hero.hero_id;
        var copies = Player.GetHeroesCountByID(copy, hero.htid);
        // The largest possible key keeps the copies behind every place the table can name.
        costs[int.MaxValue] = Cost(ResourceType.HeroBid, ResourceType.Hero, copy, step.Copies, copies);
        if (copies < step.Copies)
            mTip = "没有足够的武将数量";
        return costs;
    }

    /// <summary>
    /// Two numbers with similar names: info.num is what is needed, the outer num is what the player
    /// owns.
    /// </summary>
    static ResourceNumValue Cost(int kind, string name, int id, int needed, long owned) =>
        new() { info = new ResourceValue { bid = kind, ctype = name, id = id, num = needed }, num = owned };

    void ShowMaterials(SortedDictionary<int, ResourceNumValue> costs)
    {
        mMaterials.Object.ShowEach<UIHeroReliveMaterialItemRenderer>(costs.Values.ToArray());
        mMaterials.Place();
    }

    public void OnClickBody()
    {
        if (Data is { } slot)
            Tell("OnClickBody", slot);
    }

    /// <summary>Things may have come since the view was drawn.</summary>
    public void OnClickRelive()
    {
        if (Hero is not { } hero)
            return;
        InitMaterial();
        // Only the last reason found is answered. For noMaterial the drop popup opens only if the
        // relive item itself is short: 4 owned of 10 opens it, but 10 of 10 with some other thing
        // missing shows the label.
        if (mTip.Length == 0)
            ModelManager.GetModel<HeroModel>().DoRelive(hero.htid);
        else if (mTip == noSilver)
            ItemAlert.Show(ItemAlert.SILVER, 0);
        else if (mTip == noMaterial && Player.GetDirectCountByID(NavigationHelper.reliveItem) < mNeedStones)
            DropForwardPopup.Show(DropForwardPopup.UPBALL);
        else
            LabelAlert.Show(mTip);
    }

    void OnReliveSucceed(object? data)
    {
        if (Object.IsShown)
            LabelAlert.Show("进阶成功");
        // The event may concern another hero, so the htid must match before the slot is touched.
        // This runs for a hidden view too, which keeps its slot up to date; only the message above
        // depends on being shown.
        if (data is not HeroValue risen || Data is not { hero: { } hero } slot || hero.htid != risen.htid)
            return;
        slot.hero = risen;
        InvalidNow();
    }
}
