namespace Dazidiro.Ui;

// Screens of later features, for the rules that already ask whether they are open. Each goes when its screen comes.

public abstract class CityCleanupPatrolPanelView : PanelView;
public abstract class LuckyWheelPanelView : PanelView;
