/*
 * Draws the start button of a storyline together with the dialogs that a start may need. One hook
 * call supplies both halves: flow carries the actions, and start is the state that decides which
 * dialog shows. A press goes to flow.start, and the dialogs call back into the same flow.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { PillButton } from '@/components/kit/PillButton';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { START_BUTTON_COLOURS, StoryStartDialogs } from './StoryStartDialogs';
import { useStoryStartFlow } from './useStoryStartFlow';

interface Props {
  storylineId: string;
  isDraft: boolean;
}

export function StartStoryButton(subject: Props) {
  const { t } = useTranslation();
  const { flow, start } = useStoryStartFlow(subject);
  return (
    <>
      <PillButton
        label={t('storylines.startButton')}
        icon={<Ionicons name="play" size={19} color={palette.white} />}
        rim={gradients.salmonToBlue}
        fill={START_BUTTON_COLOURS}
        height={52}
        onPress={flow.start}
        style={{ flex: 1 }}
        labelStyle={{ ...TEXT_SIZES[18], fontFamily: 'Poppins-Bold' }}
      />
      <StoryStartDialogs flow={flow} state={start} />
    </>
  );
}
