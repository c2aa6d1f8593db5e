/*
 * A sheet that shows a written recap of the chat and lets the user have it written again. The hook
 * supplies the text, its cost, an error and the function that writes, and this code only decides
 * which of them are visible. The request carries nothing that is used here except that it exists,
 * so closing goes straight to the shared closeModal.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ActionPill } from '@/components/kit/ActionPill';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { useOpenModalRequest } from '@/components/kit/modal/useOpenModalRequest';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { closeModal } from '@/services/dialogs';
import { pinkSheetStyleProps } from './pinkSheetStyleProps';
import { useChatRecap } from './useChatRecap';

export function RecapModal() {
  const { t } = useTranslation();
  // Only the presence of the request matters, so it is reduced to a boolean.
  const isOpen = useOpenModalRequest('chat-recap') !== null;
  return (
    <ReusableModal {...pinkSheetStyleProps} visible={isOpen} title={t('chatCommands.recap.title')} onClose={closeModal}>
      <Recap />
    </ReusableModal>
  );
}

function Recap() {
  const { t } = useTranslation();
  const { isWriting, recap, cost, error, write } = useChatRecap();
  // Writing hides everything else, including an older recap and its error. Afterwards an error
  // takes precedence over a recap: if both are set, only the error is shown. The foot depends on
  // neither, so the button remains as a way to try again after a failure. If there is no cost yet,
  // the button stands alone.
  return (
    <View style={styles.body}>
      {isWriting && (
        <View role="status" style={styles.writing}>
          <Spinner size="large" color={palette.pink[250]} />
          <Text style={styles.hint}>{t('chatCommands.recap.loading')}</Text>
        </View>
      )}
      {!isWriting && error !== null && (
        <Text role="alert" style={styles.error}>
          {error}
        </Text>
      )}
      {!isWriting && error === null && recap !== null && (
        <View style={styles.recap}>
          <CustomMarkdown fontSize={15}>{recap}</CustomMarkdown>
        </View>
      )}
      {!isWriting && (
        <View style={styles.foot}>
          {cost && (
            <View style={styles.cost}>
              <CreditCoins coins={cost.coins} size={18} />
              <Text style={styles.amount}>{cost.credits}</Text>
            </View>
          )}
          <ActionPill
            label={t('chatCommands.recap.regenerate')}
            icon={['ion', 'refresh']}
            onPress={write}
            style={styles.again}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The automatic left margin keeps the button at the right edge even when no cost stands before it.
 * Tabular digits have equal widths, so the amount doesn't shift sideways when it changes.
 */
const styles = StyleSheet.create({
  body: { gap: 14, padding: 16, paddingTop: 4 },
  writing: { alignItems: 'center', gap: 14, paddingVertical: 48 },
  hint: { ...TEXT_SIZES[15], color: palette.whiteAlpha[80] },
  error: { ...TEXT_SIZES[15], paddingVertical: 32, color: palette.red[175], textAlign: 'center' },
  recap: {
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[4],
  },
  foot: { flexDirection: 'row', alignItems: 'center' },
  cost: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  amount: { ...TEXT_SIZES[14], color: palette.whiteAlpha[90], fontVariant: ['tabular-nums'] },
  again: { marginLeft: 'auto' },
});
