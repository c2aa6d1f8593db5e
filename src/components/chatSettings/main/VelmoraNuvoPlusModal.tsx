/*
 * Fills the shared info modal with the texts and icons of the paid tier, marked as coming soon; it
 * holds no state, and both closing and the button call onClose.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { InfoModal } from '@/components/kit/modal/InfoModal';
import { Picture } from '@/components/kit/Picture';
import { palette } from '@/constants/palette';
import { RENVI_EMOTIONS } from '@/constants/renvi';

/**
 * Pairs of a text key under velmoraNuvoPlus and an icon name, in display order. "as const" keeps
 * the literal types; with plain strings the icon names would no longer fit the name prop of
 * Ionicons.
 */
const FEATURES = [
  ['feature1', 'document-text'],
  ['feature2', 'shield-checkmark'],
  ['feature3', 'flash'],
  ['feature4', 'eye-off'],
  ['feature5', 'ribbon'],
  ['feature6', 'logo-discord'],
  ['feature7', 'sparkles'],
] as const;

/** Announces the paid tier, which is not for sale yet. */
export function VelmoraNuvoPlusModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <InfoModal
      visible={visible}
      onClose={onClose}
      comingSoon
      maxWidth={420}
      title={t('velmoraNuvoPlus.title')}
      description={`${t('velmoraNuvoPlus.description')} ${t('velmoraNuvoPlus.note')}`}
      icon={<Picture source={RENVI_EMOTIONS.neutral} contentFit="contain" style={{ width: 85, height: 130 }} />}
      features={FEATURES.map(([key, icon]) => ({
        icon: <Ionicons name={icon} size={18} color={palette.gold[400]} />,
        text: t(`velmoraNuvoPlus.${key}`),
      }))}
      buttonText={t('velmoraNuvoPlus.gotIt')}
      onButtonPress={onClose}
    />
  );
}
