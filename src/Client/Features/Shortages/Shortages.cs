/*
 * Answers a Shortage message with the popup that fits what is lacking: gold leads to the recharge,
 * orders and endurace to ItemAlert, soul jade to DropForwardPopup; other kinds open nothing.
 */
namespace Sixfold;

/// <summary>Who lacks something is shown where to get it.</summary>
static class Shortages
{
    [Hears]
    static void Help(Shortage shortage)
    {
        switch (shortage.Of)
        {
            case MajorType.Gold:
                MoneyAlert.Show();
                break;
            case MajorType.Order:
                ItemAlert.Show(ItemAlert.ORDERS, 0);
                break;
            case MajorType.Endurace:
                ItemAlert.Show(ItemAlert.ENDURACE, 0);
                break;
            case MajorType.SoulJade:
                DropForwardPopup.Show(DropForwardPopup.HEROGHOST);
                break;
        }
    }
}
