namespace Sixfold;

/// <summary>What the orchard thinks of everybody, with the way to his tree.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryBattleRankPopup")]
public sealed class FactoryBattleRankPopup() : GrowersPopup<FactoryBattleRankPopup>(2)
{
    public static void Show() => OpenOne();

    protected override void Handler(string type, object? data)
    {
        if (type != UIFactoryBattleRankItemRenderer.Locate)
            return;
        Close();
        Model.NotifyAnObserver(FactoryTypeEvent.JUMP_TO_POSITION_STEP_1, data);
    }
}
