/*
 * Warns the user about the risks of an offer wall and asks for a confirmation. The texts are
 * looked up under the name of the wall, so a new `OfferWall` value needs its own set of `risk`
 * translations. Visibility and both callbacks pass straight through to the modal.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import type { Glyph } from '@/types/glyph';
import { DisclaimerStatement } from './DisclaimerStatement';
import type { OfferWall } from './offerWallPartners';

interface Props {
  wall: OfferWall;
  visible: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

export function EarnRiskModal({ wall, ...props }: Props) {
  const { t } = useTranslation();
  // Only `offers` has the support statement, placed before the final one, so that wall shows four
  // rows and another shows three. Icon names are the React keys and have to differ.
  const statements: [Glyph, string][] = [
    [['community', 'eye-off-outline'], t(`${wall}.riskTracking`)],
    [['community', 'format-list-checks'], t(`${wall}.riskSteps`)],
    ...(wall === 'offers' ? ([[['community', 'lifebuoy'], t('offers.riskSupport')]] satisfies [Glyph, string][]) : []),
    [['community', 'alert-decagram-outline'], t(`${wall}.riskFinal`)],
  ];
  return (
    <ReusableModal
      {...props}
      autoHeight
      maxHeightPercent={0.95}
      title={t(`${wall}.riskTitle`)}
      showConfirmButton
      confirmButtonText={t(`${wall}.riskConfirm`)}
    >
      <View style={styles.body}>
        <StyledText size="label" style={styles.intro}>
          {t(`${wall}.riskIntro`)}
        </StyledText>
        {statements.map(([icon, text]) => (
          <DisclaimerStatement key={icon[1]} icon={icon} color={AMBER} text={text} />
        ))}
      </View>
    </ReusableModal>
  );
}

/**
 * May stand below the component because it is read only while rendering, after the module has
 * loaded.
 */
const AMBER = palette.orange[375];

const styles = StyleSheet.create({
  body: { gap: 14, paddingHorizontal: 20, paddingTop: 4, paddingBottom: 8 },
  intro: { color: AMBER, fontWeight: 'bold', textAlign: 'center' },
});
