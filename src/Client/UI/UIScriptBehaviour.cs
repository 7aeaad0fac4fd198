namespace Sixfold;

/// <summary>Base of panels and popups.</summary>
public abstract class UIScriptBehaviour : Component;
