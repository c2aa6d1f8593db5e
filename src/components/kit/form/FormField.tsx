/*
 * Draws a text input with a floating label, an optional password eye and an error text. The input
 * is in effect uncontrolled: typed text goes up through `onChangeText`, and a `value` that comes
 * back is compared with what was typed to decide whether the input must be mounted again. Inside a
 * form, the field also registers itself and passes the return key on.
 */
import { type ReactNode, useEffect, useId, useRef, useState } from 'react';
import { StyleSheet, Text, type TextInput, type TextInputProps, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { webStyle } from '@/helpers/look/webStyle';
import { CustomizeTextInput } from './CustomizeTextInput';
import { type FieldValidationError, getFieldErrorAriaRole } from './Field';
import { useEnclosingForm } from './formContext';

/**
 * Keyboard and autofill settings for each kind. They are spread first, so a caller's own props can
 * override them.
 */
const KINDS = {
  text: {},
  email: { keyboardType: 'email-address', autoCapitalize: 'none', autoComplete: 'email' },
  /** User name or email address for sign-in. */
  username: { autoCapitalize: 'none', autoComplete: 'username' },
  code: { keyboardType: 'number-pad', autoComplete: 'one-time-code' },
  password: { autoCapitalize: 'none', autoComplete: 'current-password' },
  newPassword: { autoCapitalize: 'none', autoComplete: 'new-password' },
} as const satisfies Record<string, TextInputProps>;

/**
 * `label` doubles as the placeholder, and `value` is required because the comparison below depends
 * on it.
 */
type Props = Omit<TextInputProps, 'placeholder' | 'defaultValue'> & {
  label: string;
  kind?: keyof typeof KINDS;
  value: string;
  problem?: FieldValidationError | null;
  /** Button that shows or hides the password; `label` describes its current action. */
  eye?: { open: boolean; label: string; onPress: () => void; disabled?: boolean };
  children?: ReactNode;
};

export function FormField({ label, kind = 'text', value, onChangeText, problem, eye, children, ...rest }: Props) {
  const input = useRef<TextInput>(null);
  const form = useEnclosingForm();
  const id = useId();
  // The field keeps its own text: passing a password back as `value` would write it into the page's HTML. The field is
  // mounted again only if the parent sets a different text.
  const [given, setGiven] = useState(value);
  // Texts reported to the parent that have not yet come back as `value`, oldest first.
  const [typed, setTyped] = useState<readonly string[]>([]);
  // The text the input is mounted with. `turn` is its key, so raising it creates a new input.
  const [start, setStart] = useState({ text: value, turn: 0 });
  // Setting state during render makes React render again at once, before children see the old
  // state. Storing `given` makes this condition false the next time, which ends the loop.
  if (given !== value) {
    const place = typed.indexOf(value);
    setGiven(value);
    // An echo confirms itself and all older entries. With 'a', 'ad', 'ada' typed, a late 'a'
    // leaves 'ad' and 'ada'; 'ada' then empties the list, and the input is never touched.
    setTyped(place < 0 ? [] : typed.slice(place + 1));
    // A text not found among the typed ones comes from the parent, such as a reset to '', and
    // replaces what the input shows.
    if (place < 0) setStart({ text: value, turn: start.turn + 1 });
  }
  // Follows the parent's value, not the input's own text, so the label appears once the typed text
  // has come back.
  const isFilled = value !== '';

  // `join` returns its own clean-up, which removes the field on unmount. Outside a form that
  // offers `join`, nothing happens.
  useEffect(() => form.join?.(input), []);
  // Runs for each new problem object, even with the same message, so a repeated failed submit
  // moves the focus here again.
  useEffect(() => {
    if (problem?.takesCursor) input.current?.focus();
  }, [problem]);

  // Props after `rest`, such as `key`, `ref` and `value`, cannot be overridden by the caller.
  // `blurOnSubmit` is off so that the field keeps the focus until `next` moves it.
  return (
    <View>
      <View>
        <CustomizeTextInput
          {...KINDS[kind]}
          accessibilityLabel={label}
          {...(problem && { 'aria-invalid': true, 'aria-describedby': id })}
          blurOnSubmit={false}
          onSubmitEditing={form.next && (() => form.next!(input))}
          {...rest}
          key={start.turn}
          ref={input}
          placeholder={label}
          value={start.text}
          onChangeText={text => {
            setTyped(before => [...before, text]);
            onChangeText?.(text);
          }}
          secureTextEntry={eye && !eye.open}
          style={[
            styles.input,
            isFilled && styles.filled,
            eye && styles.besideEye,
            problem && styles.wrong,
            rest.style,
          ]}
        />
        {/* The label stays visible above the field when the placeholder disappears. */}
        <Text aria-hidden numberOfLines={1} style={[styles.label, !isFilled && styles.unseen]}>
          {label}
        </Text>
        <View style={styles.end}>
          {children}
          {eye && (
            <IconButton
              icon={eye.open ? 'eye-off-outline' : 'eye-outline'}
              label={eye.label}
              onPress={eye.onPress}
              color={palette.blueGray[200]}
              disabled={eye.disabled}
            />
          )}
        </View>
      </View>
      {problem && (
        <Text nativeID={id} role={getFieldErrorAriaRole(problem)} style={styles.problem}>
          {problem.message}
        </Text>
      )}
    </View>
  );
}

/**
 * Shared by the input and the button strip, so that the buttons stay centred on the input.
 */
const HEIGHT = 56;

/**
 * A filled input gets more padding at the top, which moves its text below the label. Label and
 * button strip lie over the input but let presses through, except on the buttons themselves.
 */
const styles = StyleSheet.create({
  input: { height: HEIGHT },
  filled: { paddingTop: 24, paddingBottom: 6 },
  besideEye: { paddingRight: 52 },
  wrong: { borderColor: palette.red[275] },
  label: {
    ...TEXT_SIZES[12],
    position: 'absolute',
    top: 8,
    left: 17,
    right: 52,
    color: palette.blueGray[200],
    pointerEvents: 'none',
    ...webStyle({ transition: 'opacity 120ms' }),
  },
  unseen: { opacity: 0 },
  end: {
    position: 'absolute',
    top: 0,
    right: 4,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  problem: { ...TEXT_SIZES[13], marginTop: 6, marginLeft: 16, color: palette.red[275] },
});
