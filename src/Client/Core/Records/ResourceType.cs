/*
 * Names the kinds twice, as text for ctype and as numbers for bid. ResourceValue switches on the
 * texts in ToValue and on the numbers in ToValueByBID, and hands back itself for a kind that has
 * no case there, such as Gift or Box.
 */
namespace Sixfold;

/// <summary>Kinds of things: their names in replies and their numbers.</summary>
[ForScripts]
public static class ResourceType
{
    public const string Equip = "item";
    /// <summary>
    /// The spelling must stay as it is: ResourceValue.ToValue compares ctype with this exact text,
    /// and another one would fall through to its default.
    /// </summary>
    public const string EquipFragment = "item_freagment";
    public const string Treasure = "treasure";
    public const string TreasureFragment = "treasure_freagment";
    public const string Dress = "dress";
    public const string Direct = "item_consume";
    public const string Hero = "hero";
    public const string HeroDebris = "hero_fragment";
    public const string Resource = "resource";
    public const string Gift = "star_gift";
    public const string Box = "box";
    public const string GenuineEnergy = "genuine_energy";
    public const string Tactics = "form_method";
    public const string Stone = "fushi";
    public const string AwakenEquip = "awaken_equip";
    public const string TreasureStone = "gem";
    /// <summary>
    /// From silver to exp, ToValue has no case for these texts, so the ResourceValue itself is
    /// shown.
    /// </summary>
    public const string Silver = "silver";
    public const string Gold = "gold";
    public const string Order = "order";
    public const string Endurace = "endurace";
    public const string Soul = "hero_soul";
    public const string Prestige = "prestige";
    public const string Contribution = "contribution";
    public const string Star = "star";
    public const string Exp = "exp";
    /// <summary>
    /// Equal to Tactics, so one switch can't have a case for both.
    /// </summary>
    public const string FormMethod = "form_method";
    public const string Feats = "feats";
    /// <summary>
    /// Has no number below; only a choice by ctype leads to an AwakenSkillVO.
    /// </summary>
    public const string AwakenSkill = "awaken_skill";
    public const string Chenghao = "Chenghao";

    /// <summary>
    /// From 1 to 14 these agree with the kind numbers in MajorType, so change both together.
    /// </summary>
    public const int EquipBid = 1;
    public const int EquipFragmentBid = 2;
    public const int TreasureBid = 3;
    public const int TreasureFragmentBid = 4;
    public const int DressBid = 5;
    public const int DirectBid = 6;
    public const int HeroBid = 7;
    public const int HeroDebrisBid = 8;
    public const int ResourceBid = 9;
    public const int GiftBid = 10;
    public const int BoxBid = 11;
    public const int GenuineEnergyBid = 12;
    public const int TacticsBid = 13;
    public const int StoneBid = 14;
    public const int AwakenEquipBid = 15;
    public const int TreasureStoneBid = 16;
}
