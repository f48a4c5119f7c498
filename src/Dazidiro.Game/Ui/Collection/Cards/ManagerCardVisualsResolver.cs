using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>The signs and colours of those who work at a station: movers, menders and makers.</summary>
public static class ManagerCardVisualsResolver
{
    /// <summary>A garage shows what its trucks are best at instead.</summary>
    public static string GetFactionSprite(StationType stationType) => stationType switch
    {
        StationType.PickUp or StationType.DropOff => PictureKeys.Arrow,
        StationType.Maintenance => PictureKeys.Wrench,
        StationType.Recycle => PictureKeys.Flask,
        _ => throw new ArgumentOutOfRangeException(nameof(stationType), stationType, "It has no faction"),
    };

    public static FourCornerColor GetColors(StationType stationType) => stationType switch
    {
        StationType.PickUp or StationType.DropOff => FourCornerColor.Of(0xFFCB63, 0xF5A623),
        StationType.Maintenance => FourCornerColor.Of(0x7DB8FF, 0x3F8BE0),
        StationType.Recycle => FourCornerColor.Of(0x90DD9F, 0x53B86A),
        _ => UiStyle.Header,
    };
}
