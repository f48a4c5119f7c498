/*
 * Stores freedom from ads as a permanent flag and an expiration date.
 */
namespace Dazidiro.Savegames;

public sealed class NoAdsSavegame
{
    public bool IsPermanent;
    public DateTime ExpirationDate;
}
