namespace Sixfold;

public sealed partial class HeroPromotePopup
{
    const int partnerPage = 3;

    /// <summary>Templates of the module "Formation"; those of other tabs are the scripts' business.</summary>
    static readonly Dictionary<FormationPromoteType, string> pages = new()
    {
        [FormationPromoteType.Strengthen] = "HeroStrengthen",
        [FormationPromoteType.Relive] = "HeroRelive",
        [FormationPromoteType.Friendship] = "HeroFriendship",
        [FormationPromoteType.Awake] = "HeroAwake",
    };

    readonly List<int> mOpenRecord = [];
    FormationToggleTabController[] mTabButtons = [];
    int mToggleSelected;

    /// <summary>A tab was touched. One that isn't open for this hero says why, and the former one stays.</summary>
    public void OnChangeToggle()
    {
        if (Array.Find(mTabButtons, static tab => tab.Toggle.IsOn) is not { } chosen || chosen.index == mToggleSelected)
            return;
        if (WhyClosed((FormationPromoteType)chosen.index) is not { } reason)
        {
            Choose(chosen.index);
            return;
        }

        if (reason.Length > 0)
            LabelAlert.Show(reason);
        // Who can't be reborn at all is shown from the beginning.
        if (reason.Length > 0 && chosen.index == (int)FormationPromoteType.Relive)
            Choose((int)FormationPromoteType.Strengthen);
        else
            MarkTabs();
    }

    void StartTabs()
    {
        mOpenRecord.Add(mToggleSelected);
        // Scripts have had the time to add theirs.
        mTabButtons = [.. mTabs.Object.GetBelow<FormationToggleTabController>()];
        foreach (var tab in mTabButtons)
        {
            // Only touches are asked for a reason; what code shows is shown.
            tab.Set(tab.index == mToggleSelected);
            tab.Toggle.Changed.Add(toggle =>
            {
                if (toggle.IsOn)
                    OnChangeToggle();
            });
        }

        mTabs.Place();
        this.Observe(ModelManager.GetModel<FormationModel>(), FormationEventType.RESET_PROMOTE_TOGGLE, OnResetToggleFromLua);
    }

    void MarkTabs()
    {
        foreach (var tab in mTabButtons)
        {
            tab.Set(tab.index == mToggleSelected);
            tab.Active = mData?.hero_id != Player.User.hero_id || (FormationPromoteType)tab.index is not (FormationPromoteType.Friendship or FormationPromoteType.Association);
        }
    }

    /// <summary>None when it is open; an empty reason has been told already.</summary>
    string? WhyClosed(FormationPromoteType type)
    {
        if (mData is not { } hero)
            return null;
        var row = XmlModel.Get<XmlHero>(hero.hero_id);
        return type switch
        {
            FormationPromoteType.Relive when !ModuleGate.IsOpen("HeroRelive") => "",
            FormationPromoteType.Relive when row?.awake_consume is not > 0 => "该武将无法进阶",
            FormationPromoteType.Friendship when row is null || XmlModel.Get<XmlImprovement>(row.improvement) is null => "该武将不能使用情义值功能",
            FormationPromoteType.Friendship when !ModuleGate.IsOpen("HeroFriendship") => "",
            FormationPromoteType.Awake when !ModuleGate.IsOpen(ModuleName.Awake) => "",
            FormationPromoteType.Awake when !AwakeGate.IsReady(hero, row) => AwakeGate.Reason,
            _ => null,
        };
    }

    void Choose(int index)
    {
        mToggleSelected = index;
        mOpenRecord.Add(index);
        // It may have grown on another tab.
        mData = Player.GetHeroByTID(mData?.htid ?? 0) ?? mData;
        var isOwn = pages.ContainsKey((FormationPromoteType)index);
        mType = isOwn ? (FormationPromoteType)index : FormationPromoteType.Others;
        InvalidNow();
        // Scripts count the tabs of the strip.
        if (!isOwn)
            ModelManager.GetModel<FormationModel>().NotifyAnObserver(FormationEventType.ON_CHANGE_PROMOTE_HEAD_TOGGLE, Array.FindIndex(mTabButtons, tab => tab.index == index));
    }

    /// <summary>Scripts leave their tab for the one before it.</summary>
    void OnResetToggleFromLua(object? data) => Choose(mOpenRecord.Count > 1 && mOpenRecord[^2] != mToggleSelected ? mOpenRecord[^2] : 0);

    void OnHandler(string type, object? data)
    {
        // The view has asked already whether this hero may.
        if (type == "OnClickAwake")
            Choose((int)FormationPromoteType.Awake);
        mHandler?.Invoke(type, data);
    }

    SceneObject? PageOf(FormationPromoteType type) => pages.GetValueOrDefault(type) is not { } name ? null
        : Object.Find(name) ?? AssetManager.Instace.LoadAtModule(name, ModuleName.Formation)?.Make(Object, name);
}
