/*
 * Shows one allocated gift in a dialog. Whether the gift consists of credits decides nearly
 * everything inside: credits show their picture and amount, while other gifts show a QR code of
 * the ticket's redeem code and instructions for collecting them. The outer component ties
 * visibility to the allocation, so the parent opens and closes the dialog by setting or clearing a
 * single value. The inner one therefore works with an allocation that is never null.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { Picture } from '@/components/kit/Picture';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { StyledText } from '@/components/kit/StyledText';
import { REDEMPTION_QR_SIZE } from '@/constants/measures';
import { palette } from '@/constants/palette';
import type { GiftAllocation } from '@/types/redemption';
import { GiftStatus } from './GiftStatus';
import { getCreditsInGift, getGiftName, isCreditGift } from './giftRules';

interface Props {
  /** Null closes the dialog. */
  allocation: GiftAllocation | null;
  /**
   * The parent has to set the allocation to null here; the dialog keeps no open state of its own.
   */
  onClose: () => void;
}

/**
 * With a null allocation the dialog is invisible and its content is not rendered.
 */
export function GiftDetailModal({ allocation, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <ReusableModal visible={allocation !== null} autoHeight title={t('redemption.modal.title')} onClose={onClose}>
      {allocation && <Gift allocation={allocation} />}
    </ReusableModal>
  );
}

function Gift({ allocation }: { allocation: GiftAllocation }) {
  const { t } = useTranslation();
  // The ticket may be absent. The QR code is then left out of its frame, and the instructions use
  // the wording without a location.
  const { gift, giftTicket } = allocation;
  // Switches the description, the main picture, the thumbnail, the quantity and the instructions
  // together, so a new kind of gift has to be considered at each of these places.
  const isVirtual = isCreditGift(gift);
  const location = giftTicket?.giftEvent?.location;
  // Gifts that are not credits get the collection text. Among credits only the balance type "free"
  // selects the Mana text; another or missing type gets the Arcane one.
  const description = !isVirtual
    ? t('redemption.modal.description')
    : t(
        gift?.virtualGift?.balanceType === 'free'
          ? 'redemption.modal.virtualManaDesc'
          : 'redemption.modal.virtualArcaneDesc',
      );
  return (
    <View style={styles.body}>
      <StyledText style={styles.middle}>{description}</StyledText>
      {isVirtual ? (
        <Picture
          source={gift?.imageUrl}
          alt={t('redemption.modal.virtualGiftImage')}
          contentFit="contain"
          style={styles.picture}
        />
      ) : (
        <View role="img" aria-label={t('redemption.modal.qrCodeLabel')} style={styles.paper}>
          {giftTicket?.redeemCode && <QRCode value={giftTicket.redeemCode} size={REDEMPTION_QR_SIZE} />}
        </View>
      )}
      <View style={styles.row}>
        {!isVirtual && <Picture source={gift?.imageUrl} contentFit="cover" style={styles.small} />}
        <View style={styles.words}>
          <StyledText size="note">{t('redemption.modal.selectedGift')}</StyledText>
          <StyledText size="label">{getGiftName(gift)}</StyledText>
        </View>
        <View style={styles.end}>
          <StyledText size="note">{isVirtual ? `x ${getCreditsInGift(gift)} Credits` : 'x 1 unit'}</StyledText>
          <GiftStatus allocation={allocation} />
        </View>
      </View>
      {!isVirtual && (
        <View style={styles.how}>
          <StyledText size="label">{t('redemption.modal.howToRedeem')}</StyledText>
          <StyledText>
            {`1. ${
              location ? t('redemption.modal.firstExplain', { location }) : t('redemption.modal.firstExplainNoLocation')
            }`}
          </StyledText>
          <StyledText>{`2. ${t('redemption.modal.secondExplain')}`}</StyledText>
        </View>
      )}
    </View>
  );
}

/**
 * The paper's minimum size is the QR code plus 16 of padding on both sides, hence the 32. It keeps
 * that size when there is no code to draw, and its white ground gives the dark modules the
 * contrast that scanners need.
 */
const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 16, paddingHorizontal: 20, paddingTop: 4, paddingBottom: 20 },
  middle: { textAlign: 'center' },
  picture: { width: REDEMPTION_QR_SIZE, height: REDEMPTION_QR_SIZE },
  paper: {
    minWidth: REDEMPTION_QR_SIZE + 32,
    minHeight: REDEMPTION_QR_SIZE + 32,
    padding: 16,
    borderRadius: 16,
    backgroundColor: palette.white,
  },
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[6],
  },
  small: { width: 48, height: 48, borderRadius: 8 },
  words: { flex: 1, gap: 2 },
  end: { alignItems: 'flex-end', gap: 2 },
  how: { alignSelf: 'stretch', gap: 6 },
});
