/*
 * Declares bus messages that carry no data beyond their type.
 */
namespace Game.Events;

public static class HobrineEvents
{
    public sealed record OnNoAds;
    public sealed record OnNoAdsShow;
    public sealed record OnNoAdsInterShow;
}
