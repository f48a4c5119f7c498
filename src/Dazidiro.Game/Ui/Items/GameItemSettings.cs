namespace Dazidiro.Ui;

/// <summary>What an item is called.</summary>
public sealed record GameItemSettings(GameItemSettingsKey GameItemSelector, LocalizedString GameItemName, LocalizedString? GameItemDescription = null);

[CreateSchema(Configuration = "GameItemSettings")]
public record GameItemSettingsRemoteConfig(GameItemSettings[]? Settings);

/// <summary>The names that hold while the maker sends none.</summary>
public sealed record GameItemSettingsLocalFallbackConfig(GameItemSettings[]? Settings) : GameItemSettingsRemoteConfig(Settings);
