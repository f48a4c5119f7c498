namespace Dazidiro.Common;

/// <summary>Where the game leads outside. The addresses are settings, in content/config/WebLinksConfig.json; what has none is not offered.</summary>
public static class WebLinks
{
    internal static WebLinksConfig Config { get => field ??= ConfigFile.Read<WebLinksConfig>(); set; }

    public static string PrivacyPolicy => Config.PrivacyPolicy;
    public static string TermsAndConditions => Config.TermsAndConditions;
    public static string Imprint => Config.Imprint;

    /// <summary>With its scheme: "mailto:…".</summary>
    public static string FeedbackEmailAddress => Config.FeedbackEmailAddress;

    /// <summary>Where players rate the game.</summary>
    public static string Store => Config.Store;

    /// <summary>A form for what they have to say.</summary>
    public static string FeedbackForm => Config.FeedbackForm;

    /// <summary>Where an account is deleted.</summary>
    public static string AccountDeletion => Config.AccountDeletion;

    /// <summary>Whether it is a page to look at: addresses also come from afar.</summary>
    public static bool IsPage(string? address) => Uri.TryCreate(address, UriKind.Absolute, out var page) && page.Scheme is "http" or "https";

    public static string LinkTag(string text, string url) => $"<link=\"{url}\">{$"<u>{text}</u>".Colorize("#0EB1FB")}</link>";
}

public sealed class WebLinksConfig
{
    public string PrivacyPolicy = "";
    public string TermsAndConditions = "";
    public string Imprint = "";
    public string FeedbackEmailAddress = "";
    public string FeedbackForm = "";
    public string Store = "";
    public string AccountDeletion = "";
}
