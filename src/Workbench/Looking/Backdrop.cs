/*
 * Hangs the dusk picture at depth -100 under the scene's root, sized to the screen and scaled by 2
 * / Screen.Height, which makes it two scene units high.
 */
namespace Sixfold.Workbench.Looking;

/// <summary>Popups are judged as players see them: over the city.</summary>
static class Backdrop
{
    public static void Put(ClientHost host)
    {
        var place = new SceneObject("Backdrop", host.Stage.SceneRoot);
        place.Add<Panel>().Depth = -100;
        var picture = place.Add<Picture>();
        picture.Image = AssetManager.Instace.LoadTexture(AssetURI.GetBackgroundPath("screen_dusk"));
        picture.Size = new Vector2(Screen.Width, Screen.Height);
        place.Scale = new Vector2(2f / Screen.Height);
    }
}
