Console.WriteLine("Barkwell");
