namespace Dazidiro.Ui;

// Screens of features above this room, for the rules here that open them or ask whether they are open.

public abstract class CityCleanupPatrolPanelView : PanelView;
public abstract class LuckyWheelPanelView : PanelView;
