/*
 * Draws the model and cost of a message and, under a finished assistant reply, a toolbar of
 * generation options. Pressing an option runs the matching adaptation on that message. Wide
 * windows show the toolbar at once, while narrow ones put a toggle into the ReplyModelAndCost line
 * and keep the tools folded until it is pressed.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { AutoGenerationIcon } from '@/components/chat/AutoGenerationIcon';
import { useChat } from '@/components/chat/ChatContext';
import { createKeyframeAnimationStyle } from '@/components/kit/motion/motion';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { PressableElement } from '@/components/kit/PressableElement';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { AUTO_GEN_OPTIONS } from '@/constants/autoGenModes';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import { ADAPTATION_OF_AUTO_GEN_MODE } from '@/services/chat/adaptation/autoGen';
import type { Message, MessageChoice } from '@/types/message';
import { ReplyModelAndCost } from './ReplyModelAndCost';

interface Props {
  message: Message;
  choice: MessageChoice | undefined;
  isRunning: boolean;
}

export function ReplyFooter({ message, choice, isRunning }: Props) {
  const { t } = useTranslation();
  // On narrow windows the opened toolbar adds height, so its onLayout calls scrollToBottom, 50 ms
  // later to let the new layout settle.
  const { runAdaptation, scrollToBottom } = useChat();
  // Matters on narrow windows only; wide ones ignore it.
  const [isOpen, setOpen] = useState(false);
  // A width of 599 counts as narrow, 600 doesn't.
  const isNarrow = useLayoutContext().windowWidth < MIN_WIDTH_FOR_BUTTONS_PX;
  const isTaught = useAppSelector(({ tutorial }) => tutorial.active);
  const switchedOff = useAppSelector(({ setting }) => setting.chat.disabledAutoGenModes);
  const options = AUTO_GEN_OPTIONS.filter(({ mode }) => !switchedOff.includes(mode));
  // A running reply passes without usage or content, which lets the empty row hold the toolbar's
  // place. Afterwards both are required, so a reply that ended without text offers no tools.
  const isTold = message.role === 'assistant' && (isRunning || Boolean(choice?.llmUsages?.length && choice.content));
  // Leaves the cost line alone, without toggle or reserved row. It follows all the hooks, whose
  // order must not change between renders.
  if (isTaught || choice?.flagged || !isTold || !options.length) return <ReplyModelAndCost choice={choice} />;

  return (
    <>
      <ReplyModelAndCost choice={choice}>
        {isNarrow && !isRunning && (
          <PressableElement
            accessibilityState={{ expanded: isOpen }}
            onPress={() => setOpen(!isOpen)}
            style={styles.toggle}
          >
            <MaterialCommunityIcons name="creation" size={13} color={palette.whiteAlpha[75]} />
            <Text style={styles.word}>{t('chatSettings.playMode.generate')}</Text>
            <MaterialCommunityIcons
              name={isOpen ? 'chevron-up' : 'chevron-down'}
              size={14}
              color={palette.whiteAlpha[60]}
            />
          </PressableElement>
        )}
      </ReplyModelAndCost>
      {/* The space stays reserved, so that the text does not move when the reply is complete. */}
      {isRunning && !isNarrow && <View style={styles.row} />}
      {!isRunning && (isOpen || !isNarrow) && (
        <TransitionView
          role="toolbar"
          onLayout={isNarrow ? () => setTimeout(scrollToBottom, 50) : undefined}
          style={[styles.row, COMING]}
        >
          {options.map(option => (
            <PressableElement
              key={option.mode}
              onPress={() => runAdaptation(ADAPTATION_OF_AUTO_GEN_MODE[option.mode], {}, message)}
              style={styles.tool}
            >
              <View style={styles.icon}>
                <AutoGenerationIcon option={option} size={20} color={palette.whiteAlpha[80]} />
              </View>
              <Text numberOfLines={1} style={styles.word}>
                {t(option.labelKey)}
              </Text>
            </PressableElement>
          ))}
        </TransitionView>
      )}
    </>
  );
}

const MIN_WIDTH_FOR_BUTTONS_PX = 600;

/**
 * Played when the toolbar mounts, so on narrow windows it runs again at each opening.
 */
const COMING = createKeyframeAnimationStyle({ frames: { from: { opacity: 0 }, to: { opacity: 1 } }, duration: 400 });

/**
 * The toggle is 44 high, but its margins of -14 above and below leave 44 - 28 = 16 in the layout.
 * That equals the line height in ReplyModelAndCost, so the line doesn't grow. The minHeight of 52
 * serves the empty row and the toolbar alike.
 */
const styles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: 44,
    marginVertical: -14,
    paddingHorizontal: 10,
  },
  row: { flexDirection: 'row', minHeight: 52, marginTop: 8, marginHorizontal: 9 },
  tool: { flex: 1, minWidth: 0, alignItems: 'center', justifyContent: 'center', gap: 4, borderRadius: 8 },
  icon: { height: 21, justifyContent: 'center' },
  word: { ...TEXT_SIZES[11], maxWidth: '100%', color: palette.whiteAlpha[75] },
});
