/*
 * Names the two pages, with values equal to those in CardCollectionPanelModel.Tab.
 */
namespace Dazidiro.Ui;

public enum CardCollectionTabType
{
    Trucks = 0,
    Managers = 1,
}
