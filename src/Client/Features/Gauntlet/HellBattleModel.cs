namespace Sixfold;

/// <summary>The gauntlet: a daily run through the passes, in which stars buy strength.</summary>
[ForScripts]
public sealed partial class HellBattleModel : RemoteModel
{
    const int ended = 1;
    const int cleared = 0;

    readonly BattleModel mBattleModel = ModelManager.GetModel<BattleModel>();

    /// <summary>What the stars of the last five passes have brought, until the player was told.</summary>
    BattleHellRewardValue? mSection;

    /// <summary>Whether somebody wants to know of free refreshes at the merchant's.</summary>
    bool mHearsMerchant;

    public HellBattleModel() : base(33)
    {
        Listen();
        IndexExchange();
    }

    /// <summary>The pass that is fought at.</summary>
    public int HellId { get; set; }

    /// <summary>What the stars of the last five passes have brought besides goods.</summary>
    public int Silver { get; set; }

    /// <summary>Passes cleared in this run.</summary>
    public int Floor { get; private set; }

    /// <summary>The highest pass that was ever won with all stars.</summary>
    public int TopFloor { get; private set; }

    /// <summary>Most stars of any run.</summary>
    public int TopStar { get; set; }

    /// <summary>Stars that can still be spent.</summary>
    public int UseStar { get; set; }

    /// <summary>How hard the last fight was, 1 to 3.</summary>
    public int FloorType { get; set; } = 1;

    bool IsLastPass => XmlModel.Get<XmlHellArmy>(HellId + 1) is null;

    public void DoGetHellBattleRequest() => Ask(1);

    public void DoGetHellOrderRequest() => Ask(2);

    /// <param name="type">1 ends the run, 0 asks for what the last pass has brought.</param>
    public void DoResetHellStatusRequest(int type) => Send(3, new ASObject { ["type"] = type });

    public void DoInitBreakHellRequest() => Send(4);

    public void DoChooseYesterdayAttRequest(ASObject args) => Send(5, args);

    /// <param name="args">"type_level": how hard, 1 to 3.</param>
    public void DoStartBreakHellRequest(ASObject args)
    {
        FloorType = args.Int("type_level");
        mBattleModel.AfterFight(OnFightOver);
        mBattleModel.StartHellBattle(FloorType);
    }

    public void DoAddCurAttRequest(ASObject args) => Send(7, args);

    public void DoPreBuyHellResquest() => Ask(8);

    public void DoBuyHellReseResquest() => Send(9);

    public void DoGetPassThree() => Send(13);

    public void DoBuyUnderHell() => Send(14);

    public void DoGetQuickView() => Send(17);

    public void AddHellStoreCallback() => mHearsMerchant = true;

    public void RemoveHellStoreCallback() => mHearsMerchant = false;

    /// <param name="cstring">As <see cref="HellChooseValue"/> writes them, with "|" between them.</param>
    public void DoChooseConsume(string cstring) => Send(18, new ASObject { ["cstring"] = cstring });

    void OnFightOver(object? result)
    {
        if (result is BattleResult.Victory)
            DoResetHellStatusRequest(cleared);
        // The last pass ends the run, but not before the player has seen what it has brought.
        if (result is not BattleResult.Victory || !IsLastPass)
            DoGetHellBattleRequest();
    }
}
