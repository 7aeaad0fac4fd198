/*
 * Writes the contest's rules into the labels of a popup when it starts.
 */
namespace Sixfold;

/// <summary>The contest's rules as a panel of five chapters.</summary>
[ForScripts]
[OnTemplate("MatchMagical/MatchMagicalExplain")]
public sealed class MatchMagicalExplain : SinglePopup<MatchMagicalExplain>
{
    [Child("Desc")] SceneObject mDesc;

    public static void Show() => OpenOne();

    protected override void OnStart()
    {
        // Zip pairs by position and stops at the shorter side, so the children of Desc must stand
        // in the order of the chapters.
        foreach (var (chapter, (title, text)) in mDesc.Children.Zip(MatchMagicalRules.Chapters))
            (chapter.Get<Label>()!.Text, chapter.Find<Label>("LabelDesc")!.Text) = (title, text);
        base.OnStart();
    }
}
