namespace Sixfold;

/// <summary>The city marks the shop as long as something can be had there for free, or a gift bought.</summary>
public sealed partial class ShopModel
{
    static ShopModel Current => ModelManager.GetModel<ShopModel>();

    [FirstQuestion]
    static void AskFirst()
    {
        Current.DoTearPackageHero();
        Current.DoGetVipLimitShop();
        Current.DoGetItemList();
    }

    /// <summary>Some editions hide all that VIP levels bring.</summary>
    [Waits(ModuleName.Shop)]
    static bool IsSomethingWaiting() => (Config.IsShowVip && (Current.NewVipGift || Current.NewDayVipGift)) || Current.mData.Exists(static way => way.downtime < 1);

    /// <summary>When the next hero costs nothing.</summary>
    void AskAgainInTime()
    {
        var timers = UpdateManager.GetInstance();
        timers.RemoveDelayCall(AskForRecruits);
        if (mData.Count > 0 && mData.Min(static way => way.downtime) is > 0 and var left)
            timers.DelayCall(AskForRecruits, left, null);
    }

    void AskForRecruits(object? sender) => DoTearPackageHero();
}
