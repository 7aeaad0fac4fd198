namespace Sixfold;

/// <summary>Shows one page about the chosen hero. A page is made when it is first needed, and stays.</summary>
[ForScripts]
[OnTemplate("Formation/FormationOthersViewPopup")]
public sealed class FormationOthersViewPopup : UIAutoCommitBehaviour
{
    static readonly Dictionary<FormationPromoteType, string> pages = new()
    {
        [FormationPromoteType.Strengthen] = "HeroStrengthen",
        [FormationPromoteType.Relive] = "HeroRelive",
        [FormationPromoteType.Equip] = "HeroEquip",
        [FormationPromoteType.Genuine] = "HeroEquip",
        [FormationPromoteType.Friendship] = "HeroFriendship",
        [FormationPromoteType.Stone] = "HeroStone",
        [FormationPromoteType.Awake] = "HeroAwake",
        [FormationPromoteType.Association] = "HeroAssociation",
    };

    /// <summary>The hosts that live, the one shown last at the end: a look at another player lies over the own line-up.</summary>
    static readonly List<FormationOthersViewPopup> hosts = [];

    /// <summary>Set by scripts, which have pages of their own: hears the type of what was shown.</summary>
    public Action<int>? onShow;

    FormationPromoteType mType;
    FormationItemValue? mData;
    bool mIsCheckOthers;
    TypeEventHandler? mHandler;

    static FormationOthersViewPopup? Top => hosts.LastOrDefault();

    /// <summary>The equipment page while it is the one that is seen.</summary>
    public static FormationHeroEquipController? FormationHeroEquipController =>
        Top is { mType: FormationPromoteType.Equip or FormationPromoteType.Genuine } host ? host.Object.Find<FormationHeroEquipController>(pages[host.mType]) : null;

    /// <param name="parent">Not used.</param>
    public void Show(FormationPromoteType type, object? data, SceneObject? parent, TypeEventHandler? handler, bool isCheckOthers)
    {
        hosts.Remove(this);
        hosts.Add(this);
        mType = type;
        mData = data as FormationItemValue;
        mHandler = handler;
        mIsCheckOthers = isCheckOthers;
        InvalidNow();
        onShow?.Invoke((int)type);
    }

    /// <summary>The same page about another slot.</summary>
    public static void UpdateHero(FormationItemValue? data)
    {
        if (Top is not { } host)
            return;
        host.mData = data;
        host.InvalidNow();
    }

    public static void Hide() => Top?.OnClickClose();

    public void OnClickClose()
    {
        mHandler?.Invoke("OnClickClose", null);
        PopupManager.RemovePopup(Object);
    }

    /// <summary>Zero hides the page without closing it, one shows it again.</summary>
    public static void SetAlpha(Vector2 scale) => Top?.Object.Scale = scale;

    protected override void CommitData()
    {
        var page = pages.GetValueOrDefault(mType) is { } name ? Find(name) : null;
        foreach (var child in Object.Children)
            child.Active = child == page;
        page?.Get<IHostedView>()?.ShowHosted(mData, mType, mHandler, mIsCheckOthers);
    }

    protected override void OnDestroyed() => hosts.Remove(this);

    SceneObject? Find(string page) => Object.Find(page) ?? AssetManager.Instace.LoadAtModule(page, ModuleName.Formation)?.Make(Object, page);
}
