namespace Dazidiro.Common;

/// <summary>
/// Keys of the pictures that the interface shows. Each is taken of one of the game's models. The inline sprites of texts
/// ("#Icons.Clock") are keys, too.
/// </summary>
public static class PictureKeys
{
    /// <summary>What one can get.</summary>
    public const string
        BrassBand = "Thing.BrassBand", Radio = "Thing.Radio", GoldenHorse = "Thing.GoldenHorse", EarlyPay = "Thing.EarlyPay", BoltDelivery = "Thing.BoltDelivery",
        QuietDays = "Thing.QuietDays", QuietForGood = "Thing.QuietForGood", JobHook = "Thing.JobHook", Worker = "Thing.Worker", SeasonTicket = "Thing.SeasonTicket",
        Letter = "Thing.Letter", AnyCard = "Thing.AnyCard";

    /// <summary>Where a button leads.</summary>
    public const string
        Shop = "Icon.Shop", Managers = "Icon.Managers", Classics = "Icon.Classics", Build = "Icon.Build", Map = "Icon.Map", Jobs = "Icon.Jobs", Post = "Icon.Post",
        Settings = "Icon.Settings", Season = "Icon.Season", Event = "Icon.Event", City = "Icon.City", Raffle = "Icon.Raffle", Income = "Icon.Income", Cheese = "Icon.Cheese";

    /// <summary>Plain white signs, to be tinted.</summary>
    public const string
        Close = "Sign.Close", Menu = "Sign.Menu", Back = "Sign.Back", Next = "Sign.Next", Up = "Sign.Up", Down = "Sign.Down", Plus = "Sign.Plus", Minus = "Sign.Minus",
        Check = "Sign.Check", Lock = "Sign.Lock", Info = "Sign.Info", Alert = "Sign.Alert", Question = "Sign.Question", Play = "Sign.Play", Copy = "Sign.Copy", Link = "Sign.Link", Percent = "Sign.Percent",
        Clock = "Sign.Clock", Star = "Sign.Star", Sound = "Sign.Sound", Music = "Sign.Music", Person = "Sign.Person", Wrench = "Sign.Wrench", Arrow = "Sign.Arrow", Flask = "Sign.Flask",
        Lightning = "Sign.Lightning", Weight = "Sign.Weight", Shield = "Sign.Shield", Hand = "Sign.Hand", Gear = "Sign.Gear", Trash = "Sign.Trash", Flame = "Sign.Flame", Coins = "Sign.Coins",
        Load = "Sign.Load", Unload = "Sign.Unload", Tray = "Sign.Tray", Wheel = "Sign.Wheel", Cycle = "Sign.Cycle", Angry = "Sign.Angry";

    /// <summary>Whether it is one of those, be it by the name that texts use.</summary>
    public static bool IsSign(string key) =>
        key.StartsWith("Sign.", StringComparison.Ordinal)
        || key.StartsWith('#') && !key.Contains(".Currencies.", StringComparison.Ordinal) && key != InLineSprite.Keys.Workers;

    /// <summary>A manager's portrait, by his id.</summary>
    public static string Manager(int id) => $"Portrait.{id}";

    /// <param name="name">Marga, Kito or Gloss.</param>
    /// <param name="expression">Default, Explaining, Shocked, CountSmirk, Angry or Happy.</param>
    public static string Speaker(string name, string expression) => $"Portrait.{name}.{expression}";

    /// <param name="atEvent">Some have another look at the western set.</param>
    public static string Currency(CurrencyType type, bool atEvent = false) => $"Currency.{type}{(atEvent ? ".Event" : "")}";

    /// <summary>A box of prizes, by its id from 1 on.</summary>
    public static string Box(int id) => $"Box.{id}";

    /// <param name="type">Name of a kind of investment.</param>
    public static string Project(string type) => $"Project.{type}";

    /// <summary>A station at a step of its growth, whole and at work.</summary>
    public static string Station(StationType kind, int id, int step) => $"Picture.{kind}.{id}.{step}";

    /// <summary>A garage's truck with its load.</summary>
    public static string Truck(TruckArchetype archetype, int garage) => "Picture." + ModelKeys.Truck(archetype, garage);

    /// <summary>A classic with its load.</summary>
    public static string Classic(int id) => "Picture." + ModelKeys.Classic(id);

    /// <summary>A handful of a material.</summary>
    public static string Material(RecycleType material) => ModelKeys.Load(material);

    /// <summary>What a workshop makes of an item of the recycling sheet.</summary>
    public static string Product(string item) => ModelKeys.Product(item);

    /// <summary>A yard in small, for the map: its land with its landmark.</summary>
    public static string Yard(LevelId level) => $"Yard.{level}";
}
