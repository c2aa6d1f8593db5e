/*
 * Shows a chat character's pictures as a strip with the selected one above it, and runs the
 * actions on that picture. The selection is stored as an id and looked up again in the character
 * at each render, so the picture shown follows the latest data. Most edits go through the shared
 * character state, which reports success as a boolean; wearing a picture calls its own service.
 * Drawing or editing an image happens on another screen, whose result is waited for, put into the
 * shared state and then selected. A loadout switch changes which pictures are listed and marks
 * added or edited ones as appearances.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { coverCardUrl } from '@/helpers/media/mediaUrls';
import {
  type CharacterPicture,
  findCharacterPicture,
  findNewCharacterPicture,
  listCharacterPictures,
} from '@/helpers/story/chatCharacter';
import { setToast } from '@/redux/appSlice';
import { useAppDispatch } from '@/redux/store';
import { setCharacterAppearance } from '@/services/chat/people/chatCharacters';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { pick } from '@/services/pickerNavigation';
import { runWithLoadingLayer } from '@/services/runWithLoadingLayer';
import type { ChangedCharacter, ChatCharacter } from '@/types/chat';
import { AddPictureDialog } from './AddPictureDialog';
import { SelectedCharacterPicture } from './SelectedCharacterPicture';
import type { ChatCharacterState } from './useChatCharacter';

interface Props {
  chatId: string;
  characterId: string;
  kind: string;
  who: ChatCharacterState;
  character: ChatCharacter;
}

export function ChatCharacterPictures({ chatId, characterId, kind, who, character }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [isLoadout, setLoadout] = useState(false);
  const [isAdding, setAdding] = useState(false);
  // Null means that the user has made no choice; findCharacterPicture then decides what is shown.
  const [selectedId, select] = useState<string | null>(null);
  const activeId = who.sheet.activeAppearance?._mediaId;
  // Locked is a number, not a list: a value of 3 adds three "???" tiles after the pictures, and
  // pressing one shows a hint instead of selecting anything.
  const { pictures, locked, currentId, hasOutfits } = listCharacterPictures(character, { isLoadout, activeId });
  // Looked up in the whole character and not in the listed pictures, so switching the loadout mode
  // does not by itself change the selection.
  const picture = findCharacterPicture(character, selectedId);
  // An empty id becomes undefined too, so one check is enough for the actions below. It is also
  // the key of the selected picture's component, which therefore starts with fresh state when
  // another picture is chosen.
  const id = picture?._id || undefined;

  // Shared path for the edits that should end the current selection: removing, setting the cover
  // and adding. On failure the selection stays and no success message appears.
  async function change(wish: Parameters<ChatCharacterState['change']>[0], done: string) {
    const isDone = await who.change(wish);
    if (isDone) {
      select(null);
      showMessage(t(done));
    }
    // Passed on so that a caller such as the add dialog can tell whether the change worked.
    return isDone;
  }
  // Without an id the confirmation is not even shown. Deleting goes through change, which clears
  // the selection so that it does not keep pointing at the removed picture.
  async function remove() {
    if (id && (await askConfirmation({ message: t('editCharacter.removeMediaConfirm') })))
      await change({ _deleteMediaId: id }, 'storyMedia.deleteSuccess');
  }
  // Works on the chat's current appearance through a service of its own, under a loading layer.
  // The selection stays, so the picture just put on remains in view.
  async function putOn() {
    if (id && (await runWithLoadingLayer(() => setCharacterAppearance(chatId, characterId, id))))
      showMessage(t('editCharacter.currentSet'));
  }
  // Opens the image screen and waits for what it hands back. The params are strings because they
  // travel in the route, which is why flags are sent as the text "true".
  async function draw(params: Record<string, string>) {
    // Kept from before the wait, as the state to compare with when looking for the new picture.
    const before = character;
    const made = await pick<ChangedCharacter>({
      pathname: '/chats/[_chatId]/edit-image',
      params: { _chatId: chatId, _characterId: characterId, ...params },
    });
    // Nothing was handed back, for instance because no picture was made, so the state and
    // selection stay as they are.
    if (!made?.character) return;
    // The new character goes into the shared state together with the selection, so that the id
    // chosen next can be found in it.
    who.take(made.character);
    const drawn = findNewCharacterPicture(before, made.character);
    // If no new picture is found, the selection is cleared and the loadout mode is left alone.
    select(drawn?._id ?? null);
    // A picture made from an appearance is an appearance too, so the list of appearances is shown.
    if (drawn) setLoadout(drawn.compositionType === 'appearance');
  }
  // Passes the URL and composition type along with the id, so the image screen has something to
  // work with before it has loaded the character itself. Loadout mode adds the flag that makes the
  // edit an appearance.
  const edit = () =>
    id &&
    draw({
      _mediaId: id,
      url: picture?.url ?? '',
      compositionType: picture?.compositionType ?? '',
      ...(isLoadout && { appearanceMode: 'true' }),
    });
  // Spreading false adds nothing, so outside loadout mode the composition type is absent from the
  // request instead of being sent as undefined.
  const add = (ids: string[]) =>
    change(
      { _addMediaIds: ids, ...(isLoadout && { _addMediaCompositionType: 'appearance' as const }) },
      'editCharacter.imagesAdded',
    );
  // The wear action needs outfits to choose from and a picture that is not already the current
  // one. Otherwise the callback is undefined.
  const isWearable = hasOutfits && id !== undefined && id !== currentId;
  return (
    <View>
      <SelectedCharacterPicture
        key={id}
        picture={picture}
        character={character}
        kind={kind}
        isCover={id !== undefined && id === character.cover?._id}
        onCover={() => id && change({ _coverId: id }, 'editCharacter.coverUpdated')}
        onWear={isWearable ? putOn : undefined}
        onRemove={remove}
        onEdit={edit}
        onDraw={() => draw({ generate: 'true' })}
        onDescribe={async description => {
          // Calls who.change directly and not the local change, because that one would clear the
          // selection and move the user away from the picture just described.
          const isSaved = id !== undefined && (await who.change({ mediaDescription: { _mediaId: id, description } }));
          if (isSaved) showMessage(t('editCharacter.saved'));
          // False also when there is no id, so the caller is not told that the description was
          // saved.
          return isSaved;
        }}
      />
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          {t('editCharacter.gallery')}
        </Text>
        {locked > 0 && (
          <View style={styles.pill}>
            <Ionicons aria-hidden name="lock-closed" size={12} color={palette.goldenrod} />
            <Text style={styles.pillText}>{t('editCharacter.lockedCount', { count: locked })}</Text>
          </View>
        )}
        <PressableElement
          accessibilityRole="switch"
          accessibilityState={{ checked: isLoadout }}
          label={t('editCharacter.loadoutMode')}
          onPress={() => setLoadout(!isLoadout)}
          style={[styles.toggle, isLoadout && styles.isOn]}
        >
          <Ionicons aria-hidden name={isLoadout ? 'checkmark' : 'shirt-outline'} size={16} color={palette.white} />
          <Text style={styles.toggleText}>{t('editCharacter.loadoutMode')}</Text>
        </PressableElement>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        <PressableElement
          label={t('editCharacter.addImage').replace('\n', ' ')}
          onPress={() => setAdding(true)}
          style={[styles.tile, styles.add]}
        >
          <Ionicons aria-hidden name="add" size={22} color={palette.blue[100]} />
          <Text style={styles.addText}>{t('editCharacter.addImage')}</Text>
        </PressableElement>
        {pictures.map(one => (
          <Tile
            key={one._id || 'cover'}
            picture={one}
            isChosen={one._id === picture?._id}
            onPress={() => select(one._id)}
          />
        ))}
        {Array.from({ length: locked }, (_, i) => (
          <PressableElement
            key={i}
            label="???"
            onPress={() => dispatch(setToast({ message: t('editCharacter.lockedImageHint') }))}
            style={[styles.tile, styles.locked]}
          >
            <Ionicons aria-hidden name="lock-closed" size={17} color={palette.goldenrod} />
            <Text style={styles.pillText}>???</Text>
          </PressableElement>
        ))}
      </ScrollView>
      {isLoadout && (
        <View style={styles.banner}>
          <Ionicons aria-hidden name="information-circle-outline" size={18} color={palette.blue[100]} />
          <Text style={styles.bannerText}>{t('editCharacter.loadoutHint')}</Text>
        </View>
      )}
      {isAdding && <AddPictureDialog onAdd={add} onClose={() => setAdding(false)} />}
    </View>
  );
}

/**
 * One selectable picture in the strip. Its signs are small icons and a caption, so their meaning
 * is repeated in words in the accessibility label, except for the hidden sign.
 */
