namespace Sixfold;

/// <summary>What can be done with equipment: strengthening, washing, refining, combining, selling. Forging has a model of its own.</summary>
[ForScripts]
public sealed partial class EquipModel : Model
{
    const int module = 3;

    /// <summary>Opened from the line-up, the bag leads back there once a piece has grown.</summary>
    public bool mIsShowFromFormation;

    readonly SocketManager mSocketManager = SocketManager.GetInstance();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();

    public EquipModel()
    {
        mSocketManager.RegisterCallback(module, 2, UpItemLevelCallback, true);
        mSocketManager.RegisterCallback(module, 3, WashItemCallback, true);
        mSocketManager.RegisterCallback(module, 4, ReplaceWashCallback, true);
        mSocketManager.RegisterCallback(module, 5, SellItemCallback, true);
        mSocketManager.RegisterCallback(module, 7, FragmentCombineCallback, true);
        mSocketManager.RegisterCallback(module, 8, ExpansionBagCallback, true);
        mSocketManager.RegisterCallback(module, 20, AutoUpItemLevelCallback, true);
        mSocketManager.RegisterCallback(module, 48, EquipSuccinctCallback, true);
    }

    /// <summary>1 opens the bag on the refining of <see cref="EquipData"/>.</summary>
    public int ShowType { get; set; }

    public EquipValue? EquipData { get; private set; }

    public bool isShowFromFormation
    {
        get => mIsShowFromFormation;
        set => mIsShowFromFormation = value;
    }

    public void ShowSuccinct(EquipValue data, bool isShowFromFormation)
    {
        ModuleManager.Show(ModuleName.Equip);
        (mIsShowFromFormation, EquipData, ShowType) = (isShowFromFormation, data, 1);
    }

    /// <param name="num">1 or 5 levels.</param>
    public void DoUpItemLevel(int etid, int num) => mSocketManager.PushMessage(module, 2, new ASObject { ["etid"] = etid, ["num"] = num });

    public void DoAutoUpItemLevel(int etid) => mSocketManager.PushMessage(module, 20, new ASObject { ["etid"] = etid });

    public void DoWash(int etid, int wtype, int proc) => mSocketManager.PushMessage(module, 3, new ASObject { ["etid"] = etid, ["wtype"] = wtype, ["proc"] = proc });

    public void DoReplaceWash(int etid) => mSocketManager.PushMessage(module, 4, new ASObject { ["etid"] = etid });

    public void DoFragmentCombine(int etid) => mSocketManager.PushMessage(module, 7, new ASObject { ["etid"] = etid });

    public void DoExpansionBag(int bid) => mSocketManager.PushMessage(module, 8, new ASObject { ["bid"] = bid });

    /// <param name="istr">number:count, joined by |</param>
    public void DoSellItem(int bid, string istr) => mSocketManager.PushMessage(module, 5, new ASObject { ["bid"] = bid, ["istr"] = istr });

    /// <param name="itemStr">id:count of the stones, joined by |</param>
    public void DoEquipSuccinct(int etid, string itemStr) => mSocketManager.PushMessage(module, 48, new ASObject { ["etid"] = etid, ["item_str"] = itemStr });
}
