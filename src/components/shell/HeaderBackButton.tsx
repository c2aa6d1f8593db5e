/*
 * Offers the back action as a shared IconButton with a translated label, and hands the optional
 * fallback route to goBack.
 */
import type { Href } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { IconButton } from '@/components/kit/IconButton';
import { goBack } from '@/services/goBack';

export function HeaderBackButton({ fallback }: { fallback?: Href }) {
  const { t } = useTranslation();
  return <IconButton icon="chevron-back" label={t('common.back')} onPress={() => goBack(fallback)} size={26} />;
}
