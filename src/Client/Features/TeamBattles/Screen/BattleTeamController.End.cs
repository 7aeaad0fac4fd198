/*
 * Shows the result screen for the battle's type and acts on the events it sends. ShowFinish picks
 * the screen, Show ties its events to OnFinishBattle, and that closes the battle, opens the report
 * or another module if asked, and then lets the model go on. Close clears the model and hides the
 * object, so anything still needed from them has to be read first.
 */
namespace Sixfold;

public sealed partial class BattleTeamController
{
    void ShowFinish()
    {
        if (mModel.Type == BattleTeamType.Dragon)
        {
            Show("BattleTeamNormalFinish");
            if (mModel.RewardValue?.result == BattleResult.Victory)
                AssetManager.Instace.LoadAtModule("BattleTeamDragonReward", ModuleName.BattleTeam)?.Make(Object).Get<UIBattleTeamDragonReward>()?.Data = mModel.GetDragon;
        }
        else if (mModel.Type != BattleTeamType.None)
        {
            Show("BattleTeamDungeonFinish");
        }
    }

    void Show(string finish)
    {
        if (AssetManager.Instace.LoadAtModule(finish, ModuleName.BattleTeam)?.Make(Object).Get<UIItemRenderer>() is not { } screen)
        {
            // Without a screen nobody could confirm, so the confirmation is sent from here and the
            // battle still closes.
            OnFinishBattle(BattleTeamEventType.FINISH_CONFIRM, null);
            return;
        }

        screen.eventHandler = OnFinishBattle;
        screen.Data = mModel.RewardValue;
    }

    void OnFinishBattle(string type, object? argument)
    {
        switch (type)
        {
            case BattleTeamEventType.FINISH_CONFIRM:
                Close();
                break;
            case BattleTeamEventType.FINISH_REPORT:
                // Built before Close, because Close calls Clear on the model that the rounds come
                // from.
                var rounds = new ListCollection(mModel.Rounds);
                Close();
                UIBattleTeamReport.Show(rounds);
                break;
            case BattleTeamEventType.FINISH_NAVIGATION when argument is string module:
                AudioManager.GetInstance().Backup = "main_bg";
                Close();
                ModuleGate.Open(module);
                break;
        }

        mModel.GoOn();
    }

    void Close()
    {
        UIBattleNumberRenderer.Clear();
        mModel.Clear();
        ModuleManager.Hide(Object, true);
        mShowPopups?.Invoke();
        AudioManager.GetInstance().StopSound();
    }
}
