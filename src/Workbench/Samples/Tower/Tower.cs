/*
 * Brings the tower screen into one state per method, registered by the Sample attribute under a
 * template path and an optional variant. Floor is the common start: it opens the module and waits
 * until the model has a current floor. The other samples build on it, Sweep by way of Cleared,
 * then tap buttons by their paths or call the model, and mostly let time run so that the result
 * can settle.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>The tower, as high as the chosen player has climbed.</summary>
static class Tower
{
    const string Place = "Modules/LockDemonTower/";

    static LockDemonTowerModel Model => ModelManager.GetModel<LockDemonTowerModel>();

    [Sample("LockDemonTower/LockDemonTowerModule")]
    static void Floor(ClientHost host)
    {
        host.OpenModule(ModuleName.LockDemonTower);
        // Opening the module does not prove that the floor data has come, so the model is watched
        // until cur passes 0.
        host.RunUntil(() => Model.mLockDemonTowerData.cur > 0);
        host.Run(1);
    }

    [Sample("LockDemonTower/LockDemonTowerModule", "cleared")]
    static void Cleared(ClientHost host)
    {
        Floor(host);
        host.Tap(Place + "LastFloorButton");
        host.Run(2);
    }

    /// <summary>On the way down; drawn as a strip it shows how the floors pass.</summary>
    [Sample("LockDemonTower/LockDemonTowerModule", "way")]
    static void Way(ClientHost host)
    {
        Floor(host);
        // No time is run after the tap, unlike in Cleared, so the sample ends as the movement
        // begins.
        host.Tap(Place + "LastFloorButton");
    }

    /// <summary>The guardian has just been beaten.</summary>
    [Sample("LockDemonTower/TowerDeadEffect")]
    static void Beaten(ClientHost host)
    {
        Floor(host);
        Model.ChallengeTowerSuccess(0);
    }

    [Sample("LockDemonTower/TowerAllSpecialReward")]
    static void Rewards(ClientHost host)
    {
        Floor(host);
        host.Tap(Place + "RewardPreview");
        host.Run(2);
    }

    [Sample("LockDemonTower/TowerSpecialReward")]
    static void Reward(ClientHost host)
    {
        Floor(host);
        // How many floors lie before a special reward is not fixed, so the button's own state
        // decides; if it is active at once, nothing is tapped.
        while (!host.Find(Place + "InteractionPanel/SpecialReward").Active)
        {
            host.Tap(Place + "LastFloorButton");
            host.Run(2);
        }

        host.Tap(Place + "InteractionPanel/SpecialReward");
        host.Run(1);
    }

    [Sample("LockDemonTower/TowerRewardPopup")]
    static void Sweep(ClientHost host)
    {
        Cleared(host);
        host.Tap(Place + "InteractionPanel/MopUpButton");
        host.Run(0.5f);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        // Watches the model instead of a fixed time; this relies on num being at least 5 before
        // the sweep is confirmed.
        host.RunUntil(() => Model.mLockDemonTowerData.num < 5);
        host.Run(1);
    }

    [Sample("Dungeon/RankController", "tower")]
    static void Ranking(ClientHost host)
    {
        Floor(host);
        host.Tap(Place + "Ranking");
        host.Run(1);
    }
}
