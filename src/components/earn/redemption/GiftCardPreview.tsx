/*
 * Previews a gift code and lets the user redeem it. The preview is loaded first, and its status
 * leads to an offer with a button, a refusal with a reason, or the gift itself if this user has
 * already redeemed the code. A visitor who presses the button is remembered, and redeeming goes
 * ahead once a full account is present. A successful redemption switches to the received view,
 * while a failed one reloads the preview.
 */
import giftPicture from '@assets/redemption-gift.png';
import { router } from 'expo-router';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { GlyphIcon } from '@/components/kit/Glyph';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { palette } from '@/constants/palette';
import { table } from '@/constants/table';
import { TEXT_SIZES } from '@/constants/textSizes';
import { api, globalApi } from '@/helpers/net/api';
import { formatLocalNumber } from '@/helpers/text/format';
import { useAppSelector } from '@/redux/store';
import { requireFullAccount } from '@/services/auth/fullAccount';
import type { Glyph } from '@/types/glyph';
import type { GiftPreview, RedemptionGift } from '@/types/redemption';
import { formatGiftDate, getCreditsInGift } from './giftRules';
import { findOwnGiftByCode } from './redeemCode';
import { useRedeemCode } from './useRedeemCode';

export function GiftCardPreview({ code }: { code: string }) {
  // Anonymous accounts count as visitors here, so they get the sign-in label and no search among
  // their own gifts.
  const memberId = useAppSelector(({ auth: { user } }) => (user && !user.isAnonymous ? user._id : undefined));
  // True from a visitor's press until the redemption starts after sign-in.
  const [isWanted, setWanted] = useState(false);
  // Gift from a redemption made on this page; null until one succeeds.
  const [received, setReceived] = useState<RedemptionGift | null>(null);
  // Keyed by member, so signing in loads the preview again. That matters for a used code, which
  // can be recognised as the user's own only when the member is known.
  const { value, error, reload } = useServerRecord({
    key: `${memberId}`,
    // An empty response becomes an empty preview, which ends in the refusal for unknown codes. If
    // the search for the user's own gift fails, the error is dropped and the code is simply shown
    // as used.
    async load(signal) {
      const { data } = await globalApi.get('gifts/preview', { params: { code }, signal });
      const preview: Partial<GiftPreview> = data ?? {};
      // If the code was redeemed by this user, the page shows the gift instead of an error.
      const own =
        preview.status === 'used' && memberId ? await findOwnGiftByCode(api, code).catch(() => undefined) : undefined;
      return { preview, own };
    },
  });
  // A success without gift data is stored as an empty object. It is still truthy, so the page
  // shows the success view with its general text instead of returning to the offer.
  const { isBusy, redeem } = useRedeemCode(({ gift }) => setReceived(gift ?? {}));
  const take = async () => {
    // Reloads after a failure because the code's status may have changed since the preview, for
    // example to used or expired.
    if (!(await redeem(code))) void reload();
  };
  // Redeems at once with a full account. Otherwise it only records the wish, and the effect below
  // picks it up when memberId appears.
  const press = () => {
    if (requireFullAccount()) return take();
    setWanted(true);
  };
  // An effect event reads the latest take without making it a dependency. As take is created anew
  // on each render, listing it would run the effect on each render too.
  const goOn = useEffectEvent(() => {
    // Cleared before redeeming, so that a later change of memberId does not redeem a second time.
    setWanted(false);
    void take();
  });
  useEffect(() => {
    // Needs both values, in whichever order they arrive: the wish alone waits for the account, and
    // an account alone redeems nothing.
    if (memberId && isWanted) goOn();
  }, [memberId, isWanted]);

  // A fresh redemption wins over the gift found with the preview. Either one takes precedence over
  // loading, errors and the status, so the success view stays even if the preview fails later.
  const gift = received ?? value?.own?.gift;
  return (
    <BodyContainer>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.column}>
          {gift ? (
            <Received gift={gift} />
          ) : !value ? (
            error ? (
              <LoadErrorMessage error={error} retry={reload} />
            ) : (
              <Spinner alone size="large" />
            )
          ) : value.preview.status === 'valid' ? (
            <Offered preview={value.preview} isMember={memberId !== undefined} isBusy={isBusy} onPress={press} />
          ) : (
            <Refused preview={value.preview} />
          )}
        </View>
      </ScrollView>
    </BodyContainer>
  );
}

/**
 * Has to cope with an empty gift: the picture is left out without an address, and the general text
 * replaces the amount when there are no credits to name.
 */
