/*
 * Shows upload progress as a card over a dimmed area, with a bar, a status text and an optional
 * cancel link. The caller owns the state: it sets `visible` and `progress`, and nothing in here
 * hides the dialog, not even at 100 percent. The rounded percentage alone decides what changes on
 * completion: icon, colour, default texts and whether the cancel link stays.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { StyledText } from '@/components/kit/StyledText';
import { Portal } from '@/components/layout/Portal';
import { LAYER_Z_INDEXES } from '@/constants/layers';
import { palette } from '@/constants/palette';
import { highContrastFillProps } from '../look/highContrastMarkers';
import { TextLink } from '../TextLink';
import { ModalFocusTrap } from './ModalFocusTrap';
import { useAndroidHardwareBack } from './useAndroidHardwareBack';

interface Props {
  visible: boolean;
  /** Progress in percent. */
  progress?: number;
  /**
   * Takes the place of the default status text, even after completion; if missing or empty, the
   * translated default is shown.
   */
  status?: string;
  /**
   * Takes effect only together with `onCancel` and below 100 percent.
   */
  canCancel?: boolean;
  onCancel?: () => void;
  /**
   * Called for the Android back button and, in browsers, for Escape and the back button.
   */
  onRequestClose?: () => void;
}

export function ProgressModal({ visible, progress = 0, status, canCancel = false, onCancel, onRequestClose }: Props) {
  const { t } = useTranslation();
  // Has to stand above the early return, because React needs the same hooks in every render;
  // `visible` switches the handler off instead. Without `onRequestClose` the callback returns
  // undefined, which counts as handled, so going back leaves the dialog open.
  useAndroidHardwareBack(visible, () => onRequestClose?.());
  if (!visible) return null;
  // Rounding decides when the work counts as done: 99.4 stays at 99, but 99.5 becomes 100 and
  // shows the completed state. The limits keep the bar within its track: 130 gives 100 and -5
  // gives 0.
  const percentage = Math.min(100, Math.max(0, Math.round(progress)));
  const isDone = percentage === 100;
  const colour = isDone ? palette.green[475] : palette.goldenrod;
  return (
    <Portal layer={LAYER_Z_INDEXES.topSheet}>
      <ModalFocusTrap label={t('progress.processing')} style={styles.area}>
        <View style={styles.card}>
          <Ionicons name={isDone ? 'checkmark-circle' : 'cloud-upload'} size={48} color={colour} />
          <StyledText size="label" aria-live="polite" style={styles.status}>
            {status || t(isDone ? 'progress.completed' : 'progress.processing')}
          </StyledText>
          <View style={styles.track}>
            <View
              {...highContrastFillProps}
              style={[styles.fill, { width: `${percentage}%`, backgroundColor: colour }]}
            />
            <StyledText
              size="small"
              aria-label={`${percentage} percent`}
              style={styles.number}
            >{`${percentage}%`}</StyledText>
          </View>
          <View style={styles.foot}>
            <StyledText size="small" style={styles.hint}>
              {t(isDone ? 'progress.successfullyCompleted' : 'progress.doNotCloseApp')}
            </StyledText>
            {canCancel && !isDone && onCancel && <TextLink label={t('common.cancel')} onPress={onCancel} />}
          </View>
          {!isDone && (
            <StyledText size="small" style={styles.last}>
              {t('progress.uploadingToServer')}
            </StyledText>
          )}
        </View>
      </ModalFocusTrap>
    </Portal>
  );
}

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: palette.blackAlpha[90],
  },
  card: {
    width: '100%',
    maxWidth: 400,
    alignItems: 'center',
    gap: 16,
    padding: 24,
    borderRadius: 20,
    backgroundColor: palette.navy[800],
  },
  status: { textAlign: 'center' },
  track: {
    alignSelf: 'stretch',
    height: 24,
    borderRadius: 99,
    overflow: 'hidden',
    justifyContent: 'center',
    backgroundColor: palette.whiteAlpha[10],
  },
  fill: { position: 'absolute', left: 0, top: 0, bottom: 0 },
  number: { textAlign: 'center' },
  foot: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  hint: { flexShrink: 1 },
  last: { alignSelf: 'stretch', paddingTop: 12, borderTopWidth: 1, borderColor: palette.whiteAlpha[10] },
});
