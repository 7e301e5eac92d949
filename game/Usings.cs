global using System.Numerics;
global using Engine;
global using Game.Config;
global using Game.Core;
global using Game.Data;
global using Game.Entity;
global using Game.Pool;
global using SaveLoadSystem;
global using Timer = Game.Entity.Timer;
