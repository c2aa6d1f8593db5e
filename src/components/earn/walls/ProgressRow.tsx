/*
 * Renders one started offer as a pressable row, together with the status lines that tell how far
 * it has got. The live offer's picture and name take precedence, and the copies stored with the
 * progress stand in when the offer is missing. The wording of the status lines comes from
 * describeOfferProgress, so no rules about amounts live here.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import type { Offer, OfferProgress } from '@/types/earn';
import { OfferPicture } from './OfferPicture';
import { offerRowStyles } from './offerRowStyles';
import { describeOfferProgress } from './offerRules';

interface Props {
  progress: OfferProgress;
  /** Missing if the offer is no longer available. */
  offer?: Offer;
  onPress: () => void;
}

export function ProgressRow({ progress, offer, onPress }: Props) {
  const { t } = useTranslation();
  // A stored link keeps the row usable without the offer. With neither, it is disabled, dimmed,
  // labelled as unavailable and loses its chevron.
  const isGone = !offer && !progress.link;
  return (
    <PressableElement disabled={isGone} onPress={onPress} style={[offerRowStyles.row, isGone && offerRowStyles.off]}>
      <OfferPicture image={offer?.image ?? progress.image} />
      <View style={offerRowStyles.words}>
        <StyledText size="label" numberOfLines={2}>
          {offer?.name ?? progress.offerName}
        </StyledText>
        <OfferProgressStatus progress={progress} />
        {isGone && <StyledText size="note">{t('offers.noLongerAvailable')}</StyledText>}
      </View>
      {!isGone && <Ionicons aria-hidden name="chevron-forward" size={20} color={palette.whiteAlpha[60]} />}
    </PressableElement>
  );
}

/**
 * Accepts partial progress: with no positive amount or percentage it shows the single "started"
 * line.
 */
export function OfferProgressStatus({ progress }: { progress: Partial<OfferProgress> }) {
  const { t } = useTranslation();
  // The icon name can serve as the key because describeOfferProgress adds each icon at most once
  // per call.
  return describeOfferProgress(progress, t).map(({ icon, color, text }) => (
    <View key={icon[1]} style={offerRowStyles.line}>
      <GlyphIcon glyph={icon} size={16} color={color} />
      <StyledText size="note" style={{ color }}>
        {text}
      </StyledText>
    </View>
  ));
}
