namespace Sixfold;

/// <summary>Parts of a rage display that a template holds together.</summary>
[ForScripts]
public sealed class UIBattleRageRender : Component
{
    public Sprite? background;
    public SceneObject? ball;
    public SceneObject? animte;
}
