namespace Sixfold;

/// <summary>Stones to choose from. What has been chosen is marked on the stones themselves, as long as the list lives.</summary>
[ForScripts]
public abstract class StoneList : UIScriptBehaviour
{
    /// <summary>Hears what happens in the cells and here.</summary>
    public TypeEventHandler? eventHandler;

    [Child("ScrollView")] ScrollView mScroll;
    [Child("ScrollView/Layout")] UIListLayoutTiled mLayout;
    [Child("NoStoneLabel")] SceneObject mEmpty;
    [Child("Menu", Optional = true)] protected StoneFilters? mFilters;

    protected readonly StoneModel mModel = ModelManager.GetModel<StoneModel>();

    protected ListCollection Stones => mLayout.DataProvider ?? new ListCollection();

    /// <summary>The first stone of the list; none of an empty one.</summary>
    public StoneValue? GetFirstStone() => Stones is [StoneValue stone, ..] ? stone : null;

    protected abstract string Cell { get; }

    protected abstract ListCollection Find();

    protected override void OnStart()
    {
        mLayout.ItemRenderer = AssetManager.Instace.LoadAtModule(Cell, ModuleName.Stone);
        mLayout.EventHandler = OnCell;
        mFilters?.Changed = Fill;
        base.OnStart();
    }

    protected override void OnDestroyed() => mModel.SetStoneNoSelect();

    protected override void CommitData() => Fill();

    protected void Fill() => Fill(Find());

    /// <summary>For stones of which one handful after another is chosen.</summary>
    protected void FillInPlace() => mScroll.KeepPlace(Fill);

    protected void Fill(ListCollection stones)
    {
        mLayout.DataProvider = stones;
        mEmpty.Active = stones.Count == 0;
        OnFilled();
    }

    protected virtual void OnFilled()
    {
    }

    protected virtual void OnCell(string type, object? data) => eventHandler?.Invoke(type, data);
}
