using System.Runtime.InteropServices;

namespace KAVRO.Engine;

/// <summary>A part of the samples, that sounds from when on, and how loud in each ear.</summary>
public readonly record struct TuneNote(int At, int From, int Length, float Left, float Right);

/// <summary>
/// Long music takes little room as notes over a few samples, which the mixer plays. At its end it goes on at its start.
/// </summary>
/// <param name="Length">In samples.</param>
/// <param name="Notes">In their order.</param>
public sealed record Tune(int Length, TuneNote[] Notes, float RoomWet, float RoomAnswer)
{
    public void Write(BinaryWriter to)
    {
        to.Write(Length);
        to.Write(RoomWet);
        to.Write(RoomAnswer);
        to.Write(Notes.Length);
        to.Write(MemoryMarshal.AsBytes(Notes.AsSpan()));
    }

    public static Tune Read(BinaryReader from)
    {
        var (length, wet, answer) = (from.ReadInt32(), from.ReadSingle(), from.ReadSingle());
        var notes = new TuneNote[from.ReadInt32()];
        from.BaseStream.ReadExactly(MemoryMarshal.AsBytes(notes.AsSpan()));
        return new(length, notes, wet, answer);
    }
}

/// <summary>Plays a tune from some sample on, for ever.</summary>
public sealed class TunePlayer
{
    /// <summary>More than in any tune, so that nothing is allocated while it plays.</summary>
    const int SoundingAtOnce = 64;

    readonly short[] samples;
    readonly Tune tune;
    readonly Reverb left;
    readonly Reverb right;
    readonly List<Sounding> sounding = new(SoundingAtOnce);
    int place;
    int next;

    struct Sounding(TuneNote note, int done)
    {
        public readonly TuneNote Note = note;
        public int Done = done;
    }

    public TunePlayer(short[] samples, Tune tune, int place)
    {
        this.samples = samples;
        this.tune = tune;
        this.place = place;
        left = new(0, tune.RoomWet, tune.RoomAnswer);
        right = new(1, tune.RoomWet, tune.RoomAnswer);
        for (; next < tune.Notes.Length && tune.Notes[next].At < place; next++)
            if (tune.Notes[next] is var note && note.At + note.Length > place)
                sounding.Add(new(note, place - note.At));
    }

    /// <summary>The next sample for both ears.</summary>
    public Vector2 Next()
    {
        for (; next < tune.Notes.Length && tune.Notes[next].At <= place; next++)
            sounding.Add(new(tune.Notes[next], 0));
        var sum = Vector2.Zero;
        var notes = CollectionsMarshal.AsSpan(sounding);
        for (var i = notes.Length - 1; i >= 0; i--)
        {
            ref var one = ref notes[i];
            sum += samples[one.Note.From + one.Done] * new Vector2(one.Note.Left, one.Note.Right);
            if (++one.Done < one.Note.Length)
                continue;
            one = notes[sounding.Count - 1];
            sounding.RemoveAt(sounding.Count - 1);
        }
        if (++place == tune.Length)
            place = next = 0;
        return new(left.Pass(sum.X), right.Pass(sum.Y));
    }
}
