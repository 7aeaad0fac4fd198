namespace Sixfold;

/// <summary>A list of attributes, which scripts fill.</summary>
[ForScripts]
[OnTemplate("Attribute/AttributeModule")]
public sealed class AttributeController : Controller
{
    [Child("Confirm")] Button mClose;
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    protected override void OnStart()
    {
        mListContent.ItemRenderer = LoadAtModule("AttributeTopItemRenderer", ModuleName.Attribute);
        mClose.Clicked.Add(() => ModuleManager.Hide(Object, true));
    }
}
