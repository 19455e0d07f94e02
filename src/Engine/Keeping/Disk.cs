using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;

namespace KAVRO.Engine;

/// <summary>Brings what was written to the disk, and fails when the disk can't keep it.</summary>
static class Disk
{
    const int ForReading = 0;

    // the same numbers on Linux and macOS
    const int Interrupted = 4;
    const int Unsuited = 22;
    const int ReadOnly = 30;

    public static void Sync(SafeFileHandle file, string path)
    {
        // outside Windows the runtime's own way swallows the system's answer, and a failure is told only once
        if (!OperatingSystem.IsWindows())
            Ask(file, path);
        // on macOS this empties the drive's own memory as well
        RandomAccess.FlushToDisk(file);
    }

    /// <summary>The names in a folder: until then a file may be gone after a power cut, or have its old name.</summary>
    public static void SyncFolder(string path)
    {
        if (OperatingSystem.IsWindows())
            return;
        using var folder = new SafeFileHandle(open(path, ForReading), ownsHandle: true);
        if (!folder.IsInvalid)
            Ask(folder, path);
    }

    static void Ask(SafeFileHandle file, string path)
    {
        while (fsync(file) != 0)
            switch (Marshal.GetLastPInvokeError())
            {
                case Interrupted:
                    break;
                // some file systems have nothing to bring to a disk
                case Unsuited or ReadOnly:
                    return;
                case var error:
                    throw new IOException($"{Marshal.GetPInvokeErrorMessage(error)}: {path}", error);
            }
    }

    [DllImport("libc", SetLastError = true)]
    static extern int fsync(SafeFileHandle file);

    [DllImport("libc", SetLastError = true)]
    static extern int open(string path, int how);
}
