namespace Sixfold;

/// <summary>What the pages on which treasures grow have in common.</summary>
[ForScripts]
public abstract class TreasurePage : GrowthPage<TreasureValue>
{
    protected BagModel mBagModel;

    protected override TreasureValue? Find(TreasureValue thing) => Player.GetTreasureByTID(thing.etid);

    protected override void OnStart()
    {
        mBagModel = ModelManager.GetModel<BagModel>();
        this.Observe(Player, GlobalEventType.UPDATE_USER_AFTER, _ => ShowCosts());
        this.Observe(Player, GlobalEventType.UPDATE_DIRECT, _ => ShowCosts());
        base.OnStart();
    }

    /// <summary>Again whenever the player's riches change.</summary>
    protected abstract void ShowCosts();

    /// <summary>Whether it is still the one on show. Of another one only the host's heads change.</summary>
    protected bool Shows(TreasureValue grown)
    {
        if (grown.etid == mData?.etid && Object.IsShown)
            return true;
        TellHost(grown);
        return false;
    }

    protected void TellHost(TreasureValue grown) => Handler?.Invoke("UpdateEquipItemCell", grown.etid);
}
