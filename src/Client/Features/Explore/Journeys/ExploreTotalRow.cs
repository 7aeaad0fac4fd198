namespace Sixfold;

/// <param name="Brought">Leads over to the goods, if there are any.</param>
public sealed record ExploreTotalRow(string Text, string Brought, List<ResourceValue> Goods);
