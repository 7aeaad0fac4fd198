namespace Sixfold;

/// <summary>A card that lies on its face until it is touched.</summary>
[ForScripts]
[OnTemplate("Battle/BattleDrawItemRender")]
public sealed class UIBattleDrawItemRender : UIItemRenderer
{
    static readonly Vector2 larger = new(1.2f);

    [Child("Back")] SceneObject mBack;
    [Child("Light")] SceneObject mLight;
    [Child("Face")] Sprite mFace;
    [Child("Face/GoodsItemRenderer")] UIGoodsItemRenderer mGoods;
    [Child] TouchArea mArea;

    public bool ClickEnable
    {
        set => mArea.Enabled = value;
    }

    protected override void OnClick()
    {
        eventHandler?.Invoke("Click", this);
        ShowRotation(true);
    }

    /// <summary>Turns its face up. Without light it is one that the player doesn't get.</summary>
    public void ShowRotation(bool light)
    {
        Object.Get<Grow>()?.Stop();
        Object.Scale = Vector2.One;
        mBack.Active = false;
        mFace.Object.Active = true;
        mFace.Alpha = light ? 1 : 0.5f;
        mLight.Active = light;
    }

    /// <summary>Draws the eye.</summary>
    public void ShowScale()
    {
        var grow = Grow.Begin(Object, 0.05f, larger);
        grow.Ease = Easing.In;
        grow.Ended.AddOnce(() => Grow.Begin(Object, 0.05f, Vector2.One).Ease = Easing.Out);
    }

    protected override void CommitData() => mGoods.Data = mData;
}
