import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { PillButton } from '@/components/kit/PillButton';
import { gradients, palette } from '@/constants/palette';
import { START_BUTTON_COLOURS, StoryStartDialogs } from './StoryStartDialogs';
import { useStartFlow } from './useStartFlow';

interface Props {
  storylineId: string;
  isDraft: boolean;
}

/** Start button on pages that belong to a story. */
export function StartStoryButton(subject: Props) {
  const { t } = useTranslation();
  const { flow, start } = useStartFlow(subject);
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
        labelStyle={{ fontFamily: 'Poppins-Bold', fontSize: 17 }}
      />
      <StoryStartDialogs flow={flow} state={start} />
    </>
  );
}
