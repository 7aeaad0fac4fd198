namespace Sixfold;

/// <summary>How a payment ended at the channel.</summary>
/// <param name="OrderId">The channel's number.</param>
/// <param name="CpOrderId">The game's number.</param>
/// <param name="Extra">Whatever the order carried along.</param>
sealed record SdkPayment(string OrderId, string CpOrderId, string Extra);