function Received({ gift }: { gift: RedemptionGift }) {
  const { t } = useTranslation();
  const amount = getCreditsInGift(gift);
  return (
    <>
      {gift.imageUrl && <Picture source={gift.imageUrl} contentFit="contain" style={styles.picture} />}
      <GlyphIcon glyph={['community', 'check-circle']} size={48} color={palette.green[300]} />
      <Told
        title={t('redeemCard.success.title')}
        text={
          amount
            ? t('redeemCard.success.body', { amount: formatLocalNumber(amount) })
            : t('redeemCard.success.bodyGeneric')
        }
      />
      <Explore />
    </>
  );
}

interface OfferedProps {
  preview: Partial<GiftPreview>;
  isMember: boolean;
  isBusy: boolean;
  onPress: () => void;
}

function Offered({ preview: { prize, eventName, expiresAt }, isMember, isBusy, onPress }: OfferedProps) {
  const { t } = useTranslation();
  // Credits are shown as a large number. For other prizes the prize name takes that place, or the
  // event name if the prize has none.
  const amount = getCreditsInGift(prize);
  return (
    <>
      <Picture source={prize?.imageUrl || giftPicture} contentFit="contain" style={styles.picture} />
      <StyledText>{t('redeemCard.subtitle')}</StyledText>
      {amount ? (
        <StyledText style={styles.amount}>
          {formatLocalNumber(amount)}
          <StyledText style={styles.unit}> ARCANE</StyledText>
        </StyledText>
      ) : (
        <StyledText style={styles.name}>{prize?.name || eventName}</StyledText>
      )}
      {eventName && <StyledText size="label">{eventName}</StyledText>}
      {expiresAt && (
        <View style={styles.line}>
          <GlyphIcon glyph={['community', 'clock-outline']} size={16} color={palette.whiteAlpha[70]} />
          <StyledText size="note">{t('redeemCard.expires', { date: formatGiftDate(expiresAt) })}</StyledText>
        </View>
      )}
      <PillButton
        height={50}
        label={t(isMember ? 'redeemCard.redeem' : 'redeemCard.loginToRedeem')}
        busy={isBusy}
        onPress={onPress}
        style={styles.button}
      />
    </>
  );
}

/**
 * Maps the server's status to an icon and to the middle part of the translation key, so
 * not_started leads to redeemCard.notStarted.title.
 */
const REFUSALS: Readonly<Record<string, { icon: Glyph; name: 'used' | 'expired' | 'notStarted' | 'invalid' }>> = table({
  used: { icon: ['community', 'ticket-confirmation'], name: 'used' },
  expired: { icon: ['community', 'clock-alert-outline'], name: 'expired' },
  not_started: { icon: ['community', 'calendar-clock'], name: 'notStarted' },
});
/**
 * Used for each status without an entry in the table, including codes that were not found.
 */
const UNKNOWN = { icon: ['community', 'help-circle-outline'], name: 'invalid' } as const;

/**
 * A preview without a status counts as not_found, which has no entry of its own and so ends as
 * invalid.
 */
function Refused({ preview: { status = 'not_found', validFrom } }: { preview: Partial<GiftPreview> }) {
  const { t } = useTranslation();
  // The own-property check accepts only statuses listed in the table, not names an object might
  // inherit.
  const { icon, name } = (Object.hasOwn(REFUSALS, status) && REFUSALS[status]) || UNKNOWN;
  // Undefined when the preview has no start date. It is handed to each refusal text, whichever of
  // them uses it.
  const date = validFrom && formatGiftDate(validFrom);
  return (
    <>
      <GlyphIcon glyph={icon} size={72} color={palette.blueGray[400]} />
      <Told title={t(`redeemCard.${name}.title`)} text={t(`redeemCard.${name}.body`, { date })} />
      <Explore />
    </>
  );
}

/**
 * The status role lets screen readers announce the outcome when it replaces the offer, without
 * moving the focus.
 */
const Told = ({ title, text }: { title: string; text: ReactNode }) => (
  <View role="status" style={styles.told}>
    <StyledText size="heading" style={styles.middle}>
      {title}
    </StyledText>
    <StyledText style={styles.middle}>{text}</StyledText>
  </View>
);

/**
 * Replaces the page instead of adding to the history, so going back does not return to a finished
 * or refused code.
 */
function Explore() {
  const { t } = useTranslation();
  return (
    <PillButton height={50} label={t('redeemCard.explore')} onPress={() => router.replace('/')} style={styles.button} />
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  column: { width: '100%', maxWidth: 420, alignItems: 'center', gap: 14 },
  picture: { width: 160, height: 160 },
  amount: { ...TEXT_SIZES[40], color: palette.white, fontFamily: 'Poppins-Bold', textAlign: 'center' },
  unit: { ...TEXT_SIZES[20], color: palette.gold[550], fontFamily: 'Poppins-Bold', lineHeight: 52 },
  name: { ...TEXT_SIZES[24], color: palette.white, fontFamily: 'Poppins-Bold', textAlign: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  button: { alignSelf: 'stretch', marginTop: 12 },
  told: { gap: 8 },
  middle: { textAlign: 'center' },
});
