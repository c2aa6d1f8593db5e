/*
 * Draws one slash command as a row that can be pressed, with its icon, name, argument hint and
 * description, and its aliases on request. The texts come from translation keys built from the
 * command's name, so a new command needs matching translations.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { ChatCommand } from '@/services/chat/commands/commandTable';

interface Props {
  command: ChatCommand;
  /**
   * Set this when the row is part of a menu, so that assistive technology announces it as a menu
   * item.
   */
  role?: 'menuitem';
  onPress: () => void;
  disabled?: boolean;
  withAliases?: boolean;
}

export function ChatCommandRow({ command, role, onPress, disabled = false, withAliases = false }: Props) {
  const { t } = useTranslation();
  const { name, args, icon, aliases } = command;
  // Commands without arguments skip the lookup, so they need no hint translation.
  const hint = args === 'none' ? '' : t(`chatCommands.list.${name}.hint`);
  const description = t(`chatCommands.list.${name}.description`);
  // Aliases "r" and "dice" are listed after their label as "/r, /dice".
  const others =
    withAliases && aliases ? `${t('chatCommands.guide.aliases')} ${aliases.map(alias => `/${alias}`).join(', ')}` : '';
  return (
    <PressableElement
      accessibilityRole={role}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, disabled && styles.off]}
    >
      <MaterialCommunityIcons aria-hidden name={icon} size={20} color={palette.blue[75]} />
      <View style={styles.lines}>
        <Text numberOfLines={1} style={styles.name}>
          /{name}
          {hint !== '' && <Text style={styles.hint}>{`  ${hint}`}</Text>}
        </Text>
        <StyledText numberOfLines={2} size="note">
          {description}
        </StyledText>
        {others !== '' && <StyledText size="small">{others}</StyledText>}
      </View>
    </PressableElement>
  );
}

/**
 * A minimum height and not a fixed one, because the description may take two lines and the aliases
 * add another.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 48,
    paddingHorizontal: 14,
    paddingVertical: 5,
  },
  off: { opacity: 0.4 },
  lines: { flex: 1, gap: 2 },
  name: { ...TEXT_SIZES[15], color: palette.white, fontWeight: '600' },
  hint: { color: palette.whiteAlpha[60], fontWeight: 'normal' },
});
