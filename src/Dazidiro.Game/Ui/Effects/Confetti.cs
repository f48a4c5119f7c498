using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Paper for every party; whoever throws it says how much and how fast.</summary>
public static class Confetti
{
    public static readonly ParticleStyle Style = new()
    {
        Size = (16, 36), Roundness = 0.22f, Spin = 400, Lifetime = (1.2f, 2.6f), Gravity = new(0, 900),
        Colors = [UiStyle.Gold, Rgba.Of(0xFF7D72), Rgba.Of(0x8BE36A), Rgba.Of(0x6CC7F2), Rgba.Of(0xC9A2FF), Rgba.White],
    };
}
