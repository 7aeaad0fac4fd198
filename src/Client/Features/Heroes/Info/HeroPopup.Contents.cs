/*
 * Fills the popup for one hero and answers its buttons. CommitData lets Write hand each section to
 * its own child view, and then fills the buttons, even when the hero has no template. mType
 * decides where values come from: an owner's bonds are checked against the player's line-up, while
 * another player's hero uses the sum and the active bonds that came with him, if there are any.
 * Clicks that open another view close this one afterwards.
 */
namespace Sixfold;

public sealed partial class HeroPopup
{
    const int lastSlot = 6;

    [Child("Border/Bottom")] Grid mButtons;
    [Child("Panel/HeroInfo")] HeroAttribute mHeroAttribute;
    [Child("Panel/HeroInfo/Body")] Picture mBody;
    [Child("Panel/HeroInfo/Frame")] Picture mFrame;
    [Child("Panel/HeroInfo/Piece")] Label mPiece;
    [Child("Panel/HeroInfo/Sound")] Sprite mSound;
    [Child("Panel/HeroInfo/Detail")] Sprite mDetail;
    [Child("Panel/BtnAwake")] FeatureButton mAwake;
    [Child("Panel/LayoutBox")] Settling mSections;
    [Child("Panel/LayoutBox/Skill")] HeroSkill mHeroSkill;
    [Child("Panel/LayoutBox/Union")] HeroUnion mHeroUnion;
    [Child("Panel/LayoutBox/AwakeSkill")] HeroAwakeSkill mHeroAwakeSkill;
    [Child("Panel/LayoutBox/AwakeHeroSkill")] AwakeHeroSkillDesc mAwakeHeroSkill;
    [Child("Panel/LayoutBox/Description")] HeroDescription mDescription;

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    protected override void OnStart()
    {
        // The hero speaks as the popup starts; the same call hides the icon if he has no clip.
        OnPlaySound(mSound.Object);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is { } hero && XmlModel.Get<XmlHero>(hero.hero_id) is { } row)
            Write(hero, row);
        PopupButtons.Fill(mButtons, mFlags, OnClickButton);
    }

    void Write(HeroValue hero, XmlHero row)
    {
        mBody.Image = HeroFigure.Of(hero, row);
        mFrame.Image = AssetManager.Instace.LoadTexture(AssetURI.GetCardFramePath($"hero_{row.quality}"));
        // HeroAttribute reads Attribute and IsOther when it commits, so both are set before Data.
        // Setting the sum each time also replaces that of a hero shown before.
        mHeroAttribute.Attribute = mType == Type.Other && mAttribute is not null ? mAttribute : HeroHelper.CalculateAttribute(hero);
        mHeroAttribute.IsOther = mType == Type.Other;
        mHeroAttribute.Data = hero;
        // A hero at slot 0 or above 6 gets no detail button.
        mDetail.Object.Active = mType == Type.Owner && hero.hpos is >= 1 and <= lastSlot;
        // Who belongs to somebody else can't be awakened here, nor can a hero whom nobody owns yet.
        mAwake.Object.Active = Config.Awaken && mType == Type.Owner && hero.htid > 0 && (hero.is_on == 1 || (row.quality >= AwakeGate.Quality && mFlags.Contains(Replace)));
        var owned = Player.GetHeroDebrisNumByID(row.piece_id);
        // Exactly compose_num is enough: 50 of 50 passes, 49 does not.
        mPiece.Text = CostText.Colour(owned >= row.compose_num) + $"拥有碎片: {owned}/{row.compose_num}";

        // The lord is known by his template. The player's own skill numbers go before the
        // template's, and 0 leaves the template's in place.
        var isLord = row.id == Player.User.hero_id;
        mHeroSkill.SetSkill(
            HeroSkillText.Of(isLord && Player.User.normalskill_id != 0 ? Player.User.normalskill_id : row.normalskill_id, hero),
            HeroSkillText.Of(isLord && Player.User.rageskill_id != 0 ? Player.User.rageskill_id : row.rageskill_id, hero));
        mHeroSkill.SetHero(hero);
        mHeroUnion.DataProvider = Bonds(hero);
        mHeroAwakeSkill.DataProvider = HeroHelper.GetHeroAwakeSkills(hero, hero.relive_level);
        mDescription.SetDesc(row.info);
        mAwakeHeroSkill.Object.Active = hero.awaken_skill?.Count > 0;
        mAwakeHeroSkill.Data = hero.awaken_skill;
        // Comes last, when the sections have their content and the optional one is shown or
        // hidden.
        mSections.Begin();
    }

    /// <summary>
    /// Another player's bonds are only named at first, then his list decides: with 12 and 15 in
    /// mUnions those two are active and the others are not. Without a list they stay as
    /// GetHeroUnions made them.
    /// </summary>
    List<UnionValue> Bonds(HeroValue hero)
    {
        var bonds = HeroHelper.GetHeroUnions(hero, mType == Type.Owner);
        if (mType == Type.Other && mUnions is { } active)
            bonds.ForEach(bond => bond.isActive = active.Contains(bond.id));
        return bonds;
    }

    /// <summary>Lets the hero speak, if it has a voice.</summary>
    public void OnPlaySound(SceneObject go)
    {
        if (!Config.IsShowVip)
            return;
        var voice = mData is null ? null : XmlModel.Get<XmlHero>(mData.hero_id)?.classic_voice;
        var clip = string.IsNullOrEmpty(voice) ? null : AssetManager.Instace.LoadAudioClip(AssetURI.GetAudioPath("Sound", voice));
        // The icon is there only if a clip was really loaded, not just named by the template.
        mSound.Object.Active = clip is not null;
        if (clip is null)
            return;
        AudioManager.GetInstance().PlaySound(clip, 1);
        mSound.Picture = "sound_h";
        // The icon changes back after as many seconds as the clip lasts.
        UIDelayCall.Begin(Object, clip.Length, () => mSound.Picture = "sound_n");
    }

    public void OnClickAwake()
    {
        if (mData is not { } hero || !ModuleGate.IsOpen(ModuleName.Awake))
            return;
        // A refusal shows the reason and leaves the popup open; Close is reached only after the
        // awakening view was asked for.
        if (!AwakeGate.IsReady(hero))
        {
            LabelAlert.Show(AwakeGate.Reason);
            return;
        }

        (ModelManager.GetModel("AwakeModel") as IAwakeModel)?.HeroTid = hero.htid;
        // The line-up has a page for whoever it shows; its partners have none.
        if (ModuleManager.Current.Live()?.Name == ModuleName.Formation && ModelManager.GetModel<FormationModel>().SelectedHeroTid == hero.htid)
            ModelManager.GetModel<FormationModel>().NotifyAnObserver(FormationEventType.SHOW_VIEW, (int)FormationPromoteType.Awake);
        else
            HeroPromotePopup.Show(FormationPromoteType.Awake, hero, ModuleManager.Parent, null, false);
        Close();
    }

    /// <summary>
    /// Write offers this only for the player's own heroes in slots 1 to 6.
    /// </summary>
    public void OnClickDetail(SceneObject go)
    {
        FormationHeroAttributeDetailPopup.Show(mData, null);
        Close();
    }

    public void Question() => ThingHelp.Show(MajorType.Hero);
}
