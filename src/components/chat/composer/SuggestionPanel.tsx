/*
 * Lists the commands that match what is being typed, in a panel floating above the composer. The
 * composer owns the suggestions: the panel is open exactly while there are some, and choosing,
 * declining and opening the guide are its callbacks. The panel itself keeps no state, so it closes
 * when the composer empties the list.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { keepFieldFocusProps } from '@/components/kit/keyboard/textFieldKeyboard';
import { useKeyboardHeight } from '@/components/kit/keyboard/useKeyboardHeight';
import { useAndroidHardwareBack } from '@/components/kit/modal/useAndroidHardwareBack';
import { PressableElement } from '@/components/kit/PressableElement';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useCountAsOpenOverlay } from '@/components/layout/openOverlays';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { ChatCommandRow } from './ChatCommandRow';
import type { ComposerControls } from './useComposer';

/**
 * Serves as the id of the scrolling menu, so code that refers to that element can import it and
 * stay in step.
 */
export const COMMAND_LIST_ELEMENT_ID = 'commands';

/**
 * Upper limit of the list's height, for windows with plenty of room.
 */
const HIGHEST = 280;
const OTHER_ELEMENTS_HEIGHT_PX = 230;

export function SuggestionPanel({ composer }: { composer: ComposerControls }) {
  const { t } = useTranslation();
  const { suggestions, choose, openGuide, declineSuggestions } = composer;
  const { windowHeight, isSplitCapable } = useLayoutContext();
  // The list gets what the keyboard and the other elements leave, up to `HIGHEST`. With a window
  // of 800 and a keyboard of 300, room is 270 and limits the list; without the keyboard it is 570,
  // and 280 applies.
  const room = windowHeight - useKeyboardHeight() - OTHER_ELEMENTS_HEIGHT_PX;
  const isOpen = suggestions.length > 0;
  useAndroidHardwareBack(isOpen, declineSuggestions);
  useCountAsOpenOverlay(isOpen && !isSplitCapable);
  // This return has to stay below the hooks, which must run in the same order on every render,
  // also while the panel is closed. They receive `isOpen` instead, so the back button is handled
  // here just while there is something to decline.
  if (!isOpen) return null;
  return (
    <View {...keepFieldFocusProps} style={styles.panel}>
      <ScrollView
        id={COMMAND_LIST_ELEMENT_ID}
        role="menu"
        keyboardShouldPersistTaps="always"
        style={{ maxHeight: Math.min(HIGHEST, room) }}
      >
        {suggestions.map(command => (
          <ChatCommandRow key={command.name} role="menuitem" command={command} onPress={() => choose(command)} />
        ))}
      </ScrollView>
      <View style={styles.foot}>
        <Text numberOfLines={2} style={styles.hint}>
          {t('chatCommands.escapeHint')}
        </Text>
        <PressableElement label={t('chatCommands.guide.all')} onPress={openGuide} style={styles.all}>
          <Text style={styles.allText}>{t('chatCommands.guide.all')}</Text>
          <MaterialCommunityIcons name="chevron-right" size={16} color={palette.blue[75]} />
        </PressableElement>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 12,
    right: 12,
    bottom: '100%',
    zIndex: 10,
    maxWidth: 520,
    marginBottom: 6,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.navy[750],
    boxShadow: `0 12px 32px ${palette.blackAlpha[60]}`,
    overflow: 'hidden',
  },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 14,
    borderTopWidth: 1,
    borderTopColor: palette.whiteAlpha[12],
  },
  hint: { ...TEXT_STYLES.small, flex: 1 },
  all: { flexDirection: 'row', alignItems: 'center', height: 44, paddingHorizontal: 12 },
  allText: { ...TEXT_SIZES[13], color: palette.blue[75], fontWeight: '600' },
});
