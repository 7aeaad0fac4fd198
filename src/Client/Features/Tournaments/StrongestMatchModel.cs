namespace Sixfold;

[ForScripts]
public sealed class StrongestMatchModel : Model
{
    public const int StrongestMatchShow = 1;

    /// <summary>The view that the tournament's screen opens with.</summary>
    public int GetStrongestMatchOpenType { get; set; }
}
