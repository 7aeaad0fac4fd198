/*
 * Sends the forging requests and turns their answers into events for the page. An answer is kept
 * in Data; a new step is also written to GlobalModel before observers hear of it, since they read
 * the piece from there. Selection and IsCanLoop are shared state that the page sets as well.
 */
namespace Sixfold;

/// <summary>Asks the server about forging, and to forge.</summary>
[ForScripts]
public sealed class ForgeEquipModel : RemoteModel, IForgeEquipModel
{
    const int RedDiamonds = 39;

    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();

    public ForgeEquipModel() : base(3)
    {
        Answer<ForgeEquipBaseValue>(33, OnPage);
        // A refused blow stops the loop, as the next would meet the same state.
        Answer<ForgeEquipBaseValue>(34, OnForged, refused: () => IsCanLoop = false);
        Answer<ASObject>(1, (reply, _) => RedDiamondOpen = reply.Int("ctime") == 0, ActionResult.Type.NONE, of: RedDiamonds, isOwn: ActivityModel.IsAboutOpening);
    }

    public EquipValue SelectedEquip { get; set; } = new();

    public bool IsSelectedEquip { get; set; }

    public bool IsCanLoop { get; set; } = true;

    public ForgeEquipBaseValue? Data { get; private set; }

    public bool RedDiamondOpen { get; private set; }

    /// <summary>
    /// Built and sorted anew at each reading, from pieces whose template has an evolve_id above 0.
    /// </summary>
    public ListCollection EquipsListCollection =>
        new(mGlobalModel.Equips.Where(static piece => XmlModel.Get<XmlItemArm>(piece.item_id)?.evolve_id > 0).Order(EquipValueComparer.Instance).ToArray());

    public void DoInitialize(int etid) => Ask(33, new ASObject { ["etid"] = etid });

    public void DoForgeEquip(int etid, int type) => Send(34, new ASObject { ["etid"] = etid, ["type"] = type });

    public void DoGetDiamondBattleInfoRequest() => Ask(1, new ASObject { ["activity"] = 1 }, RedDiamonds);

    void OnPage(ForgeEquipBaseValue page)
    {
        Data = page;
        NotifyAnObserver(ForgeEquipEventType.INIT_SUCCEED, Data);
    }

    /// <summary>The piece is stored at once: the page may be gone before its show ends. One that has turned into another was pushed.</summary>
    void OnForged(ForgeEquipBaseValue page)
    {
        Data = page;
        var forged = Data.item_evolve;
        // Only a changed level is stored. A blow that merely adds forging value leaves the piece
        // as it is, and that value travels in the answer alone.
        if (mGlobalModel.GetEquipByTID(forged.etid) is { } stored && stored.evolve_lv != forged.evolve_lv)
        {
            // Changing a copy leaves the stored object untouched until UpdateEquip takes the new
            // one.
            var grown = ObjectHelper.Copy(stored);
            (grown.evolve_lv, grown.evolve_show) = (forged.evolve_lv, forged.evolve_show);
            mGlobalModel.UpdateEquip(grown);
        }

        NotifyAnObserver(ForgeEquipEventType.FORGE_EQUIP_SUCCEED, Data);
        // Value 0, as after a step without remainder, pauses the loop; the page allows it again
        // once the show has closed.
        IsCanLoop = forged.evolve_exp != 0;
    }
}
