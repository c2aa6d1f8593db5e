/*
 * Lays out the composer's main row: suggestions, persona picker, growing text field with its
 * shortcuts, and the send buttons. Text and cursor live in the composer controls handed to the
 * children, while the focus flag belongs to the parent and is reported through setFocused. Typed
 * text goes to composer.type, and the Enter key handler is built around submit. The row also
 * watches its own height to keep the story scrolled to its end as the field grows.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import { GrowingTextInput } from '@/components/kit/form/GrowingTextInput';
import { createPropsForFieldWithMenu } from '@/components/kit/keyboard/createPropsForFieldWithMenu';
import { createEnterKeyHandler } from '@/components/kit/keyboard/textFieldKeyboard';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { TutorialTarget } from '@/components/tutorial/TutorialTarget';
import { DEFAULT_PLAYER_NAME } from '@/constants/defaultPlayerName';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import { playerDisplayName } from '@/services/chat/people/personas';
import { ComposerSendButtons } from './ComposerSendButtons';
import { ComposerShortcutButtons } from './ComposerShortcutButtons';
import { PersonaPickerButton } from './PersonaPickerButton';
import { COMMAND_LIST_ELEMENT_ID, SuggestionPanel } from './SuggestionPanel';
import type { ComposerControls } from './useComposer';

interface Props {
  composer: ComposerControls;
  /**
   * Leaves out the shortcut buttons and raises the field's bottom padding from 5 to 9, equal to
   * the top.
   */
  isShort: boolean;
  isFocused: boolean;
  setFocused: (isFocused: boolean) => void;
}

export function InputRow({ composer, isShort, isFocused, setFocused }: Props) {
  const { t } = useTranslation();
  const { scrollToBottom } = useChat();
  const { text, cursor, submit } = composer;
  // Zero means that the row has not been measured yet.
  const [height, setHeight] = useState(0);
  const { windowHeight } = useLayoutContext();
  // In low windows, for example with large system fonts, these buttons would leave no space for the story.
  const hasRoom = windowHeight >= 300;
  // Needs both enough window height and a setting that does not hide the shortcuts; a window of
  // 299 drops them whatever the setting says.
  const hasShortcuts = useAppSelector(({ setting }) => hasRoom && !setting.chat.hideInputShortcuts);
  const placeholder = useComposerPlaceholder();

  // Compares the new height with the one from the last render, since setHeight does not change the
  // variable in this closure. The first layout, 0 to 46, only stores the value; a focused growth
  // from 46 to 70 scrolls, and shrinking back does not. The scroll waits for the next animation
  // frame.
  const keepScrolledToEnd = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    setHeight(layout.height);
    if (isFocused && height && layout.height > height) requestAnimationFrame(scrollToBottom);
  };
  return (
    <View onLayout={keepScrolledToEnd} style={styles.row}>
      <SuggestionPanel composer={composer} />
      <PersonaPickerButton />
      <TutorialTarget id="composer" borderRadius={24} style={[styles.box, isFocused && styles.boxFocused]}>
        <GrowingTextInput
          ref={cursor.field}
          value={text}
          onChangeText={next => {
            // Text can arrive while the flag still says unfocused, so typing sets it too.
            // Otherwise keepScrolledToEnd would ignore the growth caused by that text.
            composer.type(next);
            if (!isFocused) setFocused(true);
          }}
          onSelectionChange={cursor.onSelectionChange}
          onKeyPress={createEnterKeyHandler(submit)}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          minHeight={40}
          maxHeight={250}
          placeholder={placeholder}
          placeholderTextColor={palette.whiteAlpha[60]}
          selectionColor={palette.pink[250]}
          accessibilityLabel={t('chatInput.inputAccessibilityLabel')}
          accessibilityHint={t('chatInput.inputAccessibilityHint')}
          {...createPropsForFieldWithMenu(composer.suggestions.length ? COMMAND_LIST_ELEMENT_ID : undefined)}
          style={[styles.field, isShort && styles.short]}
        />
        {hasShortcuts && !isShort && <ComposerShortcutButtons composer={composer} />}
      </TutorialTarget>
      <ComposerSendButtons composer={composer} />
    </View>
  );
}

/**
 * Addresses the player by name once a personal one is known. With no name, or with the default
 * one, the general hint is used instead.
 */
export function useComposerPlaceholder() {
  const { t } = useTranslation();
  const name = useAppSelector(({ chat, auth }) => playerDisplayName(chat.chatInfo, auth.user?._id));
  return name && name !== DEFAULT_PLAYER_NAME
    ? t('chatInput.placeholder', { name })
    : t('chatInput.inputAccessibilityHint');
}

/**
 * Children align to the bottom edge, so the buttons stay beside the last line while the field
 * grows up to 250.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, paddingHorizontal: 15, zIndex: 1 },
  box: {
    flex: 1,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
    backgroundColor: palette.whiteAlpha[6],
  },
  boxFocused: { borderColor: palette.blue[100], backgroundColor: palette.whiteAlpha[9] },
  field: {
    ...TEXT_SIZES[18],
    paddingHorizontal: 16,
    paddingTop: 9,
    paddingBottom: 5,
    color: palette.white,
    textAlignVertical: 'top',
  },
  short: { paddingBottom: 9 },
});
