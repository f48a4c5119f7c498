/*
 * Chooses picture keys in two ways: by the stat that an upgrade changes, or by the type of the
 * station whose main value is shown. With isFriction set the station type is not looked at, and
 * the worker is the answer. Otherwise a value without a case throws in both, so a new enum member
 * needs its line here before it can be displayed.
 */
namespace Dazidiro.Ui;

/// <summary>Pictures of what an upgrade changes.</summary>
public static class UpgradeableStatSpritesConfig
{
    /// <summary>
    /// Several stats share a picture: Speed and SpeedBoost both give the lightning, so the picture
    /// alone does not tell them apart.
    /// </summary>
    public static string GetIcon(UpgradeableStatType upgradeableStatType) => upgradeableStatType switch
    {
        UpgradeableStatType.AddedValue or UpgradeableStatType.BaseValue or UpgradeableStatType.GarageValue or UpgradeableStatType.Output => PictureKeys.Coins,
        UpgradeableStatType.MultiplierValue => PictureKeys.Flask,
        UpgradeableStatType.DropOffCapacity => PictureKeys.Tray,
        UpgradeableStatType.Durability => PictureKeys.Shield,
        UpgradeableStatType.Speed or UpgradeableStatType.SpeedBoost => PictureKeys.Lightning,
        UpgradeableStatType.PickUpTransferRate or UpgradeableStatType.GarageCapacity => PictureKeys.Load,
        UpgradeableStatType.RecycleTransferRate or UpgradeableStatType.TruckTransferRate => PictureKeys.Unload,
        UpgradeableStatType.RecycleBurnRate => PictureKeys.Cycle,
        UpgradeableStatType.RecycleHunger => PictureKeys.Trash,
        UpgradeableStatType.DurabilityPerSecond => PictureKeys.Wrench,
        UpgradeableStatType.AvailableWorkers => PictureKeys.Worker,
        _ => throw new IncompleteEnumHandlerException<UpgradeableStatType>(upgradeableStatType),
    };

    /// <param name="stationType">Whose main value it is.</param>
    /// <param name="isFriction">What its workers add instead.</param>
    public static string GetIcon(StationType stationType, bool isFriction) => isFriction ? PictureKeys.Worker : stationType switch
    {
        StationType.PickUp => PictureKeys.Load,
        StationType.DropOff => PictureKeys.Tray,
        StationType.Maintenance => PictureKeys.Wrench,
        StationType.Recycle => PictureKeys.Cycle,
        StationType.Garage => PictureKeys.Wheel,
        _ => throw new IncompleteEnumHandlerException<StationType>(stationType),
    };
}
