namespace Sixfold;

/// <summary>Tells about one piece of equipment: at length when it belongs to a suit.</summary>
[ForScripts]
public static class EquipPopup
{
    public const string Replace = PopupBtnType.Replace;
    public const string Setdown = PopupBtnType.Setdown;
    public const string Strengthen = PopupBtnType.Strengthen;
    public const string Forge = PopupBtnType.Forge;
    public const string DropSearch = PopupBtnType.DropSearch;
    public const string All = "Replace|Setdown|Strengthen|Forge";

    /// <summary>For the way back alone.</summary>
    public const string None = PopupBtnType.Back;

    public enum Type
    {
        /// <summary>The player's own.</summary>
        Owner,

        /// <summary>Another player's, or one that is only described.</summary>
        Other,
    }

    /// <param name="flags">Names of buttons, with "|" between them.</param>
    /// <param name="handler">Hears the answer and the piece.</param>
    [NotForScripts]
    public static void Show(EquipValue data, string flags, TypeEventHandler? handler, Type type) => Show(data, flags, handler, null, type);

    /// <summary>For scripts: the player's piece with this number, else one of this template.</summary>
    public static void Show(int item_id, int etid, int num, string flags, ScriptFunction? handler, Type type)
    {
        if (Find(item_id, etid, num) is { } piece)
            Show(piece, flags, null, handler, type);
    }

    static void Show(EquipValue data, string flags, TypeEventHandler? handler, ScriptFunction? script, Type type)
    {
        switch (XmlModel.Get<XmlItemArm>(data.item_id))
        {
            case null:
                break;
            case { suit: not 0 }:
                EquipSuitPopup.Show(data, flags, handler, script, type);
                break;
            default:
                EquipBasePopup.Show(data, flags, handler, script, type);
                break;
        }
    }

    internal static EquipValue? Find(int item_id, int etid, int num) => etid > 0 ? ModelManager.GetModel<GlobalModel>().GetEquipByTID(etid)
        : new ResourceValue { bid = ResourceType.EquipBid, id = item_id, num = num }.ToValueByBID() as EquipValue;
}
