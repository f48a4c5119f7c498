namespace Dazidiro.Common;

/// <summary>The way to the page on which a player deletes his account.</summary>
public interface IAccountDeletionModel
{
    /// <summary>There is such a page.</summary>
    bool IsOffered { get; }
    string ButtonText { get; }
    void Open();
}
