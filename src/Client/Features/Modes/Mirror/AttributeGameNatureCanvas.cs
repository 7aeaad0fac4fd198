namespace Sixfold;

/// <summary>The blessings of an altar.</summary>
[ForScripts]
public sealed class AttributeGameNatureCanvas : Component
{
    [Child("ScrollView/ListContent")] UIListContent mList;

    int mRoute;

    public void Show(AttributeListVO blessings)
    {
        mRoute = blessings.Route;
        var isSpent = blessings.info.Count(static blessing => blessing.finish == 1) >= XmlAttributegameRoute.MostBlessings;
        foreach (var blessing in blessings.info)
            blessing.IsWithheld = isSpent;
        Object.Active = true;
        mList.eventHandler = OnChosen;
        mList.DataProvider = new ListCollection(blessings.info);
    }

    /// <summary>Each blessing makes the next one dearer.</summary>
    protected override void OnStart() => this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ =>
    {
        if (Object.IsShown)
            Questions.AskAgain(() => ModelManager.GetModel<AttributeGameModel>().DoOpenAttributeNatureRequest(AttributeGameModel.At(mRoute)));
    });

    void OnChosen(string type, object? data)
    {
        if (data is AttributeNatureInfoVO { finish: 0 } blessing)
            ModelManager.GetModel<AttributeGameModel>().DoAddAttributeRequest(new ASObject { ["route_id"] = mRoute, ["attribute_id"] = blessing.id });
    }
}
