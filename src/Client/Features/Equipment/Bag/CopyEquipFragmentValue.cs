namespace Sixfold;

/// <summary>A stack of equipment fragments as lists show it.</summary>
[ForScripts]
public sealed class CopyEquipFragmentValue : EquipItemValue
{
    public void copy(object? value)
    {
        if (value is EquipFragmentValue stack)
            (etid, item_id, num) = (stack.etid, stack.item_id, stack.num);
    }

    public CopyEquipFragmentValue GetEquipFragmentValue() => new() { etid = etid, item_id = item_id, num = num };
}
