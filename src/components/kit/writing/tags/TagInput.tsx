/*
 * Shows the chosen tags as removable chips beside a text field that searches the server for more.
 * Typed text becomes a search term, the results are listed without the tags already chosen, and a
 * press or the Enter key adds one. The parent owns the list of tags: each edit is sent to it as a
 * function of the current list, both from here and from the picker with all tags. The exported
 * helper that adds tags also enforces the limit and prevents duplicates.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { webStyle } from '@/helpers/look/webStyle';
import { api } from '@/helpers/net/api';
import { getTagLabel } from '@/helpers/text/tagGroups';
import type { Page, Tag } from '@/types/common';
import { FilterChip } from '../../FilterChip';
import { useSearchText } from '../../form/useSearchText';
import { IconButton } from '../../IconButton';
import { PressableElement } from '../../PressableElement';
import { StyledText } from '../../StyledText';
import { useServerRecord } from '../../useServerRecord';
import { TagPicker } from './TagPicker';

/**
 * At this number the field is disabled and the search stops; tags can still be removed.
 */
const MAX_TAGS = 30;

interface Props {
  label: string;
  tags?: readonly Tag[];
  /** Gets a function that changes the current tags, so that two quick presses don't overwrite each other. */
  onChange: (change: (tags: readonly Tag[]) => Tag[]) => void;
  placeholder: string;
  /**
   * Called by the wand button. The parent provides the suggestions and can add them with
   * `addTagsUpToLimit`.
   */
  onSuggest: () => void;
}

/**
 * Appends the tags whose id is neither in the list nor earlier in `more`, then cuts the result to
 * the limit. With 29 tags and two new ones, only the first is added. A list that is already
 * longer, say 32, keeps its 32 tags and gains none, because the cut never goes below the current
 * length.
 */
export const addTagsUpToLimit = (tags: readonly Tag[], more: readonly Tag[]) =>
  [...tags, ...more.filter(({ _id }, i) => ![...tags, ...more.slice(0, i)].some(tag => tag._id === _id))].slice(
    0,
    Math.max(MAX_TAGS, tags.length),
  );

/**
 * Removes the tag if its id is in the list, otherwise adds it. In a full list, a tag that isn't
 * chosen yet therefore leaves the selection as it is.
 */
const toggled = (tags: readonly Tag[], tag: Tag) =>
  tags.some(({ _id }) => _id === tag._id) ? tags.filter(({ _id }) => _id !== tag._id) : addTagsUpToLimit(tags, [tag]);

