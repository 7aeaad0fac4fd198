namespace Sixfold;

/// <summary>What refining has added to a thing, a line for each attribute.</summary>
static class RefineLines
{
    /// <param name="nothing">Shown when there are none.</param>
    public static void Show(Grid grid, SceneObject nothing, Dictionary<int, float> refined)
    {
        Util.ClearChild(grid.Object);
        if (AssetManager.Instace.LoadAtModule("AttributeItemRenderer", ModuleName.Bag) is { } template)
            foreach (var (attribute, value) in refined)
                if (XmlModel.Get<XmlNumericBaseCell>(attribute) is { } cell)
                    template.Make(grid.Object).Find<Label>("Title")!.Text = $"{cell.display} :+{cell.Write(value)}";
        grid.Place();
        nothing.Active = refined.Count == 0;
    }
}
