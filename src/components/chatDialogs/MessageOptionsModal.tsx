/*
 * A sheet that offers suggested replies for the player and hands the chosen one back to whoever
 * opened it. The suggestions, their cost and the loading of more come from a hook that is given
 * the chat's id from the request. Until the first list is there a spinner is shown, and a failure
 * closes the sheet through the same onClose that receives a choice, only without a text.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useOpenModalRequest } from '@/components/kit/modal/useOpenModalRequest';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { Spinner } from '@/components/kit/Spinner';
import { STORY_COLUMN_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import type { ModalRequest } from '@/types/requests';
import { useSuggestedPlayerMessages } from './useSuggestedPlayerMessages';

export function MessageOptionsModal() {
  const modal = useOpenModalRequest('message-options');
  // The sheet itself stays rendered and is switched by its visible flag, while the content exists
  // only with a request. The hook inside therefore does not run while the dialog is closed.
  return (
    <ReusableModal
      visible={modal !== null}
      title={modal?.header?.title}
      initialHeightPercent={0.8}
      onClose={() => modal?.onClose?.()}
    >
      {modal && <MessageOptions modal={modal} />}
    </ReusableModal>
  );
}

function MessageOptions({ modal: { data, onClose } }: { modal: ModalRequest }) {
  const { t } = useTranslation();
  const { chatId } = (data ?? {}) as { chatId?: string };
  // The opener can tell a failure or a dismissal from a choice, because only a choice passes an
  // argument to onClose.
  const { options, cost, isLoadingMore, loadMore } = useSuggestedPlayerMessages({ chatId, onFail: () => onClose?.() });
  // Missing options mean that the first list is still on its way. An empty list passes this check
  // and gets its own text below.
  if (!options) {
    return (
      <View role="status" style={styles.middle}>
        <Spinner size="large" color={palette.pink[250]} />
        <Text style={styles.hint}>{t('chatInput.generatingDestiny')}</Text>
      </View>
    );
  }
  // The cost is compared with null so that a cost of 0 is still shown. A card passes on its
  // content, not its label. The button for more appears only under a list that has entries, and
  // its busy state leaves the present cards in place and usable.
  return (
    <ScrollView tabIndex={0} contentContainerStyle={styles.list}>
      {cost !== null && <Text style={styles.cost}>{t('chatInput.manaCost', { cost })}</Text>}
      {options.length === 0 && <Text style={[styles.hint, styles.nothing]}>{t('chatInput.noOptionsAvailable')}</Text>}
      {options.map(({ label, content }, i) => (
        <PressableElement key={i} onPress={() => onClose?.(content)} style={styles.card}>
          <Text style={styles.label}>{label}</Text>
          <CustomMarkdown fontSize={15}>{content}</CustomMarkdown>
        </PressableElement>
      ))}
      {options.length > 0 && (
        <PillButton
          quiet
          busy={isLoadingMore}
          icon={<Ionicons name="add" size={20} color={palette.white} />}
          label={t('chatInput.moreOptions')}
          onPress={loadMore}
        />
      )}
    </ScrollView>
  );
}

/**
 * The list is capped at the width of the story column and centred, so the cards don't stretch
 * across a wide sheet.
 */
const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  hint: { ...TEXT_SIZES[15], color: palette.whiteAlpha[80], textAlign: 'center' },
  nothing: { paddingVertical: 48 },
  list: {
    gap: 12,
    width: '100%',
    maxWidth: STORY_COLUMN_WIDTH,
    alignSelf: 'center',
    padding: 16,
    paddingTop: 4,
    paddingBottom: 24,
  },
  cost: { ...TEXT_STYLES.note, textAlign: 'center' },
  card: {
    paddingTop: 14,
    paddingHorizontal: 16,
    paddingBottom: 4,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  label: { ...TEXT_SIZES[15], color: palette.pink[250], fontWeight: 'bold' },
});
