/*
 * Asks for confirmation before a creator is blocked, showing the name in a warning box above a
 * single button. It sends no request itself: the button calls onConfirm, and the caller does the
 * blocking and decides what comes next. There is no cancel button, so leaving the panel is up to
 * the surrounding page.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { panelStyles } from './panelStyles';

export function BlockPanel({ username, onConfirm }: { username: string; onConfirm: () => void }) {
  const { t } = useTranslation();
  // The ban icons only repeat the words beside them, so they are hidden from screen readers.
  return (
    <View style={panelStyles.panel}>
      <Text accessibilityRole="header" style={panelStyles.title}>
        {t('dropdownMenu.blockCreator')}
      </Text>
      <Text style={panelStyles.subtitle}>{t('profile.block.subtitle')}</Text>
      <View style={styles.warning}>
        <Ionicons aria-hidden name="ban" size={36} color={palette.red[275]} />
        <View style={styles.words}>
          <Text style={styles.name}>@{username}</Text>
          <Text style={panelStyles.subtitle}>{t('profile.block.confirm')}</Text>
        </View>
      </View>
      <PillButton
        label={t('dropdownMenu.blockCreator')}
        icon={<Ionicons aria-hidden name="ban" size={18} color={palette.white} />}
        onPress={onConfirm}
      />
    </View>
  );
}

/**
 * The words take the width the icon leaves, so long text wraps inside the box.
 */
const styles = StyleSheet.create({
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 18,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.red[275],
  },
  words: { flex: 1, gap: 4 },
  name: { ...TEXT_SIZES[18], color: palette.white, fontFamily: 'Roboto-Medium' },
});
