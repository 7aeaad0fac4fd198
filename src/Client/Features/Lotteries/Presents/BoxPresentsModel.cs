namespace Sixfold;

/// <summary>Rewards for opening boxes.</summary>
[ForScripts]
public sealed class BoxPresentsModel : RemoteModel
{
    public const string GET_BOX_PRESNETS_VALUE_SUCCEED = "get_boxs_presents_value_succeed";

    const int Progress = 18;

    public BoxPresentsModel() : base(24) => Answer<PresentsValue>(Progress, GET_BOX_PRESNETS_VALUE_SUCCEED);

    public void DoGetBoxPresents() => Ask(Progress);
}
