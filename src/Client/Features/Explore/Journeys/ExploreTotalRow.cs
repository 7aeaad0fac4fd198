namespace Sixfold;

public sealed record ExploreTotalRow(string Text, List<ResourceValue> Goods);
