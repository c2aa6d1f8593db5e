import { StyleSheet, View } from 'react-native';
import { SITE } from '@/config/platform';
import { SOCIAL_PROVIDERS, type SocialProvider } from '@/constants/account';
import { ProviderButton } from './ProviderButton';

interface Props {
  label: (provider: SocialProvider) => string;
  onPress: (provider: SocialProvider) => void;
  isLoading: (provider: SocialProvider) => boolean;
  isDisabled: (provider: SocialProvider) => boolean;
  /** Round buttons beside each other. */
  small?: boolean;
}

/** The social accounts that this edition takes. Google is always among them. */
const OFFERED = (Object.keys(SOCIAL_PROVIDERS) as SocialProvider[]).filter(
  provider => provider === 'google' || SITE.signInProviders.includes(provider),
);

export function ProviderButtons({ label, onPress, isLoading, isDisabled, small = false }: Props) {
  return (
    <View style={small ? styles.row : styles.column}>
      {OFFERED.map(provider => (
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
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
});
