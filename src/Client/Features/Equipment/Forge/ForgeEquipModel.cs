namespace Sixfold;

/// <summary>Asks the server about forging, and to forge.</summary>
[ForScripts]
public sealed class ForgeEquipModel : Model, IForgeEquipModel
{
    readonly SocketManager mSocketManager = SocketManager.GetInstance();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();

    public ForgeEquipModel()
    {
        mSocketManager.RegisterCallback(3, 33, OnInitialize, true);
        mSocketManager.RegisterCallback(3, 34, OnForge, true);
        mSocketManager.RegisterCallback(39, 1, OnRedDiamonds, true);
    }

    public EquipValue SelectedEquip { get; set; } = new();

    public bool IsSelectedEquip { get; set; }

    public bool IsCanLoop { get; set; } = true;

    public ForgeEquipBaseValue? Data { get; private set; }

    public bool RedDiamondOpen { get; private set; }

    public ListCollection EquipsListCollection =>
        new(mGlobalModel.Equips.Where(static piece => XmlModel.Get<XmlItemArm>(piece.item_id)?.evolve_id > 0).Order(EquipValueComparer.Instance).ToArray());

    public void DoInitialize(int etid) => mSocketManager.Ask(3, 33, new ASObject { ["etid"] = etid });

    public void DoForgeEquip(int etid, int type) => mSocketManager.PushMessage(3, 34, new ASObject { ["etid"] = etid, ["type"] = type });

    public void DoGetDiamondBattleInfoRequest() => mSocketManager.Ask(39, 1, new ASObject { ["activity"] = 1 });

    void OnInitialize(ASObject? reply, ASObject? request)
    {
        if (!ActionResult.Check(reply?["actionResult"], ActionResult.Type.LABEL))
            return;
        Data = ObjectHelper.Get<ForgeEquipBaseValue>(reply);
        NotifyAnObserver(ForgeEquipEventType.INIT_SUCCEED, Data);
    }

    /// <summary>The piece is stored at once: the page may be gone before its show ends. One that has turned into another was pushed.</summary>
    void OnForge(ASObject? reply, ASObject? request)
    {
        IsCanLoop = ActionResult.Check(reply?["actionResult"], ActionResult.Type.LABEL);
        if (!IsCanLoop)
            return;
        Data = ObjectHelper.Get<ForgeEquipBaseValue>(reply);
        var forged = Data.item_evolve;
        if (mGlobalModel.GetEquipByTID(forged.etid) is { } stored && stored.evolve_lv != forged.evolve_lv)
        {
            var grown = ObjectHelper.Copy(stored);
            (grown.evolve_lv, grown.evolve_show) = (forged.evolve_lv, forged.evolve_show);
            mGlobalModel.UpdateEquip(grown);
        }

        NotifyAnObserver(ForgeEquipEventType.FORGE_EQUIP_SUCCEED, Data);
        IsCanLoop = forged.evolve_exp != 0;
    }

    /// <summary>The contest itself asks without naming an activity.</summary>
    void OnRedDiamonds(ASObject? reply, ASObject? request)
    {
        if (request?.ContainsKey("activity") == true && ActionResult.Check(reply?["actionResult"], ActionResult.Type.NONE))
            RedDiamondOpen = TypeHelper.ToInt32(reply!["ctime"]) == 0;
    }
}
