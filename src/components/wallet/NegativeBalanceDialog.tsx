/*
 * Explains to the user that their balance is negative, with a picture, two translated texts
 * separated by a thin rule, and a button that opens the token help page. The dialog holds no
 * state: the caller decides through visible whether it shows and reacts to onClose.
 */
import pobbin from '@assets/buff-pobbin.jpg';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { HELP_TOKENS_URL } from '@/constants/links';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { openLink } from '@/services/openLink';

/**
 * The button only opens the help link and doesn't call onClose, so the dialog stays up until it is
 * dismissed.
 */
export function NegativeBalanceDialog({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <ReusableModal
      visible={visible}
      onClose={onClose}
      title={t('profile.negativeBalance.title')}
      autoHeight
      maxWidth={420}
    >
      <View style={styles.body}>
        <Picture source={pobbin} style={styles.pobbin} />
        <Text style={styles.payBack}>{t('profile.negativeBalance.payBack')}</Text>
        <View style={styles.rule} />
        <Text style={styles.text}>{t('profile.negativeBalance.explanation')}</Text>
        <PillButton label={t('common.learnMore')} onPress={() => openLink(HELP_TOKENS_URL)} style={styles.more} />
      </View>
    </ReusableModal>
  );
}

/**
 * The body centers its children, which would leave the rule without a width, hence its explicit
 * 100%. The picture keeps a fixed 180 by 320 frame.
 */
const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 14, padding: 20, paddingTop: 4 },
  pobbin: { width: 180, height: 320, borderRadius: 20 },
  payBack: {
    ...TEXT_SIZES[16],
    color: palette.white,
    fontFamily: 'Roboto-Bold',
    fontWeight: 'bold',
    textAlign: 'center',
  },
  rule: { width: '100%', height: 1, backgroundColor: palette.whiteAlpha[12] },
  text: { ...TEXT_STYLES.text, textAlign: 'center' },
  more: { minWidth: 180 },
});
