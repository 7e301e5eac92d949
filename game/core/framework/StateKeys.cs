/*
 * Lists the keys by which state machine controllers pick a state: SetState compares the key with
 * each bundle's Type, and None, being first and so zero, is what a controller's key field holds
 * before any switch.
 */
namespace Game.Core;

public enum LevelType { None, Start, Process, Defence, Upgrade, Lose }

public enum RaidType { None, Start, Process, Lose, Win }

public enum PlayerType { None, Await, Drag }

public enum UIType { None, Intro, InGame, Upgrade, Cutscene, Lose, Shop, NoAdsPropose, LevelsRoadmap }

public enum CameraType { None, Following, Attack, Upgrade, TaskObserve, TutorialObserve }

public enum WorkshopType { None, Await, Upgrade, Progress, BlendProgress, BlendComplete, Complete, Claim, Result, RestoredProgress, RestoredClaim }

public enum TraiderType { None, Await, Trade, Progress, BlendProgress, BlendComplete, Complete, Claim, Result, RestoredProgress, RestoredClaim }

public enum CraftType { None, Await, Swap, Progress, BlendProgress, BlendComplete, Complete, Claim, RestoredProgress, RestoredClaim }
