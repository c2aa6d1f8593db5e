import type { Href } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { goBack } from '@/services/goBack';
import { IconButton } from '../IconButton';

/** The way back of a page that a reload has left without one. */
export function BackTo({ home }: { home: Href }) {
  const { t } = useTranslation();
  return <IconButton icon="chevron-back" size={26} label={t('common.back')} onPress={() => goBack(home)} />;
}
