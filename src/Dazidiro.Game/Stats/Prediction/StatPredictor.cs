namespace Dazidiro.Stats;

/// <summary>What would one stat be if another were different? For prices ahead of time.</summary>
public interface IStatPredictor
{
    double GetPredictedValue(Stat variableStat);

    /// <summary>The value if a booster with this source were committed to the owner of the predicted stat.</summary>
    double GetPredictedValueForBooster(StatId boostReferenceStatId);
}

public interface IStatPredictorRegistry
{
    IStatPredictor GetStatPredictor(StatId statToPredict);
}

public sealed class StatPredictorRegistry(StatsDeepPredictor predictor) : IStatPredictorRegistry
{
    public IStatPredictor GetStatPredictor(StatId statToPredict) => new StatPredictor(predictor, statToPredict);

    sealed class StatPredictor(StatsDeepPredictor predictor, StatId target) : IStatPredictor
    {
        public double GetPredictedValue(Stat variableStat) => predictor.GetPredictedValue(variableStat, target);

        public double GetPredictedValueForBooster(StatId boostReferenceStatId) =>
            predictor.GetPredictedValue(new Stat(new(boostReferenceStatId, target.OwnerType, target.OwnerId), 0), target);
    }
}
