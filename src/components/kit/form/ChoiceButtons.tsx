/*
 * Shows options as a group of buttons, of which either one or several can be chosen. Both exported
 * components only translate their value and callback into `isChosen` and `onPress`, from which
 * `Buttons` draws the group. No choice is stored here, so a press shows once the parent passes a
 * new value.
 */
import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { fontSizeToFitWords } from '@/helpers/look/fontSizeToFit';
import { StyledText } from '../StyledText';
import { Field, type FieldProps } from './Field';
import { OptionButton } from './OptionButton';

export interface ChoiceButtonOption<Key> {
  key: Key;
  title: string;
  icon?: ReactNode;
  disabled?: boolean;
}

interface Shared<Key> extends Omit<FieldProps, 'title' | 'action' | 'foot' | 'children'> {
  title?: string;
  /**
   * Name of the group for screen readers; without it the title is used.
   */
  label?: string;
  options: readonly ChoiceButtonOption<Key>[];
  disabled?: boolean;
  note?: string;
  inLine?: boolean;
}

/**
 * Shared equally by the options of an `inLine` row: with 4 options, the font size of each title is
 * fitted to 38 / 4 = 9.5 characters.
 */
const MAX_CHARACTERS_IN_ONE_ROW = 38;

type Key = string | number | boolean;

/**
 * No button is chosen while `value` is null or undefined. Pressing the chosen button calls
 * `onChange` again with the same key.
 */
export const SingleChoiceButtons = <K extends Key>({
  value,
  onChange,
  ...rest
}: Shared<K> & { value: K | null | undefined; onChange: (key: K) => void }) => (
  <Buttons {...rest} role="radio" isChosen={key => key === value} onPress={onChange} />
);

/**
 * `onToggle` gets the state after the press: true for a key that isn't in `values` yet.
 */
export const MultipleChoiceButtons = <K extends Key>({
  values,
  onToggle,
  ...rest
}: Shared<K> & { values: readonly K[]; onToggle: (key: K, isChosen: boolean) => void }) => (
  <Buttons
    {...rest}
    role="checkbox"
    isChosen={key => values.includes(key)}
    onPress={key => onToggle(key, !values.includes(key))}
  />
);

interface ButtonsProps<K> extends Shared<K> {
  role: 'radio' | 'checkbox';
  isChosen: (key: K) => boolean;
  onPress: (key: K) => void;
}

/**
 * The React keys are made with `String(key)`, so 1 and '1' must not both be options of one group.
 */
function Buttons<K extends Key>({
  role,
  isChosen,
  onPress,
  options,
  label,
  disabled = false,
  note,
  inLine = false,
  ...field
}: ButtonsProps<K>) {
  const noteId = useId();
  return (
    <Field {...field}>
      <View
        role={role === 'radio' ? 'radiogroup' : 'group'}
        aria-label={label ?? field.title}
        aria-describedby={note ? noteId : undefined}
        style={[styles.options, inLine && styles.line]}
      >
        {options.map(({ key, title, icon, disabled: isOut = false }) => {
          const chosen = isChosen(key);
          const isOff = disabled || isOut;
          return (
            <OptionButton
              key={String(key)}
              label={title}
              text={title}
              textSize={inLine ? fontSizeToFitWords(title, MAX_CHARACTERS_IN_ONE_ROW / options.length, 15) : undefined}
              isChosen={chosen}
              accessibilityRole={role}
              accessibilityState={{ checked: chosen, disabled: isOff }}
              disabled={isOff}
              onPress={() => onPress(key)}
              style={inLine && styles.equal}
            >
              {icon}
            </OptionButton>
          );
        })}
      </View>
      {Boolean(note) && (
        <StyledText nativeID={noteId} size="note">
          {note}
        </StyledText>
      )}
    </Field>
  );
}

const styles = StyleSheet.create({
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  line: { flexWrap: 'nowrap' },
  equal: { flex: 1, paddingHorizontal: 6 },
});
