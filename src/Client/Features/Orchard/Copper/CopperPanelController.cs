/*
 * Spreads the places of one page over the cells below its panel. The cells are wired once, at the
 * start, and a click on one is passed on as this panel's event with the clicked place.
 */
namespace Sixfold;

/// <summary>The five places of a page.</summary>
[ForScripts]
[OnTemplate("Copper/CopperPanel")]
public sealed class CopperPanelController : Cell<CopperPanelVO>
{
    public const string ITEM_CLICK = "onClickCopperItem";

    [Child("Panel")] SceneObject mPanel;

    protected override void OnStart()
    {
        foreach (var cell in mPanel.GetBelow<CopperItemRendererController>(true))
            cell.eventHandler = (_, place) => eventHandler?.Invoke(ITEM_CLICK, place);
        base.OnStart();
    }

    protected override void Show(CopperPanelVO page) => mPanel.GetBelow<CopperItemRendererController>(true).ShowEach(page.list);
}
