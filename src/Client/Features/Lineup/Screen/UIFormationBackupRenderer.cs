namespace Sixfold;

/// <summary>A row of a list in which something is chosen for the line-up: the cell that the thing has everywhere, with a button of its own.</summary>
public abstract class UIFormationBackupRenderer : UIItemRenderer
{
    [Child("Union", Optional = true)] Label? mLblUnion;
    [Child("Plain")] SceneObject mPlain;
    [Child("Plain/Goods")] UIGoodsItemRenderer mGoods;
    [Child("Plain/Level")] Label mLblLevel;

    UIItemRenderer? mInner;

    /// <summary>The thing's own cell, "Module/Template", and what of it has no business here.</summary>
    protected abstract (string Module, string Template, string[] Hidden) Inner { get; }

    /// <summary>How many bonds the choice would serve.</summary>
    protected virtual int Unions => 0;

    /// <summary>Whether a bond becomes active at once. One that still waits for others is grey, as everywhere.</summary>
    protected virtual bool CompletesUnion => true;

    /// <summary>What the thing's own cell shows.</summary>
    protected virtual object? InnerData => mData;

    protected abstract int Level { get; }

    protected override void OnStart()
    {
        var (module, template, hidden) = Inner;
        mInner = AssetManager.Instace.LoadAtModule(template, module)?.Make(Object).Get<UIItemRenderer>();
        mInner?.eventHandler = (_, _) => OnClickHead();
        foreach (var name in hidden)
            mInner?.Object.Find(name)?.Active = false;
        mPlain.Active = mInner is null;
        mGoods.eventHandler = (_, _) => OnClickHead();
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mInner is { } inner)
            inner.Data = InnerData;
        else
            mGoods.Data = mData;
        mLblLevel.Text = $"Lv.{Level}";
        mLblUnion?.Text = Unions > 0 ? $"{(CompletesUnion ? ColorConfig.GreenString : ColorConfig.GrayString2)}可激活缘分 +{Unions}" : "";
    }

    protected abstract void OnClickHead();

    protected void Raise(string type, object? data) => eventHandler?.Invoke(type, data);

    /// <summary>A button of the row.</summary>
    protected void Choose(string type)
    {
        if (eventHandler is null)
            return;
        eventHandler(type, mData);
    }
}
