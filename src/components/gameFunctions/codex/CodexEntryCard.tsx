/*
 * Renders one editable codex entry as a card with its title, category, description, flags,
 * optional text and attached characters. The card keeps no copy of the entry: edits go to the
 * parent through onChange as a function from the current row to the next, and the result comes
 * back as the row prop. Local state holds only passing matters, namely whether the choices of
 * content are open and whether the text was started here. Moving, duplicating and removing are
 * requests to the parent, which owns the list. The row is checked for problems on each render, and
 * a problem colours the border and adds a message at the foot.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { useScrollFormToView } from '@/components/kit/form/formScroller';
import { GlyphIcon } from '@/components/kit/Glyph';
import { IconButton } from '@/components/kit/IconButton';
import { CROP_POSITION_FOR_FACES } from '@/components/kit/look/facePosition';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { CODEX_LIMITS, type CodexRow, findCodexRowProblem, getCodexFlagChanges } from '@/helpers/story/codexRows';
import { getLocalisedField } from '@/helpers/text/localised';
import { askSelection } from '@/services/dialogs';
import { pick } from '@/services/pickerNavigation';
import { CODEX_CATEGORY_OPTIONS, codexCategoryLabel, getCodexCategoryIcon } from '@/services/storyline/codexView';
import type { Character } from '@/types/character';
import type { CodexCategory, CodexFlags } from '@/types/functions';

const SPACE_ABOVE_NEW_COPY_PX = 80;

interface Props {
  row: CodexRow;
  isFirst: boolean;
  isLast: boolean;
  /** The maximum number of entries is reached. */
  isFull: boolean;
  /** The entry was just duplicated, so it is scrolled into view. */
  isCopy: boolean;
  /**
   * Takes an updater instead of a finished row, so an edit that lands late, such as a character
   * picked on another screen, can be applied to the row as it is by then.
   */
  onChange: (change: (row: CodexRow) => CodexRow) => void;
  /**
   * -1 moves the entry up and 1 moves it down. The buttons are disabled on the first and last
   * card, so this card never asks for a move past either end.
   */
  onMove: (by: 1 | -1) => void;
  onDuplicate: () => void;
  onRemove: () => void;
}

