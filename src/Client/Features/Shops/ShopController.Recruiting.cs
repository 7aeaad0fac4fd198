/*
 * Hands the recruiting rows to the two cells first, since the golden window copies its data from
 * mGolden, and shows drawn heroes in a window that is loaded once and then reused.
 */
namespace Sixfold;

public sealed partial class ShopController
{
    void OnRecruitRows(ListCollection ways)
    {
        foreach (var way in ways.OfType<ShopValue>())
            (way.shopid == ShopValue.Ordinary ? mOrdinary : mGolden).Data = way;
        if (mGoldHeroTearWin.Object.Active)
            mGoldHeroTearWin.Data = mGolden.Data as ShopValue;
        if (mHeroShowWin is { Object.Active: true })
            mHeroShowWin.UpdateText();
        CheckRedDot();
    }

    void ShowHeroes(List<int> heroes)
    {
        mHeroShowWin ??= Load("ShopHeroShowWin")?.Make(Object).Get<ShopHeroShowWin>();
        mHeroShowWin?.Object.Active = true;
        mHeroShowWin?.Data = heroes;
    }
}
