/*
 * A short survey that asks whether the user likes the app. A yes sends the rating, asks for the
 * store's own review prompt where there is one, and closes. A no sends the rating and leads to a
 * page for written feedback, then to a page of thanks. Two settings record the outcome: a
 * timestamp when the dialog is closed by hand, and a flag once the question counts as answered.
 * Both are inputs to the decision whether to ask again.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import * as StoreReview from 'expo-store-review';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { usePersistedText } from '@/components/kit/form/usePersistedText';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { api, asApiError } from '@/helpers/net/api';
import { setAskedForReview, setReviewLaterTimestamp } from '@/redux/settingSlice';
import { useAppDispatch } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { AssistantAdviceCard } from './AssistantAdviceCard';
import { createAppRatingSender } from './appRatingSender';

interface Props {
  visible: boolean;
  onClose: () => void;
  chatId?: string;
  storylineId?: string;
}

/**
 * The survey is unmounted while hidden, so each opening starts at the first page with a new rating
 * sender.
 */
export function ReviewModal({ visible, ...props }: Props) {
  return visible && <Review {...props} />;
}

/**
 * 'ask' leads to 'feedback' and that to 'thanks'. The only way back is from 'feedback' to 'ask'.
 */
type Page = 'ask' | 'feedback' | 'thanks';

function Review({ onClose, chatId, storylineId }: Omit<Props, 'visible'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [page, setPage] = useState<Page>('ask');
  // The initialiser runs once, so the rating and the later explanation go through the same sender,
  // even across re-renders. It keeps the ids from the first render, and a change of chat while the
  // survey is open doesn't reach it.
  const [rating] = useState(() => createAppRatingSender({ api, _chatId: chatId, _storylineId: storylineId }));
  // Names the choice being sent, so that its own button shows the spinner while both are disabled.
  const [busy, setBusy] = useState<'like' | 'dislike' | null>(null);

  // Closing by hand notes the time but doesn't mark the question as answered. On the last page
  // that mark has already been set by thank.
  function close() {
    dispatch(setReviewLaterTimestamp(Date.now()));
    onClose();
  }
  // The flag is set before the page of thanks is shown, so the answer counts however the user
  // leaves that page.
  function thank() {
    dispatch(setAskedForReview(true));
    setPage('thanks');
  }
  // The rating is sent before the store is asked, and if sending fails the store prompt is
  // skipped.
  async function like() {
    setBusy('like');
    try {
      await rating.rate('like');
      // The store prompt isn't available everywhere, so it is requested only when the platform
      // reports that it can act.
      if (await StoreReview.hasAction()) await StoreReview.requestReview();
    } catch (error) {
      console.error('Review request failed:', error);
    }
    // Runs after a failure too, as the catch above only logs. The busy state needs no reset,
    // because closing unmounts the survey.
    dispatch(setAskedForReview(true));
    onClose();
  }
  async function dislike() {
    setBusy('dislike');
    // A rating that can't be sent is only logged, so the user still gets to the feedback page.
    await rating.rate('dislike').catch(error => console.error('Rating submission failed:', error));
    // Without this reset, going back from the feedback page would show two disabled buttons.
    setBusy(null);
    setPage('feedback');
  }

  // The sender's explain is passed on as a bare function, so it has to work without its object as
  // 'this'.
  if (page === 'feedback') {
    return (
      <AssistantAdviceCard
        closesBy="cross"
        emotion="surprise"
        title={t('reviewModal.feedbackTitle')}
        description={t('reviewModal.feedbackDescription')}
        onClose={close}
      >
        <Feedback send={rating.explain} onBack={() => setPage('ask')} onDone={thank} />
      </AssistantAdviceCard>
    );
  }
  if (page === 'thanks') {
    return (
      <AssistantAdviceCard
        closesBy="cross"
        emotion="gratitude"
        title={t('reviewModal.thanksTitle')}
        description={t('reviewModal.thanksDescription')}
        onClose={close}
      >
        <PillButton label={t('reviewModal.close')} onPress={close} />
      </AssistantAdviceCard>
    );
  }
  return (
    <AssistantAdviceCard
      closesBy="cross"
      emotion="curiosity"
      title={t('reviewModal.title')}
      description={t('reviewModal.description')}
      later={t('reviewModal.later')}
      onClose={close}
    >
      <View style={styles.row}>
        <Choice
          icon="chatbubble-ellipses-outline"
          label={t('reviewModal.notReally')}
          isBusy={busy === 'dislike'}
          disabled={busy !== null}
          onPress={dislike}
        />
        <Choice
          icon="heart"
          label={t('reviewModal.yesLoveIt')}
          isBusy={busy === 'like'}
          disabled={busy !== null}
          onPress={like}
        />
      </View>
    </AssistantAdviceCard>
  );
}

