// Hands control to GameWindow.Run, whose result becomes the exit code.
return Engine.GameWindow.Run("Last Yard", args, icon: "icons/models/motorbike.png", explain: Game.LaunchMessages.Explain);
