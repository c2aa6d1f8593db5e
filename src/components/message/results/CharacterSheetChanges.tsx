/*
 * Lists what changed on a character's sheet, in a fixed order: reset, stats, skills, inventory,
 * custom note. `formatStatChanges` turns the stat changes into texts, and those of kind `base` and
 * `modifier` each get a line through `ColouredTexts`. Skills and items go through
 * `GainsAndLosses`, and these lines end up in `Line`, which handles the icon and the indent. The
 * parts are returned in a fragment, so the parent's layout sets the space between them.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type ComponentProps, Fragment, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { RollOrSheetCard } from '@/services/message/results/resultCards';
import type { SheetChanges as Changes } from '@/services/message/results/sheetChanges';
import { formatStatChanges, MAGIC_STAT_COLOR, STAT_LOSS_COLOR } from '@/services/message/results/statChanges';
import type { StatSchema } from '@/types/functions';
import { StatBars } from './StatBars';

/**
 * Besides the changes themselves, `character` is needed to format the stat lines and `roll` to
 * decide about the bars.
 */
type Changed = Changes & Pick<RollOrSheetCard, 'character' | 'roll'>;
type Icon = ComponentProps<typeof MaterialCommunityIcons>['name'];

export function CharacterSheetChanges({ card, schema }: { card: Changed; schema: StatSchema | null }) {
  const { t } = useTranslation();
  const { statChanges, skillChanges, inventoryChanges, customUpdated, customText, reset, character, roll } = card;
  const lines = formatStatChanges(statChanges ?? [], { character, schema, showsEarlierModifier: true });
  // The chart icon goes to the first stat line only. If there are base changes, the modifier line
  // has no icon and is indented below them; otherwise it carries the icon itself.
  const hasBase = lines.some(({ kind }) => kind === 'base');
  // The bars need a `roll` of exactly null; undefined isn't enough. Custom text is shown only
  // together with `customUpdated`. A removed item names its quantity unless that is 0 or missing,
  // so a single torch reads "- Torch x1".
  return (
    <>
      {reset && (
        <Line icon="refresh" colour={AMBER}>
          {t('chat.sheetReset')}
        </Line>
      )}
      {lines.length > 0 && <View style={styles.divider} />}
      <ColouredTexts
        icon="chart-box-outline"
        colour={MAGIC_STAT_COLOR}
        texts={lines.filter(({ kind }) => kind === 'base')}
      />
      <ColouredTexts
        icon={hasBase ? undefined : 'chart-box-outline'}
        texts={lines.filter(({ kind }) => kind === 'modifier')}
      />
      {roll === null && <StatBars changes={statChanges ?? []} schema={schema} />}
      {skillChanges && (
        <GainsAndLosses
          icon="lightning-bolt"
          colour="#F392E0"
          added={skillChanges.added}
          removed={skillChanges.removed.map(skill => (typeof skill === 'string' ? skill : skill.name))}
        />
      )}
      {inventoryChanges && (
        <GainsAndLosses
          icon="bag-personal"
          colour={AMBER}
          added={inventoryChanges.added}
          removed={inventoryChanges.removed.map(({ name, quantity }) => (quantity ? `${name} x${quantity}` : name))}
        />
      )}
      {customUpdated && (
        <Line icon="note-text-outline" colour="#F6B1E8" style={styles.italic}>
          {t('chat.customUpdated')}
        </Line>
      )}
      {customUpdated && customText && (
        <View style={styles.note}>
          <CustomMarkdown fontSize={13} textColor={palette.whiteAlpha[80]}>
            {customText}
          </CustomMarkdown>
        </View>
      )}
    </>
  );
}

const AMBER = '#fbbf24';

interface LineProps {
  icon?: Icon;
  colour: string;
  style?: object;
  children: ReactNode;
}

/**
 * Without an icon the text moves 20 to the right, the icon's 14 plus the gap of 6, so that it
 * lines up with the text of a line that has one.
 */
const Line = ({ icon, colour, style, children }: LineProps) => (
  <View style={styles.line}>
    {icon && <MaterialCommunityIcons name={icon} size={14} color={colour} style={styles.icon} />}
    <Text style={[styles.text, !icon && styles.below, { color: colour }, style]}>{children}</Text>
  </View>
);

function ColouredTexts({
  texts,
  colour = palette.whiteAlpha[60],
  icon,
}: Partial<LineProps> & { texts: { text: string; color: string }[] }) {
  // An empty list draws no line, not even the icon, so callers can pass filtered lists without
  // checking them first.
  if (!texts.length) return null;
  return (
    <Line icon={icon} colour={colour}>
      {texts.map(({ text, color }, i) => (
        <Fragment key={i}>
          {i > 0 && <Text style={styles.comma}>, </Text>}
          <Text style={{ color }}>{text}</Text>
        </Fragment>
      ))}
    </Line>
  );
}

interface ChangesProps {
  icon: Icon;
  colour: string;
  added: readonly { name: string; quantity?: number; description?: string }[];
  removed: readonly string[];
}

/**
 * Each gain has its own line, with room for a description, while the losses share one line,
 * separated by commas. The icon moves to the losses only if there are no gains. Two ropes gained
 * and a key lost read "+ Rope x2" and, indented below, "- Key". A gained quantity of 1, or none,
 * shows no number.
 */
const GainsAndLosses = ({ icon, colour, added, removed }: ChangesProps) => (
  <>
    {added.map(({ name, quantity = 1, description }, i) => (
      <Line key={i} icon={icon} colour={colour}>
        <Text>
          + {name}
          {quantity > 1 && ` x${quantity}`}
        </Text>
        {description && <Text style={styles.comma}>: {description}</Text>}
      </Line>
    ))}
    <ColouredTexts
      icon={added.length ? undefined : icon}
      colour={colour}
      texts={removed.map(name => ({ text: `- ${name}`, color: STAT_LOSS_COLOR }))}
    />
  </>
);

const styles = StyleSheet.create({
  divider: { height: 1, marginVertical: 3, backgroundColor: palette.whiteAlpha[10] },
  line: { flexDirection: 'row', gap: 6 },
  icon: { marginTop: 2 },
  below: { marginLeft: 20 },
  text: { ...TEXT_SIZES[13], flex: 1 },
  comma: { color: palette.whiteAlpha[60] },
  italic: { fontStyle: 'italic' },
  note: { paddingLeft: 10, borderLeftWidth: 2, borderLeftColor: '#F6B1E8' },
});
