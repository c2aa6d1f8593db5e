/*
 * Fills a page with the gradient background, adds the background picture outside Vesk, and puts
 * the children on top of it. The content moves out of the keyboard's way unless the caller turns
 * this off.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Image, type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IS_VESK } from '@/config/platform';
import { gradients, palette } from '@/constants/palette';
import { KeyboardAvoidingContent } from './keyboard/KeyboardAvoidingContent';

type Props = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * Reports the size of the whole gradient, not of the part that is left beside the keyboard.
   */
  onLayout?: (event: LayoutChangeEvent) => void;
  avoidKeyboard?: boolean;
};

/**
 * Changing `avoidKeyboard` while the page is shown changes the element around the body, so React
 * mounts the children anew and their state is lost.
 */
export function BodyContainer({ children, style, onLayout, avoidKeyboard = true }: Props) {
  const body = (
    <View style={styles.fill}>
      {!IS_VESK && (
        <Image
          source={require('@assets/AppBackground.png')}
          resizeMode="contain"
          accessibilityLabel=""
          style={styles.picture}
        />
      )}
      {children}
    </View>
  );
  return (
    <LinearGradient colors={gradients.navyToDeepBlue} style={[styles.fill, style]} onLayout={onLayout}>
      {avoidKeyboard ? <KeyboardAvoidingContent>{body}</KeyboardAvoidingContent> : body}
    </LinearGradient>
  );
}

/** The background as a single colour, for long lists; undefined if the background is a picture. */
export const PAGE_BACKGROUND_COLOUR = IS_VESK ? palette.navy[575] : undefined;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  picture: { position: 'absolute', bottom: 20, width: '100%', height: 300 },
});
