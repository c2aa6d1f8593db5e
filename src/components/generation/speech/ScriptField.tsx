/*
 * Shows the script input together with a button that has the script written by the server. A model
 * for several voices opens a dialog for an instruction first, while a model for one voice requests
 * a sample made for that voice straight away. Both ways end in `replace`, which puts the returned
 * text in place of the typed one through `onChange`. The script itself is held by the parent,
 * which also learns through `onBusy` when writing is under way.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { useAiFieldWriter } from '@/components/kit/form/useAiFieldWriter';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import { announceToScreenReader } from '@/helpers/device/announce';
import { getAudioGenerationLimits, isMultiSpeakerAudioModel } from '@/helpers/media/audioGenerationRules';
import { api } from '@/helpers/net/api';
import { LONG_REQUEST_TIMEOUT_MS } from '@/helpers/net/transport';
import { requireFullAccount } from '@/services/auth/fullAccount';
import { showRequestError } from '@/services/requestErrors';
import type { AudioGenerationForm } from './audioGenerationForm';
import { ScriptWriterDialog, ScriptWritingPrice } from './ScriptWriterDialog';

interface Props {
  form: AudioGenerationForm;
  script: string;
  onChange: (script: string) => void;
  disabled: boolean;
  onBusy: (isBusy: boolean) => void;
}

/**
 * Shared by both script requests, which replace the default timeout with the one for long
 * requests.
 */
const LONG_CALL = { timeoutMs: LONG_REQUEST_TIMEOUT_MS };

export function ScriptField({ form, script, onChange, disabled, onBusy }: Props) {
  const { t } = useTranslation();
  const { model, voices } = form;
  const { busy, help } = useAiFieldWriter(onBusy);
  const isWriting = busy !== null;
  // True while the dialog is open. The button below then stops showing its own busy state, because
  // the dialog has one.
  const [isAsked, ask] = useState(false);
  const isScene = isMultiSpeakerAudioModel(model);
  const { letters } = getAudioGenerationLimits(model);

  /** Returns whether a new script was written. Asks before it replaces typed text. */
  async function replace(write: () => Promise<{ data?: { script?: string } }>) {
    // Set in `take` alone, so a failed request or an empty answer leaves it false and the dialog
    // stays open.
    let isThere = false;
    const fail = (error: unknown) => showRequestError(error, { otherwise: t('audioGen.error.script') });
    await help('write', {
      question: script.trim() && { message: t('audioGen.confirmReplace'), confirmText: t('audioGen.replace') },
      ask: write,
      // An answer without a script counts as a failure: the general script error is shown and the
      // typed text stays as it was.
      take({ data }) {
        if (!data?.script) return fail(null);
        // `maxLength` limits typing but not text set from code, so a scene is cut here. Otherwise
        // `findAudioGenerationProblem` would reject the script that was just written.
        onChange(isScene ? data.script.slice(0, letters) : data.script);
        announceToScreenReader(data.script);
        isThere = true;
      },
      fail,
    });
    return isThere;
  }
  // Resolves to the result of `replace`, by which the dialog decides whether to close.
  const writeFor = (instruction: string) =>
    replace(() => {
      const _ttsVoiceIds = voices.map(({ _id }) => _id);
      // Without voices the length is 0, and spreading 0 adds nothing, so the key is left out
      // instead of being sent as an empty list.
      const body = { instruction, ...(_ttsVoiceIds.length && { _ttsVoiceIds }) };
      return api.post('audio-generations/generate/script', body, LONG_CALL);
    });
  function writeSample() {
    // The first voice is the one a reading uses. The button also works before a voice is chosen:
    // the texts are then blank and the language falls back to English.
    const { name = '', description = '', gender = '', ageGroup = '', supportedLanguageCodes } = voices[0] ?? {};
    const body = { name, description, voiceDescription: '', gender, ageGroup };
    return replace(() =>
      api.post(
        'tools/tts/voices/generate/sample/script',
        { ...body, supportedLanguageCodes: supportedLanguageCodes ?? ['en'] },
        LONG_CALL,
      ),
    );
  }
  return (
    <View style={styles.area}>
      <EditInput
        title={t('audioGen.scriptLabel')}
        tooltip={t(isScene ? 'audioGen.scriptDescSeed' : 'audioGen.scriptDesc')}
        required
        value={script}
        onChangeText={onChange}
        minHeight={160}
        inputProps={{
          multiline: true,
          editable: !disabled && !isWriting,
          placeholder: t('audioGen.scriptPlaceholder'),
          maxLength: letters,
        }}
        alwaysShowLength
      />
      <PillButton
        quiet
        height={44}
        label={t(isScene ? 'audioGen.aiScriptWriter' : 'audioGen.aiScript')}
        icon={<Ionicons aria-hidden name="sparkles-outline" size={18} color={palette.blue[100]} />}
        end={isScene && <ScriptWritingPrice />}
        busy={isWriting && !isAsked}
        disabled={disabled}
        onPress={() => (isScene ? requireFullAccount() && ask(true) : void writeSample())}
      />
      {isAsked && (
        <ScriptWriterDialog
          voices={voices.length}
          isWriting={isWriting}
          onWrite={writeFor}
          onClose={() => ask(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ area: { gap: 12 } });
