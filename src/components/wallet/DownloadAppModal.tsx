/*
 * Shows a dialog that invites the user to install the mobile app, with store badges under a
 * heading and a description. Where `SITE.appDownloads` is not set, the exported component renders
 * nothing, so callers can mount it without a check.
 */
import backdrop from '@assets/vesk/defaultCover.png';
import logo from '@assets/vesk/velmoraLogo.png';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { AppStoreBadges } from '@/components/shell/install/AppStoreBadges';
import { SITE } from '@/config/platform';
import { TEXT_STYLES } from '@/constants/textSizes';

interface Props {
  visible: boolean;
  onClose: () => void;
  title?: string;
  description?: string;
}

/**
 * Chosen once, when the module loads. `Dialog` can be used before its definition because function
 * declarations are hoisted; a `const` arrow function would throw here.
 */
export const DownloadAppModal = SITE.appDownloads ? Dialog : (_props: Props) => null;

function Dialog({ visible, onClose, title, description }: Props) {
  const { t } = useTranslation();
  // `||` makes an empty title fall back to the general one too, as with the description below.
  const heading = title || t('downloadModal.title');
  return (
    <ReusableModal visible={visible} onClose={onClose} label={heading} autoHeight maxWidth={500}>
      <Picture source={backdrop} style={styles.backdrop} />
      <View style={styles.body}>
        <Picture source={require('@assets/Character.png')} contentFit="contain" style={styles.hero} />
        <Picture source={logo} alt={SITE.name} contentFit="contain" style={styles.logo} />
        <Text accessibilityRole="header" style={styles.title}>
          {heading}
        </Text>
        <Text style={styles.text}>{description || t('downloadModal.description')}</Text>
        <AppStoreBadges collapsed={false} />
      </View>
    </ReusableModal>
  );
}

/**
 * The backdrop is taken out of the layout and rendered before `body`, so the content is drawn over
 * it.
 */
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, opacity: 0.5 },
  body: { alignItems: 'center', gap: 12, padding: 20, paddingTop: 0 },
  hero: { width: '80%', height: 200 },
  logo: { width: '80%', height: 60 },
  title: { ...TEXT_STYLES.heading, textAlign: 'center' },
  text: { ...TEXT_STYLES.text, textAlign: 'center' },
});