/**
 * The two flags differ: during a request both choices are disabled, but only the pressed one is
 * busy.
 */
interface ChoiceProps {
  icon: 'heart' | 'chatbubble-ellipses-outline';
  label: string;
  isBusy: boolean;
  disabled: boolean;
  onPress: () => void;
}

/**
 * The heart icon also selects the pink look, so the icon decides more than the picture.
 */
function Choice({ icon, label, isBusy, disabled, onPress }: ChoiceProps) {
  return (
    <PressableElement
      label={label}
      disabled={disabled}
      accessibilityState={{ busy: isBusy }}
      onPress={onPress}
      style={[styles.choice, icon === 'heart' && styles.love]}
    >
      {isBusy ? (
        <Spinner />
      ) : (
        <Ionicons name={icon} size={26} color={icon === 'heart' ? palette.pink[250] : palette.white} />
      )}
      <Text style={styles.choiceText}>{label}</Text>
    </PressableElement>
  );
}

/**
 * The promise from send must reject on failure, since that is how the form learns that the text
 * has to be kept.
 */
interface FeedbackProps {
  send: (text: string) => Promise<unknown>;
  onBack: () => void;
  onDone: () => void;
}

function Feedback({ send, onBack, onDone }: FeedbackProps) {
  const { t } = useTranslation();
  // The text is persisted under one fixed key, not one for each chat, so an unsent draft can turn
  // up again in a later survey.
  const { text, setText, forget } = usePersistedText('app_feedback');
  const [isSending, setSending] = useState(false);

  async function submit() {
    setSending(true);
    try {
      await send(text);
      // The stored text is dropped only after sending has succeeded, so a failed attempt loses
      // nothing.
      forget();
      onDone();
    } catch (error) {
      console.error('Feedback submission failed:', error);
      // An error without a message of its own falls back to the general text.
      showMessage(asApiError(error).message || t('common.somethingWentWrong'), 'error');
      // Only a failure unlocks the form. After a success onDone changes the page and this form is
      // gone.
      setSending(false);
    }
  }
  // Skipping calls onDone directly: nothing is sent and the stored text stays, yet the question
  // counts as answered. Text made of spaces alone can't be submitted, though what is sent is the
  // text as typed, not trimmed.
  return (
    <>
      <EditInput
        value={text}
        onChangeText={setText}
        inputProps={{
          multiline: true,
          editable: !isSending,
          accessibilityLabel: t('reviewModal.feedbackTitle'),
          placeholder: t('reviewModal.feedbackPlaceholder'),
        }}
      />
      <View style={styles.row}>
        <PillButton quiet label={t('reviewModal.skip')} disabled={isSending} onPress={onDone} style={styles.half} />
        <PillButton
          icon={<Ionicons name="send" size={18} color={palette.white} />}
          label={t('reviewModal.submitFeedback')}
          disabled={!text.trim()}
          busy={isSending}
          onPress={submit}
          style={styles.half}
        />
      </View>
      <PressableElement disabled={isSending} onPress={onBack} style={styles.back}>
        <Ionicons aria-hidden name="arrow-back" size={16} color={palette.whiteAlpha[70]} />
        <Text style={styles.backText}>{t('reviewModal.back')}</Text>
      </PressableElement>
    </>
  );
}

/**
 * Equal flex values give the two choices, and likewise the two buttons of the form, the same width
 * whatever their labels.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
  choice: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 96,
    padding: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[15],
    backgroundColor: palette.whiteAlpha[6],
  },
  love: { borderColor: palette.pink[250], backgroundColor: 'rgba(246,176,232,0.12)' },
  choiceText: { ...TEXT_SIZES[15], color: palette.white, fontWeight: '600', textAlign: 'center' },
  back: {
    alignSelf: 'center',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
  },
  backText: { ...TEXT_SIZES[15], color: palette.whiteAlpha[70] },
});
