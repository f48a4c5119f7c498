Console.WriteLine("Dazidiro");
