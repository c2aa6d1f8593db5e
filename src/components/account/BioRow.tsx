/*
 * Previews the bio in a pressable row, cut off after three lines. It keeps no state: the parent
 * supplies the text and decides what a press does.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props {
  /**
   * Undefined and an empty string are treated alike: both show the placeholder in a muted colour.
   */
  bio?: string;
  disabled: boolean;
  onPress: () => void;
}

export function BioRow({ bio, disabled, onPress }: Props) {
  const { t } = useTranslation();
  // `disabled` both blocks the press and fades the row, so the two can't disagree. The text column
  // has `flex: 1`, which makes a long bio wrap within the remaining width and leaves the chevron
  // its place at the end.
  return (
    <PressableElement disabled={disabled} onPress={onPress} style={[styles.row, disabled && styles.off]}>
      <View style={styles.words}>
        <Text style={styles.label}>{t('profile.bio')}</Text>
        <StyledText numberOfLines={3} style={!bio && styles.none}>
          {bio || t('profile.bioPlaceholder')}
        </StyledText>
      </View>
      <Ionicons aria-hidden name="chevron-forward" size={18} color={palette.whiteAlpha[60]} />
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 14 },
  off: { opacity: 0.5 },
  words: { flex: 1, gap: 4 },
  label: { ...TEXT_SIZES[16], color: palette.white },
  none: { color: palette.blueGray[200] },
});
