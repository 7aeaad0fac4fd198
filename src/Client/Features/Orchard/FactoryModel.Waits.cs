namespace Sixfold;

public sealed partial class FactoryModel : INoticed
{
    /// <summary>Nothing more grows after that.</summary>
    const int day = 86400;

    [FirstQuestion(ModuleName.Factory)]
    static void AskFirst() => ModelManager.GetModel<FactoryModel>().DoGetFactoryList(OrchardRegion.Of(GlobalModel.GetUser().level), 1);

    /// <summary>A tree bears no more, or the player was robbed and something was left to him.</summary>
    [Waits(ModuleName.Factory)]
    static bool HasHarvest() => ModelManager.GetModel<FactoryModel>().OpenFactoryInfoListValue is { } list
        && (list.bag is { } bag && (bag.silver > 0 || bag.exp > 0) || list.selfinfo.Exists(static tree => TimeHelper.ServerTime - tree.start_time >= day));

    /// <summary>Somebody came for the player's tree.</summary>
    void INoticed.OnNotice(string type)
    {
        if (type == "new_factory" && OpenFactoryInfoListValue is { } list)
            DoGetFactoryList(list.region, list.page);
    }
}
