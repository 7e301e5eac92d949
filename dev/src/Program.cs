using Dev;
using Dev.Benches;
using Dev.Journeys;
using Dev.Packing;
using Dev.Texts;

// Each command has a script of its name in dev/, which builds this program and says how to use it.
return args switch
{
    ["bench", .. var figures] => Benchmarks.Run(figures),
    ["demos", .. var options] => Demos.Run(options),
    ["journey", .. var options] => Journey.Run(options),
    ["shootout", .. var kinds] => Shootout.Run(kinds),
    ["texts", .. var options] => TextCommands.Run(options),

    // The processes that dev/bench starts.
    ["figures", .. var names] => Benchmarks.RunHere(names),
    ["start", .. var options] => StartFigures.Play(options),

    // A step of dev/publish.
    ["seal", var app] => MacApp.Seal(app),
    _ => throw new ArgumentException("Start this program through one of the scripts in dev/."),
};
