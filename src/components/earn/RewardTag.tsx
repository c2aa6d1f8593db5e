/*
 * Draws a small rounded tag with a coin picture and one line of text.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { StyledText } from '@/components/kit/StyledText';
import { CREDIT_CURRENCY_ICONS } from '@/constants/creditIcons';
import { palette } from '@/constants/palette';

interface Props {
  /** Amount of the reward, or a word such as "Variable". */
  text: string;
  /**
   * Chooses the coin picture; without it the tag shows the one for free credits.
   */
  credit?: 'free' | 'paid';
  style?: StyleProp<ViewStyle>;
}

/**
 * The caller's style comes after the tag's own and so wins where both set a property. It applies
 * to the whole tag, so an opacity fades the coin and the text together.
 */
export const RewardTag = ({ text, credit = 'free', style }: Props) => (
  <View style={[styles.tag, style]}>
    <Picture source={CREDIT_CURRENCY_ICONS[credit]} style={styles.coin} />
    <StyledText size="label" numberOfLines={1}>
      {text}
    </StyledText>
  </View>
);

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingVertical: 6,
    paddingLeft: 8,
    paddingRight: 11,
    borderRadius: 16,
    backgroundColor: palette.blueAlpha[15],
  },
  coin: { width: 20, height: 20 },
});
