using Dazidiro.Desktop.Pictures;

namespace Dazidiro.Desktop.Models;

/// <summary>How the model of each picture sits. Nearly every picture has the key of its model.</summary>
static class PictureCatalogue
{
    /// <summary>What texts show inside a line, by the names that they use.</summary>
    static readonly Dictionary<string, string> InLine = new()
    {
        ["#Icons.Currencies.Cash"] = PictureKeys.Currency(CurrencyType.Cash),
        ["#Icons.Currencies.Premium"] = PictureKeys.Currency(CurrencyType.Premium),
        ["#Icons.Currencies.Managers"] = PictureKeys.Currency(CurrencyType.ManagerCurrency),
        ["#Icons.Currencies.SuperTrucks"] = PictureKeys.Currency(CurrencyType.SuperTruckCurrency),
        ["#Icons.Currencies.Investment"] = PictureKeys.Currency(CurrencyType.InvestmentCurrency),
        ["#Icons.Currencies.CityCleanup"] = PictureKeys.Currency(CurrencyType.CityCleanupCurrency),
        ["#Event_WildWest.Icons.Currencies.HorseShoe"] = PictureKeys.Currency(CurrencyType.Cash, atEvent: true),
        ["#Event_WildWest.Icons.Currencies.Milk"] = PictureKeys.Currency(CurrencyType.ManagerCurrency, atEvent: true),
        ["#Event_WildWest.Icons.Currencies.SheriffBadge"] = PictureKeys.Currency(CurrencyType.SuperTruckCurrency, atEvent: true),
        ["#Event_WildWest.Icons.Currencies.GoldBar"] = PictureKeys.Currency(CurrencyType.InvestmentCurrency, atEvent: true),
        ["#Event_WildWest.Icons.Currencies.RngTicket"] = PictureKeys.Currency(CurrencyType.RngCurrency),
        ["#SeasonPass.Sprites.Point"] = PictureKeys.Star,
        ["#Managers.Factions.Logistics"] = PictureKeys.Arrow,
        ["#Managers.Factions.Engineering"] = PictureKeys.Wrench,
        ["#Managers.Factions.Science"] = PictureKeys.Flask,
        ["#Icons.Cash.Increase"] = PictureKeys.Up,
        ["#Icons.Workers"] = PictureKeys.Worker,
        ["#Icons.Clock"] = PictureKeys.Clock,
        ["#Icons.Copy"] = PictureKeys.Copy,
        ["#Icons.Link"] = PictureKeys.Link,
        ["#Icons.Percentage"] = PictureKeys.Percent,
        ["#Icons.Video"] = PictureKeys.Play,
        ["#Icons.Stats.Cash"] = PictureKeys.Coins,
        ["#Icons.Stats.TrashPrice"] = PictureKeys.Coins,
        ["#Icons.Stats.Trash"] = PictureKeys.Trash,
        ["#Icons.Stats.PickUpTransferRate"] = PictureKeys.Load,
        ["#Icons.Stats.TruckTransferRate"] = PictureKeys.Unload,
        ["#Icons.Stats.DropOffCapacity"] = PictureKeys.Tray,
        ["#Icons.Stats.BurnRate"] = PictureKeys.Cycle,
        ["#Icons.Stats.RecycleProgress"] = PictureKeys.Flask,
        ["#Icons.Stats.RepairSpeed"] = PictureKeys.Wrench,
        ["#Icons.Stats.SpeedBoost"] = PictureKeys.Lightning,
        ["#Icons.Stats.Truck.Speed"] = PictureKeys.Lightning,
        ["#Icons.Stats.Truck.Durability"] = PictureKeys.Shield,
        ["#Icons.Trucks.Speedy"] = PictureKeys.Lightning,
        ["#Icons.Trucks.Heavy"] = PictureKeys.Weight,
        ["#Icons.Trucks.Endurance"] = PictureKeys.Shield,
        ["#Icons.Trucks.Efficient"] = PictureKeys.Hand,
    };

    public static ModelPicture Find(string key)
    {
        var model = InLine.GetValueOrDefault(key, key);
        return model.Split('.')[0] switch
        {
            "Sign" => new(model, SignModels.Yaw, SignModels.Pitch),
            "Portrait" => new(model, Yaw: 20, Pitch: 10, Size: 384),
            "Picture" or "Yard" => new(model, Size: 384),
            _ => new(model),
        };
    }
}
