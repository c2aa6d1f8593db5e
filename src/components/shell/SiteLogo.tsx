/*
 * Shows the site's icon, its logo or both in a row, depending on the site's settings and the room
 * given.
 */
import logo from '@assets/vesk/CaldewynLogoIcon.png';
import icon from '@assets/vesk/icon.png';
import { StyleSheet, View } from 'react-native';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import { Picture } from '@/components/kit/Picture';
import { IS_VESK, SITE, SITE_NAME } from '@/config/platform';

interface Props {
  iconSize: number;
  /**
   * Without it the icon stands alone. With it the logo picture appears, or the site's name as
   * gradient text when `IS_VESK` is false, and the icon joins them only if `SITE.logoWithIcon` is
   * set.
   */
  logoSize?: { width: number; height: number };
}

export function SiteLogo({ iconSize, logoSize }: Props) {
  return (
    <View style={styles.row}>
      {(SITE.logoWithIcon || !logoSize) && (
        <Picture source={icon} style={{ width: iconSize, height: iconSize, borderRadius: 8 }} />
      )}
      {logoSize && IS_VESK && <Picture source={logo} contentFit="contain" style={[styles.logo, logoSize]} />}
      {logoSize && !IS_VESK && <LinearGradientText text={SITE_NAME} fontSize={16} fontFamily="Poppins-Bold" />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  logo: { flexShrink: 1 },
});
