/*
 * Shows one shortcut as a pressable tile with an icon, a label and an optional count, in two
 * shapes. With a height it is a tall, narrow tile with everything stacked and centred; without one
 * it is a flat row 64 high. The shortcut's flags choose colours and the spoken label, and onAbout
 * adds a second button in the corner or at the end of the row.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { IconButton } from '@/components/kit/IconButton';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { fontSizeToFitLine, fontSizeToFitWords } from '@/helpers/look/fontSizeToFit';
import { formatLabelWithinSentence } from '@/helpers/text/letterCase';
import type { CreatorShortcut } from './shortcuts';

interface Props {
  /**
   * Where glyph is set it is drawn instead of picture.
   */
  shortcut: CreatorShortcut;
  /** A dash if the number is unknown. */
  count: number | '–' | null;
  onPress: () => void;
  /** Explains the section without opening it. */
  onAbout?: () => void;
  /** Height in pixels of the tall tile on phones; without it the tile is flat. */
  height?: number;
}

export function ShortcutTile({
  shortcut: { name, picture, glyph, isGolden, comingSoon },
  count,
  onPress,
  onAbout,
  height,
}: Props) {
  const { t } = useTranslation();
  // The name is part of the translation key, so a new shortcut needs its own text under
  // creation.buttons.
  const label = t(`creation.buttons.${name}`);
  // Null hides the count, while zero is still shown as "(0)" and an unknown number as "(–)".
  const total = count === null ? '' : `(${count})`;
  // Gold wins over the dimmed colour if a shortcut has both flags.
  const color = isGolden ? palette.gold[500] : comingSoon ? palette.whiteAlpha[60] : palette.white;
  // Text added to the label for screen readers. A shortcut that is coming soon gets that note in
  // place of its count; otherwise 3 gives " (3)", and an empty total adds nothing.
  const about = comingSoon ? `, ${formatLabelWithinSentence(t('creation.comingSoon'))}` : total && ` ${total}`;
  // The about button is a sibling of the tile, so it stays a control with its own label and
  // action. It is positioned absolutely and the fragment has no box of its own, so the caller has
  // to wrap each tile in a view.
  return (
    <>
      <PressableElement label={label + about} onPress={onPress} style={{ height: height ?? 64 }}>
        <LinearGradient colors={isGolden ? gradients.goldGlowEdge : gradients.indigoGlowEdge} style={styles.frame}>
          <LinearGradient
            colors={isGolden ? gradients.darkGoldToAmber : gradients.indigoToDarkPurple}
            style={[styles.face, !height && styles.flat, onAbout && !height && styles.besideAbout]}
          >
            {glyph ? (
              <View aria-hidden>
                <GlyphIcon
                  glyph={glyph}
                  size={30}
                  color={isGolden ? palette.gold[500] : comingSoon ? palette.whiteAlpha[60] : palette.purple[250]}
                />
              </View>
            ) : (
              <Picture source={picture} style={styles.icon} />
            )}
            <Text
              numberOfLines={height && !total ? 3 : 2}
              style={[
                styles.label,
                height ? styles.small : styles.grow,
                { fontSize: sizeOf(label, Boolean(height)) },
                { color },
              ]}
            >
              {label}
            </Text>
            {total !== '' && <Text style={[styles.count, height ? styles.small : null]}>{total}</Text>}
          </LinearGradient>
        </LinearGradient>
      </PressableElement>
      {onAbout && (
        <IconButton
          icon="information-circle-outline"
          label={`${t('common.learnMore')}: ${label}`}
          size={18}
          onPress={onAbout}
          style={[styles.about, !height && styles.atEnd]}
        />
      )}
    </>
  );
}

/** Font size of the label. On narrow tiles each word has to fit into a line, on others the whole label. */
const sizeOf = (label: string, isNarrow: boolean) =>
  isNarrow ? fontSizeToFitWords(label, 12, 11.5) : fontSizeToFitLine(label, 24, 14.5);

/**
 * In the flat shape the about button is centred by top 17, which is (64 - 30) / 2. It takes up 10
 * + 30 = 40 pixels at the right, and the padding of 44 keeps the text clear of it. The computed
 * font size has to follow small in the style list, or the size from TEXT_SIZES would replace it.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, padding: 1, borderRadius: 16 },
  face: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4, borderRadius: 16 - 1 },
  flat: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  besideAbout: { paddingRight: 44 },
  icon: { width: 30, height: 30 },
  label: { fontFamily: 'Roboto-Medium' },
  grow: { flex: 1 },
  small: { ...TEXT_SIZES[12], marginTop: 3, textAlign: 'center' },
  about: { position: 'absolute', top: 0, right: 4, width: 30, height: 30 },
  atEnd: { top: 17, right: 10 },
  count: { ...TEXT_SIZES[13], color: palette.blueGray[200] },
});
