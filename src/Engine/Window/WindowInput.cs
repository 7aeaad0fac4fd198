/*
 * Translates SDL's events into calls on the stage's input, with places turned from window units
 * into units of the picture. The window's loop drives it: Handle gets the events that the loop
 * doesn't take itself, FollowButton then looks for a press that SDL missed, and after the ticks
 * FollowFocus starts or stops text input and moves the input method to the caret. Whatever needs a
 * place asks Look for the window's present size and density, so nothing here has to be told of a
 * resize.
 */
using SDL;
using static SDL.SDL3;

namespace Sixfold.Engine;

/// <summary>Hands the pointer, the keyboard and the input method of a window on to its stage.</summary>
sealed unsafe class WindowInput(Stage stage, SDL_Window* window)
{
    const byte leftButton = 1;

    Input? focus;
    Area caret;

    /// <summary>SDL takes the button for held, and it isn't.</summary>
    bool isStale;

    public void Handle(in SDL_Event happened)
    {
        var input = stage.Input;
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                input.MoveTo(ToPicture(happened.motion.x, happened.motion.y));
                break;
            // Moves the pointer a picture's width off to the lower left, outside the picture.
            // While the button is held it stays, so a drag goes on.
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE when !input.IsDown:
                input.MoveTo(new Vector2(-Screen.Width));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when happened.button.button == leftButton:
                input.MoveTo(ToPicture(happened.button.x, happened.button.y));
                // Of presses in quick succession the 2nd and 4th are second ones, the 1st and 3rd
                // begin anew.
                input.Press(isSecond: happened.button.clicks % 2 == 0);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.button == leftButton:
                input.MoveTo(ToPicture(happened.button.x, happened.button.y));
                input.Release();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                input.Wheel(happened.wheel.y);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                input.Type(happened.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                input.Compose(happened.edit.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                Press(happened.key);
                break;
        }
    }

    /// <summary>Who has let go while the window was minimised has his next press passed over by SDL, which has heard of no release. It is found here.</summary>
    public void FollowButton()
    {
        static bool IsHeld(SDL_MouseButtonFlags buttons) => (buttons & SDL_MouseButtonFlags.SDL_BUTTON_LMASK) != 0;
        // SDL's own state says held though the stage's input is up; the global state asks the
        // system itself. After an unheard release the first is true and the second false, so
        // isStale is set; once the second turns true as well, that is a new press. A button found
        // held without such a stale round before it is not taken.
        var isMissed = !stage.Input.IsDown && IsHeld(SDL_GetMouseState(null, null));
        var isHeld = isMissed && IsHeld(SDL_GetGlobalMouseState(null, null));
        if (isHeld && isStale && SDL_GetMouseFocus() == window)
            stage.Input.Press();
        isStale = isMissed && !isHeld;
    }

    /// <summary>Text input runs while an input has the focus; the input method opens at its caret.</summary>
    public void FollowFocus()
    {
        var now = stage.Input.Focus.Live();
        if (!ReferenceEquals(now, focus))
        {
            focus = now;
            // Forgotten, so that the new input's caret is passed on even where it equals the old
            // one's.
            caret = default;
            _ = focus is null ? SDL_StopTextInput(window) : SDL_StartTextInput(window);
        }

        if (focus is not null && focus.CaretPlace != caret)
            PlaceInputMethod(caret = focus.CaretPlace);
    }

    void PlaceInputMethod(Area place)
    {
        var (box, density) = Look();
        var (from, to) = (box.ToPixel(PictureSpace.ToUnits(place.Low)) / density, box.ToPixel(PictureSpace.ToUnits(place.High)) / density);
        // The picture's y goes up and the window's down, so the high corner gives the top. Corners
        // at (100, 300) and (100, 280) make a box at 100, 280 of 1 × 20: a caret without width
        // still gets 1.
        var area = new SDL_Rect { x = (int)from.X, y = (int)to.Y, w = Math.Max(1, (int)(to.X - from.X)), h = (int)(from.Y - to.Y) };
        SDL_SetTextInputArea(window, &area, 0);
    }

    void Press(in SDL_KeyboardEvent pressed)
    {
        var isCommand = (pressed.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0;
        if (isCommand && pressed.key == SDL_Keycode.SDLK_V)
        {
            stage.Input.Type(SDL_GetClipboardText() ?? "");
            return;
        }

        // Other keys give null and are passed over here; what they write comes as text input.
        if (KeyOf(pressed.key, isCommand) is { } key)
            stage.Input.Press(key, (pressed.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0);
    }

    static Key? KeyOf(SDL_Keycode key, bool isCommand) => key switch
    {
        SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK => Key.Back,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Submit,
        SDL_Keycode.SDLK_TAB => Key.Next,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_A when isCommand => Key.SelectAll,
        SDL_Keycode.SDLK_C when isCommand => Key.Copy,
        SDL_Keycode.SDLK_X when isCommand => Key.Cut,
        _ => null,
    };

    Vector2 ToPicture(float x, float y)
    {
        var (box, density) = Look();
        return box.ToPicture(new Vector2(x, y) * density);
    }

    /// <summary>Where the picture lies in pixels, and how many of them make a unit of the window.</summary>
    (Letterbox Box, float Density) Look()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        var density = SDL_GetWindowPixelDensity(window);
        // Falls back to 1 when SDL answers 0, as PlaceInputMethod divides by it.
        return (Letterbox.In(width, height), density > 0 ? density : 1);
    }
}
