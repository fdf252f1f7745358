using MessagePack;
using Microsoft.AspNetCore.Http;

namespace MatchGame.Server;

/// <summary>Reads the values of a request to the end, then writes the reply.</summary>
internal delegate void Operation(HttpContext http, ref MessagePackReader request, ref MessagePackWriter reply);
