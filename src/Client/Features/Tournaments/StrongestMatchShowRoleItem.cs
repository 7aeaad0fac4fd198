/*
 * Draws one fighter's name, power, server and figure, or the picture of an empty place. A touch
 * hands the fighter to eventHandler, which the owner has to set, and does nothing on an empty
 * place.
 */
namespace Sixfold;

/// <summary>One of the best four, or the place that nobody has taken.</summary>
[ForScripts]
public sealed class StrongestMatchShowRoleItem : DataView<TopFightTWedndayVO>
{
    [Child("NameTab")] SceneObject mNameTab;
    [Child("NameTab/Label")] Label mName;
    [Child("PowerValue")] Label mPower;
    [Child("ServersLabel")] Label mServers;
    [Child("Body")] Picture mBody;
    [Child("NoBody")] SceneObject mNoBody;

    public TypeEventHandler? eventHandler;

    protected override void OnStart()
    {
        Object.Clicked.Add(_ => OnCheckFormation());
        base.OnStart();
    }

    protected override void CommitData()
    {
        // Null data and a record with an empty accountid both count as nobody.
        var isThere = mData is { accountid.Length: > 0 };
        mNameTab.Active = mPower.Object.Active = mServers.Object.Active = mBody.Object.Active = isThere;
        mNoBody.Active = !isThere;
        if (!isThere)
            return;
        mName.Text = TopFightNames.Of(mData!.nickname, mData.family_name);
        mPower.Text = StringHelper.FormatNumber(mData.power);
        mServers.Text = $"{mData.serverid}服";
        // An id for which no hero is found leaves the figure that was there before.
        mBody.ShowHero(mData.showhero);
    }

    void OnCheckFormation()
    {
        if (mData is { accountid.Length: > 0 })
            eventHandler?.Invoke("StrongestMatchCheckFormation", mData);
    }
}
