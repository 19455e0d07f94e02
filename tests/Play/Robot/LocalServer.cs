/*
 * Runs a small HTTP server on a loopback port: a background loop accepts connections and serves
 * them side by side. Each connection carries one request, which is noted in a queue before the
 * constructor's delegate writes the reply to the raw stream, and closes when that delegate's task
 * ends.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace KAVRO.Play;

/// <summary>A web server on this machine that answers as badly as it is told to.</summary>
sealed class LocalServer : IDisposable
{
    /// <summary>
    /// Port 0 lets the system choose a free one, known only after Start.
    /// </summary>
    readonly TcpListener listener = new(IPAddress.Loopback, 0);
    readonly Func<string, NetworkStream, Task> answer;

    /// <summary>First line and body of each request.</summary>
    public readonly ConcurrentQueue<(string Line, string Body)> Asked = [];

    public LocalServer(Func<string, NetworkStream, Task> answer)
    {
        this.answer = answer;
        listener.Start();
        _ = Task.Run(async () =>
        {
            while (true)
                _ = Serve(await listener.AcceptTcpClientAsync());
        });
    }

    public string Address => $"http://localhost:{((IPEndPoint)listener.LocalEndpoint).Port}";

    async Task Serve(TcpClient client)
    {
        using var _ = client;
        var stream = client.GetStream();
        // a letter for each byte, whatever is sent
        using var reader = new StreamReader(stream, Encoding.Latin1, leaveOpen: true);
        var line = await reader.ReadLineAsync() ?? "";
        var length = 0;
        while (await reader.ReadLineAsync() is { Length: > 0 } header)
            if (header.StartsWith("Content-Length:", StringComparison.OrdinalIgnoreCase))
                length = int.Parse(header[15..]);
        // Content-Length counts bytes, which Latin-1 makes equal to chars: a UTF-8 "é" fills two.
        var body = new char[length];
        if (length > 0)
            await reader.ReadBlockAsync(body);
        Asked.Enqueue((line, new(body)));
        // From "GET /a HTTP/1.1" the delegate gets "/a".
        await answer(line.Split(' ')[1], stream);
    }

    /// <summary>
    /// A given length replaces the true byte count in the header only; the text is sent whole.
    /// </summary>
    public static Task Say(NetworkStream to, string text, string status = "200 OK", int? length = null) =>
        to.WriteAsync(Encoding.UTF8.GetBytes($"HTTP/1.1 {status}\r\nContent-Length: {length ?? Encoding.UTF8.GetByteCount(text)}\r\nConnection: close\r\n\r\n{text}")).AsTask();

    /// <summary>
    /// Ends the accept loop too, since its pending accept then throws.
    /// </summary>
    public void Dispose() => listener.Dispose();
}
