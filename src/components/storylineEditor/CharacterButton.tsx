/*
 * Draws one tile of a cast: either a character with its cover, name, version line and move arrows,
 * or an add button when no character is given. The tile keeps no state of its own and reports
 * presses and moves to its parent. The picture, name and version come from the story's copy, while
 * the badges come from the current record, so both can be shown side by side.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { CROP_POSITION_FOR_FACES } from '@/components/kit/look/facePosition';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { DEFAULT_PROFILE_PHOTO } from '@/constants/links';
import { palette } from '@/constants/palette';
import type { Character } from '@/types/character';

export type CharacterUpdateStatus = 'latest' | 'outdated' | 'unknown';

/**
 * Text colours of the version line, which is why each status needs an entry here.
 */
const COLOURS = { latest: palette.green[350], outdated: palette.red[275], unknown: palette.gray[350] };

interface Props {
  /** Without it, the button adds a character. */
  character?: Character;
  /** The character's current version; `character` is the copy that belongs to the story. */
  latest?: Character;
  /**
   * Left out, it counts as 'unknown' and the version line is grey.
   */
  updateStatus?: CharacterUpdateStatus;
  /**
   * The add tile has no character to pass, so its handler must not read the argument.
   */
  onPress: (character: Character) => void;
  /**
   * Position in the cast, counted from 0. It is handed back on a move and decides which arrow is
   * disabled: in a cast of three, index 0 cannot move left and index 2 cannot move right.
   */
  index?: number;
  /**
   * The arrows appear only above 1, so with the default of 0 a tile has none.
   */
  total?: number;
  onMoveLeft?: (index: number) => void;
  onMoveRight?: (index: number) => void;
  size?: number;
}

export function CharacterButton({
  character,
  latest,
  updateStatus = 'unknown',
  onPress,
  index = 0,
  total = 0,
  onMoveLeft,
  onMoveRight,
  size = 100,
}: Props) {
  const { t } = useTranslation();
  // The picture is 10 narrower than the tile and has a 3:4 shape. A size of 84 gives a width of 74
  // and a height of 98.67, rounded to 99; the default of 100 gives 90 by 120.
  const width = size - 10;
  const picture = { width, height: Math.round((width * 4) / 3) };
  const name = character?.name || t('storylineEdit.add');
  const { visibility, version } = character ?? {};
  // False for a hidden character, which the version line turns into an empty string instead of
  // printing the word. A public character at version 3 gets the linked label and "(v3)", a hidden
  // one without a version just "(v1)". With no visibility at all the line is not drawn.
  const linked = visibility !== 'hidden' && `${t('storylineEdit.linked')} `;
  return (
    <View style={{ width: size }}>
      <PressableElement label={name} onPress={() => onPress(character as Character)} style={styles.tile}>
        {character ? (
          <View>
            <Picture
              source={character.cover?.url ?? DEFAULT_PROFILE_PHOTO}
              contentFit="cover"
              contentPosition={CROP_POSITION_FOR_FACES}
              style={[styles.picture, picture]}
            />
            <View style={styles.marks}>
              {latest?.nsfw && <Mark text={t('storylineEdit.nsfw')} colour={palette.red[550]} />}
              {latest?.draft && <Mark text={t('storylineEdit.draft')} colour={palette.goldenrod} />}
            </View>
          </View>
        ) : (
          <View style={[styles.picture, styles.add, picture]}>
            <Ionicons aria-hidden name="add" size={28} color={palette.white} />
          </View>
        )}
        <StyledText size={size < 100 ? 'note' : 'label'} numberOfLines={1} style={styles.name}>
          {name}
        </StyledText>
        {visibility && (
          <StyledText size="small" numberOfLines={1} style={{ color: COLOURS[updateStatus] }}>
            {`${linked || ''}(v${version ?? 1})`}
          </StyledText>
        )}
      </PressableElement>
      {character && total > 1 && (
        <View style={styles.arrows}>
          <IconButton
            icon="chevron-back"
            size={18}
            label={`${t('storylineEdit.moveLeft')}: ${name}`}
            disabled={index <= 0}
            style={index <= 0 && styles.off}
            onPress={() => onMoveLeft?.(index)}
          />
          <IconButton
            icon="chevron-forward"
            size={18}
            label={`${t('storylineEdit.moveRight')}: ${name}`}
            disabled={index >= total - 1}
            style={index >= total - 1 && styles.off}
            onPress={() => onMoveRight?.(index)}
          />
        </View>
      )}
    </View>
  );
}

/**
 * Badge laid over the cover. It aligns itself to the start of its column, so it is as wide as its
 * own text and not as the widest badge.
 */
const Mark = ({ text, colour }: { text: string; colour: string }) => (
  <View style={[styles.mark, { backgroundColor: colour }]}>
    <StyledText size="small" style={styles.markText}>
      {text}
    </StyledText>
  </View>
);

/**
 * `marks` is positioned absolutely, so the badges take no room and the picture keeps its computed
 * size.
 */
const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: 2 },
  picture: { borderRadius: 12, overflow: 'hidden' },
  add: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderColor: palette.white },
  marks: { position: 'absolute', top: 5, left: 5, gap: 4 },
  mark: { alignSelf: 'flex-start', paddingHorizontal: 6, borderRadius: 6 },
  markText: { color: palette.black, fontWeight: '700' },
  name: { marginTop: 4, textAlign: 'center' },
  arrows: { flexDirection: 'row', justifyContent: 'center' },
  off: { opacity: 0.3 },
});
