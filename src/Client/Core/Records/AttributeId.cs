namespace Sixfold;

/// <summary>The attributes that heroes' displayed values come from; <see cref="XmlNumericBaseCell"/> names all there are.</summary>
public static class AttributeId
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

    // Thousandths of these count in fights.
    public const int Hit = 21;
    public const int Dodge = 22;
    public const int Critical = 23;
    public const int CriticalResistance = 24;
    public const int Block = 25;
    public const int BlockBreaking = 26;
    public const int Damage = 30;
    public const int Immunity = 31;
    public const int FinalDamage = 32;
    public const int FinalImmunity = 34;
    public const int Healing = 35;
    public const int Healed = 36;
    public const int RageDamage = 42;
    public const int RageImmunity = 43;

    // Added to what the rates have raised.
    public const int ExtraHp = 1001;
    public const int ExtraAttack = 1002;
    public const int ExtraPhysicalDefence = 1006;
    public const int ExtraMagicDefence = 1007;
}
