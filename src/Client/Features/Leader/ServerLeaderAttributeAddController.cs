namespace Sixfold;

/// <summary>Beside the leader: what his seat promises at his level, and how much more at the next.</summary>
[ForScripts]
[OnTemplate("ServerLeader/ServerLeaderMainView", "AttributeAdd")]
public sealed class ServerLeaderAttributeAddController : DataView<OpenDistrictLeaderValue>
{
    const int promised = 3;

    [Child("Leader/Label")] Label mNames;
    [Child("Leader/Label/Label")] Label mValues;
    [Child("Leader/Label/Add")] Label mNext;

    readonly ServerLeaderModel mModel = ModelManager.GetModel<ServerLeaderModel>();

    protected override void CommitData()
    {
        if (mData?.listvo is not { } value)
            return;
        var bonus = mModel.GetLeaderAttribute(value.Level, promised);
        mNames.Text = string.Join('\n', bonus.Keys.Select(static id => $"{XmlModel.Get<XmlNumericBaseCell>(id)!.display}: "));
        mValues.Text = string.Join('\n', bonus.Select(ServerLeaderModel.Write));
        // None at the last level.
        mNext.Text = string.Join('\n', mModel.GetLeaderAttribute(value.Level + 1, promised).Select(static one => $"↑ {ServerLeaderModel.Write(one)}"));
    }
}
