namespace Sixfold;

/// <summary>A ball of the ladder out of which an orb can come, for screens that scripts make.</summary>
[ForScripts]
[OnTemplate("Genuine/GenuinesNewItemRenderer")]
public sealed class UIGenuinesNewItemRenderer : Cell<string>
{
    const float unitsASecond = 1000;
    const float vanishTime = 0.3f;

    [Child("Ball")] GenuineBallController mItem;
    [Child("Line")] Sprite mSprLine;
    [Child("New")] SceneObject mGoNew;
    [Child("New/Gen")] UIAnimation mNewGenEf;
    [Child("Sprite")] UIAnimation mAniEffect;

    bool mIsActive;

    public bool IsActive
    {
        get => mIsActive;
        set
        {
            mIsActive = value;
            mSprLine.Picture = value ? "genuine_line_2" : "genuine_line_1";
        }
    }

    protected override void Show(string effect) => mItem.Data = effect;

    /// <summary>The orb comes out and flies away; without one it is a ball that does.</summary>
    public void ShowEffect(GenuineValue? orb, Vector2 target)
    {
        mAniEffect.Object.Active = true;
        mAniEffect.onFinished = () => Release(orb, target);
        mAniEffect.ResetToBeginning();
    }

    /// <summary>How long it flies there.</summary>
    public float GetMoveTime(Vector2 target) => Vector2.Distance(target, Object.Parent!.Position) / unitsASecond;

    void Release(GenuineValue? orb, Vector2 target)
    {
        mAniEffect.Object.Active = false;
        if (orb is not null && XmlModel.Get<XmlZhenqi>(orb.item_id) is { } row)
            mNewGenEf.Burn(row);
        else if (Record is { } ball)
            mNewGenEf.Burn(ball, "0000");
        mGoNew.Active = true;
        mGoNew.Position = Vector2.Zero;
        mGoNew.Scale = Vector2.One;
        Move.Begin(mGoNew, GetMoveTime(target), target).Ended.AddOnce(() => Grow.Begin(mGoNew, vanishTime, Vector2.Zero));
    }
}
