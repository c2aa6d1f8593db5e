/*
 * Shows the terms of one offer wall's partner in a sheet and lets the user accept them after
 * ticking a checkbox. What is specific to the partner comes from its entry in
 * `OFFER_WALL_PARTNERS`, picked by `wall`, while the general statements are the same for each
 * wall. Only the tick is kept here: accepting and closing are reported to the caller, which has to
 * clear `visible` for the sheet to go away.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PressableElement } from '@/components/kit/PressableElement';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { openLink } from '@/services/openLink';
import type { Glyph } from '@/types/glyph';
import { DisclaimerStatement } from './DisclaimerStatement';
import { OFFER_WALL_PARTNERS, type OfferWall } from './offerWallPartners';

interface Props {
  wall: OfferWall;
  visible: boolean;
  /**
   * Wired to the confirm button, which is disabled until the box is ticked.
   */
  onAccept: () => void;
  onClose: () => void;
}

/**
 * Mounting the content only while `visible` is true is what resets the tick: closing unmounts
 * `Disclaimer` and drops its state. Keeping it mounted and passing `visible` on to the modal would
 * leave an earlier tick in place.
 */
export const EarnDisclaimerModal = ({ visible, ...props }: Props) => visible && <Disclaimer {...props} />;

/** The checkbox is cleared each time the sheet opens. */
function Disclaimer({ wall, onAccept, onClose }: Omit<Props, 'visible'>) {
  const { t } = useTranslation();
  const [isTicked, setTicked] = useState(false);
  // `runBy`, `agree` and the policy labels are translation keys and go through `t`, whereas `name`
  // is shown as it is.
  const partner = OFFER_WALL_PARTNERS[wall];
  // The icon name, `icon[1]`, is also the React key of the row, so two statements must not share
  // an icon.
  const statements: [Glyph, string][] = [
    [['community', 'shield-account-outline'], t(partner.runBy)],
    [['community', 'check-decagram-outline'], t('earnDisclaimer.completionOnly')],
    [['community', 'alert-circle-outline'], t('earnDisclaimer.noWarranty')],
    [['community', 'diamond-stone'], t('earnDisclaimer.realValue')],
    [['community', 'heart-outline'], t('earnDisclaimer.f2p')],
  ];
  // `visible` is constant because this component exists only while the sheet is open. Opening a
  // policy link changes neither the tick nor the sheet.
  return (
    <ReusableModal
      visible
      autoHeight
      title={t('earnDisclaimer.title')}
      showConfirmButton
      confirmButtonText={t('earnDisclaimer.accept')}
      isConfirmDisabled={!isTicked}
      onConfirm={onAccept}
      onClose={onClose}
    >
      <View style={styles.body}>
        {statements.map(([icon, text]) => (
          <DisclaimerStatement key={icon[1]} icon={icon} color={palette.blue[100]} text={text} />
        ))}
        <StyledText size="note" style={styles.policies}>
          {t('earnDisclaimer.reviewPolicies', { partner: partner.name })}
        </StyledText>
        <View style={styles.links}>
          {partner.policies.map(({ label, url }) => (
            <PressableElement
              key={label}
              accessibilityRole="link"
              label={`${partner.name} ${t(label)}`}
              onPress={() => openLink(url)}
              style={styles.link}
            >
              <GlyphIcon glyph={['community', 'open-in-new']} size={16} color={palette.blue[100]} />
              <StyledText size="label" style={styles.linkText}>
                {t(label)}
              </StyledText>
            </PressableElement>
          ))}
        </View>
        <PressableElement
          accessibilityRole="checkbox"
          label={t(partner.agree)}
          accessibilityState={{ checked: isTicked }}
          onPress={() => setTicked(!isTicked)}
          style={styles.agreement}
        >
          <GlyphIcon
            glyph={['community', isTicked ? 'checkbox-marked' : 'checkbox-blank-outline']}
            size={24}
            color={palette.pink[250]}
          />
          <StyledText size="label" style={styles.agreementText}>
            {t(partner.agree)}
          </StyledText>
        </PressableElement>
      </View>
    </ReusableModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: 14, paddingHorizontal: 20, paddingTop: 4, paddingBottom: 8 },
  policies: { marginTop: 4, textAlign: 'center' },
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 20 },
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  linkText: { color: palette.blue[100] },
  agreement: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[6],
  },
  agreementText: { flex: 1 },
});
