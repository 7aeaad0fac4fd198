namespace Sixfold;

/// <summary>Makes one thing as it came, and gives back what was spent on it.</summary>
[ForScripts]
public sealed class DragonRecastController : Component
{
    [Child("Slot")] DragonMaterial mSlot;
    [Child("Back")] Grid mBack;
    [Child("Hint")] SceneObject mHint;
    [Child("Price")] PriceTag mPrice;
    [Child("Recast")] Button mRecast;

    readonly DragonModel mModel = ModelManager.GetModel<DragonModel>();
    RecycledKind mKind = RecycledKind.All[0];
    object? mThing;

    public void OnRecast() => Ask(1);

    protected override void OnStart()
    {
        mSlot.Object.Get<Button>()!.Clicked.Add(() => DragonSelectController.Show(mKind, mThing is null ? [] : [mThing], true, Choose));
        this.Observe(mModel, DragonModel.PREVIEWED, _ => Preview());
        this.Observe(mModel, DragonModel.RECAST, _ =>
        {
            Choose(mKind, []);
            RewardPopup.Show(mModel.Rewards, tittle: "重铸完成，收回：");
        });
        Choose(mKind, []);
    }

    /// <summary>Until it is known what comes back, nothing can be done with it.</summary>
    void Choose(RecycledKind kind, List<object> things)
    {
        (mKind, mThing) = (kind, things.FirstOrDefault());
        mSlot.SetData(mThing);
        mRecast.Usable = mPrice.Object.Active = mBack.Object.Active = false;
        mHint.Active = true;
        if (mThing is not null)
            Ask(0);
    }

    void Ask(int start) => mModel.DoStartRecastRequest(new ASObject { ["type"] = mKind.Type, ["recastid"] = mKind.Number(mThing!), ["is_start"] = start });

    void Preview()
    {
        if (mThing is null)
            return;
        mHint.Active = false;
        mRecast.Usable = mPrice.Object.Active = mBack.Object.Active = true;
        RewardCells.Fill(mBack, RewardCells.ByKind(mModel.Rewards));
        mPrice.Show(ResourceValue.Gold(mModel.Gold));
    }
}