function Tile({ picture, isChosen, onPress }: { picture: CharacterPicture; isChosen: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  const { isCover, isDefault, isCurrent, isUnlocked, hidden } = picture;
  // Current wins over default, since there is room for one caption: a picture that is both reads
  // as current but still has the default's star.
  const sign = isCurrent ? 'editCharacter.current' : isDefault ? 'editCharacter.default' : undefined;
  // Falsy entries are filtered out before joining. A cover that is also current and has no
  // description gives three parts: the general word for an image, then cover, then current.
  const words = [
    picture.description || t('storyMedia.image'),
    isCover && t('editCharacter.cover'),
    sign && t(sign),
  ].filter(Boolean);
  return (
    <PressableElement
      label={words.join(', ')}
      accessibilityState={{ selected: isChosen }}
      onPress={onPress}
      style={[styles.tile, isChosen && styles.chosen]}
    >
      <Picture
        source={{ uri: coverCardUrl(picture) ?? undefined }}
        contentFit="cover"
        contentPosition="top"
        style={StyleSheet.absoluteFill}
      />
      {(isCover || isDefault) && (
        <View style={[styles.badge, styles.left]}>
          <Ionicons aria-hidden name="star" size={11} color={palette.goldenrod} />
        </View>
      )}
      {hidden && (
        <View style={[styles.badge, styles.right]}>
          <Ionicons aria-hidden name={isUnlocked ? 'lock-open' : 'eye-off'} size={11} color={palette.orange[300]} />
        </View>
      )}
      {sign && <Text style={[styles.sign, isCurrent && styles.current]}>{t(sign)}</Text>}
    </PressableElement>
  );
}

/**
 * The two badge positions share one style and differ in side, so the star on the left and the
 * hidden sign on the right can appear together. The tile clips its content to keep the picture
 * inside the rounded corners.
 */
const styles = StyleSheet.create({
  head: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16 },
  title: { ...TEXT_SIZES[16], flexGrow: 1, color: palette.white, fontFamily: 'Poppins-Medium' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[8],
  },
  pillText: { ...TEXT_SIZES[13], color: palette.goldenrod, fontFamily: 'Roboto-Medium' },
  toggle: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    paddingHorizontal: 13,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
  },
  isOn: { borderColor: palette.blue[100], backgroundColor: palette.blueAlpha[20] },
  toggleText: { ...TEXT_SIZES[13], color: palette.white, fontFamily: 'Roboto-Medium' },
  strip: { gap: 8, paddingHorizontal: 16, paddingBottom: 14 },
  tile: {
    width: 74,
    height: 97,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 2,
    borderColor: palette.transparent,
    backgroundColor: palette.whiteAlpha[6],
  },
  chosen: { borderColor: palette.pink[250] },
  add: { gap: 3, borderWidth: 1, borderStyle: 'dashed', borderColor: palette.whiteAlpha[20] },
  addText: { ...TEXT_SIZES[12], color: palette.blue[100], textAlign: 'center' },
  locked: { gap: 4, borderWidth: 1, borderStyle: 'dashed', borderColor: palette.goldenrod },
  badge: {
    position: 'absolute',
    top: 3,
    width: 19,
    height: 19,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[60],
  },
  left: { left: 3 },
  right: { right: 3 },
  sign: {
    ...TEXT_SIZES[11],
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingVertical: 2,
    backgroundColor: palette.blackAlpha[60],
    color: palette.white,
    textAlign: 'center',
  },
  current: { color: palette.green[300] },
  banner: {
    flexDirection: 'row',
    gap: 10,
    marginHorizontal: 16,
    marginBottom: 14,
    padding: 12,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[6],
  },
  bannerText: { ...TEXT_SIZES[13], flex: 1, color: palette.whiteAlpha[80] },
});
