namespace Dazidiro.Common;

public interface INoAdsModel
{
    /// <summary>The player has bought himself free of commercials.</summary>
    IReadOnlyReactiveProperty<bool> IsActive { get; }

    /// <summary>And for good.</summary>
    IReadOnlyReactiveProperty<bool> IsPermanent { get; }
}
