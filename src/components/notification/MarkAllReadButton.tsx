/*
 * Wraps a fixed 24-pixel picture in an icon button with a translated label; asking for
 * confirmation is left to the parent's onPress.
 */
import sign from '@assets/markAllAsReadIcon.png';
import { useTranslation } from 'react-i18next';
import { IconButton } from '@/components/kit/IconButton';
import { Picture } from '@/components/kit/Picture';

export function MarkAllReadButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const icon = <Picture source={sign} contentFit="contain" style={{ width: 24, height: 24 }} />;
  return <IconButton icon={icon} label={t('notification.markAllRead')} onPress={onPress} />;
}
