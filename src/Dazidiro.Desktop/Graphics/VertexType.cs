namespace Dazidiro.Desktop.Graphics;

/// <summary>Number types of vertex attributes, as the graphics library counts them.</summary>
static class VertexType
{
    public const int SignedByte = 0x1400, Byte = 0x1401, Float = 0x1406;
}
