global using Dazidiro.App;
global using Dazidiro.Common;
global using Dazidiro.Foundation;
