/*
 * Draws an alert as a modal card and makes sure that each way of closing it ends in `answer`. That
 * function asks for the dialog's removal and then runs either the action of a button or
 * `onDismiss`. Whether the user can leave without pressing a button depends on the buttons and on
 * `cancelable`.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { FramedCard } from '@/components/kit/look/FramedCard';
import { AnimatedModal } from '@/components/kit/modal/AnimatedModal';
import { PillButton } from '@/components/kit/PillButton';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { AlertText } from './AlertText';
import type { AlertButton, AlertOptions } from './showPlatformAlert';

interface Props {
  /**
   * May be empty; the title line is then left out and the message names the dialog for screen
   * readers.
   */
  title: string;
  message?: string;
  buttons?: AlertButton[];
  options?: AlertOptions;
  /** Called after the dialog has closed, to remove it. */
  onGone: () => void;
}

/** A message with buttons, for platforms without a system dialog. */
export function AlertDialog({ title, message, buttons, options, onGone }: Props) {
  const { t } = useTranslation();
  // Missing and empty lists both give a single OK button, so there is always a button to close the
  // dialog with.
  const choices: AlertButton[] = buttons?.length ? buttons : [{ text: t('common.ok', 'OK') }];
  // The button that leaving the dialog stands for: the cancel button, or else the only button.
  // With Save and Discard there is none, as neither could be assumed.
  const escapeKeyButton =
    choices.find(({ style }) => style === 'cancel') ?? (choices.length === 1 ? choices[0] : undefined);
  const answer = (choice?: AlertButton) => {
    // Comes before the action, so that an action which opens another dialog does so after this one
    // was told to go.
    onGone();
    // A button without an action still counts as an answer, so `onDismiss` isn't called for it.
    if (choice) choice.onPress?.();
    else options?.onDismiss?.();
  };
  // If false, the modal gets no close handler. If `cancelable` is set, leaving counts as
  // dismissing even when there is a cancel button; otherwise it runs the button found above. A
  // press on the backdrop closes only cancelable dialogs.
  const canLeave = escapeKeyButton !== undefined || options?.cancelable === true;
  return (
    <AnimatedModal
      modal={canLeave ? { onClose: () => answer(options?.cancelable ? undefined : escapeKeyButton) } : null}
      disableBackdropDismiss={!options?.cancelable}
      label={title || message}
      style={styles.area}
    >
      <FramedCard frame={gradients.pinkNavyBlue} style={styles.card} contentStyle={styles.content}>
        <AlertText style={styles.text}>
          {title !== '' && <Text style={styles.title}>{title}</Text>}
          {message && <Text style={styles.message}>{message}</Text>}
        </AlertText>
        <View style={choices.length === 2 ? styles.row : styles.column}>
          {choices.map((choice, i) => (
            <PillButton
              key={i}
              quiet={choice.style === 'cancel' || choice.style === 'destructive'}
              label={choice.text ?? t('common.ok', 'OK')}
              onPress={() => answer(choice)}
              style={choices.length === 2 && styles.half}
              labelStyle={choice.style === 'destructive' && styles.destructive}
            />
          ))}
        </View>
      </FramedCard>
    </AnimatedModal>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  card: { width: 320, flexShrink: 1 },
  content: { gap: 20, padding: 20 },
  text: { gap: 8 },
  title: { ...TEXT_SIZES[18], color: palette.white, fontWeight: 'bold', textAlign: 'center' },
  message: { ...TEXT_SIZES[15], color: palette.whiteAlpha[80], textAlign: 'center' },
  row: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
  column: { gap: 10 },
  destructive: { color: palette.red[300] },
});
