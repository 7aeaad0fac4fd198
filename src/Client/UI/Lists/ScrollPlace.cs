namespace Sixfold;

static class ScrollPlace
{
    /// <summary>A list that got longer or shorter begins anew, but the player stays where he reads, as far as it still reaches.</summary>
    public static void KeepPlace(this ScrollView view, Action update)
    {
        var place = view.Object.Position;
        update();
        if (view.Object.Position == place)
            return;
        view.ScrollBy(place - view.Object.Position);
        view.EaseBack(instant: true);
    }
}
