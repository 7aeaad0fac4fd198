/*
 * Pairs a type with its value; HandbookAttributesDataValue lists such pairs under one stype.
 */
namespace Sixfold;

[ForScripts]
public sealed class HandbookAttributesAddValue
{
    public int type;
    public int value;
}
