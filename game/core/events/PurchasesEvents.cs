/*
 * Signals damage purchases for tools and guns; each type alone is the whole message.
 */
namespace Game.Events;

public static class PurchasesEvents
{
    public sealed record OnToolDamagePurchase;
    public sealed record OnGunDamagePurchase;
}
