/*
 * Runs the battle screen around the state in BattleModel: it opens the fight, shows who fights,
 * plays voices and ends with the finish screen. ShowReward makes that screen and gives it the
 * summary; a level gained is celebrated first, and after that observers may be told of the reward.
 * The player's choice comes back through eventHandler to OnRewardFinish, which closes the battle
 * with FinishBattle before it starts a replay, another fight, a module or the popup with the
 * opponent's formation.
 */
namespace Sixfold;

/// <summary>The battle screen. It opens with a fight of <see cref="BattleModel"/> and closes with the player's choice on the finish screen.</summary>
[ForScripts]
[OnTemplate("Battle/BattleModule")]
public sealed class BattleController : FightController
{
    /// <summary>Above the sounds of blows.</summary>
    const float voiceVolume = 1.2f;

    [Child("Foreground/Bottom/Speed/Label")] Label mSpeedLabel;
    [Child] SoundPlayer mAudio;

    BattleModel mModel = null!;
    SceneObject? mUserInfo;

    internal override FightModel Model => mModel;

    protected override bool IsHurried => ModelManager.GetModel<HandUpModel>().IsAutoChallenge;

    protected override void OnCreated()
    {
        // Model hands out this field, so it is set before the base class gets to run.
        mModel = ModelManager.GetModel<BattleModel>();
        base.OnCreated();
    }

    protected override void OnStart()
    {
        base.OnStart();
        // Observed before Open, so that a notice sent while the fight opens is heard.
        this.Observe(mModel, BattleEventType.FINISH_GUIDE_STORY, OnFinishGuideStory);
        Open();
    }

    public override void ShowReward()
    {
        // Without a summary, or without a finish screen for this type of fight, the battle closes
        // at once.
        if (mModel.RewardValue is not { } reward || FinishScreens.Make(mModel.Type, Object) is not { } screen)
        {
            FinishBattle(false);
            return;
        }

        // The screens read winner and title from the summary, so the result has to be in it before
        // it becomes their Data.
        reward.result = mModel.Result;
        screen.eventHandler = OnRewardFinish;
        screen.Data = reward;
        if (mModel.IsLevelup)
            LevelupPopup.Show(OnCelebrated);
        else
            TellReward();
    }

    public override void FinishBattle(bool isReplay)
    {
        UIBattleNumberRenderer.Clear();
        mModel.FinishBattle();
        ModuleManager.Hide(Object, !isReplay);
        AssetManager.Instace.UnloadUnsed();
        AudioManager.GetInstance().StopSound();
    }

    internal override void PlayVoice(string name)
    {
        if (!AudioManager.GetInstance().IsSound)
            return;
        // An empty name is the order to silence the voice that is playing.
        if (string.IsNullOrEmpty(name))
        {
            mAudio.Stop();
            return;
        }

        mAudio.Clip = AssetManager.Instace.LoadAudioClip(AssetURI.GetAudioPath("Battle", name));
        mAudio.Volume = voiceVolume;
        mAudio.Play();
    }

    protected override void ShowSpeed(int step) => mSpeedLabel.Text = $"X{step}";

    protected override FightNumber? TakeNumber(Vector2 position) => UIBattleNumberRenderer.Get(effectTransform, position)?.Get<FightNumber>();

    protected override void CreateUserInfo()
    {
        // The view of an earlier fight goes first, as types without a view of their own leave the
        // field null.
        mUserInfo.Live()?.Destroy();
        mUserInfo = mModel.Type switch
        {
            BattleType.Diamond => Make("BattleDiamondUserInfo", Object),
            BattleType.Arena or BattleType.Snatch or BattleType.Report => Make("BattleUserInfo", Object),
            _ => null,
        };
        // The view made above carries one of the two controllers, so one of these lines does
        // nothing; without a view both are skipped.
        mUserInfo?.Get<BattleDiamondUserController>()?.Data = mModel.RewardValue;
        mUserInfo?.Get<BattleUserController>()?.Data = mModel.RewardValue;
    }

    void OnFinishGuideStory(object? data)
    {
        // Only a boxed true goes on to build the armies; null, false and other values are ignored.
        if (data is not true)
            return;
        mModel.IsGuide = false;
        CreateArmies();
        MoveToNext();
    }

    /// <summary>What a new level opens is shown at once.</summary>
    void OnCelebrated()
    {
        // The battle may be gone when the celebration ends, so that is asked first. If CheckGuide
        // says yes, the battle closes and SHOW_REWARD isn't sent.
        if (!IsDestroyed && ModelManager.GetModel<CityModel>().CheckGuide())
            FinishBattle(false);
        else
            TellReward();
    }

    /// <summary>The tutorial may wait for what was won.</summary>
    void TellReward()
    {
        if (!IsDestroyed && (mModel.HasOnceObserver(BattleEventType.SHOW_REWARD) || mModel.HasObserver(BattleEventType.SHOW_REWARD)))
            mModel.NotifyAnObserver(BattleEventType.SHOW_REWARD);
    }

    /// <summary>What the player chooses on the finish screen.</summary>
    void OnRewardFinish(string choice, object? data)
    {
        // Both are read before a branch calls FinishBattle, so what starts afterwards doesn't
        // depend on what the model still holds.
        var (key, snatch) = (mModel.Key, mModel.Parameter as BattleSnatchValue);
        switch (choice)
        {
            case BattleEventType.FINISH_CONFIRM:
                FinishBattle(false);
                break;
            case BattleEventType.FINISH_REPLAY:
                // Without a key there is nothing to replay, and the choice closes the battle just
                // as confirming does.
                FinishBattle(key is not null);
                if (key is not null)
                    mModel.StartReportBattle(key);
                break;
            // GrowthWays names the module, and it arrives here as data. The battle is closed
            // before the city is asked to show it.
            case BattleEventType.FINISH_NAVIGATION when data is string module:
                AudioManager.GetInstance().Backup = Config.IsShowVip || Config.TextureType < 1 ? "main_bg" : $"main_bg_{Config.TextureType}";
                FinishBattle(false);
                ModelManager.GetModel<CityModel>().NotifyAnObserver(CityEventType.SHOW_MODULE_AND_HIDE_HAND_UP, module);
                break;
            case BattleEventType.FINISH_SNATCH_AGAIN when snatch is not null:
                FinishBattle(false);
                mModel.StartBattle(snatch);
                break;
            // Choose sends the summary itself when a screen gives no other data, so the opponent's
            // number can be read from it here.
            case BattleEventType.FINISH_CHECK_FORMATION when data is BattleRewardValue reward && int.TryParse(reward.enemyID, out var opponent):
                FinishBattle(false);
                CheckFormationPopup.Show(opponent, "", "", null);
                break;
        }
    }
}
