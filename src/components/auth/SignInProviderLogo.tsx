/*
 * Draws a provider's logo at the given size, from the icon font or, for Google, from a picture
 * that keeps its own colours.
 */
import googleMark from '@assets/googleMark.png';
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { Picture } from '@/components/kit/Picture';
import type { SocialProvider } from '@/constants/account';

interface Props {
  provider: SocialProvider;
  size: number;
  /** Colour of the logo; ignored for logos that have their own colours. */
  color: string;
}

export function SignInProviderLogo({ provider, size, color }: Props) {
  const { t } = useTranslation();
  // The icon name is built from the provider, so 'apple' gives 'logo-apple'; another provider must
  // have an icon named in this way.
  if (provider !== 'google') return <Ionicons aria-hidden name={`logo-${provider}`} size={size} color={color} />;
  return <Picture source={googleMark} alt={t('a11y.googleLogo')} style={{ width: size, height: size }} />;
}
