/*
 * Fills the shared InfoModal with translated texts about universes and marks them as coming soon.
 * There is nothing to open yet, so the button does the same as closing, and the parent, which owns
 * visible, has to hide the modal in onClose.
 */
import { useTranslation } from 'react-i18next';
import { GlyphIcon } from '@/components/kit/Glyph';
import { InfoModal } from '@/components/kit/modal/InfoModal';
import { palette } from '@/constants/palette';

/**
 * Pairs of icon name and translation key, listed in the order they are shown.
 */
const FEATURES = [
  ['book-open-variant', 'creation.universeFeature1'],
  ['account-group', 'creation.universeFeature2'],
  ['lightning-bolt', 'creation.universeFeature3'],
  ['infinity', 'creation.universeFeature4'],
] as const;

/** Announces universes, which several stories will be able to share. */
export function UniversesAnnouncementModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <InfoModal
      visible={visible}
      onClose={onClose}
      title={t('creation.buttons.universes')}
      icon={<GlyphIcon glyph={['community', 'earth']} size={32} color={palette.purple[250]} />}
      description={t('creation.universeDescription')}
      comingSoon
      features={FEATURES.map(([name, text]) => ({
        icon: <GlyphIcon glyph={['community', name]} size={20} color={palette.purple[250]} />,
        text: t(text),
      }))}
      buttonText={t('creation.comingSoon')}
      onButtonPress={onClose}
    />
  );
}
