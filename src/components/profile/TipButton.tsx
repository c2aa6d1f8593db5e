/*
 * Offers a button for sending gifts, as a round icon or as a labelled pill. It keeps no state of
 * its own: a press dispatches `openTipModal` with the context it was given.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import { useAppDispatch } from '@/redux/store';
import { openTipModal } from '@/redux/tipsSlice';
import type { TipContext } from '@/types/tip';

/**
 * Everything except `variant` becomes the payload, so a new prop that only concerns the look has
 * to be taken out here as well.
 */
export function TipButton({ variant = 'default', ...context }: TipContext & { variant?: 'default' | 'icon' }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const open = () => dispatch(openTipModal(context));
  return variant === 'icon' ? (
    <IconButton icon="gift" label={t('tips.sendGifts')} onPress={open} style={styles.round} />
  ) : (
    <PillButton
      label={t('tips.sendGifts')}
      icon={<Ionicons aria-hidden name="gift-outline" size={20} color={palette.white} />}
      onPress={open}
    />
  );
}

const styles = StyleSheet.create({ round: { backgroundColor: palette.blue[475] } });
