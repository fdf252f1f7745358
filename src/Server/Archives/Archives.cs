/*
 * Keeps one archive for each user in the database and replaces it only when an upload brings the
 * code of the stored one. Upload makes a fresh code and passes it with the file's bytes to Store;
 * Download returns the stored bytes with their current code, which the next upload must bring.
 * Both do their work inside Answer, which turns a refusal into a number, so the client finds the
 * result in the reply's line or headers and not in the HTTP status. Malformed input leaves as an
 * exception, which CallHandler answers.
 */
using System.Text.Json;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;

namespace MatchGame.Server;

/// <summary>
/// One file for each user. Every transfer hands out a code that the next upload has to bring: so nobody replaces an archive that
/// they have not seen.
/// </summary>
internal sealed class Archives(Database database, Project project)
{
    /// <summary>
    /// 32 MiB, in bytes.
    /// </summary>
    private const int longest = 32 << 20;

    /// <summary>Takes a form and answers with one line.</summary>
    public async Task Upload(HttpContext http)
    {
        // The server's own limit is 4 MiB, so this call raises it for itself. It has to come
        // before the first read of the body, after which Kestrel refuses to change it. A call that
        // comes without a network has no such feature.
        if (http.Features.Get<IHttpMaxRequestBodySizeFeature>() is { } network) network.MaxRequestBodySize = longest;
        var form = await ReadForm(http);
        if (form.Files is not [var file]) throw new InvalidDataException("An upload has one file.");
        using var archive = new MemoryStream();
        await file.CopyToAsync(archive);
        string code = User.NewId();
        int answer = Answer(() =>
        {
            project.Check(form["projectId"]);
            return Store(form["userId"].ToString(), form["uploadCode"].ToString(), archive.ToArray(), code);
        });
        // A stored archive is answered with "200#", the new code and a line end. A refusal such as
        // 1005 gives "1005#" alone, and the code made above is dropped.
        await http.Response.WriteAsync(answer == ReplyCode.Done ? $"{answer}#{code}\n" : $"{answer}#\n");
    }

    /// <summary>Takes a JSON object, and answers with two headers and the archive.</summary>
    public async Task Download(HttpContext http)
    {
        var request = await JsonSerializer.DeserializeAsync<Dictionary<string, string?>>(http.Request.Body, cancellationToken: http.RequestAborted)
            ?? throw new JsonException("A download is an object.");
        // Stays empty on a refusal, which then goes out with length 0 and no uploadCode header.
        byte[] archive = [];
        int answer = Answer(() =>
        {
            project.Check(request.GetValueOrDefault("projectId"));
            string? user = request.GetValueOrDefault("userId");
            var found = database.Read(connection => connection.Query("SELECT code, archive FROM archives WHERE user = $1", row => (row.GetString(0), (byte[])row[1]), user));
            if (found is not [var (code, stored)]) return ReplyCode.UploadCodeExpired;
            http.Response.Headers["uploadCode"] = code;
            archive = stored;
            return ReplyCode.Done;
        });
        http.Response.Headers["code"] = $"{answer}";
        http.Response.ContentLength = archive.Length;
        await http.Response.Body.WriteAsync(archive);
    }

    /// <summary>
    /// A wrong content type and a body that breaks off both become InvalidDataException, which
    /// CallHandler answers with 400. BadHttpRequestException is an IOException too, but passes
    /// through to keep its own status.
    /// </summary>
    private static async Task<IFormCollection> ReadForm(HttpContext http)
    {
        if (!http.Request.HasFormContentType) throw new InvalidDataException("An upload is a form.");
        try
        {
            return await http.Request.ReadFormAsync(http.RequestAborted);
        }
        catch (IOException fault) when (fault is not BadHttpRequestException)
        {
            throw new InvalidDataException("The form has no end.", fault);
        }
    }

    /// <summary>
    /// Compares the codes and writes within one Change. With nothing stored, only an empty code is
    /// accepted; with an archive stored, only its current code is.
    /// </summary>
    private int Store(string user, string knownCode, byte[] archive, string code) => database.Change(connection =>
    {
        connection.GetUser(user);
        switch (connection.Query("SELECT code FROM archives WHERE user = $1", row => row.GetString(0), user))
        {
            case [] when knownCode is not "": return ReplyCode.UploadCodeExpired;
            case [var current] when knownCode != current: return ReplyCode.NewerArchive;
        }
        // The new code replaces the old one together with the bytes, so a code is good for one
        // successful upload.
        connection.Execute("INSERT OR REPLACE INTO archives VALUES ($1, $2, $3)", user, code, archive);
        return ReplyCode.Done;
    });

    private static int Answer(Func<int> call)
    {
        try
        {
            return call();
        }
        catch (RefusalException refusal)
        {
            return refusal.Code;
        }
    }
}
