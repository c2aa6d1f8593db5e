import { type ReactNode, useEffect, useId, useRef, useState } from 'react';
import { StyleSheet, Text, type TextInput, type TextInputProps, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { palette } from '@/constants/palette';
import { webStyle } from '@/helpers/look/webStyle';
import { CustomizeTextInput } from './CustomizeTextInput';
import { type FieldProblem, roleOf } from './Field';
import { useForm } from './formContext';

/** What a field asks for decides its keyboard, and what the device offers to fill in. */
const KINDS = {
  text: {},
  email: { keyboardType: 'email-address', autoCapitalize: 'none', autoComplete: 'email' },
  /** The name or the address that somebody signs in with. */
  username: { autoCapitalize: 'none', autoComplete: 'username' },
  code: { keyboardType: 'number-pad', autoComplete: 'one-time-code' },
  password: { autoCapitalize: 'none', autoComplete: 'current-password' },
  newPassword: { autoCapitalize: 'none', autoComplete: 'new-password' },
} as const satisfies Record<string, TextInputProps>;

type Props = Omit<TextInputProps, 'placeholder' | 'defaultValue'> & {
  label: string;
  kind?: keyof typeof KINDS;
  /** What is typed into it. */
  value: string;
  problem?: FieldProblem | null;
  /** Shows what is typed into a password field; `label` says what the eye does now. */
  eye?: { open: boolean; label: string; onPress: () => void; disabled?: boolean };
  /** At the end of the field. */
  children?: ReactNode;
};

/** A field of a form. What is wrong with it stands below it, is read out, and brings the cursor back. */
export function FormField({ label, kind = 'text', value, onChangeText, problem, eye, children, ...rest }: Props) {
  const input = useRef<TextInput>(null);
  const form = useForm();
  const id = useId();
  // The field keeps what is typed itself: handed back to it, a password would stand in the page's markup. Only a text
  // that was not typed here begins a new field. In a dialog, what was typed comes back later than the next letter.
  const [given, setGiven] = useState(value);
  const [typed, setTyped] = useState<readonly string[]>([]);
  const [start, setStart] = useState({ text: value, turn: 0 });
  if (given !== value) {
    const place = typed.indexOf(value);
    setGiven(value);
    setTyped(place < 0 ? [] : typed.slice(place + 1));
    if (place < 0) setStart({ text: value, turn: start.turn + 1 });
  }
  const isFilled = value !== '';

  useEffect(() => form.join?.(input), []);
  useEffect(() => {
    if (problem?.takesCursor) input.current?.focus();
  }, [problem]);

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
        {/* The placeholder goes with the first letter; its words stay above it. */}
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
        <Text nativeID={id} role={roleOf(problem)} style={styles.problem}>
          {problem.message}
        </Text>
      )}
    </View>
  );
}

const HEIGHT = 56;

const styles = StyleSheet.create({
  input: { height: HEIGHT },
  filled: { paddingTop: 24, paddingBottom: 6 },
  besideEye: { paddingRight: 52 },
  wrong: { borderColor: palette.red[275] },
  label: {
    position: 'absolute',
    top: 8,
    left: 17,
    right: 52,
    color: palette.blueGray[200],
    fontSize: 12,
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
  problem: { marginTop: 6, marginLeft: 16, color: palette.red[275], fontSize: 13, lineHeight: 18 },
});
