/*
 * Joins the branches of one chat into a tab with search, sorting, a way to the recycle bin and a
 * paged list. `useBranches` owns the query and the rows, `useBranchActions` works on these rows,
 * and this component connects both to the rows and modals. Pressing a row opens its branch; the
 * options go through a selection dialog, from which renaming leads on to a modal of its own.
 */
import filterIcon from '@assets/filterIcon.png';
import Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SearchField } from '@/components/kit/form/SearchField';
import { PagedList } from '@/components/kit/lists/PagedList';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { Skeleton } from '@/components/kit/Skeleton';
import { SKELETON_DATA } from '@/constants/lists';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { BranchListCallbacks } from '@/services/chat/branchActions';
import { askSelection } from '@/services/dialogs';
import type { ChatHistory } from '@/types/chat';
import { BranchRow } from './BranchRow';
import { BranchSortSheet } from './BranchSortSheet';
import { RenameHistoryModal } from './RenameHistoryModal';
import { useBranchActions } from './useBranchActions';
import { useBranches } from './useBranches';

export function ChatHistories(props: BranchListCallbacks) {
  const { t } = useTranslation();
  const { _id: chatId, _chatHistoryId: currentId, storylineSnapshot } = props.chatInfo;
  // Must come before `useBranchActions`, which takes its list, `change` and `refresh`.
  const branches = useBranches(props.chatInfo);
  const { list, text, binned } = branches;
  const actions = useBranchActions(props, branches);
  const [isSorting, setSorting] = useState(false);
  // The branch being renamed, or null. The modal is mounted only while this is set, so its field
  // starts from the name of the chosen branch each time.
  const [renamed, setRenamed] = useState<ChatHistory | null>(null);

  // Asks what to do with a branch and carries it out. An answer that matches none of the keys
  // changes nothing.
  async function choose(branch: ChatHistory) {
    const label = (key: string) => t(`chatSettings.history.${key}`);
    // Copying to the current branch is not offered on the current branch itself, where source and
    // target would be the same. A branch without a name gets the general options title.
    const key = await askSelection({
      title: actions.nameOf(branch) || label('moreOptions'),
      options: [
        { key: 'rename', title: label('rename') },
        ...(branch._id === currentId ? [] : [{ key: 'copy', title: label('copySettingsToCurrent') }]),
        { key: 'archive', title: label('archive') },
        { key: 'delete', title: t('common.delete'), destructive: true },
      ],
    });
    // Renaming needs more input, so it just opens the modal; the other three start their action at
    // once.
    if (key === 'rename') setRenamed(branch);
    if (key === 'copy') await actions.copySettings(branch);
    if (key === 'archive') await actions.archive(branch);
    if (key === 'delete') await actions.remove(branch);
  }

  // The bin row stays hidden while the count is 0, which is also its value before the count has
  // loaded. The list gets the `refresh` of `useBranches` in place of its own, so that refreshing
  // it counts the bin again too. `extraData` makes the rows render again when another branch
  // becomes current, as the items alone may not show that. With text in the search field, an empty
  // list speaks of no matches rather than of no history.
  return (
    <View style={styles.tab}>
      <View style={styles.head}>
        <SearchField label={t('common.search')} onChangeText={branches.setText} style={styles.search} />
        <PressableElement
          label={t('chatSettings.history.sortAndFilter')}
          onPress={() => setSorting(true)}
          style={styles.filter}
        >
          <Picture source={filterIcon} style={styles.icon} />
        </PressableElement>
      </View>
      {binned > 0 && (
        <PressableElement
          onPress={() => router.push({ pathname: '/chats/[_chatId]/trash', params: { _chatId: chatId } })}
          style={styles.bin}
        >
          <Ionicons aria-hidden name="trash-outline" size={18} color={palette.blue[100]} />
          <Text style={styles.binText}>{`${t('recycleBin.title')} (${binned})`}</Text>
          <Ionicons aria-hidden name="chevron-forward" size={18} color={palette.whiteAlpha[60]} />
        </PressableElement>
      )}
      <PagedList
        list={{ ...list, refresh: branches.refresh }}
        extraData={currentId}
        renderItem={({ item }) => (
          <BranchRow
            branch={item}
            storyTitle={storylineSnapshot?.title}
            isCurrent={item._id === currentId}
            onPress={() => actions.open(item)}
            onOptions={() => choose(item)}
            onRestore={() => actions.restore(item)}
            onDelete={() => actions.remove(item)}
          />
        )}
        ItemSeparatorComponent={Gap}
        waiting={
          <View style={styles.waiting}>
            {SKELETON_DATA.map(({ _id }) => (
              <Skeleton key={_id} width="100%" height={110} borderRadius={16} />
            ))}
          </View>
        }
        empty={t(`chatSettings.history.${text ? 'noMatchingStories' : 'noChatHistory'}`)}
        contentContainerStyle={styles.list}
      />
      {isSorting && (
        <BranchSortSheet
          query={branches.query}
          onClose={() => setSorting(false)}
          onApply={query => {
            // The query is part of the key of the list, so setting it asks for other rows. The
            // sheet is closed here because it does not close itself on confirmation.
            branches.setQuery(query);
            setSorting(false);
          }}
        />
      )}
      {renamed && (
        <RenameHistoryModal
          history={renamed}
          onClose={() => setRenamed(null)}
          onSave={name => actions.rename(renamed, name)}
        />
      )}
    </View>
  );
}

/**
 * Defined outside the component to keep its identity: one created during render would be a new
 * type each time, and React would mount all separators anew.
 */
const Gap = () => <View style={styles.gap} />;

/**
 * `flexGrow` lets the content fill the height of the list even when there are few rows or none.
 */
const styles = StyleSheet.create({
  tab: { flex: 1 },
  head: { flexDirection: 'row', gap: 10, padding: 12 },
  search: { flex: 1 },
  filter: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.pink[250],
  },
  icon: { width: 20, height: 20 },
  bin: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 6, paddingHorizontal: 18 },
  binText: { ...TEXT_SIZES[15], flex: 1, color: palette.white },
  list: { flexGrow: 1, paddingHorizontal: 12, paddingBottom: 40 },
  gap: { height: 10 },
  waiting: { gap: 10 },
});
