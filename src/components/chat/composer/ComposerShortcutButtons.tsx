/*
 * Shows a row of small buttons that edit the composer's text: wrapping in quotes or asterisks,
 * toggling the slash commands and opening the full-screen editor. The first three call straight
 * into the composer, while the last sets local state that mounts MessageEditor, whose result comes
 * back through write.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type ComponentProps, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import { keepFieldFocusProps } from '@/components/kit/keyboard/textFieldKeyboard';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { MessageEditor } from './MessageEditor';
import type { ComposerControls } from './useComposer';

interface Shortcut {
  icon: ComponentProps<typeof MaterialCommunityIcons>['name'];
  label: string;
  onPress: () => void;
  disabled?: boolean;
}

export function ComposerShortcutButtons({ composer }: { composer: ComposerControls }) {
  const { t } = useTranslation();
  const { chatId } = useChat();
  const { text, suggestions, wrap, write, toggleCommands } = composer;
  // The editor is mounted only while this is true, so each opening starts from the composer's text
  // at that moment.
  const [isEditing, setEditing] = useState(false);

  // Icons double as React keys, so no two entries may share one. The slash button is disabled when
  // there is text without suggestions: '' leaves it enabled, 'hello' with an empty list disables
  // it, and text with at least one suggestion enables it again.
  const shortcuts: Shortcut[] = [
    { icon: 'format-quote-close', label: t('chatInput.wrapQuotes'), onPress: () => wrap('"') },
    { icon: 'asterisk', label: t('chatInput.wrapAsterisks'), onPress: () => wrap('*') },
    {
      icon: 'slash-forward',
      label: t('chatInput.slashCommands'),
      onPress: toggleCommands,
      disabled: text !== '' && !suggestions.length,
    },
    { icon: 'arrow-expand', label: t('chatInput.openMessageEditor'), onPress: () => setEditing(true) },
  ];
  return (
    <View role="toolbar" style={styles.row}>
      {shortcuts.map(({ icon, label, onPress, disabled }) => (
        <PressableElement
          {...keepFieldFocusProps}
          key={icon}
          label={label}
          disabled={disabled}
          onPress={onPress}
          style={[styles.button, disabled && styles.off]}
        >
          <View style={styles.disc}>
            <MaterialCommunityIcons name={icon} size={15} color={palette.whiteAlpha[60]} />
          </View>
        </PressableElement>
      ))}
      {isEditing && (
        <MessageEditor
          chatId={chatId}
          text={text}
          onClose={() => setEditing(false)}
          onDone={edited => {
            // Finishing both closes the editor and replaces the composer's text; onClose above
            // closes it without calling write.
            setEditing(false);
            write(edited);
          }}
        />
      )}
    </View>
  );
}

/**
 * Negative margins let a 44 high touch area take up only 44 - 9 - 3 = 32 in the layout, just above
 * the 30 of the visible disc.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 6 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', marginTop: -9, marginBottom: -3 },
  off: { opacity: 0.35 },
  disc: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[4],
  },
});
