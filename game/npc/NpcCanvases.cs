/*
 * Gives three canvases separate component types, so that injection can tell them apart by class.
 */
namespace Game.UI;

public sealed class UpgradeNPCCanvas : Component;

public sealed class DialogueNPCCanvas : Component;

public sealed class LeaveVerificationCanvas : Component;
