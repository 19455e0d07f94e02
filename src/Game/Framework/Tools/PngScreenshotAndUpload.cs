using System.Collections;

namespace KAVRO.Framework;

/// <summary>Saves a picture of the game when asked to, and can send it to a server.</summary>
public sealed class PngScreenshotAndUpload : Component
{
    /// <summary>Set it for one picture of the next frame.</summary>
    public bool makeScreenShot;

    /// <summary>Below the data folder.</summary>
    public string saveFilePath = "/_KAVRO/SavedScreen.png";

    public bool uploadAfterScreenShot;

    /// <summary>Without an address nothing is sent.</summary>
    public string uploadUrl = "";

    protected override void OnFrame()
    {
        if (!makeScreenShot)
            return;
        makeScreenShot = false;
        StartRoutine(TakeScreenShot());
    }

    IEnumerator TakeScreenShot()
    {
        yield return Wait.Drawn;
        if (Screen.Photograph?.Invoke((int)Screen.Shown.X, (int)Screen.Shown.Y) is not { } picture)
            yield break;
        var path = DataFile.PathOf(saveFilePath);
        Png.Save(picture, path);
        if (!uploadAfterScreenShot || uploadUrl == "")
            yield break;
        var form = new MultipartFormDataContent
        {
            { new StringContent(World.FrameCount.ToString()), "frameCount" },
            { new ByteArrayContent(File.ReadAllBytes(path)), "fileUpload", Path.GetFileName(path) },
        };
        StartRoutine(Web.Send(uploadUrl, form, answer =>
            Log.Note(answer.Error != "" ? answer.Error : "Finished Uploading Screenshot " + answer.Text)));
    }
}
