namespace Sixfold;

/// <summary>Says what has run out, and leads to where more of it can be got.</summary>
[ForScripts]
[OnTemplate("Controls/DropForwardPopup")]
public sealed class DropForwardPopup : SinglePopup<DropForwardPopup>
{
    public static readonly int SLIVER = 1;
    public static readonly int HEROGHOST = 2;
    public static readonly int UPBALL = 3;
    public static readonly int CRYSTAL = 4;

    static readonly Dictionary<int, (string Name, string[] Ways)> shortages = new()
    {
        [SLIVER] = ("铜币", ["Factory", "Cornucopia", "HangUp"]),
        [HEROGHOST] = ("武魂", ["Dragon", "Explore"]),
        [UPBALL] = ("升阶石", ["SecretStore", "SpecialMonthCard", "HangUp"]),
        [CRYSTAL] = ("结晶", ["AttributeGame"]),
    };

    /// <summary>Set by scripts that add to the popup: its object and the kind of shortage.</summary>
    public static Action<SceneObject, int>? onShow;

    [Child("Background/LabelDesc")] Label mLblDesc;
    [Child("Background/Grid")] Grid mGrid;

    object? mData;

    /// <summary>One of the four kinds of shortage.</summary>
    public object? Data
    {
        set => mData = value;
    }

    protected override bool IsModal => false;

    /// <summary>Beginners are only told; an open popup keeps its kind.</summary>
    public static DropForwardPopup? Show(int type)
    {
        var guide = ModelManager.GetModel<GuideModel>();
        if (guide.Step != 0)
        {
            if (shortages.TryGetValue(type, out var shortage))
                LabelAlert.Show(shortage.Name + "不足");
            guide.NotifyAnObserver(GuideEventType.DESTROY_GUIDE);
            return null;
        }

        if (OpenOne() is not { } popup)
            return null;
        popup.mData ??= type;
        popup.InvalidNow();
        onShow?.Invoke(popup.Object, type);
        return popup;
    }

    /// <summary>Opens the module if the player's level allows it, and closes whatever may lie above it.</summary>
    public void ShowModule(string module)
    {
        if (ModuleGate.Open(module))
            Close();
    }

    public void OnClickFactory() => ShowModule("Factory");

    public void OnClickCornucopia() => GoToEvent("Cornucopia");

    public void OnClickDragon() => ShowModule("Dragon");

    public void OnClickExplore() => ShowModule("Explore");

    public void OnClickSecretStore() => ShowModule("SecretStore");

    public void OnClickSpecialMonthCard() => GoToEvent("SpecialMonthCard");

    public void OnClickAttributeGame() => ShowModule("AttributeGame");

    public void OnClickHangUp()
    {
        ModelManager.GetModel<CityModel>().NotifyAnObserver(CityEventType.SHOW_HAND_UP);
        Close();
    }

    /// <summary>One that scripts have made themselves is only hidden.</summary>
    public void OnClickBack()
    {
        if (mInstance == null)
            Object.Active = false;
        else
            Close();
    }

    protected override void CommitData()
    {
        if (mData is not int type || !shortages.TryGetValue(type, out var shortage))
            return;
        mLblDesc.Text = $"{shortage.Name}不足，可以从以下途径中获得更多的{shortage.Name}";
        foreach (var way in shortage.Ways)
            mGrid.Object.Find(way)?.Active = true;
        mGrid.Place();
    }

    void GoToEvent(string name)
    {
        if (MoreActivityModel.Open(name))
            Close();
    }
}
