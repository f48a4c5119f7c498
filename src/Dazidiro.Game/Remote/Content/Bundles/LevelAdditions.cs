/*
 * Brings the additions that downloaded packs make to levels into the asset catalogue, by looking
 * for one file with a fixed name in a pack's folder. Has must have said yes before Load is called,
 * as Load takes the path for granted.
 */
using Dazidiro.Engine.Assets;
using Dazidiro.Levels;

namespace Dazidiro.Remote;

/// <summary>What packs add to levels, for whoever builds one.</summary>
public sealed class LevelAdditions(RemoteBundles bundles, ILogger logger) : IAssetSource<LevelAddition>
{
    public bool Has(string key) => Find(key) is not null;

    /// <summary>Without what is spoiled: the level itself needs nothing of it.</summary>
    public Task<LevelAddition> Load(string key)
    {
        var path = Find(key)!;
        try
        {
            var addition = LevelFile.ReadAddition(path);
            var folder = Path.GetDirectoryName(path)!;
            // Only the file name of a picture counts: "art/a.png" becomes "a.png" beside the
            // addition file, wherever the pack was unpacked.
            return Task.FromResult(addition with
            {
                Posters = [.. addition.Posters.Select(poster => poster with { Picture = Path.Combine(folder, Path.GetFileName(poster.Picture)) })],
            });
        }
        catch (Exception e)
        {
            logger.Error("What the pack {0} adds to its level cannot be read: {1}", e, key, e.Message);
            return Task.FromResult(new LevelAddition(new Dictionary<string, SceneryItem[]>()));
        }
    }

    string? Find(string key) =>
        bundles.FindFolder(key) is { } folder && Path.Combine(folder, LevelAddition.FileName) is var path && File.Exists(path) ? path : null;
}
