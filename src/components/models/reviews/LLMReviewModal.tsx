/*
 * Lets a reader rate a model group and comment on it, or change or delete the review they already
 * have. Mounting the editor loads that review together with the reader's message count, and the
 * two decide whether the form or a reason for its absence appears. Saving and deleting share one
 * path, which locks the dialog, then reports back and closes on success, or unlocks with the input
 * still in place on failure. Anonymous accounts are offered the account dialog instead.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type ComponentProps, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { usePersistedText } from '@/components/kit/form/usePersistedText';
import { ListLoadError } from '@/components/kit/lists/ListFooter';
import { PillButton } from '@/components/kit/PillButton';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { Spinner } from '@/components/kit/Spinner';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { MODEL_REVIEW_MAX_CHARACTERS, REVIEW_MIN_MESSAGES } from '@/constants/models';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { api } from '@/helpers/net/api';
import { showBindAccountModal } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { showRequestError } from '@/services/requestErrors';
import { StarRating } from '../StarRating';

interface Props {
  visible: boolean;
  onClose: () => void;
  modelGroup: string;
  /**
   * For display only; without it the group serves as the heading. Requests identify the model by
   * modelGroup alone.
   */
  modelName?: string;
  onSubmitSuccess?: () => void;
}

/**
 * The editor is mounted only while visible, so the chosen stars and the busy flag start afresh at
 * each opening and a closed dialog requests nothing.
 */
export const LLMReviewModal = ({ visible, ...props }: Props) => visible && <ReviewEditor {...props} />;

