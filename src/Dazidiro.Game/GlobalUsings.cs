global using Dazidiro.Common;
global using Dazidiro.Foundation;
