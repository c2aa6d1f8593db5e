import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { palette } from '@/constants/palette';

/** Says that a picture was made by a machine. It lies in a corner of its parent. */
export function AiGeneratedBadge({ style }: { style?: StyleProp<TextStyle> }) {
  const { t } = useTranslation();
  return <Text style={[styles.badge, style]}>{t('gallery.source.generated')}</Text>;
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    left: 10,
    bottom: 10,
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 8,
    color: palette.whiteAlpha[90],
    backgroundColor: palette.blackAlpha[60],
    fontSize: 11,
  },
});
