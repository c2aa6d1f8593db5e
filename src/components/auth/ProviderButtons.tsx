/*
 * Lists a ProviderButton for each entry of SIGN_IN_PROVIDERS, in the order of that list. The
 * caller passes functions instead of values, and they are called with each provider during
 * rendering, so one button can be busy while the rest are merely disabled.
 */
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/kit/Divider';
import { SIGN_IN_PROVIDERS } from '@/config/signInProviders';
import type { SocialProvider } from '@/constants/account';
import { ProviderButton } from './ProviderButton';

interface Props {
  label: (provider: SocialProvider) => string;
  onPress: (provider: SocialProvider) => void;
  isLoading: (provider: SocialProvider) => boolean;
  isDisabled: (provider: SocialProvider) => boolean;
  /**
   * Lays the buttons out in a centred row instead of a column and reduces each one to its logo.
   */
  small?: boolean;
  above?: string;
  below?: string;
}

export function ProviderButtons({ label, onPress, isLoading, isDisabled, small = false, above, below }: Props) {
  // Without providers the dividers go as well, so no "or" line is left with nothing beside it.
  if (!SIGN_IN_PROVIDERS.length) return null;
  return (
    <>
      {above && <Divider text={above} />}
      <View style={small ? styles.row : styles.column}>
        {SIGN_IN_PROVIDERS.map(provider => (
          <ProviderButton
            key={provider}
            provider={provider}
            label={label(provider)}
            onPress={() => onPress(provider)}
            busy={isLoading(provider)}
            disabled={isDisabled(provider)}
            small={small}
          />
        ))}
      </View>
      {below && <Divider text={below} />}
    </>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
});
