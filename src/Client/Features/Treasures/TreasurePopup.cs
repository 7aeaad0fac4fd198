/*
 * Shows a treasure through GoodsAlert, which gets the treasure itself and nothing more.
 */
namespace Sixfold;

/// <summary>Tells about one treasure.</summary>
[ForScripts]
public static class TreasurePopup
{
    public const string Confirm = "Confirm";

    public static void Show(TreasureValue data, string flags, TypeEventHandler? handler) => GoodsAlert.Show(data);
}
