/*
 * Holds one bond's row in a hero's group: its heads, its name and its glowing thread. The heads
 * are made once in the constructor and filled again by each Show. The owner hides all groups first
 * and then shows those it needs.
 */
namespace Sixfold;

/// <summary>The heroes of one bond, side by side, with its name and the thread that leads to them.</summary>
sealed class BondGroup
{
    readonly SceneObject place;
    readonly Label name;
    readonly Sprite thread;
    readonly UIFormationParnerHeadItemRenderer[] heads;

    public BondGroup(SceneObject place, Template head, int count, Sprite thread)
    {
        this.place = place;
        this.thread = thread;
        name = place.Find<Label>("Name")!;
        var grid = place.Find<Grid>("Grid")!;
        // The grid is placed only after all heads have been made in it.
        heads = [.. Enumerable.Range(0, count).Select(_ => head.Make(grid.Object).Get<UIFormationParnerHeadItemRenderer>()!)];
        foreach (var one in heads)
            one.eventHandler = Tell;
        grid.Place();
    }

    /// <summary>
    /// The thread is switched off by itself, as it belongs to the owner's line and not to place.
    /// </summary>
    public void Hide() => place.Active = thread.Object.Active = false;

    public void Show(List<ParnerHeadItemValue> members, string bond, float y, Sprite threads, int number)
    {
        place.Active = true;
        place.Position = place.Position with { Y = y };
        heads.ShowEach(members);

        // The thread only glows when nobody is missing.
        var isComplete = members.TrueForAll(static member => member.isOnLine);
        name.Text = (isComplete ? ColorConfig.YellowString : ColorConfig.GrayString2) + bond;
        thread.Object.Active = isComplete;
        // Size and picture come from the owner's line, which must be set before. "line-two" with
        // number 2 gives "line-two-shine-2".
        thread.Size = threads.Size;
        thread.Picture = $"{threads.Picture}-shine-{number}";
    }

    static void Tell(string type, object? data)
    {
        if (data is ParnerHeadItemValue { hero: { } template })
            HeroPopup.Show(template, HeroPopup.Back, null, HeroPopup.Type.Owner, null, null);
    }
}
