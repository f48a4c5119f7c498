namespace Dazidiro.Analytics;

/// <summary>What a group of players gets to see.</summary>
public interface IClientAbTestingVariant;

/// <summary>Divides players into groups, on their own computer.</summary>
public interface IClientAbTestingService
{
    void RegisterClientAbTest(string abTestIdentifier, IClientAbTestingVariant?[] variants, IClientAbTestingVariant? controlVariant);
    IClientAbTestingVariant GetClientVariant(string abTestIdentifier);

    /// <summary>The player belongs to those who get nothing new.</summary>
    bool IsClientVariantNull(string abTestIdentifier);
    void PublishAbTestingEvent(string abTestIdentifier, bool isPublishedImmediately, bool isExcludingMetaData);
}
