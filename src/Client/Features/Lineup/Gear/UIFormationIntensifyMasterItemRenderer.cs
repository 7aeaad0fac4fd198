namespace Sixfold;

/// <summary>A worn piece on its way to the next master.</summary>
[ForScripts]
[OnTemplate("Formation/FormationIntensifyMasterItemRenderer")]
public sealed class UIFormationIntensifyMasterItemRenderer : UIItemRenderer
{
    /// <summary>What the next master asks for.</summary>
    public int maxLevel;

    public IntensifyMasterType openType;

    /// <summary>Hears a tap on the row.</summary>
    public Action<SceneObject>? onClickLevel;

    [Child("Name")] Label mName;
    [Child("Progress/Label")] Label mProgress;
    [Child("Progress/ProgressBar")] Bar mBar;
    [Child("Item")] UIGoodsItemRenderer mItem;

    protected override void OnClick() => onClickLevel?.Invoke(Object);

    protected override void CommitData()
    {
        if (Data is not (EquipValue or TreasureValue))
            return;
        mItem.Data = Data;
        if (GoodsLook.Of(Data) is not { } look)
            return;
        mName.WriteName(look.Name, look.Quality);
        var level = Array.Find(MasterPage.All, page => page.Type == openType)!.LevelOf(Data);
        mBar.Value = maxLevel > 0 ? Math.Min(1, (float)level / maxLevel) : 1;
        mProgress.Text = $"{level}/{maxLevel}";
    }
}
