namespace Sixfold;

/// <summary>What heroes cost, above the button that brings them: gold, or in words a thing that stands in for it. Its look is "recruitCost".</summary>
public sealed class RecruitCost : Component
{
    [Child("Gold")] PriceTag mGold;
    [Child("Thing")] UIAddSpriteAtLabel mThing;

    public Button button;

    internal void Show(ShopValue way, int draws)
    {
        var price = way.Price(draws);
        if (draws == 1 && way.downtime < 1)
            price.num = 0;
        var words = price.num > 0 ? way.Cost(draws) : null;
        (mThing.Object.Active, mGold.Object.Active) = (words is not null, words is null);
        mGold.button = words is null ? button : null;
        if (words is null)
        {
            mGold.Show(price);
            return;
        }

        mThing.Write(words);
        button.IsDim = !CostText.CanPay(price);
    }
}
