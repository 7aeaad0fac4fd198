namespace Sixfold;

/// <summary>What others need of the model "CollectActivityModel".</summary>
public interface ICollectActivityModel : IModel
{
    /// <summary>The chapter whose groups are looked at.</summary>
    int SelectedHandbookId { get; set; }

    void DoOpenCollectHandbook();

    void DoOpenCollectHandbookDetail();

    void DoHandbookActivating(ASObject args);

    void DoGetAttributeAdd();

    ListCollection GetListHandbookCellByType(int id);

    ListCollection GetListAchievementByType(int type, int id);

    List<CollectHandbookOpenItemValue> GetCollectHandbookOpenItemValueByType(int type);
}
