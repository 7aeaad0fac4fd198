namespace Sixfold;

/// <summary>A list of attributes, which scripts fill.</summary>
[ForScripts]
[OnTemplate("Attribute/AttributeModule")]
public sealed class AttributeController : Controller
{
    public void OnClose() => ModuleManager.Hide(Object, true);
}
