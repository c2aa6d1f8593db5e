/*
 * Lets the user pick one option from a list that a request in the store describes, and passes the
 * key of the pressed option to the request's `onClose`. The presence of `selectedKey` decides the
 * kind of list: with it the rows are radio buttons, without it they are menu items. The list works
 * this out once and hands it to the rows, which hold no state. A press on a row doesn't clear the
 * request here, so the code that made it has to do that.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { FramedCard } from '@/components/kit/look/FramedCard';
import { AnimatedModal } from '@/components/kit/modal/AnimatedModal';
import { PressableElement } from '@/components/kit/PressableElement';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import type { SelectionOption, SelectionRequest } from '@/types/requests';
import { getReactKeyForRequest } from './getReactKeyForRequest';

export function SelectionModal() {
  const selection = useAppSelector(state => state.app.selection);
  return selection && <Selection key={getReactKeyForRequest(selection)} modal={selection} />;
}

export function Selection({ modal }: { modal: SelectionRequest }) {
  const { t } = useTranslation();
  // Missing options give an empty list under the title.
  const { options = [], selectedKey, onClose } = modal;
  const title = modal.title || t('selection.pleaseSelect');
  // The loose comparison treats `null` and `undefined` alike, as a menu, while a key that is
  // merely falsy still makes a choice.
  const isChoice = selectedKey != null;
  // With the keys `wide` and `tall` and a `selectedKey` of `wide`, the first row is checked, and
  // pressing the second calls `onClose('tall')`. A `selectedKey` that matches no option leaves the
  // rows unchecked.
  return (
    <AnimatedModal modal={modal} label={title} style={styles.area}>
      <FramedCard frame={gradients.whiteToBlue} style={styles.card}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <ScrollView role={isChoice ? 'radiogroup' : 'menu'} aria-label={title} style={styles.list}>
          {options.map((option, i) => (
            <Row
              key={option.key}
              option={option}
              isSelected={isChoice && selectedKey === option.key}
              isChoice={isChoice}
              isFirst={i === 0}
              onPress={() => onClose?.(option.key)}
            />
          ))}
        </ScrollView>
      </FramedCard>
    </AnimatedModal>
  );
}

interface RowProps {
  option: SelectionOption;
  isSelected: boolean;
  isChoice: boolean;
  isFirst: boolean;
  onPress: () => void;
}

/**
 * A title given as a function draws the content itself, so the description, the color and the
 * destructive style don't apply to it; the check mark is still added. It is called directly and
 * not mounted as a component, so hooks inside it would become hooks of this row.
 */
function Row({ option, isSelected, isChoice, isFirst, onPress }: RowProps) {
  const { title, description, destructive, color } = option;
  // Later styles win, so an option's own `color` replaces the red of a destructive one.
  return (
    <PressableElement
      accessibilityRole={isChoice ? 'radio' : 'menuitem'}
      accessibilityState={isChoice ? { checked: isSelected } : undefined}
      onPress={onPress}
      style={[styles.row, !isFirst && styles.separated, isSelected && styles.selected]}
    >
      {typeof title === 'function' ? (
        title()
      ) : (
        <>
          <Text style={[styles.option, destructive && styles.destructive, color !== undefined && { color }]}>
            {title}
          </Text>
          {description && <Text style={styles.description}>{description}</Text>}
        </>
      )}
      {isSelected && (
        <View style={styles.check}>
          <Ionicons aria-hidden name="checkmark-circle" size={20} color={palette.blue[100]} />
        </View>
      )}
    </PressableElement>
  );
}

/**
 * The check mark covers 14 to 34 from the right edge, so the row's side padding of 44 keeps long
 * titles 10 clear of it. The same padding on the left keeps the text centred.
 */
const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  card: { width: 340, maxHeight: 500, flexShrink: 1 },
  title: {
    ...TEXT_SIZES[18],
    paddingHorizontal: 20,
    paddingVertical: 16,
    color: palette.white,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  list: { maxHeight: 440, borderTopWidth: 1, borderTopColor: palette.whiteAlpha[20] },
  row: {
    minHeight: 52,
    justifyContent: 'center',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 44,
    paddingVertical: 12,
  },
  separated: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: palette.whiteAlpha[12] },
  selected: { backgroundColor: 'rgba(206,176,246,0.14)' },
  option: { ...TEXT_SIZES[16], color: palette.white, textAlign: 'center' },
  destructive: { color: palette.red[300] },
  description: { ...TEXT_SIZES[13], color: palette.whiteAlpha[60], textAlign: 'center' },
  check: { position: 'absolute', right: 14, top: 0, bottom: 0, justifyContent: 'center' },
});
