/*
 * The six sides of a tile, clockwise; Right, as 0, is also the fallback of GridToHexagonDirection.
 */
namespace Dazidiro.Foundation;

public enum HexagonDirection
{
    Right = 0,
    RightBottom = 1,
    LeftBottom = 2,
    Left = 3,
    LeftTop = 4,
    RightTop = 5,
}
