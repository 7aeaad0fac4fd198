namespace Sixfold;

/// <summary>Raises a costume of the house, in the dialog that all collections have.</summary>
[ForScripts]
public static class DressBuffUpController
{
    public static void Show(int dressId) => EquipBuffUpController.Show(ModelManager.GetModel<GlobalModel>().DressEntry(dressId));
}
