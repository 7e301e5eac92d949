/*
 * Pairs a camera state with the CameraType that selects it.
 */
namespace Game.Core;

public sealed class CameraStateBundles(BaseCameraState state, CameraType type) : StatesBundle<BaseCameraState, CameraType>(state, type);
