namespace Sixfold;

/// <summary>What each god wants before it comes.</summary>
[ForScripts]
[OnTemplate("NewDragonBossBattle/NewDragonBossBattleModule", "Kinds")]
public sealed class NewDragonBossInfoCanvas : Cell<NewDragonBossInfoData>
{
    protected override void Show(NewDragonBossInfoData info) => Object.GetBelow<NewDragonBossInfoItemRenderer>(true).ShowEach(info.listvo);
}
