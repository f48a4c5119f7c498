/*
 * Pairs each season pass theme with a number and a string.
 */
namespace Dazidiro.Common;

public enum SeasonPassTheme
{
    [StringRepresentation("Default")] Default = 0,
    [StringRepresentation("Easter")] Easter = 1,
    [StringRepresentation("XMas")] XMas = 2,
}
