/*
 * Draws the button of one sign-in provider in that provider's colours, either wide with logo and
 * text or as a 52-point circle with the logo alone. It keeps no state: the parent says whether it
 * is busy or disabled, and the colours are looked up by provider.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import type { SocialProvider } from '@/constants/account';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { SignInProviderLogo } from './SignInProviderLogo';

interface Props {
  provider: SocialProvider;
  label: string;
  accessibilityLabel?: string;
  onPress: () => void;
  disabled: boolean;
  /**
   * Puts a spinner in place of the logo. A button that is both busy and disabled keeps its full
   * opacity, so it stands out from the others, which are dimmed to 0.5.
   */
  busy: boolean;
  /**
   * Doubles as the name of the icon drawn after the label; the icon is hidden while the button is
   * busy.
   */
  action?: 'unlink';
  small?: boolean;
}

/**
 * The label is needed for the small form too: it is not drawn there, but it is read out unless
 * accessibilityLabel replaces it.
 */
export function ProviderButton({ provider, label, onPress, disabled, busy, small = false, action, ...rest }: Props) {
  const [ground, ink] = LOOKS[provider];
  return (
    <PressableElement
      label={rest.accessibilityLabel ?? label}
      onPress={onPress}
      disabled={disabled}
      accessibilityState={{ busy }}
      style={[styles.button, { backgroundColor: ground }, small && styles.small, disabled && !busy && styles.off]}
    >
      {/* The button's label already names the provider. */}
      <View aria-hidden>
        {busy ? <Spinner alone color={ink} /> : <SignInProviderLogo provider={provider} size={22} color={ink} />}
      </View>
      {!small && (
        <Text numberOfLines={1} style={[styles.label, { color: ink }]}>
          {label}
        </Text>
      )}
      {action && !busy && <Ionicons aria-hidden name={action} size={20} color={ink} />}
    </PressableElement>
  );
}

/**
 * The ink colours the spinner, the text and the action icon, and also the logo unless that has its
 * own colours.
 */
const LOOKS: Record<SocialProvider, [ground: string, ink: string]> = {
  google: [palette.white, palette.navy[950]],
  apple: [palette.black, palette.white],
  facebook: ['#1877F2', palette.white],
};

const styles = StyleSheet.create({
  button: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 20,
    borderRadius: 99,
  },
  small: { width: 52, paddingHorizontal: 0 },
  off: { opacity: 0.5 },
  label: { ...TEXT_SIZES[16], flexShrink: 1, fontWeight: '600' },
});
