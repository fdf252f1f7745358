namespace Engine;

/// <summary>Runs all routines of a scene, oldest first.</summary>
internal sealed class RoutineRunner(SceneClock clock)
{
    private readonly List<Routine> routines = [];

    public Routine Start(Component owner, IEnumerator<Wait> body)
    {
        var routine = new Routine(owner, body, clock.Steps);
        if (owner.Destroyed || !owner.Object.ActiveInHierarchy)
        {
            routine.Stop();
            return routine;
        }
        routines.Add(routine); // before its first run, so that it can be stopped from inside
        routine.Run();
        return routine;
    }

    public void StopAll(Component owner)
    {
        foreach (var routine in routines)
            if (routine.Owner == owner) routine.Stop();
    }

    public void Step()
    {
        int count = routines.Count;
        for (int i = 0; i < count; i++)
        {
            var routine = routines[i];
            if (routine.Ended || routine.WaitsForEnd || routine.StartedIn == clock.Steps) continue;
            routine.Step(clock.StepTime);
        }
    }

    public void EndStep()
    {
        int count = routines.Count;
        for (int i = 0; i < count; i++)
        {
            var routine = routines[i];
            if (!routine.Ended && routine.WaitsForEnd) routine.Run();
        }
        for (int i = 0; i < routines.Count; i++)
            if (routines[i].Ended) routines[i].Close();
        routines.RemoveAll(static routine => routine.Closed); // the end of one may have stopped another
    }
}
