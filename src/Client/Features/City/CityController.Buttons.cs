/*
 * Gathers the city's buttons and decides what a press on each does. CollectButtons passes them to
 * Manage, which lists them in mNavigations, ties a red dot to their name and picks the action by
 * that name. Nearly all actions end in ShowModule, which checks the gate before it opens anything.
 * Where a module needs to know which page to show, that is written to its model first.
 */
namespace Sixfold;

public sealed partial class CityController
{
    const string tag = "Navigation";
    const int siegeWindow = 6;

    /// <summary>The module that a button leads to; none when it opens something else.</summary>
    static string BehindButton(string name) => name switch
    {
        "HangUp" => ModuleName.HandUp,
        "StrongestMatchRank" => ModuleName.StrongestMatch,
        ModuleName.Sign or ModuleName.MonthCard or ModuleName.SpecialMonthCard or ModuleName.GodWishing or ModuleName.Cornucopia or ModuleName.FirstCharge or firstGift => ModuleName.MoreActivity,
        ModuleName.Charge or ModuleName.BuyOut or ModuleName.HeroShowActivity => "",
        _ => name,
    };

    void CollectButtons()
    {
        // LevelGift is passed over despite its tag, so it gets no press, lock or mark from here.
        foreach (var button in Object.GetBelow<Button>())
            if (button.Object.Tag == tag && button.Object.Name != ModuleName.LevelGift)
                Manage(button);
        foreach (var button in mOtherButtons.GetBelow<Button>())
            Manage(button);

        // This dot stands for all the folded buttons, so it asks a question of its own instead of
        // following one name.
        mMore.Find("Other")!.GetOrAdd<RedDot>().Asks = IsMoreWaiting;
    }

    /// <summary>From whatever lies over the city.</summary>
    public void OnHome() => GuideController.GoHome();

    public void OnGroupWarSign() => OpenSiege(mGroupWarSignButton);

    public void OnGroupWarParty()
    {
        GroupWarModel.OPEN_TYPE = 1;
        OpenSiege(mGroupWarPartyButton);
    }

    /// <summary>
    /// The object's name is the key to everything here, so renaming a button in the scene changes
    /// what it opens and which marks reach it.
    /// </summary>
    void Manage(Button button)
    {
        var name = button.Object.Name;
        mNavigations.Add(button.Object);
        RedDot.Follow(button.Object, name);
        // Only the default case goes through Leave; the named ones act at once, even during a
        // treasure hunt.
        Action press = name switch
        {
            "HangUp" => () => ShowModule(ModuleName.HandUp),
            ModuleName.Sign or ModuleName.MonthCard or ModuleName.SpecialMonthCard or ModuleName.GodWishing or ModuleName.Cornucopia or ModuleName.FirstCharge =>
                () => ShowEvent(name, ModuleName.MoreActivity),
            "StrongestMatchRank" => ShowChampions,
            ModuleName.Charge => static () => RechargePopup.Show(1),
            ModuleName.BuyOut => static () => CommonTextDialog.Show(GameConst.AdSpecialText, "买断活动"),
            _ => () => Leave(() => ShowModule(name)),
        };
        button.Clicked.Add(press);
    }

    /// <summary>Opens a module as a press on its button does: only from its level on, and with everything closed that lies over the city.</summary>
    public void ShowModule(string module)
    {
        if (!ModuleGate.IsOpen(module))
            return;
        AudioManager.GetInstance().PlaySound("icon_button");
        // The gate is open by now, but a mark of 0 still stops the player with a notice, and the
        // fold stays as it was.
        if (module == ModuleName.ServerLeader && User.GetMark(Marks.Election) == 0)
        {
            LabelAlert.Show("竞选天下共主在开服第三天开放");
            return;
        }

        mOtherNavigations.Active = false;
        ModuleGate.Open(module);
    }

    /// <summary>Whoever looks for treasure with others has to leave them first.</summary>
    static void Leave(Action then)
    {
        // Outside the treasure map the action runs at once. Inside it waits for the player's
        // consent, and the team is closed before the action runs.
        if (ModuleManager.Current.Live()?.Name != ModuleName.TreasureMap)
        {
            then();
            return;
        }

        Alert.Ask("是否放弃组队并离开当前界面？", () =>
        {
            ModelManager.GetModel<TreasureMapModel>().DoClose();
            then();
        }, "提示");
    }

    /// <summary>
    /// Two gates apply: the event's own here and the hub's in ShowModule. For Sign, its name
    /// becomes the default page, then MoreActivity is opened.
    /// </summary>
    void ShowEvent(string name, string hub)
    {
        if (!ModuleGate.IsOpen(name))
            return;
        ModelManager.GetModel<MoreActivityModel>().defaultModule = name;
        ShowModule(hub);
    }

    void ShowChampions()
    {
        ModelManager.GetModel<StrongestMatchModel>().GetStrongestMatchOpenType = StrongesMatchOpenType.StrongestMatchShow;
        ShowModule(ModuleName.StrongestMatch);
    }

    /// <summary>
    /// Hides the pressed button and puts it back in the middle, undoing the shift that
    /// MakeRoomForInvite may have given it. ShowSiege decides when it appears again.
    /// </summary>
    void OpenSiege(SceneObject button)
    {
        button.Position = inviteAlone;
        button.Active = false;
        ArmyGroupModel.ShowType = siegeWindow;
        ShowModule(ModuleName.ArmyGroup);
    }

    public void Fold()
    {
        AudioManager.GetInstance().PlaySound("icon_button");
        mOtherNavigations.Fold(mOtherButtons);
    }
}
