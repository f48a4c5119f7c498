/*
 * Decides from a picture's key which model to show and how to view it: angle, size, frame, lamp.
 * Find first looks for a ready file, then turns the names used in texts into model keys through
 * InLine, and last chooses the view by the part before the first dot. IsSeenSoon reads the same
 * dotted keys but also minds the number of parts: a portrait needs three, a box two. The table is
 * only read after it is built.
 */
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

    /// <summary>Shoulders and a hat: every head is equally large, whatever is on it.</summary>
    static readonly PictureFrame Bust = new(new(0, 5.3f, 0), 5.93f);

    /// <summary>What the shop, the post, events and seasons show in large, and who speaks: each is seen soon in every game.</summary>
    public static bool IsSeenSoon(string model) => model.Split('.') switch
    {
        ["Stall" or "Thing" or "Scene", ..] or ["Box", _] => true,
        ["Portrait", _, _] => true,
        _ => false,
    };

    /// <summary>
    /// Gives a view for unknown keys too, since the last case takes whatever is left; it does not
    /// check that such a model exists. A key without a dot counts as its own first part.
    /// </summary>
    public static ModelPicture Find(string key)
    {
        // A file wins over a model, and it is sought under the key as given. This must come before
        // the translation, or a file named for a text icon would be missed.
        if (PictureKeys.FindFile(key) is not null) return new(key, Size: 512);
        // Keys that are not in the table pass unchanged, so callers may give a text name or a
        // model key.
        var model = InLine.GetValueOrDefault(key, key);
        // Cases are tried from the top, so the portrait with two dots, a speaker with a mood, must
        // stand before the plain one. Behind has six letters: cutting them off turns Behind.X into
        // Portrait.X, the same model seen from yaw 190. A scene without a set in SceneModels.Sets
        // fails its condition and falls to the last case. Where a case names no size, angle or
        // lamp, the defaults of ModelPicture apply.
        return model.Split('.')[0] switch
        {
            "Sign" => new(model, SignModels.Yaw, SignModels.Pitch),
            "Guide" => new(model, GuideModels.Yaw, GuideModels.Pitch, Size: 384, Lamp: PictureLamp.Front),
            "Portrait" when model.Count('.') == 2 => new(model, SpeakerModels.Yaw, SpeakerModels.Pitch, Size: 512, SpeakerModels.Frame, PictureLamp.Front),
            "Portrait" => new(model, Yaw: 20, Pitch: 10, Size: 512, Bust),
            "Behind" => new("Portrait" + model[6..], Yaw: 190, Pitch: 12, Size: 256),
            "Hero" or "Stage" => new(model, HeroModels.Yaw, 17, Size: 768, HeroModels.Stage, PictureLamp.Side),
            "Forecourt" => new(model, 30, 27, Size: 768, HeroModels.Garage, PictureLamp.Side),
            "Thing" => new(model, Size: 384), // they stand alone in the middle of dialogs
            "Box" => new(model, Yaw: 28, Pitch: 24, Size: 384),
            "Stall" => new(model, Yaw: 28, Pitch: 24, Size: 256),
            "Commercial" => new(model, Yaw: 20, Pitch: 16, Size: 768, Turns: true),
            "Heap" => new(model, Yaw: 14, Pitch: 10, Size: 384),
            "Ride" => new(model, Yaw: 62, Pitch: 12, Size: 384),
            "Scene" when SceneModels.Sets.GetValueOrDefault(model) is { } set => new(model, Size: set.Size, Set: set),
            "Flat" => new(model, SignModels.Yaw, SignModels.Pitch, Size: FlatModels.SizeOf(model)),
            "Picture" or "Yard" => new(model, Size: 384),
            _ => new(model),
        };
    }
}
