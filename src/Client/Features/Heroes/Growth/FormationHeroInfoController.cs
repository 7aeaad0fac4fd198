/*
 * Writes a hero's name, badge, stars, arms and power around its picture, and decides which buttons
 * fit the view. The host sets Type, IsCheckOthers, ShowsPower and Handler first and Data last,
 * since only Data draws. Events redraw it later: a rebirth redraws everything, a change of power
 * just the power. Taps open other modules or popups, or go to Handler.
 */
namespace Sixfold;

/// <summary>What stands around a hero's picture on the screens where it grows: name, stars, levels and power, and ways to what belongs to it.</summary>
[ForScripts]
[OnTemplate("Formation/HeroInfo")]
public sealed class FormationHeroInfoController : Controller
{
    const int lastSlot = 6;

    [Child("HeroName")] Label mName;
    [Child("LogoSprite")] Sprite mLogo;
    [Child("ReliveLevel")] Label mReliveLevel;
    [Child("AwakeLevel")] Label mAwakeLevel;
    [Child("Qualification")] Label mQualification;
    [Child("ArmsIcon")] Sprite mArms;
    [Child("HeroStarts/HeroStarsBg")] Sprite mStarsGround;
    [Child("HeroStarts/Grid")] HeroStars mStars;
    [Child("Power")] SceneObject mPowerPlate;
    [Child("Power/Label")] HeroPowerLabel mPower;
    [Child("Dress")] Button mDress;
    [Child("Dress/RedDot")] Sprite mDressDot;
    [Child("Skill")] FeatureButton mSkill;
    [Child("Change")] Button mChange;
    [Child("Preview")] Button mPreview;
    [Child("Detail")] Button mDetail;

    FormationItemValue? mData;
    bool mIsInit;

    /// <summary>To be set last: it draws.</summary>
    public FormationItemValue? Data
    {
        get => mData;
        set
        {
            mData = value;
            CommitData();
        }
    }

    /// <summary>The view around it.</summary>
    public FormationPromoteType Type { get; set; }

    public bool IsCheckOthers { get; set; }

    public TypeEventHandler? Handler { get; set; }

    /// <summary>Some views have no place for battle power.</summary>
    public bool ShowsPower { get; set; } = true;

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    protected override void OnStart()
    {
        mPreview.Object.Active = false;
        this.Observe(ModelManager.GetModel<HeroModel>(), HeroEventType.RELIVE_SUCCEED, _ => CommitData());
        this.Observe(Player, GlobalEventType.UPDATE_USER_HERO_POWER, _ => ShowPower());
        mIsInit = true;
        // Draws a slot that was set before the start, when CommitData still turned back.
        CommitData();
    }

    public void OnDress() => ModuleGate.Open(ModuleName.Dress);

    public void OnSkill() => ModuleGate.Open(ModuleName.SkillTree);

    public void OnChange() => Handler?.Invoke("OnClickBodyChange", mData);

    public void OnPreview() => HeroReliveMaterialPopup.Show(mData?.hero?.hero_id ?? 0);

    public void OnDetail() => FormationHeroAttributeDetailPopup.Show(mData?.hero, null);

    public void CommitData()
    {
        // Without a hero or its row, the labels and buttons keep their last state.
        if (!mIsInit || mData?.hero is not { } hero || XmlModel.Get<XmlHero>(hero.hero_id) is not { } row)
            return;
        WriteName(hero, row);
        mQualification.Text = $"{row.qualifications}";
        mStars.Show(hero);
        mStarsGround.Picture = $"stars_bg_{row.quality}";
        // This writes to the hero itself, not to a copy: a hero without arms takes those of its
        // row, and whoever reads it afterwards sees them too.
        if (hero.arms == 0)
            hero.arms = row.arms;
        // Arms 3 with sarm 2 gives arms_32, and with sarm 0 arms_3.
        mArms.Picture = $"arms_{hero.arms}" + (hero.sarm > 0 ? $"{hero.sarm}" : "");
        ShowPower();
        ShowButtons(hero, mData.hpos);
    }

    void ShowPower()
    {
        // HeroPowerLabel looks slots up in the player's own list. For somebody else's hero the
        // same slot number would show the player's power, so 0 is passed instead.
        var slot = IsCheckOthers || !ShowsPower ? 0 : mData?.hpos ?? 0;
        mPower.Slot = slot;
        mPowerPlate.Active = HeroPowerLabel.Of(slot) > 0;
    }

    void WriteName(HeroValue hero, XmlHero row)
    {
        HeroTitle.Write(mName, mReliveLevel, mAwakeLevel, hero, row);
        var user = Player.User;
        // The badge appears only beside a hero that bears the player's nickname, and only if the
        // player has a huid that the table knows.
        var badge = hero.hero_name == user.nickname && !string.IsNullOrEmpty(user.huid) ? XmlModel.Get<XmlGVGZuHui>(user.huid) : null;
        mLogo.Object.Active = badge is not null;
        mLogo.Picture = badge?.logo_pic ?? "";
        // The logo ends 6 to the left of the name, so the name must be written first. A name 120
        // wide at 0 and a logo 40 wide give -86.
        mLogo.Object.X = mName.Object.X - mName.PrintedSize.X / 2 - mLogo.Width / 2 - 6;
    }

    void ShowButtons(HeroValue hero, int slot)
    {
        // Dress and skills are offered only for the player's own lead hero, in the strengthening
        // view.
        var isLord = hero.hero_id == Player.User.hero_id && Type == FormationPromoteType.Strengthen && !IsCheckOthers;
        mDress.Object.Active = isLord;
        mDressDot.Object.Active = Player.IsCanEquipDress;
        mSkill.Object.Active = isLord;
        // The pattern covers both types, so the module and IsCheckOthers conditions hold for
        // either.
        var isInLineup = ModuleManager.Current.Live()?.Name == ModuleName.Formation && !IsCheckOthers && Type is FormationPromoteType.Strengthen or FormationPromoteType.Relive;
        mDetail.Object.Active = isInLineup && slot is >= 1 and <= lastSlot;
        // Slot 1 has details but no change button; slots 2 to 6 have both.
        mChange.Object.Active = isInLineup && slot is >= 2 and <= lastSlot;
    }
}
