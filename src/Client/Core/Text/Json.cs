using System.Text;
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

    /// <summary>The texts and numbers of all properties, however deep they lie. Of two with one name the later counts.</summary>
    /// <param name="values">Keeps what came before an error.</param>
    public static void ReadValues(string text, ASObject values)
    {
        var json = new Utf8JsonReader(Encoding.UTF8.GetBytes(text));
        while (json.Read())
        {
            if (json.TokenType != JsonTokenType.PropertyName)
                continue;
            var name = json.GetString()!;
            json.Read();
            if (json.TokenType is not (JsonTokenType.StartObject or JsonTokenType.StartArray or JsonTokenType.Null))
                values[name] = json.TokenType == JsonTokenType.String ? json.GetString() : Encoding.UTF8.GetString(json.ValueSpan);
        }
    }

    /// <summary>A scene is no data: writing one would walk through everything that is on the screen.</summary>
    sealed class NoSceneObjects : JsonConverter<Mortal>
    {
        public override bool CanConvert(Type type) => type.IsAssignableTo(typeof(Mortal));

        public override Mortal Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => throw new NotSupportedException();

        public override void Write(Utf8JsonWriter writer, Mortal value, JsonSerializerOptions options) =>
            throw new NotSupportedException($"{value.GetType().Name} is no data.");
    }
}
