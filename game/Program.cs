return Engine.GameWindow.Run("Last Yard", args);
