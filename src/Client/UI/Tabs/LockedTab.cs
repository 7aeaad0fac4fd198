namespace Sixfold;

/// <summary>A tab with the look "smallTab" whose page opens later: grey, with a padlock. It still answers, and then says from which level on.</summary>
static class LockedTab
{
    static readonly Colour grey = new(0xa8, 0xa4, 0xb0);

    public static void ShowLocked(this Toggle tab, bool isLocked)
    {
        tab.Object.Find("Lock")?.Active = isLocked;
        tab.Object.Find<Sprite>("SpriteNormal")?.Show(isLocked ? "Common/Tabs:botton9" : "Common/Controls:biaoqianlan");
        tab.Object.Find<Label>("Label")?.Tint = isLocked ? grey : Colour.White;
    }
}
