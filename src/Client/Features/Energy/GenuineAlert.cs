using System.Globalization;

namespace Sixfold;

/// <summary>Tells about one orb. What its buttons do is the opener's business.</summary>
[ForScripts]
[OnTemplate("Genuine/GenuineAlert")]
public sealed class GenuineAlert : OrbView
{
    public const string YES = "yes";
    public const string NO = "no";
    public const string MORE = "more";

    [Child("Background")] public Sprite uiBackground;
    [Child("Close")] public Button uiClose;
    [Child("GenuineContent/Panel")] public Grid pnlGrid;
    [Children("GenuineContent/Panel")] public Sprite[] star = [];
    [Child("Grid")] Grid mGrid;

    GenuineValue? mData;
    TypeEventHandler? mCloseHandler;
    string mFlags = YES;
    string mLabelYes = "升级";
    string mLabelNo = "关闭";
    string mLabelMore = "";
    bool mIsStrengthen;

    public GenuineValue? Data
    {
        set => mData = value;
    }

    /// <summary>Hears the pressed button, or "OnClickClose", with the orb.</summary>
    public TypeEventHandler? CloseHandler
    {
        set => mCloseHandler = value;
    }

    /// <summary>Which buttons there are; each drawing finds that out anew.</summary>
    public string Flags
    {
        set => mFlags = value;
    }

    /// <param name="lblYes">Caption of the first button, "yes".</param>
    /// <param name="lblNo">Of the last one, "no".</param>
    /// <param name="isStrengthen">Whether the orb may grow from here.</param>
    /// <param name="lblMore">Of up to two others, "more1" and "more2", with "|" between them.</param>
    public static GenuineAlert? Show(GenuineValue value, TypeEventHandler? closeHandler, string lblYes, string lblNo, bool isStrengthen, string lblMore)
    {
        if (AssetManager.Instace.LoadAtModule("GenuineAlert", ModuleName.Genuine)?.Make().Get<GenuineAlert>() is not { } popup)
            return null;
        PopupManager.AddPopup(popup.Object);
        (popup.mData, popup.mCloseHandler, popup.mLabelYes, popup.mLabelNo, popup.mIsStrengthen, popup.mLabelMore) = (value, closeHandler, lblYes, lblNo, isStrengthen, lblMore);
        popup.InvalidNow();
        return popup;
    }

    /// <summary>What an orb gives at a level, from "1:100,1:20": so much at first, and so much with each further level.</summary>
    public static string SetBaseAttrl(string text, int level)
    {
        if (TableText.Rows(text) is not [[var attribute, var first, _, var step, ..], ..] || XmlModel.Get<XmlNumericBaseCell>((int)attribute) is not { } cell)
            return "";
        var amount = (float)first + (level - 1) * (float)step;
        return $"+{TypeHelper.ToString(cell.IsAmount ? amount : amount / 10)}{(cell.IsRate ? "%" : "")}";
    }

    /// <summary>The same as tables count it.</summary>
    public static int SetBaseAttrlNum(string text, int level) => TableText.Rows(text) is [[_, var first, _, var step, ..], ..] ? (int)first + (int)step * (level - 1) : 0;

    protected override void CommitData()
    {
        if (mData is not { } orb || XmlModel.Get<XmlZhenqi>(orb.item_id) is not { } row)
            return;
        ShowOrb(orb, row);
        mFlags = mLabelMore.Length > 0 ? MORE : mIsStrengthen && row.minor_type != OrbLook.Food ? YES : NO;
        MakeButtons();
    }

    public void OnClose() => Close("OnClickClose");

    public void OnQuestion() => ThingHelp.Show(ResourceType.GenuineEnergyBid);

    void MakeButtons()
    {
        Util.ClearChild(mGrid.Object);
        List<(string Caption, string Type)> buttons = [(mLabelNo, NO)];
        if (mFlags != NO)
            buttons.Add((mLabelYes, YES));
        if (mFlags == MORE)
            buttons.AddRange(mLabelMore.Split('|').Select(static (caption, i) => (caption, MORE + (i + 1).ToString(CultureInfo.InvariantCulture))));
        mGrid.Cell = mGrid.Cell with { X = mFlags == MORE ? 160 : 220 };
        foreach (var (caption, type) in buttons)
        {
            if (AssetManager.Instace.LoadAtModule("GenuineAlertBtnItemRenderer", ModuleName.Genuine)?.Make(mGrid.Object).Get<GenuineAlertBtnItemRenderer>() is not { } button)
                return;
            button.eventHandler = (pressed, _) => Close(pressed);
            button.Data = new ASObject { ["name"] = caption, ["type"] = type };
        }

        mGrid.Place();
    }

    void Close(string answer)
    {
        if (IsDestroyed)
            return;
        var (handler, orb) = (mCloseHandler, mData);
        PopupManager.RemovePopup(Object);
        handler?.Invoke(answer, orb);
    }
}
