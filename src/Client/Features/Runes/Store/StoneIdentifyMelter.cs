namespace Sixfold;

/// <summary>The smaller place for smelting, below that for identifying.</summary>
[ForScripts]
[OnTemplate("Stone/StoneModule", "Identify/Bottom")]
public sealed class StoneIdentifyMelter : StoneMelter
{
    protected override string Say(int quality) => StoneIdentifyController.GetQualityString(quality);

    protected override void Show(List<StoneValue> made) => RewardPopup.Show(made);

    protected override void OnStart()
    {
        base.OnStart();
        CheckDefault();
    }
}