export function CodexEntryCard({
  row,
  isFirst,
  isLast,
  isFull,
  isCopy,
  onChange,
  onMove,
  onDuplicate,
  onRemove,
}: Props) {
  const { t } = useTranslation();
  const { title, description, category, hasText, content, characters, writable } = row;
  // Empty entries have no effect, so the kinds of content are offered at once.
  const [isAdding, setAdding] = useState(!hasText && !characters.length);
  // Turns true when the author adds the text from this card, and feeds autoFocus so that the new
  // field takes the keyboard. An entry that already had its text when the card mounted leaves it
  // false, so opening a form with several entries takes no focus.
  const [isBegun, setBegun] = useState(false);
  const card = useRef<View>(null);
  const scrollTo = useScrollFormToView();
  // As an effect event this can read isCopy without being a dependency of the effect below.
  const show = useEffectEvent(() => isCopy && scrollTo(card.current, SPACE_ABOVE_NEW_COPY_PX));
  // Runs on mount, when the ref is already filled, so an isCopy that stays true causes no further
  // scrolling on later renders. The void matters because an effect may return nothing but a
  // cleanup function, while show returns false or the result of the scroll call.
  useEffect(() => void show(), []);
  const problem = findCodexRowProblem(row);
  // Added to the button labels so that a screen reader can tell the cards apart. A title of spaces
  // only counts as missing and falls back to the general word.
  const name = title.trim() || t('codex.title');
  // Merges the given fields over the row handed to the updater, not over the row prop that it
  // shadows. Capturing the prop here could bring back old values of the other fields when two
  // edits come close together.
  const set = (changes: Partial<CodexRow>) => onChange(row => ({ ...row, ...changes }));

  // Each option's title is a function that draws the icon with the label, so the dialog shows
  // categories the same way as the card does.
  async function chooseCategory() {
    const options = CODEX_CATEGORY_OPTIONS.map(key => ({ key, title: () => <Category category={key} size="text" /> }));
    const key = await askSelection({ title: t('codex.categoryTitle'), options, selectedKey: category });
    // A falsy answer leaves the category as it was. The cast holds because the keys offered come
    // from CODEX_CATEGORY_OPTIONS.
    if (key) set({ category: key as CodexCategory });
  }
  // Closes the choices first, then waits for the search screen. A result without an id ends here
  // with the row unchanged, and the choices stay closed.
  async function addCharacter() {
    setAdding(false);
    const character = await pick<Character>('/characters/search');
    if (!character?._id) return;
    const { _id, cover, estimatedPromptTokens: tokens } = character;
    // Only the few fields that the entry needs are kept. The id becomes a string because it is
    // compared with === and used as the React key. A missing name is stored as '?', and a missing
    // cover as null, for which the card draws a person icon instead of a picture.
    const added = {
      _characterId: String(_id),
      name: getLocalisedField(character, 'name') || '?',
      cover: cover?.url ?? null,
      tokens,
    };
    // The duplicate check sits inside the updater because the row may have changed while the
    // search was open. With characters a and b, picking b returns the very same row object, while
    // picking c gives a, b, c. Ids must stay unique, since they are the list keys and removal
    // filters by them.
    onChange(row =>
      row.characters.some(({ _characterId }) => _characterId === added._characterId)
        ? row
        : { ...row, characters: [...row.characters, added] },
    );
  }
  // Builds one checkbox. A press sends the key and the opposite of its present value to
  // getCodexFlagChanges and merges whatever comes back, so rules between flags belong in that
  // helper and not here. It is called as a plain function, because a component defined inside the
  // card would be a new type on each render and would remount.
  const flag = (key: keyof CodexFlags, disabled = false) => (
    <PressableElement
      accessibilityRole="checkbox"
      accessibilityState={{ checked: row[key], disabled }}
      disabled={disabled}
      onPress={() => set(getCodexFlagChanges(key, !row[key]))}
      style={[styles.flag, disabled && styles.off]}
    >
      <Ionicons
        aria-hidden
        name={row[key] ? 'checkbox' : 'square-outline'}
        size={20}
        color={row[key] ? palette.pink[250] : palette.whiteAlpha[60]}
      />
      <StyledText size="note">{t(`codex.${key}`)}</StyledText>
      {key === 'writable' && row.writable && (
        <StyledText size="small" style={styles.live}>
          {t('codex.inContext')}
        </StyledText>
      )}
    </PressableElement>
  );
  // Flags appear once there is a text or a character, and writable and readOut need a text as
  // well. Writable and characters exclude each other: with a character the writable box is
  // disabled, and with writable on, a note replaces the button for adding content. Removing the
  // text therefore clears hasText, content, writable and readOut in one change. If writable stayed
  // true, its checkbox would be gone while the note still blocked adding anything.
  return (
    <View ref={card} style={[styles.card, problem && styles.wrong]}>
      <EditInput
        value={title}
        onChangeText={title => set({ title })}
        inputProps={{
          maxLength: CODEX_LIMITS.title,
          placeholder: t('codex.titlePlaceholder'),
          accessibilityLabel: t('codex.titlePlaceholder'),
        }}
      />
      <View style={styles.tools}>
        <PressableElement
          label={`${t('codex.categoryTitle')}, ${codexCategoryLabel(t, category)}`}
          aria-haspopup="dialog"
          onPress={() => void chooseCategory()}
          style={styles.category}
        >
          <Category category={category} />
          <Ionicons aria-hidden name="chevron-down" size={14} color={palette.whiteAlpha[60]} />
        </PressableElement>
        <IconButton
          icon="chevron-up"
          disabled={isFirst}
          label={`${t('form.moveUp')}: ${name}`}
          onPress={() => onMove(-1)}
        />
        <IconButton
          icon="chevron-down"
          disabled={isLast}
          label={`${t('form.moveDown')}: ${name}`}
          onPress={() => onMove(1)}
        />
        <IconButton
          icon="copy-outline"
          disabled={isFull}
          label={`${t('codex.duplicate')}: ${name}`}
          onPress={onDuplicate}
        />
        <IconButton icon="close" label={`${t('form.remove')}: ${name}`} onPress={onRemove} />
      </View>
      <EditInput
        notice={row.hidden || row.unlockable ? undefined : t('storylineEdit.plotUserTooltip').trim()}
        value={description}
        onChangeText={description => set({ description })}
        minHeight={64}
        showTokenCount
        maxTokens={CODEX_LIMITS.descriptionTokens}
        inputProps={{
          multiline: true,
          maxLength: CODEX_LIMITS.description,
          placeholder: t('codex.descPlaceholder'),
          accessibilityLabel: `${name}: ${t('codex.descPlaceholder')}`,
        }}
      />
      {(hasText || characters.length > 0) && (
        <View style={styles.flags}>
          {hasText && flag('writable', row.readOnce || characters.length > 0)}
          {hasText && flag('readOut', row.hidden)}
          {flag('readOnce')}
          {flag('unlockable')}
          {flag('hidden')}
          {flag('spoiler', row.hidden)}
          {row.hidden && <StyledText size="small">{t('codex.hiddenHint')}</StyledText>}
        </View>
      )}
      {hasText && (
        <View style={styles.asset}>
          <View style={styles.head}>
            <StyledText size="label" style={styles.grow}>
              {t('codex.assetText')}
            </StyledText>
            <IconButton
              icon="trash-outline"
              label={`${t('form.remove')}: ${t('codex.assetText')}`}
              onPress={() => set({ hasText: false, content: '', writable: false, readOut: false })}
            />
          </View>
          <EditInput
            value={content}
            onChangeText={content => set({ content })}
            minHeight={140}
            showTokenCount
            maxTokens={CODEX_LIMITS.contentTokens}
            inputProps={{
              multiline: true,
              maxLength: CODEX_LIMITS.content,
              autoFocus: isBegun,
              placeholder: t(writable ? 'codex.contentPlaceholderWritable' : 'codex.contentPlaceholder'),
              accessibilityLabel: `${name}: ${t('codex.assetText')}`,
            }}
          />
        </View>
      )}
      {characters.map(one => (
        <View key={one._characterId} style={[styles.asset, styles.head]}>
          {one.cover ? (
            <Picture
              source={one.cover}
              contentFit="cover"
              contentPosition={CROP_POSITION_FOR_FACES}
              style={styles.face}
            />
          ) : (
            <Ionicons aria-hidden name="person-circle-outline" size={36} color={palette.blue[100]} />
          )}
          <View style={styles.grow}>
            <StyledText size="label">{one.name || '…'}</StyledText>
            <StyledText size="small">{`${t('codex.assetCharacter')} · ${t('codex.charAssetHint')}`}</StyledText>
          </View>
          <IconButton
            icon="trash-outline"
            label={`${t('form.remove')}: ${one.name || '…'}`}
            onPress={() =>
              onChange(row => ({
                ...row,
                characters: row.characters.filter(({ _characterId }) => _characterId !== one._characterId),
              }))
            }
          />
        </View>
      ))}
      {writable ? (
        <StyledText size="small">{t('codex.writableNoAssets')}</StyledText>
      ) : isAdding ? (
        <View style={styles.choices}>
          <ContentKindButton
            label={t('codex.assetText')}
            icon="create-outline"
            note={hasText ? '1/1' : undefined}
            onPress={() => {
              // Starting with empty content loses nothing, because this button is disabled by its
              // '1/1' note as soon as the entry has a text.
              set({ hasText: true, content: '' });
              // Set in the same handler as hasText, since autoFocus takes effect when the field
              // mounts and would come too late afterwards.
              setBegun(true);
              // The dashed button then returns, from which the choices can be opened again to add
              // characters.
              setAdding(false);
            }}
          />
          <ContentKindButton
            label={t('codex.assetCharacter')}
            icon="person-add-outline"
            note={
              characters.length >= CODEX_LIMITS.characters
                ? `${CODEX_LIMITS.characters}/${CODEX_LIMITS.characters}`
                : undefined
            }
            onPress={() => void addCharacter()}
          />
          {(['assetBackground', 'assetIllustration', 'assetMusic'] as const).map(key => (
            <ContentKindButton key={key} label={t(`codex.${key}`)} note={t('codex.assetSoon')} />
          ))}
          <IconButton icon="close" label={t('common.close')} onPress={() => setAdding(false)} />
        </View>
      ) : (
        <PressableElement onPress={() => setAdding(true)} style={styles.add}>
          <Ionicons aria-hidden name="add" size={18} color={palette.blue[100]} />
          <StyledText size="note">{t('codex.addAsset')}</StyledText>
        </PressableElement>
      )}
      {problem && (
        <StyledText size="note" role="alert" style={styles.problem}>
          {t(`codex.${problem.key}`, { max: 'max' in problem ? problem.max : 0 })}
        </StyledText>
      )}
    </View>
  );
}

