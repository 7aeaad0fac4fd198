/*
 * Lays the route table out as nodes on the background picture and marks what is done, open or
 * still closed. Nodes are made on the first commit and refilled on later ones, and their clicks go
 * out through onTrigger.
 */
namespace Sixfold;

/// <summary>The map. It goes to where the player can go on.</summary>
[ForScripts]
public sealed class AttributeGameCanvas : UIScriptBehaviour
{
    /// <summary>
    /// Keeps a place that was not reached apart from type 0, which means finished.
    /// </summary>
    const int untouched = -1;

    [Child("ScrollView")] Panel mWindow;
    [Child("ScrollView/Background")] Picture mPicture;

    public Template? cell;

    /// <summary>Whether it stays where the player looks, as long as he is on his way.</summary>
    [NotForScripts]
    public bool IsStill;

    AttributeGameItemRenderer[] mNodes = [];

    protected override void CommitData()
    {
        if (mData is not AttributeViewValue view)
            return;
        var rows = XmlModel.GetAll<XmlAttributegameRoute>();
        var isFirst = mNodes.Length == 0;
        if (isFirst)
            mNodes = [.. rows.Select(Make)];
        var reached = view.route.ToDictionary(static place => place.id, static place => place.type);
        // The first row is added so that an empty route still has a way in. If only place 1 was
        // reached and it leads to "2|3", the set is 1, 2 and 3.
        var open = rows.Where(row => reached.ContainsKey(row.id)).SelectMany(static row => row.Next).Append(rows[0].id).ToHashSet();
        mNodes.ShowEach(rows.ConvertAll(row => new AttributeRouteVO
        {
            id = row.id,
            type = reached.GetValueOrDefault(row.id, row.level_style == XmlAttributegameRoute.Altar ? XmlAttributegameRoute.MostBlessings : untouched),
            flag = open.Contains(row.id) ? row.id : 0,
            next = reached.ContainsKey(row.id) ? 0 : 1,
        }));
        // The view moves to the open place with the highest id. Id minus 1 serves as its index,
        // which holds only while rows lie in id order without gaps.
        if (isFirst || reached.Count == 0 || !(IsStill || SocketManager.IsUnasked))
            mWindow.GoTo(mNodes[open.Max() - 1].Object.Position.Y, mPicture.Height, isFirst);
    }

    AttributeGameItemRenderer Make(XmlAttributegameRoute row)
    {
        var node = cell!.Make(mPicture.Object).Get<AttributeGameItemRenderer>()!;
        if (row.position.Split(',') is [var x, var y])
            node.Object.Position = new Vector2(int.Parse(x), int.Parse(y));
        node.eventHandler = (type, place) => onTrigger?.Invoke(type, place);
        return node;
    }
}
