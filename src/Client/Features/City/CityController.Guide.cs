namespace Sixfold;

public sealed partial class CityController
{
    /// <summary>Where the tutorial that belongs to the city is over.</summary>
    const int cityKnown = 9000;
    const int lastStep = 21999;

    /// <summary>Leads to the page of the first payment, as the button named after that does.</summary>
    const string firstGift = "FirstGift";

    /// <summary>For scripts: takes beginners up where they were, and offers the first gift.</summary>
    public void CheckGuide()
    {
        if (User.step_point != cityKnown)
            AudioManager.GetInstance().PlayMusic("dungeon_bg1", false);
        if (User is { step_point: <= lastStep, is_newer: 0 })
            ModelManager.GetModel<GuideModel>().Execute(User.step_point);
        if (User.diamond is { ctime: > 0 })
            ModuleManager.Show(ModuleName.DiamondBattle);
        var gift = mTopButtons.Find<Button>(firstGift)!;
        gift.Clicked.Clear();
        gift.Clicked.Add(() => ShowEvent(ModuleName.FirstCharge, ModuleName.HeroShowActivity));
        ShowFirstCharge();
    }
}
