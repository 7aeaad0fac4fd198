namespace Sixfold;

// Which page about the chosen hero is open. One that can't be opened leaves the last one open.
public sealed partial class FormationLineupController
{
    const float tabWidth = 66;
    const float stripWidth = 528;

    const int qualityForFaction = 4;

    /// <summary>The features behind the tabs; the others are always open.</summary>
    static readonly Dictionary<int, string> features = new()
    {
        [(int)FormationPromoteType.Relive] = "HeroRelive",
        [(int)FormationPromoteType.Equip] = "HeroEquip",
        [(int)FormationPromoteType.Friendship] = "HeroFriendship",
        [(int)FormationPromoteType.Stone] = "Stone",
        [(int)FormationPromoteType.Genuine] = "Genuine",
        [(int)FormationPromoteType.Awake] = "Awake",
        [(int)FormationPromoteType.Association] = "Association",
    };

    readonly List<int> mOpenRecord = [];
    int mToggleSelected;
    int mToggleSelectedLast;

    void OnTab(Toggle toggle)
    {
        if (toggle.IsOn && mIsInit)
            OnChangeToggle();
    }

    /// <summary>Opens the page of the tab that is lit.</summary>
    public void OnChangeToggle()
    {
        if (Chosen is not { } hero)
        {
            mToggleSelected = mToggleSelectedLast = 0;
            LightTab(0);
            mFormationOthersViewPopup.Show(FormationPromoteType.Others, mFormationModel.selectHero, Object.Parent, OnClickOtherBody, false);
            return;
        }

        mToggleSelected = Array.Find(mFormationToggles, static tab => tab.Toggle.IsOn)?.index ?? 0;
        mFormationModel.selectHero!.hero = mGlobalModel.GetHeroByTID(hero.htid) ?? hero;
        if (Refusal(mToggleSelected, hero) is not { } refusal)
        {
            ChangeViewByIndex();
            return;
        }

        LabelAlert.Show(refusal);
        // Who can't be reborn at all is shown from the beginning, and so is a newcomer whom the open page doesn't fit.
        if (mToggleSelected == mToggleSelectedLast || (mToggleSelected == (int)FormationPromoteType.Relive && IsReached(mToggleSelected)))
            mToggleSelectedLast = 0;
        ResetToggle();
    }

    /// <summary>Why the page can't be opened, in the player's words.</summary>
    string? Refusal(int tab, HeroValue hero)
    {
        var misfit = Misfit(tab, hero);
        // What will never be anything for this hero is said before what opens later.
        if (misfit is not null && (FormationPromoteType)tab is FormationPromoteType.Friendship or FormationPromoteType.Association)
            return misfit;
        if (!IsReached(tab))
            return XmlModel.Get<XmlOpenConditions>(features[tab])?.point_out ?? "";
        return tab == (int)FormationPromoteType.Relive && !(XmlModel.Get<XmlHero>(hero.hero_id)?.awake_consume > 0) ? "该武将无法进阶" : misfit;
    }

    static bool IsReached(int tab) => !features.TryGetValue(tab, out var feature) || ModuleGate.IsReached(feature);

    /// <summary>Why this page is nothing for this hero.</summary>
    string? Misfit(int tab, HeroValue hero)
    {
        var template = XmlModel.Get<XmlHero>(hero.hero_id);
        return (FormationPromoteType)tab switch
        {
            FormationPromoteType.Awake when !AwakeGate.IsReady(hero, template) => AwakeGate.Reason,
            FormationPromoteType.Friendship when template is null or { improvement: 0 } || XmlModel.Get<XmlImprovement>(template.improvement) is null => "该武将不能使用情义值功能",
            FormationPromoteType.Association when IsLord(hero) || !(template?.quality >= qualityForFaction) => "该武将不能使用势力功能",
            _ => null,
        };
    }

    bool IsLord(HeroValue hero) => hero.hero_id == mGlobalModel.User.hero_id;

