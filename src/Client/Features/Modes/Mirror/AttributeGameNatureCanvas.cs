/*
 * Lists an altar's blessings and passes a touch on one to the owner. When the panel closes it
 * tells the owner, who then asks for the map again.
 */
namespace Sixfold;

/// <summary>The blessings of an altar.</summary>
[ForScripts]
public sealed class AttributeGameNatureCanvas : UIScriptBehaviour
{
    [Child("ScrollView/ListContent")] UIListContent mList;

    public void OnClose()
    {
        Object.Active = false;
        onTrigger?.Invoke(AttributeGameEventType.ON_CLICK_ATTRIBUTE_NATURE_CLOSE, null);
    }

    /// <summary>Each blessing makes the next one dearer.</summary>
    protected override void OnStart()
    {
        // A lost answer may have been this altar's list, so it is asked for again, but only while
        // the panel is shown and knows its place.
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ =>
        {
            if (Object.IsShown && mData is AttributeListVO blessings)
                Questions.AskAgain(() => ModelManager.GetModel<AttributeGameModel>().DoOpenAttributeNatureRequest(AttributeGameModel.At(blessings.Route)));
        });
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not AttributeListVO blessings)
            return;
        // The flag is set on taken and untaken blessings alike, and before the list gets them,
        // because the cells read it as they are drawn. Two taken leave it off, three turn it on.
        var isSpent = blessings.info.Count(static blessing => blessing.finish == 1) >= XmlAttributegameRoute.MostBlessings;
        foreach (var blessing in blessings.info)
            blessing.IsWithheld = isSpent;
        mList.eventHandler = (type, blessing) => onTrigger?.Invoke(type, blessing);
        mList.DataProvider = new ListCollection(blessings.info);
    }
}