function ReviewEditor({ onClose, modelGroup, modelName, onSubmitSuccess }: Omit<Props, 'visible'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ auth }) => auth.user);
  const isMember = user !== null && !user.isAnonymous;
  // Encoded because the group becomes one path segment: a/b turns into a%2Fb. The POST body and
  // the statistics lookup use the raw value.
  const group = encodeURIComponent(modelGroup);
  const loaded = useServerRecord({
    key: JSON.stringify([modelGroup, user?._id]),
    enabled: isMember && Boolean(modelGroup),
    // Both requests must succeed before there is a value. If either one fails, the whole load
    // rejects and the error with its retry is shown instead of the form.
    async load(signal) {
      const [mine, uses] = await Promise.all([
        api.get(`llm-reviews/${group}/me`, { signal }),
        api.get('stats/me', { params: { subjectType: 'user-model' }, signal }),
      ]);
      // The type is matched as well as the key, since a key alone doesn't say what kind of model
      // it belongs to. No match counts as 0 messages.
      const use = uses.data?.find(({ modelType, modelKey }) => modelType === 'llm' && modelKey === modelGroup);
      return { review: mine.data ?? null, messages: use?.counts?.messages ?? 0 };
    },
  });
  const { review = null, messages = 0 } = loaded.value ?? {};
  const comment = usePersistedText(`review ${user?._id} ${modelGroup}`, review?.comment);
  const [chosen, setChosen] = useState<number | null>(null);
  const [isBusy, setBusy] = useState(false);
  // A tap wins over the saved rating: saved 4 and tapped 2 gives 2, saved 4 and untouched gives 4.
  // With neither the result is 0, which keeps the confirm button disabled.
  const rating = chosen ?? review?.rating ?? 0;

  // Serves both the button for anonymous accounts and showRequestError, which gets it as
  // askToSignUp.
  const bindAccount = () => {
    onClose();
    dispatch(showBindAccountModal());
  };

  async function send(work: () => Promise<unknown>, done: string, failed: string) {
    setBusy(true);
    try {
      // The steps below depend on the request having resolved. A failure jumps to the catch, so
      // the draft isn't forgotten and the dialog stays open for another try.
      await work();
      comment.forget();
      onSubmitSuccess?.();
      onClose();
      showMessage(t(`chatSettings.llms.${done}`));
    } catch (error) {
      showRequestError(error, { otherwise: t(`chatSettings.llms.${failed}`), askToSignUp: bindAccount });
      // Only a failure unlocks the form. After success onClose is expected to hide the dialog,
      // which unmounts this component and its state.
      setBusy(false);
    }
  }
  // One POST covers both a new review and a changed one; only the success message differs. The
  // text is trimmed for the request, not in the field.
  const save = () =>
    send(
      () => api.post('llm-reviews', { modelGroup, rating, comment: comment.text.trim() }),
      review ? 'ratingUpdated' : 'ratingSubmitted',
      'ratingSubmitFailed',
    );
  const remove = () => send(() => api.delete(`llm-reviews/${group}`), 'ratingDeleted', 'ratingDeleteFailed');

  // An existing review stays editable whatever the message count, while a first one needs at least
  // REVIEW_MIN_MESSAGES. The undefined check keeps the confirm button away until the load is done,
  // because before that messages is 0 merely by default.
  const canWrite = loaded.value !== undefined && isMember && (review !== null || messages >= REVIEW_MIN_MESSAGES);
  const title = t(`chatSettings.llms.${review ? 'updateRating' : 'rateModel'}`);
  return (
    <ReusableModal
      visible
      onClose={onClose}
      title={title}
      autoHeight
      initialHeightPercent={0.7}
      maxHeightPercent={0.9}
      dismissDisabled={isBusy}
      showConfirmButton={canWrite}
      onConfirm={save}
      confirmButtonText={
        isBusy ? t('chatSettings.llms.submitting') : review ? title : t('chatSettings.llms.submitRating')
      }
      isConfirmDisabled={isBusy || !rating}
      confirmButtonIcon={<MaterialCommunityIcons name="star" size={19} color={palette.white} />}
      showSecondaryButton={review !== null && !isBusy}
      onSecondaryPress={remove}
      secondaryButtonLabel={t('chatSettings.llms.deleteReview')}
      secondaryButtonIcon={<MaterialCommunityIcons name="delete-outline" size={22} color={palette.red[275]} />}
      secondaryButtonBorderGradientColors={[palette.red[275], palette.red[275], palette.red[275], palette.red[275]]}
    >
      <View style={styles.body}>
        {!isMember ? (
          <ReviewNotPossible
            icon="account-alert"
            title={t(`chatSettings.llms.${user ? 'linkAccount' : 'loginRequired'}`)}
          >
            <Text style={styles.text}>
              {t(`chatSettings.llms.${user ? 'linkAccountMessage' : 'loginRequiredMessage'}`)}
            </Text>
            {user && <PillButton label={t('chatSettings.llms.linkAccountButton')} onPress={bindAccount} />}
          </ReviewNotPossible>
        ) : loaded.isLoading ? (
          <Spinner alone size="large" style={styles.loading} />
        ) : loaded.error ? (
          <ListLoadError error={loaded.error} retry={loaded.reload} />
        ) : !canWrite ? (
          <ReviewNotPossible icon="message-lock-outline">
            <Text style={styles.text}>
              {t('chatSettings.llms.needMsgsToReview', { required: REVIEW_MIN_MESSAGES, count: messages })}
            </Text>
          </ReviewNotPossible>
        ) : (
          <>
            <Text style={styles.name}>{modelName || modelGroup}</Text>
            <View style={styles.stars}>
              <Text style={styles.text}>{t('chatSettings.llms.yourRating')}</Text>
              <StarRating rating={rating} size={40} editable onRatingChange={star => !isBusy && setChosen(star)} />
            </View>
            <EditInput
              title={t('chatSettings.llms.shareExperience')}
              value={comment.text}
              onChangeText={comment.setText}
              inputProps={{
                multiline: true,
                editable: !isBusy,
                maxLength: MODEL_REVIEW_MAX_CHARACTERS,
                placeholder: t('chatSettings.llms.commentPlaceholder'),
              }}
            />
          </>
        )}
      </View>
    </ReusableModal>
  );
}

interface ReasonProps {
  icon: ComponentProps<typeof MaterialCommunityIcons>['name'];
  title?: string;
  children: React.ReactNode;
}

const ReviewNotPossible = ({ icon, title, children }: ReasonProps) => (
  <View style={styles.reason}>
    <MaterialCommunityIcons name={icon} size={44} color={palette.blue[100]} />
    {title && <Text style={styles.name}>{title}</Text>}
    {children}
  </View>
);

const styles = StyleSheet.create({
  body: { gap: 18, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
  loading: { marginVertical: 60 },
  name: { ...TEXT_STYLES.title, textAlign: 'center' },
  stars: { alignItems: 'center', gap: 6 },
  text: { ...TEXT_SIZES[15], color: palette.whiteAlpha[80], textAlign: 'center' },
  reason: { alignItems: 'center', gap: 14, paddingVertical: 24 },
});
