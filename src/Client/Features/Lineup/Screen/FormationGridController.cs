/*
 * Lays one card for each placed hero into the cells, from the line-up that mGlobalModel holds. A
 * card reports a move to OnChangePosition, which passes it to mFormationModel. When the move is
 * refused or an answer is lost, Refresh lays all cards anew, which puts them back where the heroes
 * really stand.
 */
namespace Sixfold;

/// <summary>The six cells, and a card for everyone who stands in one.</summary>
[ForScripts]
[OnTemplate("Formation/FormationDesignPopup", "Grid")]
public sealed class FormationGridController : Component
{
    [Children] UIFormationDragDropSurface[] mCells;

    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    readonly FormationModel mFormationModel = ModelManager.GetModel<FormationModel>();

    protected override void OnStart()
    {
        this.Observe(mFormationModel, FormationEventType.POSITIONS_REFUSED, _ => Refresh());
        this.Observe(mGlobalModel, GlobalEventType.ANSWER_LOST, _ => Refresh());
    }

    protected override void OnShown() => Refresh();

    /// <summary>
    /// The field is static and would otherwise keep hold of a card after the grid is gone.
    /// </summary>
    protected override void OnDestroyed() => UIFormationDesignCardRenderer.LastDragItem = null;

    void Refresh()
    {
        if (!IsDestroyed)
            UpdateCell(mGlobalModel.GetLineupHeroes());
    }

    /// <summary>Lays the cards as the heroes stand. Who stands in no cell has none.</summary>
    public void UpdateCell(List<HeroValue> heroes)
    {
        if (AssetManager.Instace.LoadAtModule("FormationDesignCardItemRenderer", ModuleName.Formation) is not { } template)
            return;
        foreach (var cell in mCells)
        {
            cell.itemRenderer.Live()?.Destroy();
            // A cell counts as free only when this is null, so destroying the card isn't enough.
            cell.itemRenderer = null;
        }

        foreach (var hero in heroes)
        {
            // form_id counts from 1: 3 means mCells[2], while 0 or 7 finds none of six cells. Of
            // two heroes with the same form_id the first keeps the cell.
            if (hero.form_id < 1 || hero.form_id > mCells.Length || mCells[hero.form_id - 1] is not { itemRenderer: null } cell)
                continue;
            var card = template.Make(cell.Object).Get<UIFormationDesignCardRenderer>()!;
            card.Object.Position = new Vector2(0, 35);
            card.data = hero;
            card.eventHandler = OnChangePosition;
            card.CommitData();
            cell.itemRenderer = card.Object;
        }
    }

    public void OnChangePosition(object? data)
    {
        if (data is ASObject move)
            mFormationModel.DoChangePosition(move);
    }
}
