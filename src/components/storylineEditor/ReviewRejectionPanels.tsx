/*
 * Shows the author the state of a review and the ways on from it. A rejected storyline or revision
 * gets a card with the reason beside a choice between sending it in again and appealing, and an
 * appeal under way gets a card that repeats the reason and the appeal. A separate panel covers an
 * update that is a draft or waiting, and leaves rejected ones to the first card. The data comes
 * from the storyline passed in and the decisions go out through callbacks; the one state held here
 * is that of the appeal form.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/kit/form/Card';
import { EditInput } from '@/components/kit/form/EditInput';
import { PillButton } from '@/components/kit/PillButton';
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { StyledText } from '@/components/kit/StyledText';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { formatPendingVersionName } from '@/helpers/story/versionName';
import { removeMarkdown } from '@/helpers/text/markdownToPlainText';
import type { QueuePosition } from '@/types/answers/writing';
import type { Storyline } from '@/types/storyline';

/**
 * Applied through the input's `maxLength`, so typing stops there and no message about the length
 * is needed.
 */
const LONGEST_APPEAL = 2000;

interface Props {
  /**
   * Partial because the record being edited may lack fields, so each one is read as possibly
   * undefined.
   */
  storyline: Partial<Storyline>;
  onResubmit: () => void;
  /**
   * Resolves to true when the appeal went through, which closes the form; false leaves the form
   * open with its text.
   */
  onAppeal: (message: string) => Promise<boolean>;
  onDiscard: () => void;
}

/**
 * The storyline and its revision each have a status, and either can bring up a card. If one is
 * rejected while the other is being appealed, both cards appear.
 */
export function ReviewRejectionPanels({ storyline, onResubmit, onAppeal, onDiscard }: Props) {
  const { t } = useTranslation();
  const { isWideLayout: isWide } = useLayoutContext();
  const { status, revision } = storyline;
  // A reason on the revision goes before the one on the storyline itself, which is used when the
  // revision is absent or has none.
  const reason = revision?.reason ?? storyline.reason;
  // The revision's appeal text counts just while the revision is being appealed; in other cases
  // the text comes from the storyline.
  const appeal = revision?.status === 'appealing' ? revision.appealReason : storyline.appealReason;
  // A rejected storyline without a revision gives ['rejected', undefined], and one with the status
  // 'approved' and a rejected revision gives ['approved', 'rejected']; both lead to the rejection
  // card. The button to cancel the update needs the revision itself to be rejected, so it appears
  // in the second case alone.
  const states = [status, revision?.status];
  return (
    <>
      {states.includes('rejected') && (
        <Card>
          <View style={isWide ? styles.beside : styles.below}>
            {reason && (
              <View style={[styles.part, isWide && styles.wider]}>
                <View style={styles.head}>
                  <Ionicons aria-hidden name="alert-circle-outline" size={20} color={palette.goldenrod} />
                  <StyledText size="label" style={styles.reason}>
                    {t('storylineEdit.rejectedReason')}
                  </StyledText>
                </View>
                <CustomMarkdown simple fontSize={14} textColor={palette.goldenrod}>
                  {reason}
                </CustomMarkdown>
              </View>
            )}
            {reason && <View style={isWide ? styles.upright : styles.line} />}
            <View style={[styles.part, isWide && styles.wide]}>
              <NextSteps onResubmit={onResubmit} onAppeal={onAppeal} />
              {revision?.status === 'rejected' && (
                <PillButton
                  quiet
                  label={t('storylineEdit.cancelUpdate')}
                  icon={<Ionicons name="close" size={18} color={palette.red[275]} />}
                  onPress={onDiscard}
                />
              )}
            </View>
          </View>
        </Card>
      )}
      {states.includes('appealing') && (
        <Card title={t('storylineEdit.appealingTitle')}>
          <StyledText>{t('storylineEdit.appealingNote')}</StyledText>
          {reason && (
            <StyledText
              style={styles.reason}
            >{`${t('storylineEdit.rejectedReason')}: ${removeMarkdown(reason)}`}</StyledText>
          )}
          {appeal && (
            <View>
              <StyledText size="label">{t('storylineEdit.appealMessageLabel')}</StyledText>
              <StyledText style={styles.appeal}>{appeal}</StyledText>
            </View>
          )}
        </Card>
      )}
    </>
  );
}

