/*
 * Shows one offer in a sheet, with its description, the steps that earn a reward and the user's
 * progress through them. The steps come from the offer and the finished ones from `progress`,
 * which may be missing. Pressing the confirm button only calls `onStart`; the caller decides what
 * follows and when the sheet closes.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { Picture } from '@/components/kit/Picture';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { StyledText } from '@/components/kit/StyledText';
import { CREDIT_CURRENCY_ICONS } from '@/constants/creditIcons';
import { palette } from '@/constants/palette';
import { listRewardOfferSteps } from '@/helpers/wallet/offerSteps';
import type { Offer, OfferProgress } from '@/types/earn';
import { DeviceIcons, OfferPicture } from './OfferPicture';
import { offerRowStyles } from './offerRowStyles';
import { formatOfferReward } from './offerRules';
import { OfferProgressStatus } from './ProgressRow';

interface Props {
  offer: Offer;
  progress?: OfferProgress;
  onClose: () => void;
  onStart: () => void;
}

export function OfferDetailModal({ offer, progress, onClose, onStart }: Props) {
  const { t } = useTranslation();
  const reward = formatOfferReward(offer.reward);
  // Without a formatted reward the `variable` text stands in for the amount. A reward formatted as
  // "5" gives "+5", both on the button and in the single row used when there are no steps.
  const total = reward ? `+${reward}` : t('offers.variable');
  // An empty list is replaced below by one row with the offer's description and the total, so the
  // rewards heading never stands alone.
  const steps = listRewardOfferSteps(offer);
  // With nothing earned or pending, the status is left out. When it is shown, it gets a copy of
  // the progress with `percentComplete` set to null, so the caller's object stays unchanged.
  const hasEarned = progress && (progress.earnedMana > 0 || progress.pendingMana > 0);
  return (
    <ReusableModal
      visible
      autoHeight
      title={offer.name}
      showConfirmButton
      confirmButtonText={`${t('offers.continue')}  ${total}`}
      onConfirm={onStart}
      onClose={onClose}
    >
      <View style={styles.body}>
        <View style={styles.head}>
          <OfferPicture image={offer.image} />
          <View style={offerRowStyles.words}>
            <DeviceIcons offer={offer} />
            <StyledText>{offer.description}</StyledText>
            {offer.disclaimer && <StyledText size="small">{offer.disclaimer}</StyledText>}
            {hasEarned && <OfferProgressStatus progress={{ ...progress, percentComplete: null }} />}
          </View>
        </View>
        <StyledText size="title">{t('offers.rewards')}</StyledText>
        {steps.length ? (
          steps.map(({ description, reward, isOptional }, i) => (
            <Step
              key={i}
              amount={`+${formatOfferReward(reward)}`}
              isPaid={reward > 0}
              isDone={progress?.completedGoalDescriptions.includes(description)}
              text={isOptional ? `${description}  ·  ${t('offers.bonus')}` : description}
            />
          ))
        ) : (
          <Step amount={total} isPaid text={offer.description} />
        )}
      </View>
    </ReusableModal>
  );
}

interface StepProps {
  amount: string;
  /** This step has a reward of its own. */
  isPaid: boolean;
  /**
   * Found by comparing the step's exact description with the completed ones, so two steps with the
   * same text are marked together. The bonus suffix is added only to the displayed text and must
   * stay out of that comparison. Undefined, as when there is no progress, counts as not done.
   */
  isDone?: boolean;
  text: string;
}

/**
 * Being done wins over being unpaid: a finished step with reward 0 gets the check mark and a green
 * amount, while an unfinished one shows a dimmed coin and a grey amount.
 */
const Step = ({ amount, isPaid, isDone = false, text }: StepProps) => (
  <View style={[styles.step, isDone && styles.done]}>
    {isDone ? (
      <GlyphIcon glyph={['community', 'check-circle']} size={20} color={palette.green[300]} />
    ) : (
      <Picture source={CREDIT_CURRENCY_ICONS.free} style={[styles.coin, !isPaid && styles.empty]} />
    )}
    <StyledText size="label" style={[styles.amount, (isPaid || isDone) && styles.paid]}>
      {amount}
    </StyledText>
    <StyledText style={[styles.text, isDone && styles.struck]}>{text}</StyledText>
  </View>
);

const styles = StyleSheet.create({
  body: { gap: 12, paddingHorizontal: 20, paddingTop: 4, paddingBottom: 8 },
  head: { flexDirection: 'row', gap: 14 },
  step: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[6],
  },
  done: { opacity: 0.6 },
  coin: { width: 20, height: 20 },
  empty: { opacity: 0.4 },
  amount: { minWidth: 52, color: palette.whiteAlpha[70] },
  paid: { color: palette.green[300] },
  text: { flex: 1, color: palette.white },
  struck: { textDecorationLine: 'line-through' },
});
