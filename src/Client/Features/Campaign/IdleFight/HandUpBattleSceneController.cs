namespace Sixfold;

/// <summary>The scene of a fight on the home screen: both sides stand closer together, in its upper half, and the town's music plays on.</summary>
[ForScripts]
public sealed class HandUpBattleSceneController : BattleSceneController
{
    protected override float Gap => 160;

    protected override float BottomCentre => 600;

    protected override void PlayMusic(string name)
    {
    }

    protected override void OnDestroyed()
    {
    }
}