/**
 * Switches between two buttons and the appeal form. The text lives here and not in the draft, so
 * it is lost when this part leaves the screen.
 */
function NextSteps({ onResubmit, onAppeal }: Pick<Props, 'onResubmit' | 'onAppeal'>) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const [text, setText] = useState('');
  const [isSending, setSending] = useState(false);
  // Used both by the cancel button and after a successful appeal; clearing the text means the form
  // opens empty the next time.
  const close = () => {
    setOpen(false);
    setText('');
  };
  async function send() {
    // Set before the call so that the input and the cancel button are locked while the answer is
    // awaited, and the text cannot change or vanish under a running request.
    setSending(true);
    // On false the text stays, so the author can try again without retyping it.
    if (await onAppeal(text)) close();
    setSending(false);
  }
  return (
    <>
      <View style={styles.head}>
        <Ionicons aria-hidden name="scale-outline" size={20} color={palette.blue[100]} />
        <StyledText size="label">
          {t(isOpen ? 'storylineEdit.appealMessageLabel' : 'storylineEdit.rejectedNextSteps')}
        </StyledText>
      </View>
      {isOpen ? (
        <>
          <EditInput
            tooltip={t('storylineEdit.appealMessageHint')}
            value={text}
            onChangeText={setText}
            minHeight={120}
            inputProps={{
              multiline: true,
              maxLength: LONGEST_APPEAL,
              editable: !isSending,
              placeholder: t('storylineEdit.appealPlaceholder'),
              accessibilityLabel: t('storylineEdit.appealMessageLabel'),
            }}
          />
          <View style={styles.buttons}>
            <PillButton quiet disabled={isSending} label={t('common.cancel')} onPress={close} style={styles.button} />
            <PillButton
              busy={isSending}
              label={t('storylineEdit.appealSubmit')}
              onPress={() => void send()}
              style={styles.button}
            />
          </View>
        </>
      ) : (
        <View style={styles.buttons}>
          <PillButton label={t('storylineEdit.resubmitFixedButton')} onPress={onResubmit} style={styles.button} />
          <PillButton
            quiet
            label={t('storylineEdit.appealButton')}
            onPress={() => setOpen(true)}
            style={styles.button}
          />
        </View>
      )}
    </>
  );
}

/**
 * Covers a storyline update that is not rejected: a draft has its own title, note and colour, and
 * any other state is presented as pending.
 */
export function PendingUpdatePanel({
  storyline,
  queue,
  onDiscard,
}: Pick<Props, 'storyline' | 'onDiscard'> & { queue?: QueuePosition }) {
  const { t } = useTranslation();
  const { revision, pendingRevision, version } = storyline;
  // The status of `revision` wins, and `pendingRevision` is asked when that is missing.
  const state = revision?.status ?? pendingRevision?.status;
  // A rejected revision already has its card, with its own button to drop the update, in the
  // panels above.
  if (!state || state === 'rejected') return null;
  // A draft has not been sent in, so the place in the queue is left out for it even if `queue` is
  // given.
  const isDraft = state === 'draft';
  const name = formatPendingVersionName('', { version, pendingRevision: revision ?? pendingRevision }).trim();
  return (
    <Card>
      <StyledText size="title" style={{ color: isDraft ? palette.goldenrod : palette.pink[250] }}>
        {`${t(isDraft ? 'storylineEdit.draftUpdateTitle' : 'storylineEdit.pendingUpdateTitle')} (${name})`}
      </StyledText>
      <StyledText>{t(isDraft ? 'storylineEdit.draftUpdateNote' : 'storylineEdit.pendingUpdateNote')}</StyledText>
      {!isDraft && queue?.inQueue && (
        <StyledText size="label">
          {t('storylineEdit.queuePositionLabel', { position: queue.position, total: queue.total })}
        </StyledText>
      )}
      <PillButton
        quiet
        label={t('storylineEdit.discardDraft')}
        icon={<Ionicons name="close" size={18} color={palette.red[275]} />}
        onPress={onDiscard}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  below: { gap: 24 },
  beside: { flexDirection: 'row', gap: 24 },
  part: { gap: 16 },
  wide: { flex: 1 },
  wider: { flex: 1.4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  reason: { color: palette.goldenrod },
  line: { height: 1, backgroundColor: palette.whiteAlpha[10] },
  upright: { width: 1, backgroundColor: palette.whiteAlpha[10] },
  appeal: { fontStyle: 'italic' },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
