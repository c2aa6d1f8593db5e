/*
 * Draws a slash command as a row that can be pressed, with its hint and description looked up by
 * the command's name. The caller can add content below the description through `children`. The row
 * keeps no state, so whether it is disabled is the caller's decision.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Press } from '@/components/kit/Press';
import { palette } from '@/constants/palette';
import type { ChatCommand } from '@/services/chat/commandTable';

interface Props {
  command: ChatCommand;
  onPress: () => void;
  disabled?: boolean;
  /** A further line. */
  children?: ReactNode;
}

/** One slash command, and what it is for. */
export function CommandRow({ command: { name, args, icon }, onPress, disabled = false, children }: Props) {
  // The label passed on holds just the slash and the name. The hint is nested in the name's text,
  // so both share one line and are cut off together, and it is looked up only for commands that
  // take arguments.
  const { t } = useTranslation();
  return (
    <Press label={`/${name}`} disabled={disabled} onPress={onPress} style={[styles.row, disabled && styles.off]}>
      <MaterialCommunityIcons name={icon} size={20} color={palette.blue[75]} />
      <View style={styles.lines}>
        <Text numberOfLines={1} style={styles.name}>
          /{name}
          {args !== 'none' && <Text style={styles.hint}>{`  ${t(`chatCommands.list.${name}.hint`)}`}</Text>}
        </Text>
        <Text numberOfLines={2} style={styles.description}>
          {t(`chatCommands.list.${name}.description`)}
        </Text>
        {children}
      </View>
    </Press>
  );
}

/**
 * `lines` takes the width left by the icon, which is what makes long descriptions wrap.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 52,
    paddingHorizontal: 14,
    paddingVertical: 8,
  },
  off: { opacity: 0.4 },
  lines: { flex: 1, gap: 2 },
  name: { color: palette.white, fontSize: 15, fontWeight: '600' },
  hint: { color: palette.whiteAlpha[60], fontWeight: 'normal' },
  description: { color: palette.whiteAlpha[70], fontSize: 13, lineHeight: 18 },
});
