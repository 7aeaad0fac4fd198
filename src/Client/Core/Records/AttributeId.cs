namespace Sixfold;

/// <summary>The attributes that heroes' displayed values come from; <see cref="XmlNumericBaseCell"/> names all there are.</summary>
static class AttributeId
{
    public const int Hp = 1;
    public const int Attack = 2;
    public const int Defence = 5;
    public const int PhysicalDefence = 6;
    public const int MagicDefence = 7;

    // Parts of the whole: 0.1 is a tenth more.
    public const int HpRate = 11;
    public const int AttackRate = 12;
    public const int DefenceRate = 15;
    public const int PhysicalDefenceRate = 16;
    public const int MagicDefenceRate = 17;
    public const int GuardRate = 18;

    // Added to what the rates have raised.
    public const int ExtraHp = 1001;
    public const int ExtraAttack = 1002;
    public const int ExtraPhysicalDefence = 1006;
    public const int ExtraMagicDefence = 1007;
}