/**
 * Shared by the card's category button, in the smaller note size, and the options of the selection
 * dialog, in text size. It fetches its own translations, so callers pass just the category.
 */
function Category({ category, size = 'note' }: { category: CodexCategory; size?: 'note' | 'text' }) {
  const { t } = useTranslation();
  return (
    <View style={styles.kindOfEntry}>
      <GlyphIcon glyph={getCodexCategoryIcon(category)} size={15} color={palette.white} />
      <StyledText size={size}>{codexCategoryLabel(t, category)}</StyledText>
    </View>
  );
}

interface KindProps {
  label: string;
  icon?: keyof typeof Ionicons.glyphMap;
  /**
   * Says why the kind can't be chosen now, for instance that its limit is reached. Its presence
   * alone disables the button, so leave it undefined for a kind that can be pressed.
   */
  note?: string;
  /**
   * Optional because the kinds that always carry a note can't be pressed.
   */
  onPress?: () => void;
}

/**
 * With the note '1/1' the button reads "label · 1/1", is faded and drops its icon. Without a note
 * it shows the icon and the label and grows to fill the row.
 */
const ContentKindButton = ({ label, icon, note, onPress }: KindProps) => (
  <PressableElement
    disabled={note !== undefined}
    onPress={onPress}
    style={[styles.kind, note ? styles.off : styles.open]}
  >
    {icon && !note && <Ionicons aria-hidden name={icon} size={18} color={palette.blue[100]} />}
    <StyledText size={note ? 'note' : 'label'}>{note ? `${label} · ${note}` : label}</StyledText>
  </PressableElement>
);

/**
 * Order matters where styles are combined in an array, since the later one wins: wrong replaces
 * the border colour of card, and open raises the minimum height of kind from 40 to 48. The
 * automatic right margin of category pushes the icon buttons to the far end of the row.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 14,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[4],
  },
  wrong: { borderColor: palette.red[275] },
  problem: { color: palette.red[275] },
  tools: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap' },
  category: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginRight: 'auto',
    paddingHorizontal: 12,
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[8],
  },
  kindOfEntry: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  flags: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  flag: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 8 },
  live: { color: palette.pink[250] },
  off: { opacity: 0.4 },
  asset: { gap: 8, padding: 12, borderRadius: 12, backgroundColor: palette.blackAlpha[20] },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  grow: { flex: 1 },
  face: { width: 36, height: 36, borderRadius: 99 },
  choices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  kind: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
  },
  open: {
    minHeight: 48,
    flexGrow: 1,
    justifyContent: 'center',
    borderColor: palette.blue[100],
    backgroundColor: palette.blueAlpha[20],
  },
  add: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: palette.whiteAlpha[20],
  },
});
