namespace Sixfold;

/// <summary>Another player's rune stones, hero by hero. Who opens it has asked <see cref="CheckFormationModel"/> for his line-up.</summary>
[ForScripts]
[OnTemplate("Stone/StoneCheckOthersPopup")]
public sealed class StoneCheckOthersPopup : SinglePopup<StoneCheckOthersPopup>
{
    [Child("Stone")] StoneController mStone;
    [Child("Stone/Insert")] StoneInsertController mInsert;

    TypeEventHandler? mHandler;

    public TypeEventHandler? CloseHandler
    {
        set => mHandler = value;
    }

    /// <param name="stoneValue">All of them; their slots say who wears them.</param>
    public static void Show(List<StoneValue> stoneValue, int userId, int userLevel, TypeEventHandler? closeHandler)
    {
        ModelManager.GetModel<CheckFormationModel>().checkFormationValue.fushi = stoneValue;
        if (OpenOne() is not { } popup)
            return;
        popup.mHandler = closeHandler;
        popup.InvalidNow();
    }

    public override void Open(SceneObject? parent = null) => PopupManager.AddScreen(Object, parent);

    protected override void OnClosed() => mHandler?.Invoke("", null);

    protected override void OnCreated()
    {
        mInsert.IsCheckOthers = true;
        mStone.Handler = static (_, _) => { };
    }

    protected override void OnStart()
    {
        mStone.ResetCheckOhtersLayout(true);
        base.OnStart();
    }

    protected override void CommitData() => mInsert.ShowLineup();
}
