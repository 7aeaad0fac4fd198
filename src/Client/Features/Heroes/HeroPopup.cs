/*
 * Opens the view of one hero by handing the value alone to GoodsAlert, and names whose hero it is.
 */
namespace Sixfold;

/// <summary>Tells about one hero.</summary>
[ForScripts]
public sealed class HeroPopup : UIAutoCommitBehaviour
{
    public const string Back = "Back";

    public enum Type
    {
        Owner,
        Other,
    }

    public static void Show(HeroValue value, string flags, TypeEventHandler? handler, Type type, AttributeValue? att, List<int>? unions) => GoodsAlert.Show(value);
}
