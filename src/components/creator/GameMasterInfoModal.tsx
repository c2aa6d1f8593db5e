/*
 * Fills the shared InfoModal with a translated title, description, badge and feature list, and
 * leads from there to the dice roller. The parent owns visible, so the modal disappears only when
 * onClose makes the parent change it.
 */
import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { GlyphIcon } from '@/components/kit/Glyph';
import { InfoModal } from '@/components/kit/modal/InfoModal';
import { palette } from '@/constants/palette';

/**
 * Pairs of icon name and translation key, shown in this order. The const assertion keeps the
 * literal strings, which would otherwise widen to string.
 */
const FEATURES = [
  ['dice-d20', 'creation.vovoruvAzuvFeature1'],
  ['clipboard-text', 'creation.vovoruvAzuvFeature2'],
  ['book-open-variant', 'creation.vovoruvAzuvFeature3'],
] as const;

export function GameMasterInfoModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <InfoModal
      visible={visible}
      onClose={onClose}
      title={t('creation.buttons.vovoruvAzuvs')}
      icon={<GlyphIcon glyph={['community', 'wizard-hat']} size={32} color={palette.purple[250]} />}
      description={t('creation.vovoruvAzuvDescription')}
      badges={[{ text: t('creation.vovoruvAzuvRestricted'), color: palette.orange[250] }]}
      features={FEATURES.map(([name, text]) => ({
        icon: <GlyphIcon glyph={['community', name]} size={20} color={palette.purple[250]} />,
        text: t(text),
      }))}
      buttonText={t('creation.rollInitiative')}
      onButtonPress={() => {
        // Closes first, so that the modal is not left open over the dice roller.
        onClose();
        router.push('/dice-roller');
      }}
    />
  );
}
