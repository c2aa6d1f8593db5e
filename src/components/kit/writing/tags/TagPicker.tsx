/*
 * Shows all tags in a modal, sorted into groups, where each tag can be switched on or off. The
 * full list is loaded once and the search filters it on the device, so typing sends no further
 * requests. The selection belongs to the parent: a press only reports the tag, and the changed
 * `tags` come back as props to update the check marks.
 */
import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet, View } from 'react-native';
import { api } from '@/helpers/net/api';
import { getTagLabel, listTagTabs, searchTags } from '@/helpers/text/tagGroups';
import { capitaliseWord } from '@/helpers/text/words';
import type { Tag } from '@/types/common';
import { OptionButton } from '../../form/OptionButton';
import { SearchField } from '../../form/SearchField';
import { useSearchText } from '../../form/useSearchText';
import { LoadErrorMessage } from '../../LoadErrorMessage';
import { ReusableModal } from '../../ReusableModal';
import { Skeleton } from '../../Skeleton';
import { StyledText } from '../../StyledText';
import { useServerRecord } from '../../useServerRecord';

interface Props {
  tags: readonly Tag[];
  /**
   * Called for chosen and unchosen tags alike; the parent decides whether that means adding or
   * removing.
   */
  onToggle: (tag: Tag) => void;
  onClose: () => void;
}

export function TagPicker({ tags, onToggle, onClose }: Props) {
  const { t } = useTranslation();
  // Only the delayed `term` is needed here, because the search field isn't given a value to
  // display.
  const { setText, term } = useSearchText({ pauseWhenEmpty: 0 });
  // The key is constant, as the request doesn't depend on the search text.
  const { value, error, reload } = useServerRecord({
    key: 'tags',
    // A response without data becomes an empty list. The list below takes a missing `value` for
    // loading, so without this the placeholders would stay instead of the message that there are
    // no tags.
    load: async signal => (await api.get<Tag[]>('/tags/list', { signal })).data ?? [],
  });
  // Groups without a match are dropped, so no header stands above an empty group. When none is
  // left, the list is empty and shows its message: one text for a search without results, another
  // if there are no tags at all.
  const groups = listTagTabs(value ?? [], false).filter(group => searchTags(value ?? [], group, term).length);
  return (
    <ReusableModal visible title={t('tagsModal.title')} onClose={onClose} initialHeightPercent={0.85}>
      <SearchField label={t('tagsModal.searchPlaceholder')} onChangeText={setText} style={styles.search} />
      {error ? (
        <LoadErrorMessage error={error} retry={reload} />
      ) : (
        <FlatList
          data={groups}
          keyExtractor={group => group}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.list}
          ListEmptyComponent={
            value ? (
              <StyledText role="status" style={styles.none}>
                {t(term ? 'tagsModal.noResults' : 'explore.noTagsAvailable')}
              </StyledText>
            ) : (
              <View style={styles.chips}>
                {SKELETONS.map((width, i) => (
                  <Skeleton key={i} width={width} height={36} borderRadius={99} />
                ))}
              </View>
            )
          }
          renderItem={({ item: group }) => (
            <View style={styles.group}>
              <StyledText size="small" accessibilityRole="header" style={styles.title}>
                {t(`tagsModal.types.${group}`, capitaliseWord(group))}
              </StyledText>
              <View style={styles.chips}>
                {searchTags(value ?? [], group, term).map(tag => {
                  // Compares ids, because the chosen tags and the loaded ones can be different
                  // objects for the same tag.
                  const isChosen = tags.some(({ _id }) => _id === tag._id);
                  return (
                    <OptionButton
                      key={tag._id}
                      text={`#${getTagLabel(tag)}`}
                      accessibilityRole="checkbox"
                      accessibilityState={{ checked: isChosen }}
                      isChosen={isChosen}
                      onPress={() => onToggle(tag)}
                    />
                  );
                })}
              </View>
            </View>
          )}
        />
      )}
    </ReusableModal>
  );
}

/**
 * Widths of the placeholder chips, between 80 and 120. The remainder makes them look irregular,
 * starting with 80, 97, 114 and 90, yet they are the same on every render.
 */
const SKELETONS = Array.from({ length: 15 }, (_, i) => 80 + ((i * 17) % 41));

const styles = StyleSheet.create({
  search: { marginHorizontal: 16, marginVertical: 8 },
  list: { gap: 18, paddingHorizontal: 16, paddingVertical: 8 },
  group: { gap: 8 },
  title: { textTransform: 'uppercase' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  none: { marginTop: 32, textAlign: 'center' },
});
