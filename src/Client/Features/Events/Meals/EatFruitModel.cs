/*
 * Asks for the state of the meal and sends the eating of it. Both answers become notices for the
 * page, while the gains go straight from here to the popup.
 */
namespace Sixfold;

/// <summary>Meals that give strength back at their hours.</summary>
[ForScripts]
public sealed class EatFruitModel : RemoteModel
{
    const int Open = 1;
    const int Eat = 2;

    public EatFruitModel() : base(24)
    {
        Answer<ASObject>(Open, reply => NotifyAnObserver(EatFruitEventType.OPEN_FRUIT, reply.Int("status")), ActionResult.Type.ALERT);
        Answer<ActionResult>(Eat, OnEaten);
    }

    public void DoOpenFruit() => Ask(Open);

    public void DoEatFruit() => Send(Eat);

    void OnEaten(ActionResult meal)
    {
        // The counter clears before the popup is shown.
        NotifyAnObserver(EatFruitEventType.EAT_FRUIT);
        var gains = new List<ResourceValue>();
        // Only what was gained gets an entry: 5 orders and 0 gold make a list of one.
        if (meal.orders > 0)
            gains.Add(new ResourceValue { bid = ResourceType.ResourceBid, id = MajorType.Order, ctype = ResourceType.Order, num = meal.orders });
        if (meal.gold > 0)
            gains.Add(new ResourceValue { bid = ResourceType.ResourceBid, id = MajorType.Gold, ctype = ResourceType.Resource, num = meal.gold });
        RewardPopup.Show(gains);
    }
}
