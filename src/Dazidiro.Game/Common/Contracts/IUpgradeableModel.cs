namespace Dazidiro.Common;

/// <summary>A station, manager or classic, as missions count their levels.</summary>
public interface IUpgradeableModel
{
    int Id { get; }
    UpgradeableType UpgradeableType { get; }
    IReadOnlyReactiveProperty<int> Level { get; }
    IReadOnlyReactiveProperty<bool> HasReachedMaxLevel { get; }
}
