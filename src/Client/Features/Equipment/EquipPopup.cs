namespace Sixfold;

/// <summary>Tells about one piece of equipment.</summary>
[ForScripts]
public static class EquipPopup
{
    /// <summary>Flags for the way back alone.</summary>
    public const string None = "Back";

    public enum Type
    {
        Owner,
        Other,
    }

    public static void Show(EquipValue data, string flags, TypeEventHandler? handler, Type type) => GoodsAlert.Show(data);
}
