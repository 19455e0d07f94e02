namespace KAVRO.Play;

// steps that record what is heard
partial class Robot
{
    Recorder? recorder;

    /// <summary>record home: from now on all that leaves the speakers; record off writes home.wav and home.txt, and says how loud it was.</summary>
    void DoRecord(Step step)
    {
        var name = step.Word(0, "the recording's name, or off,");
        if (name != "off")
        {
            recorder = new(name);
            return;
        }
        (recorder ?? throw new PlayException("nothing is being recorded")).Finish(outFolder);
        recorder = null;
    }
}
