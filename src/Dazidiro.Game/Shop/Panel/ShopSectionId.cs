/*
 * Lists the shop's sections, each with a text in an attribute. ShopPanelModel turns a member into
 * an id with ToString(), which gives the member's name, such as SpecialOffers, and not that text,
 * so renaming a member changes the id it asks for.
 */
namespace Dazidiro.Shop;

/// <summary>The shelves of the shop. Offers name them by the names of the members.</summary>
public enum ShopSectionId
{
    [StringRepresentation("")] Default = 0,
    [StringRepresentation("special-offers")] SpecialOffers = 1,
    [StringRepresentation("gems")] Gems = 2,
    [StringRepresentation("toolboxes")] Toolboxes = 3,
    [StringRepresentation("cash")] Cash = 4,
    [StringRepresentation("manager-currency")] ManagerCurrency = 5,
    [StringRepresentation("super-truck-currency")] SuperTruckCurrency = 6,
    [StringRepresentation("truck-boxes")] TruckBoxes = 7,
    [StringRepresentation("city-cleanup-currency")] CityCleanupCurrency = 8,
    [StringRepresentation("event-junkyard-cash")] EventDazidiroCash = 9,
    [StringRepresentation("event-junkyard-tickets")] EventDazidiroTickets = 10,
}
