/*
 * Lets a user pick gifts for a piece of content, see what they cost and what the creator receives,
 * and send them with an optional message. The outer component follows the open flag and context in
 * the store, turns away users without a full account and loads the catalogue. The inner sheet owns
 * the selection and derives the count, total and earnings from it on each render. Adding a gift
 * also starts a flying picture, whose landing makes the creator's share pulse.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { usePathname } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { EditInput } from '@/components/kit/form/EditInput';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { usePersistedText } from '@/components/kit/form/usePersistedText';
import { createKeyframeAnimationStyle } from '@/components/kit/motion/motion';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { PillButton } from '@/components/kit/PillButton';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { baseUnitsToCredits, parseAmount } from '@/helpers/text/decimal';
import { formatCredits, formatLocalNumber, formatUsd } from '@/helpers/text/format';
import {
  changeGiftQuantity,
  countSelectedGifts,
  type GiftSelection,
  PLATFORM_SHARE_OF_GIFT,
  quantityOfGift,
  totalGiftPrice,
} from '@/helpers/wallet/giftSelection';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { closeTipModal } from '@/redux/tipsSlice';
import { requireFullAccount } from '@/services/auth/fullAccount';
import { loadGiftCatalogue, reportInterruptedGift, sendGifts } from '@/services/wallet/gifts';
import type { TipContext } from '@/types/tip';
import { FlyingGifts, type FlyingGiftsHandle } from './FlyingGifts';
import { GiftCard } from './GiftCard';

/**
 * Applied as maxLength of the message field, so typing stops there.
 */
const LONGEST_MESSAGE = 500;

export function TipSelectionModal() {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(({ tips }) => tips.tipModalOpen);
  const context = useAppSelector(({ tips }) => tips.tipContext);
  // Both a missing user and an anonymous one are refused. Comparing with null first keeps
  // isAnonymous from being read on nobody.
  const canGive = useAppSelector(({ auth }) => auth.user !== null && !auth.user.isAnonymous);
  // Runs on opening, and again if the account changes while the dialog is open. Without a full
  // account the open flag is cleared before the account request, so the dialog doesn't reappear by
  // itself once the user has signed in. Otherwise the catalogue is loaded and a gift interrupted
  // earlier is reported, neither waiting for the other.
  useEffect(() => {
    if (!isOpen) return;
    if (!canGive) {
      dispatch(closeTipModal());
      requireFullAccount();
      return;
    }
    void loadGiftCatalogue();
    void reportInterruptedGift();
  }, [isOpen, canGive, dispatch]);
  // The dialog closes when the page changes, because gifts belong to the content of the current page.
  const path = usePathname();
  // The work is in the cleanup, which React runs when path changes and on unmount, but not on the
  // first mount. An effect body would close the dialog right at mount. The void makes the cleanup
  // return nothing.
  useEffect(() => () => void dispatch(closeTipModal()), [path, dispatch]);
  // The sheet is mounted only while open, so the selection, the anonymous switch and the landing
  // counter start afresh each time.
  return isOpen && canGive && context && <GiftSheet context={context} />;
}

