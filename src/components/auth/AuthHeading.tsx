/*
 * Puts the logo, a gradient title and an optional subtitle at the top of an authentication view.
 * The title is exposed as a header to screen readers, and the logo carries the site name as its
 * alternative text.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import { Picture } from '@/components/kit/Picture';
import { SITE_NAME } from '@/config/platform';
import { AUTHENTICATION_LOGO } from '@/constants/logo';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { webStyle } from '@/helpers/look/webStyle';

interface Props {
  title: string;
  subtitle?: string;
  fontSize?: number;
  /**
   * The logo is shown by default; a view that has no room for it or already shows it can leave it
   * out.
   */
  hideLogo?: boolean;
}

export function AuthHeading({ title, subtitle, fontSize = 22, hideLogo = false }: Props) {
  return (
    <View style={styles.heading}>
      {!hideLogo && <Picture source={AUTHENTICATION_LOGO} alt={SITE_NAME} contentFit="contain" style={styles.logo} />}
      <LinearGradientText accessibilityRole="header" text={title} fontSize={fontSize} style={styles.centred} />
      {subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
    </View>
  );
}

/**
 * textWrap is a CSS property outside React Native's own text styles, so it is added through
 * webStyle. The maxWidth of 320 makes long subtitles wrap into a narrow centred block.
 */
const styles = StyleSheet.create({
  heading: { alignItems: 'center', marginBottom: 8 },
  logo: { width: 150, height: 90, marginBottom: 10 },
  centred: { textAlign: 'center' },
  subtitle: {
    ...TEXT_SIZES[15],
    maxWidth: 320,
    marginTop: 4,
    color: palette.blueGray[200],
    textAlign: 'center',
    ...webStyle({ textWrap: 'balance' }),
  },
});
