namespace Sixfold;

public sealed partial class HandUpBattleController
{
    /// <summary>Until a fight is over for which nobody has made a finish screen.</summary>
    const float patience = 2;

    /// <summary>Where drops begin, in the home screen.</summary>
    const float dropHeight = -310;
    const float counterHeight = -116;

    public override void ShowReward()
    {
        var gains = new HandUpGains();
        gains.Add(record?.rewardInfo ?? []);
        foreach (var (type, value) in new[] { ("coin_silver", gains.Silver), ("exp", gains.Exp), ("spoils", gains.Spoils) })
            if (value > 0)
                Dropout(new BattleDropoutValue { type = type, value = value }, 1);
        if (mModel.RewardValue is not { } reward || AssetManager.Instace.LoadAtModule("HandUpBattleFinish", "HandUp")?.Make(Object).Get<UIItemRenderer>() is not { } screen)
        {
            Clock.Call(patience, () => FinishBattle(false));
            return;
        }

        reward.result = mModel.Result;
        screen.eventHandler = OnRewardFinish;
        screen.Data = reward;
        // Who reads something meanwhile hears of his level after the next fight.
        if (!PopupManager.IsAnyOpen && ModelManager.GetModel<LevelTours>().HasMissed)
            LevelupPopup.Show(static () => ModelManager.GetModel<CityModel>().CheckGuide());
    }

    /// <summary>Whoever hears the end once more with nothing said knows that the view is gone.</summary>
    public override void FinishBattle(bool isReplay)
    {
        UIHandUpBattleNumberRenderer.Clear();
        mModel.FinishBattle();
        // Whatever covers the town meanwhile stays.
        ModuleManager.Hide(Object, showCity: false);
        AssetManager.Instace.UnloadUnsed();
        mModel.IsInBattle = false;
        mModel.NotifyAnObserver(BattleEventType.BATTLE_FINISH);
    }

    /// <summary>Lets one gain fly to its counter at the head of the home screen.</summary>
    public void Dropout(BattleDropoutValue item, float speed)
    {
        var (from, to) = item.type switch
        {
            "spoils" => (-50, -166),
            "exp" => (50, -31),
            _ => (0, 115),
        };
        if (AssetManager.Instace.LoadAtModule("HandUpBattleDropout", "HandUp")?.Make(Object.Parent!) is not { } drop || drop.Get<BattleDropout>() is not { } flying)
            return;
        drop.Position = new Vector2(from, dropHeight);
        flying.Data = item.type;
        var handler = Handler;
        flying.StartDrop(new Vector2(to, counterHeight), speed, () => handler?.Invoke("Dorpout", item));
    }

    void OnRewardFinish(string choice, object? data)
    {
        if (choice == BattleEventType.FINISH_CONFIRM)
            FinishBattle(false);
    }
}
