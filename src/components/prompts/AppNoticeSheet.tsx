/*
 * Lays out a short notice in a modal: a picture or an icon in a gradient ring, a title, a message
 * and the caller's buttons as children. Other props go straight to `ReusableModal`, so visibility
 * and closing stay with the caller.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { LAYER_Z_INDEXES } from '@/constants/layers';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';

/**
 * The three omitted props are set by the sheet itself: `title` becomes a required string that also
 * serves as the label, and the height follows the content.
 */
interface Props extends Omit<ComponentProps<typeof ReusableModal>, 'title' | 'label' | 'autoHeight'> {
  icon?: ComponentProps<typeof Ionicons>['name'];
  /**
   * Takes the place of the whole ring, not just of the icon; `icon` is then ignored.
   */
  picture?: ReactNode;
  title: string;
  message: string;
}

/**
 * `sheet` is spread last, so a caller can still choose another `zIndex`.
 */
export const AppNoticeSheet = ({ icon, picture, title, message, children, ...sheet }: Props) => (
  <ReusableModal autoHeight zIndex={LAYER_Z_INDEXES.notice} label={title} {...sheet}>
    <View style={[styles.content, !sheet.hideHeader && styles.belowHeader]}>
      {picture ?? (
        <LinearGradient colors={gradients.softPinkFadeToBlue} style={styles.ring}>
          <View style={styles.badge}>
            <Ionicons aria-hidden name={icon} size={28} color={palette.white} />
          </View>
        </LinearGradient>
      )}
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.message}>{message}</Text>
      {children}
    </View>
  </ReusableModal>
);

/**
 * `belowHeader` removes the top padding when the modal draws its header, which would otherwise
 * leave a double gap. The ring is the gradient showing around the badge: 64 minus 2 on both sides
 * leaves a badge of 60.
 */
const styles = StyleSheet.create({
  content: { gap: 14, padding: 24, paddingBottom: 20 },
  belowHeader: { paddingTop: 0 },
  ring: { width: 64, height: 64, alignSelf: 'center', padding: 2, borderRadius: 99 },
  badge: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.navy[750],
  },
  title: { ...TEXT_STYLES.heading, textAlign: 'center' },
  message: { ...TEXT_SIZES[15], color: palette.whiteAlpha[80], textAlign: 'center' },
});
