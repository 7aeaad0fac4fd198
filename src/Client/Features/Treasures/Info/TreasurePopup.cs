namespace Sixfold;

/// <summary>Tells about one treasure: at length when heroes can wear it.</summary>
[ForScripts]
public static class TreasurePopup
{
    public const string Replace = PopupBtnType.Replace;
    public const string Setdown = PopupBtnType.Setdown;
    public const string Refine = PopupBtnType.Refine;
    public const string Strengthen = PopupBtnType.Strengthen;
    public const string Normal = "Strengthen|Refine";
    public const string ALL = "Replace|Setdown|Strengthen|Refine";
    public const string Confirm = PopupBtnType.Confirm;
    public const string DropSearch = PopupBtnType.DropSearch;

    /// <summary>From this kind on nobody wears them.</summary>
    const int firstUnworn = 7;

    /// <param name="flags">Names of buttons, with "|" between them.</param>
    /// <param name="handler">Hears the answer and the treasure.</param>
    [NotForScripts]
    public static void Show(TreasureValue data, string flags, TypeEventHandler? handler) => Show(data, flags, handler, null);

    /// <summary>For scripts: the player's treasure with this number, else one of this template.</summary>
    public static void Show(int item_id, int etid, int num, string flags, ScriptFunction? handler)
    {
        var treasure = etid > 0 ? ModelManager.GetModel<GlobalModel>().GetTreasureByTID(etid)
            : new ResourceValue { bid = ResourceType.TreasureBid, id = item_id, num = num }.ToValueByBID() as TreasureValue;
        if (treasure is not null)
            Show(treasure, flags, null, handler);
    }

    internal static void Show(TreasureValue data, string flags, TypeEventHandler? handler, ScriptFunction? script)
    {
        switch (XmlModel.Get<XmlItemTreasure>(data.item_id)?.minor_type)
        {
            case null:
                break;
            case < firstUnworn:
                TreasureUnionPopup.Open(data, flags, handler, script);
                break;
            default:
                // What is only consumed is never refined.
                TreasureBasePopup.Open(data, flags == Normal ? Strengthen : flags, handler, script);
                break;
        }
    }
}
