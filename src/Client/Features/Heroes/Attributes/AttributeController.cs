namespace Sixfold;

/// <summary>A list of attributes, which scripts fill.</summary>
[ForScripts]
[OnTemplate("Attribute/AttributeModule")]
public sealed class AttributeController : Controller
{
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    protected override void OnStart()
    {
        mListContent.ItemRenderer = LoadAtModule("AttributeTopItemRenderer", ModuleName.Attribute);
    }

    public void OnClose()
    {
        AudioManager.PlayButtonSound();
        ModuleManager.Hide(Object, true);
    }
}
