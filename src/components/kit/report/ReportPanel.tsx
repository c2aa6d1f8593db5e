/*
 * Collects a reason and optional details, posts them as a report and, if chosen, removes the
 * content from the reporter's lists. `submit` handles the two requests separately: a failed post
 * stops there and keeps the draft, while a failed removal still finishes the panel, because the
 * report has already arrived. Results leave through callbacks, the message first and `onDone`
 * last, so the parent decides how to display them and what to close.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { REPORT_OPTION_KEYS, type ReportReason } from '@/constants/comments';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { EditInput } from '../form/EditInput';
import { usePersistedText } from '../form/usePersistedText';
import { PillButton } from '../PillButton';
import { PressableElement } from '../PressableElement';
import { StyledText } from '../StyledText';

export interface ReportPanelProps {
  /** Server path for the report; by default, the user `creatorId` is reported. */
  reportEndpoint?: string;
  /**
   * Used just to build the default path, so it has no effect when `reportEndpoint` is given.
   */
  creatorId?: string;
  /** Additional fields that identify a part of the reported content. */
  reportBody?: Record<string, unknown>;
  subtitle?: string;
  successMessage?: string;
  /** Removes the reported content from the reporter's own lists. */
  onRemove?: () => Promise<unknown> | undefined;
  /**
   * Sets the checkbox at first, and is true when omitted. Later changes of this prop are not
   * followed, because it only initialises state.
   */
  removeByDefault?: boolean;
  /**
   * Called once the report has been sent, even if the removal then fails, but not when sending
   * fails.
   */
  onDone?: () => void;
  onSuccess?: (message: string) => void;
  /**
   * Receives failures of both steps. After a failed removal, `onDone` follows it.
   */
  onError?: (message: string) => void;
  showTitle?: boolean;
}

const MAX_LENGTH = 1000;

export function ReportPanel({ subtitle, showTitle = false, onRemove, ...props }: ReportPanelProps) {
  const { t } = useTranslation();
  const [reason, setReason] = useState<ReportReason | null>(null);
  const [isSending, setSending] = useState(false);
  const [removes, setRemoves] = useState(props.removeByDefault ?? true);
  const { reportEndpoint = `users/${props.creatorId}/report`, reportBody, onDone, onSuccess, onError } = props;
  // The key contains both path and body, so drafts for different parts of the same content stay
  // apart. For `media/a/report` without a body it is `report_media/a/report_null`.
  const details = usePersistedText(`report_${reportEndpoint}_${JSON.stringify(reportBody ?? null)}`);

  // Runs only after a reason has been chosen, since the button is disabled until then.
  async function submit() {
    setSending(true);
    // Details of nothing but spaces become an empty string, and spreading that adds no field, so
    // `description` is left out of the request.
    const description = details.text.trim();
    try {
      await api.post(reportEndpoint, { ...reportBody, type: reason, ...(description && { description }) });
    } catch (error) {
      // Ends the busy state before leaving. Reason and details are untouched, so the user can
      // submit again at once.
      setSending(false);
      return onError?.(userErrorMessage(error));
    }
    // The report has been sent, so its text is no longer needed, even if the next step fails.
    details.forget();
    try {
      // The removal is awaited before the success message; otherwise a failed removal would show
      // both a success and an error.
      if (removes) await onRemove?.();
      onSuccess?.(props.successMessage ?? t('profile.report.success'));
    } catch (error) {
      // No return here: the report itself was sent, so the panel still finishes below.
      onError?.(userErrorMessage(error));
    }
    setSending(false);
    onDone?.();
  }

  return (
    <View style={styles.panel}>
      {showTitle && (
        <Text accessibilityRole="header" style={styles.title}>
          {t('dropdownMenu.report')}
        </Text>
      )}
      <StyledText>{subtitle ?? t('profile.report.subtitle')}</StyledText>
      <View role="radiogroup" aria-label={t('dropdownMenu.report')} style={styles.reasons}>
        {REPORT_OPTION_KEYS.map(key => (
          <PressableElement
            key={key}
            accessibilityRole="radio"
            accessibilityState={{ checked: key === reason }}
            onPress={() => setReason(key)}
            style={[styles.option, key === reason && styles.chosen]}
          >
            <Ionicons
              aria-hidden
              name={key === reason ? 'radio-button-on' : 'radio-button-off'}
              size={20}
              color={key === reason ? palette.pink[250] : palette.whiteAlpha[60]}
            />
            <Text style={styles.label}>{t(`report.${key}`)}</Text>
          </PressableElement>
        ))}
      </View>
      <EditInput
        title={t('report.detailsLabel')}
        value={details.text}
        onChangeText={details.setText}
        inputProps={{ multiline: true, maxLength: MAX_LENGTH, placeholder: t('report.detailsPlaceholder') }}
        alwaysShowLength
      />
      {onRemove && (
        <PressableElement
          accessibilityRole="checkbox"
          accessibilityState={{ checked: removes }}
          onPress={() => setRemoves(!removes)}
          style={[styles.option, removes && styles.chosen]}
        >
          <Ionicons aria-hidden name="trash-outline" size={20} color={palette.pink[250]} />
          <Text style={[styles.label, removes && styles.bold]}>{t('report.alsoRemove')}</Text>
          <Ionicons aria-hidden name={removes ? 'checkbox' : 'square-outline'} size={22} color={palette.pink[250]} />
        </PressableElement>
      )}
      <PillButton
        label={t('common.submit')}
        icon={<Ionicons name="flag" size={16} color={palette.white} />}
        rim={gradients.softPinkFadeToBlue}
        fill={gradients.darkBlueToBrightBlue}
        disabled={!reason}
        busy={isSending}
        onPress={submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 10, padding: 16 },
  title: { ...TEXT_SIZES[18], color: palette.white, fontWeight: 'bold' },
  reasons: { gap: 4 },
  option: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    borderRadius: 12,
  },
  chosen: { backgroundColor: palette.whiteAlpha[10] },
  label: { ...TEXT_SIZES[15], flex: 1, color: palette.white },
  bold: { fontWeight: 'bold' },
});
