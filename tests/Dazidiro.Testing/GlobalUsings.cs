global using Dazidiro.Foundation;
