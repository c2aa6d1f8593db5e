/*
 * Provides a text field with coloured mentions, a character counter and a list of people to
 * mention. The parent owns the text, while the caret is kept here and passed with the text to
 * useMentions, which decides whether suggestions are shown. Picking a person sends the new text to
 * the parent and places the caret after the render. A hidden copy of the text up to the caret
 * measures where the list has to stand.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, type TextInput, type TextInputProps, View } from 'react-native';
import { createPropsForFieldWithMenu } from '@/components/kit/keyboard/createPropsForFieldWithMenu';
import { COMMENT_MAX_CHARS } from '@/constants/comments';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { webStyle } from '@/helpers/look/webStyle';
import { findMentionsInDraft } from '@/services/comments/mentions';
import { MentionInput } from './MentionInput';
import { MENTION_LIST_ID, MentionSuggestions } from './MentionSuggestions';
import { useMentions } from './useMentions';

interface Props extends Pick<TextInputProps, 'placeholder' | 'editable' | 'autoFocus'> {
  value: string;
  onChangeText: (text: string) => void;
  minHeight: number;
  canMention: boolean;
  ref?: Ref<TextInput>;
}

/** Text beyond the actual limit is accepted and marked, so that the user can shorten it. */
const ROOM = COMMENT_MAX_CHARS + 50;

export function MentionField({ value, onChangeText, minHeight, canMention, ref, ...rest }: Props) {
  const input = useRef<TextInput>(null);
  const box = useRef<View>(null);
  // The field needs its own ref to place the caret, so the parent's ref is pointed at the same
  // input.
  useImperativeHandle(ref, () => input.current!);
  const [caret, setCaret] = useState(value.length);
  const [caretY, setCaretY] = useState(0);
  // Kept in state so that the caret moves in an effect, after the longer text has been rendered.
  // It returns to null afterwards, so that picking the same position again still triggers the
  // effect.
  const [wantedCaret, setWantedCaret] = useState<number | null>(null);
  useEffect(() => {
    if (wantedCaret === null) return;
    placeCaret(input.current, wantedCaret);
    setWantedCaret(null);
  }, [wantedCaret]);

  // The caret can outlast its text: if the parent clears a draft of 20 characters, caret is still
  // 20 and is lowered to 0 here.
  const mentions = useMentions({
    text: value,
    caret: Math.min(caret, value.length),
    enabled: canMention,
    // maxLength limits what the user types, not text set by code, so an inserted name is cut to
    // the same length here.
    onPick(text, next) {
      onChangeText(text.slice(0, ROOM));
      setCaret(next);
      setWantedCaret(next);
    },
  });
  return (
    <View ref={box}>
      <MentionInput
        {...rest}
        ref={input}
        value={value}
        painted={findMentionsInDraft(value).map(({ text, name }, i) => (
          <Text key={i} style={[styles.text, name !== undefined && styles.name]}>
            {text}
          </Text>
        ))}
        minHeight={minHeight}
        maxLength={ROOM}
        onChangeText={onChangeText}
        onSelectionChange={({ nativeEvent }) => setCaret(nativeEvent.selection.end)}
        onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Escape' && mentions.dismiss()}
        onBlur={({ nativeEvent }) => !hasFocusMovedToSuggestions(nativeEvent as object) && mentions.dismiss()}
        {...createPropsForFieldWithMenu(mentions.isShown ? MENTION_LIST_ID : undefined)}
        accessibilityLabel={rest.placeholder}
        placeholderTextColor={palette.whiteAlpha[60]}
        selectionColor={palette.pink[250]}
        style={[styles.text, styles.input]}
      />
      {mentions.isShown && (
        <>
          <Text
            aria-hidden
            onLayout={({ nativeEvent }) => setCaretY(nativeEvent.layout.height)}
            style={[styles.text, styles.input, styles.measure]}
          >
            {value.slice(0, caret) || ' '}
          </Text>
          <MentionSuggestions
            field={box}
            caretY={caretY}
            people={mentions.people}
            isLoading={mentions.isLoading}
            onPick={mentions.pick}
          />
        </>
      )}
      <Text style={[styles.count, value.length > COMMENT_MAX_CHARS && styles.over]}>
        {value.length}/{COMMENT_MAX_CHARS}
      </Text>
    </View>
  );
}

/**
 * Recognises the list by the role that MentionSuggestions gives its scroll view; the two must
 * agree. An event without relatedTarget gives false, so that blur closes the list.
 */
const hasFocusMovedToSuggestions = (event: { relatedTarget?: unknown }) =>
  Boolean((event.relatedTarget as Element | null | undefined)?.closest?.('[role="menu"]'));

type Placeable = { setSelectionRange?: (start: number, end: number) => void; setSelection?: TextInput['setSelection'] };

/**
 * A browser field has setSelectionRange, a native input setSelection. Equal start and end place a
 * caret without selecting text.
 */
function placeCaret(input: Placeable | null, at: number) {
  if (input?.setSelectionRange) input.setSelectionRange(at, at);
  else input?.setSelection?.(at, at);
}

/**
 * The measure style shares the input's font and side padding so that lines wrap alike. Without
 * bottom padding its height ends at the caret's line: two lines of 22 give 10 + 44 = 54.
 */
const styles = StyleSheet.create({
  text: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Roboto-Regular' },
  name: { color: palette.pink[250] },
  input: { paddingHorizontal: 12, paddingTop: 10, paddingBottom: 24 },
  measure: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    paddingBottom: 0,
    opacity: 0,
    pointerEvents: 'none',
    ...webStyle({ whiteSpace: 'pre-wrap', overflowWrap: 'break-word' }),
  },
  count: {
    ...TEXT_SIZES[12],
    position: 'absolute',
    right: 12,
    bottom: 4,
    color: palette.blueGray[325],
    pointerEvents: 'none',
  },
  over: { color: palette.red[275], fontWeight: 'bold' },
});
