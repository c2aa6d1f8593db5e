/*
 * Shows freshly issued recovery codes in two columns and offers to copy them or to confirm that
 * they are saved. The codes and the busy flag come from the shared setup state, and `codesSaved`
 * passes the confirmation back to it. While this view is mounted, leaving asks for confirmation.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useConfirmUnsavedLeave } from '@/components/kit/form/useConfirmUnsavedLeave';
import { DialogNotice } from '@/components/kit/modal/DialogNotice';
import { PillButton } from '@/components/kit/PillButton';
import { FONT_FAMILY_MONO } from '@/constants/chatText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { copyTextAndShowResult } from '@/services/copyTextAndShowResult';
import type { TwoFactorSetupControls } from './useTwoFactorSetup';

export function RecoveryCodesView({ state: { recoveryCodes, isBusy }, codesSaved }: TwoFactorSetupControls) {
  const { t } = useTranslation();
  // The state types the codes as nullable, so null becomes an empty list and both the grid and the
  // copy action still work.
  const codes = recoveryCodes ?? [];
  // The constant `true` keeps the question armed for the whole life of the view, because nothing
  // here records whether the codes were copied.
  useConfirmUnsavedLeave(true, { message: t('twoFactor.leaveCodes') });
  // One code per line, so two codes are copied as two lines of text.
  const copy = () => copyTextAndShowResult(codes.join('\n'), t('twoFactor.codesCopied'));
  return (
    <>
      <DialogNotice icon="key-outline" title={t('twoFactor.recoveryTitle')} text={t('twoFactor.recoverySubtitle')} />
      <View style={styles.codes}>
        {codes.map(code => (
          <Text key={code} selectable style={styles.code}>
            {code}
          </Text>
        ))}
      </View>
      <PillButton quiet label={t('twoFactor.copyCodes')} disabled={isBusy} onPress={copy} />
      <PillButton label={t('twoFactor.savedContinue')} disabled={isBusy} onPress={codesSaved} />
    </>
  );
}

const styles = StyleSheet.create({
  codes: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingVertical: 8,
    borderRadius: 16,
    backgroundColor: palette.blackAlpha[30],
  },
  code: {
    ...TEXT_SIZES[15],
    width: '50%',
    paddingVertical: 7,
    color: palette.white,
    fontFamily: FONT_FAMILY_MONO,
    textAlign: 'center',
  },
});
