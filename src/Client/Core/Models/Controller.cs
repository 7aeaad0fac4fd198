namespace Sixfold;

/// <summary>Base of module screens; sits on the root object of the module, which carries the module's name.</summary>
[ForScripts]
public class Controller : Component
{
    protected bool mIsCorss = true;

    /// <summary>Whether opening another module closes this one.</summary>
    public bool IsCorss => mIsCorss;

    /// <summary>A template of this screen's own module; the caller makes its copies.</summary>
    public Template? Load(string name) => LoadAtModule(name, Object.Name);

    public Template? LoadAtModule(string name, string module) => AssetManager.Instace.LoadAtModule(name, module);

    public Component? AddComponent(SceneObject target, string className) => ScriptManager.AddComponent(target, className);
}
