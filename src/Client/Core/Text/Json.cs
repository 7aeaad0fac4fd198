using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Sixfold;

/// <summary>JSON texts, most of them for the scripts: records by their public fields, lists as arrays, maps as objects.</summary>
static class Json
{
    static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        Converters = { new NoSceneObjects() },
    };

    public static string Write(object? value) => JsonSerializer.Serialize(value, options);

    public static T? Read<T>(string text) => JsonSerializer.Deserialize<T>(text, options);

    /// <summary>A scene is no data: writing one would walk through everything that is on the screen.</summary>
    sealed class NoSceneObjects : JsonConverter<Mortal>
    {
        public override bool CanConvert(Type type) => type.IsAssignableTo(typeof(Mortal));

        public override Mortal Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => throw new NotSupportedException();

        public override void Write(Utf8JsonWriter writer, Mortal value, JsonSerializerOptions options) =>
            throw new NotSupportedException($"{value.GetType().Name} is no data.");
    }
}
