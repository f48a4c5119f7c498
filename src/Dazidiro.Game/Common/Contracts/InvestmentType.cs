/*
 * Numbers the subjects of investments; the values are written out, so reordering members does not
 * change them.
 */
namespace Dazidiro.Common;

/// <summary>What an investment is about.</summary>
public enum InvestmentType
{
    CleanUpDazidiro = 0,
    Electricity = 1,
    EmployeeMotivation = 2,
    FixPotholes = 3,
    GreenTaxBenefits = 4,
    GreenWashing = 5,
    GuidanceSystem = 6,
    HealthyFood = 7,
    Logistical = 8,
    TrashOrganization = 9,
}
