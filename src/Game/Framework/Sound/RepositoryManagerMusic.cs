namespace KAVRO.Framework;

/// <summary>The sounds that the scene has used or asked for.</summary>
[FullName("KAVRO.GameFramework.ManagersGlobal.ManagerMusic.RepositoryManagerMusic")]
public sealed class RepositoryManagerMusic : RepositoryBase
{
    readonly Dictionary<MusicType, SettingsManagerMusicSongInstance?> sounds = [];

    protected override void InitializeInherit() => sounds.Clear();

    public bool IfAudioClipLoaded(MusicType type) => sounds.ContainsKey(type);

    /// <summary>Nothing when there is no such sound. Its samples follow when they are made.</summary>
    public SettingsManagerMusicSongInstance? GetAudioClip(IResourcesLoader loader, MusicType type)
    {
        if (sounds.TryGetValue(type, out var known))
            return known;
        var loaded = LoadRes<SettingsManagerMusicSongInstance>(loader, SettingsManagerMusic.GetPathFilePath(type), useHash: true);
        loaded?.audioClip.Ask(1);
        return sounds[type] = loaded;
    }

    public void UnLoadAudio(IResourcesLoader loader, MusicType type)
    {
        if (sounds.Remove(type))
            UnLoadRes<SettingsManagerMusicSongInstance>(loader, SettingsManagerMusic.GetPathFilePath(type));
    }
}
