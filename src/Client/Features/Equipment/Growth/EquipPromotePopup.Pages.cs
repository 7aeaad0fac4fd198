namespace Sixfold;

// The tabs, and the page that the lit one stands for.
public sealed partial class EquipPromotePopup
{
    const int ways = 3;

    /// <summary>Templates of the module "Equip", by the number of their type.</summary>
    static readonly string[] pages = ["EquipStrengthenView", "EquipSuccinctView", "ForgeEquipView", "TreasureStrengthenView", "TreasureRefineView", "TreasureUpgradeView"];

    void StartTabs()
    {
        this.Hear<LevelReached>(_ => MarkTabs());
        foreach (var tab in mToggles)
            tab.Toggle.Changed.Add(toggle =>
            {
                if (toggle.IsOn)
                    OnChangeToggle(tab.index);
            });
    }

    /// <summary>A way that isn't open for this piece says why, and the page stays.</summary>
    void OnChangeToggle(int index)
    {
        var type = TypeOf(index);
        if (type != mOpenType && GrowthGate.MayShow(type, Stored(mData)))
        {
            mOpenType = type;
            ChangeView();
        }
        else
            MarkTabs();
    }

    EquipPromoteType TypeOf(int tab) => (EquipPromoteType)(tab + (IsTreasure ? ways : 0));

    void MarkTabs()
    {
        foreach (var tab in mToggles)
        {
            tab.Set(tab.index == (int)mOpenType % ways);
            tab.Active = GrowthGate.IsReached(TypeOf(tab.index));
        }
    }

    void ChangeView()
    {
        MarkTabs();
        foreach (var name in pages)
            if (name != pages[(int)mOpenType])
                Object.Find(name)?.Active = false;
        if (Page(pages[(int)mOpenType]) is not { } page)
            return;
        page.Active = true;
        Feed(page);
    }

    SceneObject? Page(string name)
    {
        if (Object.Find(name) is { } there)
            return there;
        var page = AssetManager.Instace.LoadAtModule(name, ModuleName.Equip)?.Make(Object, name);
        page?.Get<IGrowthPage>()?.Handler = Handler;
        return page;
    }

    /// <summary>Pages get a copy, and so can tell what has changed.</summary>
    void Feed(SceneObject? page) => page?.Get<IGrowthPage>()?.Data = Stored(mData) switch
    {
        EquipValue piece => ObjectHelper.Copy(piece),
        TreasureValue treasure => ObjectHelper.Copy(treasure),
        var other => other,
    };

    /// <summary>The piece as it is now.</summary>
    static object? Stored(object? thing) => thing switch
    {
        EquipValue piece => Player.GetEquipByTID(piece.etid) ?? thing,
        TreasureValue treasure => Player.GetTreasureByTID(treasure.etid) ?? thing,
        _ => thing,
    };
}
