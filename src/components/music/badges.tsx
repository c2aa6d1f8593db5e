/*
 * Small coloured labels that warn of sensitive content, either singly or as a pair that leaves out
 * whatever does not apply.
 */
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props {
  style?: StyleProp<TextStyle>;
}

/**
 * The caller's style comes last in the list, so it overrides the shared look.
 */
export function NsfwBadge({ style }: Props) {
  const { t } = useTranslation();
  return <Text style={[styles.badge, styles.nsfw, style]}>{t('music.nsfwBadge')}</Text>;
}

const ExplicitBadge = ({ style }: Props) => <Text style={[styles.badge, styles.explicit, style]}>E</Text>;

export const ContentWarningBadges = ({ nsfw, explicit }: { nsfw?: boolean; explicit?: boolean }) => (
  <>
    {nsfw && <NsfwBadge />}
    {explicit && <ExplicitBadge />}
  </>
);

/**
 * On iOS a Text needs overflow hidden for its background to follow the rounded corners. The
 * minimum width equals the line height, so a single letter does not become narrower than it is
 * tall.
 */
const styles = StyleSheet.create({
  badge: {
    ...TEXT_SIZES[10],
    overflow: 'hidden',
    minWidth: 16,
    paddingHorizontal: 4,
    borderRadius: 4,
    color: palette.white,
    fontFamily: 'Roboto-Bold',
    lineHeight: 16,
    textAlign: 'center',
  },
  nsfw: { backgroundColor: palette.red[650] },
  explicit: { backgroundColor: palette.gray[500] },
});
