namespace Dazidiro.Engine.Systems;

public interface IAddressOpener
{
    /// <summary>Shows a page or starts a mail outside the game. False if the address was refused or nothing could open it.</summary>
    bool Open(string address);
}
