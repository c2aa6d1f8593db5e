/*
 * Shows the character's voice, or a button to assign one, and lets the player change or remove it.
 * Choosing opens the voices page and waits for its result. Both paths save through who.change and
 * show a message only if that gives a truthy result.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { PillButton } from '@/components/kit/PillButton';
import { StyledText } from '@/components/kit/StyledText';
import { VoiceCard } from '@/components/voices/VoiceCard';
import { palette } from '@/constants/palette';
import { showMessage } from '@/services/dialogs';
import { pick } from '@/services/pickerNavigation';
import type { ChatCharacter } from '@/types/chat';
import type { TtsVoice } from '@/types/voice';
import type { ChatCharacterState } from './useChatCharacter';

export function VoiceTab({ who, character }: { who: ChatCharacterState; character: ChatCharacter }) {
  const { t } = useTranslation();
  // Only the first entry is used; a missing or empty list leads to the assign button.
  const voice = character.voices?.[0];
  const { languageCode } = who.chat ?? {};
  async function choose() {
    const picked = await pick<TtsVoice>({ pathname: '/voices', params: { languageCode } });
    // A result without an _id ends here, with no request and no message.
    if (picked?._id && (await who.change({ _ttsVoiceId: picked._id }))) showMessage(t('editCharacter.voiceUpdated'));
  }
  async function remove() {
    if (await who.change({ _ttsVoiceId: null })) showMessage(t('editCharacter.voiceRemoved'));
  }
  return (
    <>
      {voice && <VoiceCard item={voice} hidePrice onPress={choose} />}
      {voice ? (
        <PillButton quiet label={t('editCharacter.removeVoice')} onPress={remove} />
      ) : (
        <PillButton
          quiet
          label={t('editCharacter.assignVoice')}
          icon={<Ionicons aria-hidden name="mic-outline" size={18} color={palette.white} />}
          onPress={choose}
        />
      )}
      <StyledText size="note">{t('editCharacter.voiceHint')}</StyledText>
    </>
  );
}
