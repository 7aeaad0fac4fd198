namespace Sixfold;

/// <summary>The bar of the guild's screen. Each button is called like what it asks the screen for.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyNavigations")]
public sealed class ArmyNavigations : Component
{
    public const string Member = "Member";
    public const string Pattern = "Pattern";
    public const string Chat = "Chat";
    public const string News = "Dynamic";
    public const string Manifesto = "XuanYan";
    public const string Warehouse = "Cangku";
    public const string Manage = "Manage";
    public const string Return = "Return";

    [Child("Buttons")] Grid btns;

    public TypeEventHandler? eventHandler;

    protected override void OnStart()
    {
        foreach (var button in Object.GetBelow<Button>(true))
            button.Clicked.Add(() => OnNavClick(button));
        btns.Place();
    }

    public void OnNavClick(Button button) => eventHandler?.Invoke(button.Object.Name, null);

    /// <summary>Shows a window; only the list of guilds has no bar.</summary>
    public void Show(GuildWindow window)
    {
        window.Object.Active = true;
        Object.Active = window is not ArmyGroupListWin;
    }

    /// <summary>Opens a module within the guild's screen, between its head and this bar.</summary>
    public SceneObject? Show(string module, SceneObject parent)
    {
        Object.Active = true;
        var opened = ModuleManager.Show(module, parent, false);
        if (opened?.Get<TouchArea>() is { } area)
            (area.Size, area.Centre) = (new Vector2(640, 892), new Vector2(0, -582));
        return opened;
    }

    public SceneObject? GetNavigationnNav(string name) => btns.Object.Find(name);

    public void ChangeBtn(string btnName, bool isShow)
    {
        GetNavigationnNav(btnName)?.Active = isShow;
        btns.Place();
    }

    public void SetNavigationFlag(string name, bool flag, int num)
    {
        if (GetNavigationnNav(name) is { } button)
            RedDot.Show(button, flag, num);
    }

    public void OnUpdateFlag(ArmyNavigationUpdateFlagValue value) => SetNavigationFlag(value.type, value.state == 1, 0);
}
