namespace Sixfold;

/// <summary>What the server says about a piece on the anvil.</summary>
[ForScripts]
public sealed class ForgeEquipBaseValue
{
    public ActionResult? actionResult;
    public ForgeEquipItemEvolveValue item_evolve = new();
}
