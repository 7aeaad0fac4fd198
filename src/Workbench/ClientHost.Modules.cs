namespace Sixfold.Workbench;

public sealed partial class ClientHost
{
    /// <summary>Where modules hang: from the middle of the screen's top edge. Made as the city would, when there is none.</summary>
    public SceneObject ModulePlace =>
        ModuleManager.Parent.Live() ?? (ModuleManager.Parent = new SceneObject("Modules", Root) { Position = new Vector2(0, Config.RealHeight / 2) });

    /// <summary>Opens a module as a button of the city does, for a player who is in the game.</summary>
    public SceneObject OpenModule(string name)
    {
        Enter();
        _ = ModulePlace;
        ModuleManager.Show(name);
        Tick();
        return ModuleManager.Current.Live() ?? throw new FileNotFoundException($"There is no module \"{name}\".");
    }

    /// <summary>Chapters open with a story for whoever comes for the first time. Does nothing when none is told.</summary>
    public void SkipStory()
    {
        if (Root.Find("GuideStoryPopup(Clone)/Skip") is not { } skip)
            return;
        Tap(skip);
        Run(1);
    }
}
