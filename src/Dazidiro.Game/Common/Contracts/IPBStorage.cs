namespace Dazidiro.Common;

/// <summary>What the backend client keeps on this computer.</summary>
public interface IPBStorage
{
    /// <summary>Empty until the player has an account.</summary>
    string AccountId { get; set; }
}
