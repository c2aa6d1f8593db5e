/*
 * Edits a text that the parent owns, in one line or several, with an optional preview, counters
 * and a button for a placeholder. Changes leave through `onChangeText` and come back as `value`;
 * focus, preview state and cursor position are kept here. Props shared by both kinds of input are
 * gathered in `common`, then input, preview and counters are built and placed in a `Field`. A
 * single-line field also joins the enclosing form, so that the return key can lead to the next
 * field.
 */
import { type ReactNode, Suspense, useEffect, useId, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native';
import { DETAIL_DESKTOP_MAX_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { webStyle } from '@/helpers/look/webStyle';
import { createSingleLineFieldProps } from '../keyboard/textFieldKeyboard';
import { lazyComponent } from '../lazyComponent';
import { PressableElement } from '../PressableElement';
import { Field, type FieldProps } from './Field';
import { useEnclosingForm } from './formContext';
import { GrowingTextInput } from './GrowingTextInput';
import { PreviewToggle } from './PreviewToggle';
import { TokenCount } from './TokenCount';

/**
 * Loaded by a dynamic import; until it has arrived, the `Suspense` fallback shows the plain text
 * at the same minimum height.
 */
const TextPreview = lazyComponent(async () => (await import('./TextPreview')).default);

interface Props extends Omit<FieldProps, 'title' | 'action' | 'problemId' | 'style' | 'children'> {
  title?: string;
  /** Current text. The parent can change it while the user is typing. */
  value?: string | null;
  onChangeText: (text: string) => void;
  onBlur?: () => void;
  inputProps?: Omit<TextInputProps, 'value' | 'defaultValue' | 'onChangeText' | 'onBlur'>;
  inputStyles?: StyleProp<TextStyle>;
  containerStyles?: FieldProps['style'];
  topToolbar?: () => ReactNode;
  minHeight?: number;
  /** Height in pixels of a multi-line field; by default it grows with its text. */
  fixedHeight?: number;
  /** Adds a button that inserts the placeholder for the player's name. */
  userTagHelper?: boolean;
  showTokenCount?: boolean;
  maxTokens?: number;
  /** Shows the length of the text at all times, not only near the limit. */
  alwaysShowLength?: boolean;
  previewable?: boolean;
  splitPreview?: boolean;
  previewTransform?: (text: string) => string;
  previewFontSize?: number;
  /** Opens the preview whenever it changes to a truthy value. */
  previewSignal?: unknown;
  /** Highlights the field after the assistant has filled it in. */
  isLit?: boolean;
}

const USER_TAG = '{{user}}';

export function EditInput({
  value,
  onChangeText,
  onBlur,
  inputProps = {},
  inputStyles,
  containerStyles,
  topToolbar,
  minHeight,
  fixedHeight,
  userTagHelper = false,
  showTokenCount = false,
  maxTokens,
  alwaysShowLength = false,
  previewable = false,
  splitPreview = false,
  previewTransform,
  previewFontSize,
  previewSignal,
  isLit = false,
  foot,
  ...field
}: Props) {
  // Null and undefined become an empty text, so the input stays controlled and `text.length`
  // works.
  const text = value ?? '';
  const { multiline = false, maxLength } = inputProps;
  const { title, problem } = field;
  const input = useRef<TextInput>(null);
  // A ref, since nothing drawn depends on the cursor. It starts at 0, so a tag inserted before any
  // selection event goes to the start of the text.
  const selection = useRef({ start: 0, end: 0 });
  const problemId = useId();
  const form = useEnclosingForm();
  const [isFocused, setFocused] = useState(false);
  const [isPreviewed, setPreviewed] = useState(false);

  // What `join` returns becomes the effect's cleanup. Multi-line fields stay out of the form's
  // order, as their return key makes a new line.
  useEffect(() => (multiline ? undefined : form.join?.(input)), [multiline]);
  // Runs for each new `problem` object, so the same problem reported again can bring the cursor
  // back.
  useEffect(() => {
    if (problem?.takesCursor) input.current?.focus();
  }, [problem]);
  // A falsy signal doesn't close the preview, and one closed by the user stays closed until the
  // signal changes.
  useEffect(() => {
    if (previewable && previewSignal) setPreviewed(true);
  }, [previewable, previewSignal]);

  // Replaces the selected text or inserts at the cursor: with 'Hi Bob' and 3 to 6 selected, the
  // result is 'Hi {{user}}'. The text goes straight to the parent, so the input's `maxLength`
  // doesn't limit it.
  const insertTag = () => {
    const { start, end } = selection.current;
    onChangeText(text.slice(0, start) + USER_TAG + text.slice(end));
  };

  const height = fixedHeight ?? minHeight;
  // Order matters: `inputProps` can replace what stands above it but not what stands below, so
  // styles must come in `inputStyles`. With a `maxLength` of 100 and a text of 130, the limit
  // passed on is 130, and it falls as text is deleted until it is 100 again.
  const common: TextInputProps = {
    accessibilityLabel: title,
    ...(problem && { 'aria-invalid': true, 'aria-describedby': problemId }),
    placeholderTextColor: palette.blueGray[300],
    selectionColor: palette.pink[250],
    ...(!multiline && createSingleLineFieldProps()),
    ...(!multiline && form.next && { blurOnSubmit: false, onSubmitEditing: () => form.next?.(input) }),
    ...inputProps,
    // A longer text that was not typed here is kept.
    maxLength: maxLength && Math.max(maxLength, text.length),
    onChangeText,
    onSelectionChange: event => {
      selection.current = event.nativeEvent.selection;
      inputProps.onSelectionChange?.(event);
    },
    onFocus: event => {
      setFocused(true);
      inputProps.onFocus?.(event);
    },
    onBlur: () => {
      setFocused(false);
      onBlur?.();
    },
    style: [
      styles.input,
      multiline && styles.lines,
      isFocused && [styles.focused, multiline && styles.ring],
      isLit && styles.lit,
      problem && styles.wrong,
      inputProps.editable === false && styles.still,
      inputStyles,
    ],
  };
  // With `fixedHeight` both limits are equal and the field keeps its size; otherwise it grows from
  // its minimum height up to `TALLEST`.
  const box = multiline ? (
    <GrowingTextInput
      {...common}
      ref={input}
      value={text}
      minHeight={height ?? LINES}
      maxHeight={fixedHeight ?? TALLEST}
    />
  ) : (
    <TextInput {...common} ref={input} value={text} />
  );
  const preview = isPreviewed && (
    <Suspense fallback={<Text style={[styles.unset, { minHeight: height ?? LINES }]}>{text}</Text>}>
      <TextPreview
        text={text}
        transform={previewTransform}
        fontSize={previewFontSize}
        minHeight={height ?? LINES}
        framed={splitPreview}
      />
    </Suspense>
  );

  const hasTag = userTagHelper && !isPreviewed;
  // By default the length appears from 70% of the limit: with 200, from 140 characters on.
  const hasLength = maxLength !== undefined && (alwaysShowLength || text.length >= maxLength * 0.7);
  // The fragment is truthy even with nothing in it, so the `foot` below has to repeat the
  // conditions.
  const counts = (
    <>
      {hasTag && (
        <PressableElement onPress={insertTag} style={styles.tag}>
          <Text style={styles.tagText}>{USER_TAG}</Text>
        </PressableElement>
      )}
      {foot}
      {showTokenCount && <TokenCount text={text} max={maxTokens} />}
      {hasLength && (
        <Text style={[styles.count, text.length >= maxLength && styles.full, text.length > maxLength && styles.over]}>
          {text.length} / {maxLength}
        </Text>
      )}
    </>
  );
  // Without a split the preview replaces the input, which is unmounted; the text survives in the
  // parent. A split preview moves the input into another parent element, which mounts it anew.
  return (
    <Field
      {...field}
      problemId={problemId}
      style={containerStyles}
      action={
        previewable && (
          <PreviewToggle isOn={isPreviewed} isBeside={splitPreview} onPress={() => setPreviewed(!isPreviewed)} />
        )
      }
      foot={(hasTag || foot || showTokenCount || hasLength) && counts}
    >
      {topToolbar?.()}
      {preview && splitPreview ? (
        <Beside>
          <View style={styles.column}>{box}</View>
          <View style={styles.column}>{preview}</View>
        </Beside>
      ) : (
        preview || box
      )}
    </Field>
  );
}

/** Extends beyond the form on both sides, because the field and its preview need more width. */
function Beside({ children }: { children: ReactNode }) {
  // Takes the smaller of window and maximum width, less 32 pixels. Being centred, the row can
  // stick out equally on both sides of a narrower form.
  const width = Math.min(useWindowDimensions().width, DETAIL_DESKTOP_MAX_WIDTH) - 32;
  return <View style={[styles.columns, { width }]}>{children}</View>;
}

const LINES = 104;
const TALLEST = 100_000;

/**
 * Later entries of a style list win, so the border of a problem covers that of `isLit`, which
 * covers that of the focus. In the same way `over` beats `full` once the text is longer than its
 * limit.
 */
const styles = StyleSheet.create({
  input: {
    fontSize: TEXT_SIZES[16].fontSize,
    minHeight: 48,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
    paddingHorizontal: 16,
    paddingVertical: 10,
    color: palette.white,
    fontFamily: 'Roboto-Regular',
    ...webStyle({ transition: 'border-color 160ms, background-color 160ms' }),
  },
  lines: { paddingVertical: 13, lineHeight: 23, textAlignVertical: 'top' },
  focused: { borderColor: palette.blue[100], backgroundColor: palette.whiteAlpha[10] },
  ring: { boxShadow: `0 0 0 1px ${palette.blue[100]}` },
  lit: { borderColor: palette.pink[250], backgroundColor: palette.pinkAlpha[10] },
  wrong: { borderColor: palette.red[275] },
  still: { opacity: 0.6 },
  count: { ...TEXT_STYLES.small, fontVariant: ['tabular-nums'] },
  full: { color: palette.orange[375] },
  over: { color: palette.red[275], fontWeight: 'bold' },
  unset: { ...TEXT_SIZES[14], color: palette.whiteAlpha[60] },
  columns: { flexDirection: 'row', alignItems: 'stretch', alignSelf: 'center', gap: 12 },
  column: { flex: 1, minWidth: 0 },
  tag: {
    minHeight: 36,
    justifyContent: 'center',
    marginRight: 'auto',
    marginLeft: -4,
    paddingHorizontal: 14,
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[8],
  },
  tagText: { ...TEXT_SIZES[14], color: palette.blue[100] },
});
