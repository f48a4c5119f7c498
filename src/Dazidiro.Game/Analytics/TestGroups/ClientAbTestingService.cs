/*
 * Puts the installation into one group for each registered test and tells which variant that group
 * gets. RegisterClientAbTest has to come first: it checks the variants, draws a number from the
 * device id and keeps the finished test under its identifier. Lookups and publishing then go
 * through Find, which throws for an unknown identifier, while the metadata and Groups list what is
 * registered so far.
 */
using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;
using Dazidiro.Engine.Systems;

namespace Dazidiro.Analytics;

/// <summary>Everybody who gets nothing new.</summary>
public sealed class NullClientAbTestingVariant : IClientAbTestingVariant
{
    public override string ToString() => "nothing new";
}

public sealed class BoolClientAbTestingVariant(bool variant) : IClientAbTestingVariant
{
    public bool Variant => variant;
    public override string ToString() => Variant ? "on" : "off";
}

public sealed class ClientAbTestingException(string message) : Exception(message);

public sealed record ClientAbTestSamplingPayload(string TestGroup, string TestName) : IDataPlatformPayload
{
    public string GetEventName() => "ClientABTestSampling";
}

/// <summary>The group follows from the id of the installation alone, so it never changes and nobody has to be asked.</summary>
public sealed class ClientAbTestingService(IDataPlatformSdk analytics, IDevice device) : IClientAbTestingService, IAbTestMetadataService
{
    readonly Dictionary<string, ClientAbTest> tests = [];

    public IABTestingMetadata? CurrentAbTestMetadata => tests.Count == 0 ? null
        : new ABTestingMetadata(string.Join(", ", tests.Select(test => $"{test.Key}: {test.Value.GroupName}")));

    /// <summary>For each test in which group the player is, and what that one gets.</summary>
    public IEnumerable<string> Groups => tests.Select(test => $"{test.Key}: {test.Value.GroupName} ({test.Value.Variant})");

    public void RegisterClientAbTest(string abTestIdentifier, IClientAbTestingVariant?[] variants, IClientAbTestingVariant? controlVariant)
    {
        // Null means "nothing new" and may stand for the control or among the variants, but not in
        // both, or two groups to be compared would get the same.
        if (string.IsNullOrWhiteSpace(abTestIdentifier) || variants is null or [] || controlVariant is null && variants.Contains(null))
            throw new ClientAbTestingException(
                $"Failed to register client AB test: please check supplied test identifier and variants. A/B Test Identifier: {abTestIdentifier}");
        // Nulls become objects here, so a lookup gives a variant in any case and
        // IsClientVariantNull can go by the type.
        var test = new ClientAbTest([.. variants.Select(OrNothing)], OrNothing(controlVariant), GetNumber());
        // A second registration under the same identifier throws and leaves the first in place.
        if (!tests.TryAdd(abTestIdentifier, test))
            throw new ClientAbTestingException($"Registering client AB test where the identifier already exists. Test Identifier: {abTestIdentifier}");
    }

    public IClientAbTestingVariant GetClientVariant(string abTestIdentifier) => Find(abTestIdentifier).Variant;
    public bool IsClientVariantNull(string abTestIdentifier) => GetClientVariant(abTestIdentifier) is NullClientAbTestingVariant;

    public void PublishAbTestingEvent(string abTestIdentifier, bool isPublishedImmediately, bool isExcludingMetaData)
    {
        var payload = new ClientAbTestSamplingPayload(Find(abTestIdentifier).GroupName, abTestIdentifier);
        if (isPublishedImmediately) analytics.PublishImmediately(payload, isExcludingMetaData);
        else analytics.Publish(payload);
    }

    ClientAbTest Find(string identifier) =>
        tests.TryGetValue(identifier, out var test) ? test : throw new ClientAbTestingException("Could not find test with identifier " + identifier);

    static IClientAbTestingVariant OrNothing(IClientAbTestingVariant? variant) => variant ?? new NullClientAbTestingVariant();

    /// <summary>Evenly spread over all installations.</summary>
    ulong GetNumber()
    {
        // The first 16 of the 32 hash bytes are folded into one number. Another hash, encoding or
        // byte order would move installations to other groups.
        var hash = SHA256.HashData(Encoding.UTF8.GetBytes(device.Id));
        return BinaryPrimitives.ReadUInt64BigEndian(hash) ^ BinaryPrimitives.ReadUInt64BigEndian(hash.AsSpan(8));
    }

    sealed record ABTestingMetadata(string ABTestingGroup) : IABTestingMetadata;

    /// <summary>
    /// The remainder over the variants plus the control picks the group. With two variants and the
    /// number 7, 7 % 3 is 1, so the player gets variants[0] and the name Variant_A; 6 gives 0, the
    /// control. Another count of variants deals the groups anew. The test's name plays no part, so
    /// tests with equally many variants give an installation the same group.
    /// </summary>
    sealed class ClientAbTest(IClientAbTestingVariant[] variants, IClientAbTestingVariant controlVariant, ulong number)
    {
        /// <summary>0 is the control group, then come the others.</summary>
        readonly int group = (int)(number % (ulong)(variants.Length + 1));

        public IClientAbTestingVariant Variant => group == 0 ? controlVariant : variants[group - 1];
        public string GroupName => group == 0 ? "Control" : "Variant_" + (char)('A' + group - 1);
    }
}
