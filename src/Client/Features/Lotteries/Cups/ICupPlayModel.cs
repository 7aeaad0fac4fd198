namespace Sixfold;

public interface ICupPlayModel : IModel
{
    void DoOpenCupInfoRequest();

    /// <summary>The server decides what lies under the cup.</summary>
    void DoGetCupRewardRequest();
}
