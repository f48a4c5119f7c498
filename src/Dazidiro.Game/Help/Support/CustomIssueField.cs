/*
 * Defines the typed facts that go to the support, each with an identifier, a kind and a value
 * already in the form in which it is sent. The constructors do the converting: texts are cut to
 * their limit, numbers are written independently of the computer's culture, and dates become
 * milliseconds. Readers such as AbstractSupportChatService see only ICustomIssueField and so treat
 * them alike.
 */
using System.Globalization;

namespace Dazidiro.Help;

/// <summary>
/// AbstractSupportChatService sends the member's name in lower case, "singleline" for example, and
/// not its number, so renaming a member changes what the support receives.
/// </summary>
public enum CustomIssueFieldType
{
    SingleLine = 1,
    MultiLine = 2,
    Number = 3,
    Checkbox = 4,
    Date = 5,
    Dropdown = 6,
}

/// <summary>A fact that reaches the support with the player's letter.</summary>
public interface ICustomIssueField
{
    CustomIssueFieldType Type { get; }

    /// <summary>By which it is known there.</summary>
    string Identifier { get; }
    object Value { get; }
}

public abstract class CustomIssueField<T>(string identifier, T value, CustomIssueFieldType type) : ICustomIssueField where T : notnull
{
    public CustomIssueFieldType Type => type;
    public string Identifier => identifier;
    public T Value => value;
    /// <summary>
    /// Gives the typed value as an object to those who handle mixed fields; the long of a date is
    /// boxed here.
    /// </summary>
    object ICustomIssueField.Value => Value;
}

public static class CharacterLimitConstants
{
    public const int SingleLineCharacterLimit = 255, MultiLineCharacterLimit = 100_000, MaxLineDisplayLimit = 200;

    /// <summary>A longer text loses its end, with a line in the log.</summary>
    internal static string Cut(string text, int limit, ISupportChatWrapperLogger logger)
    {
        // A text of exactly the limit passes whole and unlogged. Of 300 characters in a single
        // line, the log shows the first 200 and the field keeps the first 255.
        if (text.Length > limit)
            logger.Critical(string.Format(
                CultureInfo.InvariantCulture, "String exceeded max length {0}! Was: \n{1}...", limit, text.TruncateFromStart(MaxLineDisplayLimit)));
        return text.TruncateFromStart(limit);
    }
}

public sealed class SingleLineCustomIssueField(string identifier, string value, ISupportChatWrapperLogger logger) : CustomIssueField<string>(
    identifier, CharacterLimitConstants.Cut(value, CharacterLimitConstants.SingleLineCharacterLimit, logger), CustomIssueFieldType.SingleLine);

public sealed class MultiLineCustomIssueField(string identifier, string value, ISupportChatWrapperLogger logger) : CustomIssueField<string>(
    identifier, CharacterLimitConstants.Cut(value, CharacterLimitConstants.MultiLineCharacterLimit, logger), CustomIssueFieldType.MultiLine);

public sealed class NumberCustomIssueField : CustomIssueField<string>
{
    /// <summary>
    /// Fifteen digits hide the noise of binary fractions: 0.1 + 0.2 is sent as 0.3. The invariant
    /// culture keeps the decimal point a point.
    /// </summary>
    public NumberCustomIssueField(string identifier, double value)
        : base(identifier, value.ToString("G15", CultureInfo.InvariantCulture), CustomIssueFieldType.Number) { }

    /// <summary>
    /// The cast selects the constructor for long; without it this one would call itself, which
    /// doesn't compile.
    /// </summary>
    public NumberCustomIssueField(string identifier, int value) : this(identifier, (long)value) { }

    public NumberCustomIssueField(string identifier, long value)
        : base(identifier, value.ToString(CultureInfo.InvariantCulture), CustomIssueFieldType.Number) { }
}

/// <summary>
/// The value is sent as a text in lower case, not as a bool.
/// </summary>
public sealed class CheckboxCustomIssueField(string identifier, bool value)
    : CustomIssueField<string>(identifier, value.ToLowerCaseString(), CustomIssueFieldType.Checkbox);

/// <summary>Milliseconds since 1970.</summary>
public sealed class DateCustomIssueField(string identifier, DateTimeOffset value)
    : CustomIssueField<long>(identifier, value.ToUnixTimeMilliseconds(), CustomIssueFieldType.Date);

/// <summary>
/// An enum value is sent by its member's name.
/// </summary>
public sealed class DropdownCustomIssueField<T>(string identifier, T value)
    : CustomIssueField<string>(identifier, value.ToString() ?? "", CustomIssueFieldType.Dropdown) where T : struct;
