namespace Sixfold;

/// <summary>The stone that three others have become.</summary>
[ForScripts]
[OnTemplate("Stone/StoneRewardPopup")]
public sealed class StoneRewardPopup : NewStonePopup<StoneRewardPopup>
{
    public static void Show(StoneValue value) => Open(value);
}
