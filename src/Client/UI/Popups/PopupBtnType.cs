namespace Sixfold;

/// <summary>The buttons that the opener of a popup about a thing can ask for; several are joined by "|".</summary>
[ForScripts]
public static class PopupBtnType
{
    public const string Strengthen = "Strengthen";
    public const string Setdown = "Setdown";
    public const string Replace = "Replace";
    public const string Forge = "Forge";
    public const string DropSearch = "DropSearch";
    public const string Refine = "Refine";
    public const string Confirm = "Confirm";
    public const string Back = "Back";
    public const string Relive = "Relive";
}
