/*
 * Shows a kind of pearl, marked when chosen and pale otherwise. A click changes nothing here: it
 * reports the id, and GrabPearlController.Choose sets the flags and has the cells drawn again.
 */
namespace Sixfold;

/// <summary>Chooses a kind of pearl.</summary>
[ForScripts]
[OnTemplate("GrabPearl/PearlItemRenderer")]
public sealed class UIPearlItemRenderer : Cell<PearlToggleValue>
{
    const float pale = 0.5f;

    [Child("Icon")] Sprite mPearlIcon;
    [Child("Chosen")] SceneObject mChosen;

    protected override void Show(PearlToggleValue pearl)
    {
        mPearlIcon.Picture = GrabPearlModel.PictureOf(pearl.id);
        mPearlIcon.Alpha = pearl.selected == 1 ? 1 : pale;
        mChosen.Active = pearl.selected == 1;
    }

    protected override void OnClick() => eventHandler?.Invoke(GrabPearlEventType.CHANGE_GRAB_GRADON_INFO, Record!.id);
}
