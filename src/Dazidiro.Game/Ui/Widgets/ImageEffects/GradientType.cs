namespace Dazidiro.Ui;

public enum GradientType
{
    Horizontal = 0,
    Vertical = 1,

    /// <summary>From the left bottom to the right top corner.</summary>
    DiagonalLeftToRight = 2,

    /// <summary>From the right bottom to the left top corner.</summary>
    DiagonalRightToLeft = 3,
    Custom = 4,
}
