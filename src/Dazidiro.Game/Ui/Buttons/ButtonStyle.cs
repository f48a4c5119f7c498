/*
 * Keys for ButtonStyleConfig, whose first entry serves values without their own.
 */
namespace Dazidiro.Ui;

public enum ButtonStyle
{
    Gray = 10,
    Blue = 11,
    Red = 12,
    Green = 13,
    Yellow = 14,
    Gold = 15,
    DarkGray = 16,
    Purple = 17,
    Event_Purple = 10017,
}