export function TagInput({ label, tags = [], onChange, placeholder, onSuggest }: Props) {
  const { t } = useTranslation();
  const field = useRef<TextInput>(null);
  const [isPicking, setPicking] = useState(false);
  const [isFocused, setFocused] = useState(false);
  // `text` is what the field shows and `term` is what the server is asked for. `isTyping` tells
  // that the results may not belong to the text yet.
  const { text, setText, term, isTyping } = useSearchText({ pause: 200, pauseWhenEmpty: 0 });
  const isFull = tags.length >= MAX_TAGS;
  // An empty term or a full list sends no request. As the term is the key, each term has its own
  // result.
  const { value, error } = useServerRecord({
    key: term,
    enabled: term !== '' && !isFull,
    load: async signal => {
      const params = { searchTerm: term, page: 1, pageSize: 10 };
      // Only the first page is requested, so at most ten suggestions are asked for, and the chosen
      // ones are still removed from them.
      return (await api.get<Page<Tag>>('search/tag', { params, signal })).data.data;
    },
  });
  useEffect(() => {
    // A failed search is only logged; the field stays usable and shows no list for it.
    if (error) console.error('Error loading tags:', error);
  }, [error]);
  // Uses the live text, not the delayed term, so the suggestions vanish as soon as the field is
  // emptied.
  const isAsked = text.trim() !== '' && !isFull;
  // The notice about missing results checks `value` instead of this list. If the server finds only
  // tags that are already chosen, neither the list nor the notice appears.
  const found = isAsked ? (value ?? []).filter(({ _id }) => !tags.some(tag => tag._id === _id)) : [];

  /** The Enter key adds the tag with the typed name, or the first result once the search has finished. */
  function addWritten() {
    const written = text.trim().toLowerCase();
    // An exact name wins over the order of the results: for `myst`, a tag Myst is taken even if
    // Mystery comes first. Without an exact name, the first result is used only when typing has
    // settled, since it could otherwise belong to an earlier text.
    const tag = found.find(tag => getTagLabel(tag).toLowerCase() === written) ?? (isTyping ? undefined : found[0]);
    if (tag) add(tag);
  }

  function add(tag: Tag) {
    // The parameter hides the `tags` of this render on purpose: the limit and the duplicate check
    // must use the list that is current when the parent applies the change.
    onChange(tags => addTagsUpToLimit(tags, [tag]));
    setText('');
    // Pressing a suggestion can take the focus away; returning it lets the user type the next tag
    // at once.
    field.current?.focus();
  }
  return (
    <View>
      <View style={[styles.box, isFocused && styles.focused]}>
        {tags.map(tag => (
          <FilterChip
            key={tag._id}
            text={getTagLabel(tag)}
            label={`${t('common.remove')} ${getTagLabel(tag)}`}
            onPress={() => onChange(tags => tags.filter(({ _id }) => _id !== tag._id))}
          />
        ))}
        <TextInput
          ref={field}
          value={text}
          onChangeText={setText}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          editable={!isFull}
          accessibilityLabel={label}
          placeholder={
            isFull ? t('tagInput.full', { max: MAX_TAGS }) : tags.length ? t('tagInput.searchTags') : placeholder
          }
          placeholderTextColor={palette.blueGray[300]}
          selectionColor={palette.pink[250]}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="search"
          blurOnSubmit={false}
          onSubmitEditing={addWritten}
          style={styles.input}
        />
        <View style={styles.buttons}>
          <IconButton icon="pricetags-outline" label={t('tagsModal.title')} onPress={() => setPicking(true)} />
          <IconButton icon="color-wand-outline" label={t('tagInput.suggest')} onPress={onSuggest} />
          {tags.length > 0 && (
            <IconButton
              icon="trash-outline"
              label={t('tagInput.clear')}
              onPress={() => {
                // Ignores the current list, so tags that were added since the last render are
                // removed too.
                onChange(() => []);
                setText('');
                field.current?.focus();
              }}
            />
          )}
        </View>
      </View>
      {found.length > 0 && (
        <ScrollView keyboardShouldPersistTaps="always" style={styles.found}>
          {found.map(tag => (
            <PressableElement key={tag._id} onPress={() => add(tag)} style={styles.row}>
              <Ionicons aria-hidden name="pricetag-outline" size={15} color={palette.blue[100]} />
              <StyledText size="label">{getTagLabel(tag)}</StyledText>
            </PressableElement>
          ))}
        </ScrollView>
      )}
      {isAsked && value?.length === 0 && (
        <StyledText size="note" role="status" style={styles.none}>
          {t('tagsModal.noResults')}
        </StyledText>
      )}
      {isPicking && (
        <TagPicker
          tags={tags}
          onToggle={tag => onChange(tags => toggled(tags, tag))}
          onClose={() => setPicking(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    padding: 10,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  focused: { borderColor: palette.blue[100] },
  input: {
    ...webStyle({ outline: 'none' }),
    flexGrow: 1,
    flexBasis: 130,
    minWidth: 0,
    height: 44,
    paddingHorizontal: 10,
    color: palette.white,
    fontFamily: 'Roboto-Regular',
    fontSize: TEXT_SIZES[16].fontSize,
  },
  buttons: { flexDirection: 'row', marginLeft: 'auto' },
  none: { marginTop: 8, paddingHorizontal: 10 },
  found: { maxHeight: 220, marginTop: 8, borderRadius: 16, backgroundColor: palette.navy[425] },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16 },
});
