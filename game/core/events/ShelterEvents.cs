/*
 * Lets the shelter drive its canvas by events instead of calling it. Nested classes separate
 * paying, starting the build, waiting for the timer and claiming. The names OnShowUI and OnHideUI
 * repeat in them but are different types, so a listener has to subscribe to those of its own
 * panel.
 */
namespace Game.Shelter;

/// <summary>What the shelter tells its canvas. A payload that shows a button carries what the button does.</summary>
public static class ShelterEvents
{
    public static class ShelterUpgrade
    {
        public static class UI
        {
            public sealed record SetUIAnchor(Transform UIAnchor);

            public static class ResourceUI
            {
                /// <summary>
                /// OnPayment may be null, so a panel has to check it before calling. NeedResources
                /// is not nullable here, unlike in OnUpdateUI.
                /// </summary>
                public sealed record OnShowUI(
                    IReadOnlyList<ResourceCapacity> NeedResources, IReadOnlyList<ResourceCapacity> SpendResources, ShelterController.OnPaymentDelegate? OnPayment);

                /// <param name="NeedResources">Null after the last level.</param>
                public sealed record OnUpdateUI(IReadOnlyList<ResourceCapacity>? NeedResources, IReadOnlyList<ResourceCapacity> SpendResources);

                public sealed record OnHideUI;
            }

            public static class StartBuildingUI
            {
                public sealed record OnShowUI(ShelterController.OnStartBuildingDelegate? OnStartBuilding);
                public sealed record OnHideUI;
            }

            public static class TimerBuildingUI
            {
                public sealed record OnShowUI(ShelterLevelData ShelterLevel, ShelterController.OnSkipBuildingDelegate? OnSkipBuilding);
                public sealed record OnHideUI;
                /// <summary>
                /// The skip offer has its own show and hide pair, so it can come and go while the
                /// timer panel stays.
                /// </summary>
                public sealed record OnShowSkipUI(Timer Timer);
                public sealed record OnHideSkipUI;
                public sealed record OnInitializeTimer(Timer Timer);
                public sealed record OnUpdateTimer(Timer Timer);
                public sealed record OnComplete;
            }

            public static class ClaimUI
            {
                public sealed record OnShowUI(ShelterLevelData ShelterLevel, ShelterController.OnClaimDelegate? OnClaim);
                public sealed record OnHideUI;
            }
        }
    }
}