function GiftSheet({ context }: { context: TipContext }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { availableTips: gifts, tipsLoading, sendingTip } = useAppSelector(state => state.tips);
  // The available balance wins even when it is 0, since ?? falls back to paidBalance only for null
  // or undefined. The || 0 turns NaN into 0, because NaN >= total would be false even with nothing
  // to pay.
  const balance = useAppSelector(
    ({ auth: { user } }) => parseAmount(user?.availablePaidBalance ?? user?.paidBalance) || 0,
  );
  // Infinity stands for a bought balance that the server doesn't report, meaning that there is no
  // limit to apply.
  const bought = useAppSelector(
    ({ auth: { user } }) => parseAmount(user?.boughtBalance ?? Number.POSITIVE_INFINITY) || 0,
  );
  const [picks, setPicks] = useState<GiftSelection>([]);
  const [anonymous, setAnonymous] = useState(false);
  // The key contains the id of the context, so a draft written for one piece of content doesn't
  // turn up at another.
  const message = usePersistedText(`gift_${context.id}`);
  // Counts landings and serves as the key of the share. A new key remounts that view, which
  // restarts its pulse; with an unchanged key the animation would play just once. At 0 the pulse
  // style is left out, so nothing moves on opening.
  const [landed, setLanded] = useState(0);
  const flights = useRef<FlyingGiftsHandle>(null);
  // The row with the creator's amount, where the pictures fly to.
  const share = useRef<View>(null);

  const count = countSelectedGifts(picks);
  const total = totalGiftPrice(picks, gifts);
  // An exact match is enough. If not, the confirm button is disabled, an alert names the total,
  // and the amounts turn red.
  const isEnough = balance >= total;
  // Value of the gifts that the creator earns money for. Gifts paid with free credits don't count, if the server
  // reports these credits separately.
  const earning = Math.min(total, bought);
  const alarm = !isEnough && styles.missing;
  return (
    <ReusableModal
      visible
      autoHeight
      title={t('tips.sendGifts')}
      onClose={() => dispatch(closeTipModal())}
      maxWidth={520}
      showConfirmButton
      confirmButtonText={`${t('tips.sendGifts')}${count ? ` (${count})` : ''}`}
      confirmButtonIcon={
        sendingTip ? <Spinner /> : <Ionicons aria-hidden name="send" size={18} color={palette.white} />
      }
      isConfirmDisabled={!count || !isEnough || sendingTip}
      onConfirm={async () => {
        // The draft is dropped only after sendGifts reports success, so a failed attempt keeps the
        // text for another try.
        if (await sendGifts({ context, picks, anonymous, message: message.text })) message.forget();
      }}
    >
      <View style={styles.body}>
        {tipsLoading ? (
          <View style={styles.middle}>
            <Spinner alone size="large" />
          </View>
        ) : gifts.length ? (
          <ScrollView nestedScrollEnabled tabIndex={0} style={styles.shelf} contentContainerStyle={styles.gifts}>
            {gifts.map(gift => (
              <GiftCard
                key={gift._id}
                gift={gift}
                quantity={quantityOfGift(picks, gift._id)}
                onAdd={card => {
                  // The updater form works on the latest selection, so two quick presses add two
                  // gifts even before a render happens in between.
                  setPicks(now => changeGiftQuantity(now, gift._id, 1));
                  // Purely visual: the quantity and total have already been updated and don't wait
                  // for the landing. If a view is missing, no picture flies but the gift still
                  // counts.
                  flights.current?.fly(gift.imageUrl, card, share.current);
                }}
                onRemove={() => setPicks(now => changeGiftQuantity(now, gift._id, -1))}
              />
            ))}
          </ScrollView>
        ) : (
          <View style={styles.middle}>
            <Text style={styles.quiet}>{t('tips.noGiftsAvailable')}</Text>
            <PillButton quiet label={t('common.retry')} onPress={() => void loadGiftCatalogue()} />
          </View>
        )}

        <View style={styles.sums}>
          <View style={styles.line}>
            <Text style={styles.word}>{t('tips.yourArcaneBalance')}</Text>
            <View style={styles.amount}>
              <Text style={[styles.number, alarm]}>{formatLocalNumber(Math.floor(baseUnitsToCredits(balance)))}</Text>
              <CreditCoins coins={['paid']} size={18} />
            </View>
          </View>
          {!isEnough && (
            <Text role="alert" style={[styles.quiet, styles.missing]}>
              {t('tips.insufficientBalanceMessage', { price: formatCredits(total) })}
            </Text>
          )}
          {isEnough && earning < total && <Text style={styles.quiet}>{t('tips.givenCredit')}</Text>}
          {earning > 0 && (
            <View style={styles.line}>
              <Text style={styles.quiet}>{t('tips.platformFee')}</Text>
              <Text style={styles.quiet}>{formatUsd(earning * PLATFORM_SHARE_OF_GIFT)}</Text>
            </View>
          )}
          <View style={styles.line}>
            <Text style={styles.word}>{t('tips.creatorReceivesLabel')}</Text>
            <View ref={share} style={styles.amount}>
              <CreditCoins coins={['paid']} size={14} />
              <Text style={styles.rate}>100 = $1.00</Text>
              <TransitionView key={landed} style={[styles.share, landed > 0 && styles.pulse]}>
                <Text style={[styles.number, alarm]}>{formatUsd(earning * (1 - PLATFORM_SHARE_OF_GIFT))}</Text>
              </TransitionView>
            </View>
          </View>
        </View>

        <EditSwitch
          icon={<Ionicons aria-hidden name="eye-off-outline" size={20} color={palette.blueGray[200]} />}
          title={t('tips.sendAnonymously')}
          value={anonymous}
          onValueChange={setAnonymous}
        />
        <EditInput
          title={t('tips.optionalMessage')}
          value={message.text}
          onChangeText={message.setText}
          minHeight={56}
          inputProps={{ multiline: true, maxLength: LONGEST_MESSAGE, placeholder: t('tips.messagePlaceholder') }}
        />
        <FlyingGifts ref={flights} onLand={() => setLanded(now => now + 1)} />
      </View>
    </ReusableModal>
  );
}

/**
 * The shelf is limited to a height of 300 and scrolls inside the dialog, which keeps the sums and
 * the message field within reach. Labels may shrink and wrap, so a long translation doesn't push
 * the amount out of its line. The pulse ends at scale 1, the size it started from.
 */
const styles = StyleSheet.create({
  body: { gap: 14, paddingHorizontal: 16, paddingBottom: 8 },
  middle: { minHeight: 160, alignItems: 'center', justifyContent: 'center', gap: 14 },
  shelf: { maxHeight: 300 },
  gifts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  sums: { gap: 8, paddingVertical: 12, borderTopWidth: 1, borderBottomWidth: 1, borderColor: palette.whiteAlpha[12] },
  line: { minHeight: 24, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  word: { ...TEXT_SIZES[15], flexShrink: 1, color: palette.white },
  quiet: { ...TEXT_SIZES[13], flexShrink: 1, color: palette.blueGray[200] },
  rate: { ...TEXT_SIZES[12], color: palette.blueGray[200] },
  number: { ...TEXT_SIZES[18], color: palette.white, fontFamily: 'Roboto-Medium', fontVariant: ['tabular-nums'] },
  share: { marginLeft: 6 },
  pulse: createKeyframeAnimationStyle({
    frames: {
      from: { transform: [{ scale: 1 }] },
      '50%': { transform: [{ scale: 1.12 }] },
      to: { transform: [{ scale: 1 }] },
    },
    duration: 200,
  }),
  missing: { color: palette.red[275] },
});
