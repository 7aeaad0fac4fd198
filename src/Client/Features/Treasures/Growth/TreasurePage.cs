namespace Sixfold;

/// <summary>What the pages on which treasures grow have in common.</summary>
[ForScripts]
public abstract class TreasurePage : UIAutoCommitBehaviour, IGrowthPage
{
    protected TreasureValue? mData;
    protected BagModel mBagModel;

    public virtual object? Data
    {
        get => mData;
        set
        {
            mData = value as TreasureValue;
            InvalidNow();
        }
    }

    public TypeEventHandler? Handler { get; set; }

    protected static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    protected override void OnStart()
    {
        mBagModel = ModelManager.GetModel<BagModel>();
        this.Observe(Player, GlobalEventType.ANSWER_LOST, _ => ShowStored());
        base.OnStart();
    }

    /// <summary>Whether it is still the one on show. Of another one only the host's heads change.</summary>
    protected bool Shows(TreasureValue grown)
    {
        if (grown.etid == mData?.etid && Object.IsShown)
            return true;
        TellHost(grown);
        return false;
    }

    protected void TellHost(TreasureValue grown) => Handler?.Invoke("UpdateEquipItemCell", grown.etid);

    protected void ShowStored()
    {
        if (mData is not null && Player.GetTreasureByTID(mData.etid) is { } stored)
            Data = ObjectHelper.Copy(stored);
    }
}
