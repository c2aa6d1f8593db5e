/*
 * Draws one gift of a list, with its picture, name, date and status, and placeholders of the same
 * shape for the time of loading. Only a gift with a ticket can be opened, as the detail is offered
 * under the label for its QR code. Depending on hasButton, either the icon at the end or the whole
 * row takes the press, so that one pressable element is never nested in another.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { IconButton } from '@/components/kit/IconButton';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { Skeleton } from '@/components/kit/Skeleton';
import { StyledText } from '@/components/kit/StyledText';
import { REDEMPTION_LIST_ITEM_HEIGHT } from '@/constants/measures';
import { palette } from '@/constants/palette';
import { formatDate } from '@/helpers/text/dates';
import type { GiftAllocation } from '@/types/redemption';
import { GiftStatus, useGiftStatus } from './GiftStatus';
import { getGiftName } from './giftRules';

interface Props {
  allocation: GiftAllocation;
  dateFormat: string;
  onOpen: (allocation: GiftAllocation) => void;
  /** Only the icon at the end is pressable, not the whole row. */
  hasButton?: boolean;
}

export function GiftRow({ allocation, dateFormat, onOpen, hasButton = false }: Props) {
  const { t } = useTranslation();
  const name = getGiftName(allocation.gift);
  const date = formatDate(allocation.createdAt, dateFormat);
  // This is needed only for the label of a pressable row, but a hook can't be called after the
  // condition below.
  const status = useGiftStatus(allocation);
  const open = () => onOpen(allocation);
  // The same icon is either wrapped in a button or, if the whole row is pressable, left as a plain
  // sign.
  const sign = <GlyphIcon glyph={['community', 'qrcode']} size={24} color={palette.white} />;
  const hasTicket = Boolean(allocation.giftTicket);
  const said = [name, date, status];
  const content = (
    <>
      <Picture source={allocation.gift?.imageUrl} contentFit="contain" style={styles.picture} />
      <View style={styles.words}>
        <StyledText size="label" numberOfLines={1}>
          {name}
        </StyledText>
        <View style={styles.line}>
          <StyledText size="note">{date}</StyledText>
          <GiftStatus allocation={allocation} />
        </View>
      </View>
      {hasTicket &&
        (hasButton ? <IconButton icon={sign} label={`${t('redemption.showQrCode')}: ${name}`} onPress={open} /> : sign)}
    </>
  );
  // The row itself stays a plain view if the button takes the press, or if there's no ticket and
  // so nothing to open.
  if (hasButton || !hasTicket) return <View style={styles.row}>{content}</View>;
  return (
    <PressableElement label={[...said, t('redemption.showQrCode')].join(', ')} onPress={open} style={styles.row}>
      {content}
    </PressableElement>
  );
}

/**
 * These reuse the row styles, so each placeholder has the height of a real row and the list
 * doesn't jump when the gifts arrive.
 */
export const GiftRowSkeletons = ({ count }: { count: number }) =>
  Array.from({ length: count }, (_, i) => (
    <View key={i} style={styles.row}>
      <Skeleton width={48} height={48} borderRadius={8} />
      <View style={styles.words}>
        <Skeleton width="60%" height={16} />
        <Skeleton width="50%" height={12} />
      </View>
    </View>
  ));

const styles = StyleSheet.create({
  row: {
    height: REDEMPTION_LIST_ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: 1,
    borderBottomColor: palette.whiteAlpha[12],
  },
  picture: { width: 48, height: 48, borderRadius: 8 },
  words: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', gap: 10 },
});