    void ChangeViewByIndex()
    {
        var type = (FormationPromoteType)mToggleSelected;
        // Pages that the client has none of belong to the scripts.
        var isOurs = type is FormationPromoteType.Strengthen || features.ContainsKey(mToggleSelected);
        mToggleSelectedLast = mToggleSelected;
        mOpenRecord.Add(mToggleSelected);
        if (type == FormationPromoteType.Friendship)
            mDaoHengModel.HeroTid = mFormationModel.SelectedHeroTid;
        mFormationModel.FormationOpenType = isOurs ? mToggleSelected : (int)FormationPromoteType.Others;
        mGoHeroPanel.Scale = type is FormationPromoteType.Equip or FormationPromoteType.Stone ? Vector2.One : Vector2.Zero;
        mFormationOthersViewPopup.Show((FormationPromoteType)mFormationModel.FormationOpenType, mFormationModel.selectHero, Object.Parent, OnClickOtherBody, false);
        OnUpdateFormationRedDot(null);
        if (!isOurs)
            mFormationModel.NotifyAnObserver(FormationEventType.ON_CHANGE_HEAD_TOGGLE, mToggleSelected);
    }

    /// <summary>Back to the page that was open last.</summary>
    void ResetToggle()
    {
        mToggleSelected = mToggleSelectedLast;
        LightTab(mToggleSelected);
        ChangeViewByIndex();
    }

    /// <summary>Lights one tab, and draws the strip to it when it lies outside.</summary>
    void LightTab(int index)
    {
        foreach (var tab in mFormationToggles)
            tab.Set(tab.index == index);
        var place = Math.Max(0, Array.FindIndex(mFormationToggles, tab => tab.index == index));
        var shift = mTabPanel.Object.Position;
        var seen = Math.Clamp(shift.X, -tabWidth * place, stripWidth - (tabWidth * (place + 1)));
        if (seen != shift.X)
            Spring.Begin(mTabPanel.Object, shift with { X = seen });
    }

    void OpenTab(int index)
    {
        LightTab(index);
        OnChangeToggle();
    }

    public void ChangeToAwake() => OpenTab((int)FormationPromoteType.Awake);

    void OnShowView(object? data)
    {
        if (data is int index)
            OpenTab(index);
    }

    void OnResetToggleFromLua(object? data)
    {
        mToggleSelectedLast = mOpenRecord is [.., var before, _] && before != mToggleSelected ? before : 0;
        ResetToggle();
    }

    /// <summary>Tabs that are nothing for the chosen hero look like it; with nobody chosen only the first one is left.</summary>
    public void ResetFormationToggleActive()
    {
        if (!mIsInit)
            return;
        if (Chosen is null)
            LightTab(mFormationToggles[0].index);
        foreach (var tab in mFormationToggles)
            tab.Active = Chosen is { } hero
                ? !IsLord(hero) || tab.index is not ((int)FormationPromoteType.Association or (int)FormationPromoteType.Friendship)
                : tab == mFormationToggles[0];
    }

    /// <summary>The strip gives way while a popup needs its place.</summary>
    public void hideToggle(bool status)
    {
        if (ModuleManager.Current.Live()?.Name == ModuleName.Formation)
            mTabPanel.Object.Active = status;
    }

    void OnUpdateFormationRedDot(object? data)
    {
        if (mFormationModel.LineupHeroesList is not { } slots)
            return;
        foreach (FormationItemValue slot in slots)
        {
            slots.UpdateItem(slot);
            if (slot.isSelected)
                MarkTabs(slot);
        }

        mFormationModel.NotifyAnObserver(FormationEventType.ON_UPDATE_FORMATION_REDDOT);
    }

    void MarkTabs(FormationItemValue slot)
    {
        foreach (var tab in mFormationToggles)
            tab.RedDot = (FormationPromoteType)tab.index switch
            {
                FormationPromoteType.Strengthen => slot.isLevelUpRedDot,
                FormationPromoteType.Relive => slot.isReliveRedDot,
                FormationPromoteType.Equip => slot.isEquipRedDot,
                FormationPromoteType.Friendship => slot.isFriendShipRedDot,
                _ => false,
            };
    }
}
