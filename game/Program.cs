Console.WriteLine("The yard is not open yet.");
