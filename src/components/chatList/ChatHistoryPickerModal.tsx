/*
 * Lets the user search the branches of one chat and choose one in a modal. The outer component
 * decides whether the modal is open, and the inner one connects the branch hook to the search
 * field and the list. Typed text goes into the hook, which returns the branches along with the
 * loading and error state, and a press on a row goes back to it through choose. The hook also
 * receives the callbacks for closing the modal and for reporting moved branches.
 */
import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { SearchField } from '@/components/kit/form/SearchField';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { ListFooter } from '@/components/kit/lists/ListFooter';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { ArchiveStatus, ChatHistory, ChatInfo } from '@/types/chat';
import { BranchPickerRow } from './BranchPickerRow';
import { useBranchPicker } from './useBranchPicker';

interface Props {
  /**
   * Not enough by itself: the modal stays closed while chat is null.
   */
  visible: boolean;
  onClose: () => void;
  chat: ChatInfo | null;
  /** Called when a branch starts or finishes being archived or restored. */
  onMoved?: (historyId: string, archiveStatus: ArchiveStatus) => void;
}

/**
 * The inner component is mounted only while there is a chat, so the hook inside it can count on
 * one. Setting chat to null unmounts it and drops its local state.
 */
export function ChatHistoryPickerModal({ visible, onClose, chat, onMoved }: Props) {
  const { t } = useTranslation();
  return (
    <ReusableModal
      visible={visible && chat !== null}
      onClose={onClose}
      title={t('chat.pickerTitle')}
      initialHeightPercent={0.7}
      maxHeightPercent={0.9}
      modalGradientColors={['rgba(255,152,152,1)', 'rgba(246,176,232,1)']}
    >
      {chat && <Histories chat={chat} onClose={onClose} onMoved={onMoved} />}
    </ReusableModal>
  );
}

/**
 * Splitting this off keeps the branch hook from being called without a chat, since a hook can't be
 * skipped by a condition inside a component.
 */
function Histories({ chat, onClose, onMoved }: Omit<Props, 'visible' | 'chat'> & { chat: ChatInfo }) {
  const { t } = useTranslation();
  // The search field gets no value, so it keeps its own text and reports changes through setText.
  // The text returned here just selects the empty message: no matches for a search, or no history
  // at all.
  const { histories, text, setText, currentId, busyId, choose } = useBranchPicker(chat, { onClose, onMoved });
  // The spinner takes the list's place during the first load, so the empty message can't flash up
  // before there is an answer. Once busyId is set, every row is disabled, so a second branch can't
  // be pressed while one is being handled. Taps marked as handled get through with the keyboard
  // open, so a search result can be chosen with one press.
  return (
    <View style={styles.body}>
      <SearchField label={t('common.search')} onChangeText={setText} style={styles.search} inputStyle={styles.field} />
      {histories.loading === 'first' ? (
        <Spinner size="large" style={styles.waiting} />
      ) : (
        <FlatList
          data={histories.items as ChatHistory[]}
          keyExtractor={({ _id }) => _id}
          extraData={busyId}
          renderItem={({ item }) => (
            <BranchPickerRow
              history={item}
              storyTitle={chat.storylineSnapshot?.title}
              isCurrent={item._id === currentId}
              isBusy={item._id === busyId}
              disabled={busyId !== null}
              onPress={() => choose(item)}
            />
          )}
          ItemSeparatorComponent={Gap}
          ListEmptyComponent={
            histories.error ? (
              <LoadErrorMessage error={histories.error} retry={histories.retry} />
            ) : (
              <Text role="status" style={styles.empty}>
                {t(text ? 'chatSettings.history.noMatchingStories' : 'chatSettings.history.noChatHistory')}
              </Text>
            )
          }
          ListFooterComponent={<ListFooter list={histories} />}
          onEndReached={histories.loadMore}
          onEndReachedThreshold={0.3}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.list}
        />
      )}
    </View>
  );
}

/**
 * Defined outside the component so that its identity stays the same. An inline separator would be
 * a new component type on each render, and React would mount all the gaps again.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  body: { flex: 1, paddingHorizontal: 16, paddingTop: 12 },
  search: { marginBottom: 12 },
  field: {
    borderRadius: 12,
    borderColor: palette.softIndigoBlueAlpha[30],
    backgroundColor: 'rgba(31,20,61,0.5)',
  },
  waiting: { marginVertical: 40 },
  list: { paddingBottom: 24 },
  gap: { height: 10 },
  empty: {
    ...TEXT_SIZES[14],
    marginTop: 40,
    color: palette.blueGray[200],
    fontFamily: 'Roboto-Regular',
    textAlign: 'center',
  },
});
