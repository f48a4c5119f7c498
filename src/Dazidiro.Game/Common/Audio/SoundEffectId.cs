/*
 * Names the sound effects. SoundEffectService hands the member's name to the player, not its
 * number, so renaming a member asks for another sound.
 */
namespace Dazidiro.Common;

public enum SoundEffectId
{
    None = 0,
    ButtonDefault = 1,
    ButtonUpgrade = 2,
    PanelOpen = 3,
    PanelClose = 4,
    Notification = 5,
    CashGainPop = 6,
    CashGainCollect = 7,
    CashGainSpecial = 8,
    NotificationLoss = 9,
    ChestOpen = 10,
    CardLevelUp = 11,
    ButtonDefaultDown = 100,
    ButtonDefaultUp = 101,
    LegendaryCard = 102,
    HeapGroan = 103,
    Stamp = 104,
    Milestone = 105,
    Clapper = 106,
    HorseTrot = 107,
}
