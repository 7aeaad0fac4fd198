/*
 * Puts the screen of the stone module inside this view and hands it the hero to show. OnStart
 * makes that screen, switches off parts of it and receives its events through Handler. A hero can
 * be set before the stones are ready: the Data setter just keeps it, and "InitComplete" sets
 * IsInit and asks for the drawing. CommitData then passes the hero on, by one way for the player's
 * own line-up and by another when looking at others.
 */
namespace Sixfold;

/// <summary>The rune stones of one hero: their own screen, within the line-up, which chooses the hero.</summary>
[ForScripts]
[OnTemplate("Formation/HeroStone")]
public sealed class FormationHeroStoneController : UIAutoCommitBehaviour, IHostedView
{
    StoneController? mStone;
    StoneInsertController? mInsert;
    HeroValue? mData;

    public HeroValue? Data
    {
        get => mData;
        set
        {
            mData = value;
            if (IsInit)
                InvalidNow();
        }
    }

    public bool IsCheckOthers { get; set; }

    /// <summary>The stones are there.</summary>
    public bool IsInit { get; set; }

    /// <summary>
    /// The tuple is assigned from left to right, so IsCheckOthers already holds its new value when
    /// the Data setter asks for a redraw. The type and the handler aren't used here.
    /// </summary>
    void IHostedView.ShowHosted(FormationItemValue? slot, FormationPromoteType type, TypeEventHandler? handler, bool isCheckOthers) =>
        (IsCheckOthers, Data) = (isCheckOthers, slot?.hero);

    protected override void OnStart()
    {
        mStone = AssetManager.Instace.LoadAtModule("StoneModule", ModuleName.Stone)?.Make(Object, "Stone").Get<StoneController>();
        mInsert = mStone?.Object.Find<StoneInsertController>("Insert");
        mStone?.Handler = Handler;
        mInsert?.Handler = Handler;
        // The paths start at the root of the stone screen. One that isn't found is passed over.
        foreach (var own in (ReadOnlySpan<string>)["Menu", "Insert/Center", "Insert/Top/Heroes/ScrollView"])
            mStone?.Object.Find(own)?.Active = false;
        base.OnStart();
    }

    protected override void CommitData()
    {
        // For nobody they would show the first hero's.
        if (IsInit)
            mStone?.Object.Active = mData is not null;
        if (mData is not { } hero || mStone is null || mInsert is null)
            return;
        mInsert.IsCheckOthers = IsCheckOthers;
        mStone.ResetCheckOhtersLayout(IsCheckOthers);
        if (IsCheckOthers)
            mInsert.ChangeCheckOhersHero(hero);
        else
            mInsert.ChangeFormationHero(hero);
    }

    /// <summary>Hears the stones. What lies over them needs the place of the heads, too.</summary>
    public void Handler(string type, object? data)
    {
        // Types not listed here are dropped and don't reach the host. Each case that opens
        // something over the stones hides the heads; only HideSelectRender brings them back.
        switch (type)
        {
            case "InitComplete":
                IsInit = true;
                InvalidNow();
                break;
            case StoneEventType.ShowSelectRender:
                ShowHeads(false);
                break;
            case StoneEventType.HideSelectRender:
                ShowHeads(true);
                break;
            case "OnClickShop":
                ShowHeads(false);
                mStone?.OnClickShop();
                break;
            case StoneEventType.GotoInsert:
                ShowHeads(false);
                ModuleManager.Show(ModuleName.Stone);
                break;
        }
    }

    static void ShowHeads(bool shown) => ModelManager.GetModel<FormationModel>().NotifyAnObserver(FormationEventType.SHOW_STONE_SELECT_RENDER, shown);
}
