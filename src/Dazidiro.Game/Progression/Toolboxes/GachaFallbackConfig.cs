namespace Dazidiro.Progression;

public interface IGachaConfig
{
    /// <summary>The boxes that hold while the maker sends none.</summary>
    GachaRemoteDto FallbackDto { get; }
}

public sealed record GachaFallbackConfig(GachaToolboxDto[] Toolboxes) : IGachaConfig
{
    public GachaRemoteDto FallbackDto { get; } = new(Toolboxes);
}
