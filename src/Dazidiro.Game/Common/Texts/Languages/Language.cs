namespace Dazidiro.Common;

/// <summary>The languages of the game, with their codes. Each has a table in content/texts, named like the member.</summary>
public enum Language
{
    [StringRepresentation("en")] English = 0,
    [StringRepresentation("de")] German = 1,
    [StringRepresentation("fr")] French = 2,
    [StringRepresentation("es-MX")] SpanishLatam = 3,
    [StringRepresentation("es")] Spanish = 4,
    [StringRepresentation("ja")] Japanese = 5,
    [StringRepresentation("ko")] Korean = 6,
    [StringRepresentation("pt-BR")] PortugueseLatam = 7,
    [StringRepresentation("ru")] Russian = 8,
    [StringRepresentation("it")] Italian = 9,
    [StringRepresentation("cs")] Czech = 10,
    [StringRepresentation("zh-TW")] ChineseTraditional = 11,
    [StringRepresentation("pl")] Polish = 12,
    [StringRepresentation("uk")] Ukrainian = 13,
    [StringRepresentation("nl")] Dutch = 14,
    [StringRepresentation("da")] Danish = 15,
}
