// How long the board takes, and what it allocates. Ends with code 1 when a limit is broken.
//   taskset -c 0,1 xvfb-run -s "-screen 0 1200x1000x24 -noreset" dotnet run -c Release --project benchmarks/Board
using EliminateModule.Benchmarks;
using Engine.Desktop;

const double leastTimes = 200;

NativeHeap.Spare(); // like the game
Gravity.Measure();
bool thinksFast = Rehearsals.Measure();
double times = WholeGames.Measure();
bool smooth = BusiestCascade.Measure();
return times >= leastTimes && thinksFast && smooth ? 0 : 1;
