/*
 * Lets the user type lyrics or have them generated or edited by the server. Both buttons go
 * through one write function, which hands the question, the request and the handling of the answer
 * to the shared AI writer hook. The text itself belongs to the parent: results are passed up
 * through callbacks and come back as props. If lyrics are optional, the field can be collapsed.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ComponentProps, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { EditInput } from '@/components/kit/form/EditInput';
import { useAiFieldWriter } from '@/components/kit/form/useAiFieldWriter';
import { CollapsibleSectionHeader } from '@/components/kit/look/CollapsibleSectionHeader';
import { PillButton } from '@/components/kit/PillButton';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { lyricsPriceInCredits, MAX_TYPED_LYRICS_CHARACTERS } from '@/helpers/media/songRules';
import { api } from '@/helpers/net/api';
import { dataOfResponse } from '@/helpers/net/apiTypes';
import { LONG_REQUEST_TIMEOUT_MS } from '@/helpers/net/transport';
import { showMessage } from '@/services/dialogs';
import { showRequestError } from '@/services/requestErrors';
import type { LyricsRate } from '@/types/answers/songs';
import type { SongStudioData } from './useSongStudioData';

interface Props {
  lyrics: string;
  onChange: (lyrics: string) => void;
  /** Description of the song for which the lyrics are written. */
  prompt: string;
  title: string;
  /** Receives the title that was generated with the lyrics, if the song has none. */
  onTitle: (title: string) => void;
  /** The user may leave the lyrics empty; the model then writes them. */
  isOptional: boolean;
  /**
   * Prices of the two writing actions; without a rate, the button shows no price.
   */
  rates: SongStudioData['rates'];
  disabled: boolean;
  /**
   * Lets the parent block other actions while lyrics are being written.
   */
  onBusy: (isBusy: boolean) => void;
}

/**
 * Writing takes longer than an ordinary request, so both calls share the long timeout.
 */
const LONG_CALL = { timeoutMs: LONG_REQUEST_TIMEOUT_MS };

export function LyricsField({ lyrics, onChange, prompt, title, onTitle, isOptional, rates, disabled, onBusy }: Props) {
  const { t } = useTranslation();
  // Holds which of the two actions is running, or null, so that only the pressed button shows
  // progress.
  const { busy, help } = useAiFieldWriter<'generate' | 'edit'>(onBusy);
  /** Null until the user opens or closes the field; until then, it is open if it contains lyrics. */
  const [isOpen, setOpen] = useState<boolean | null>(null);
  // Required lyrics are always visible. Optional ones follow the user's last tap, and before that
  // the text: empty lyrics start closed and open by themselves once there is text.
  const isShown = !isOptional || (isOpen ?? Boolean(lyrics));

  // Generating starts from the description and title, editing from the current lyrics and the
  // description. Either result replaces the whole text.
  function write(how: 'generate' | 'edit') {
    const failed = t(how === 'edit' ? 'music.error.lyricsEdit' : 'music.error.lyricsGeneration');
    // An empty description is left out of the request instead of being sent as an empty field.
    const about = { ...(prompt && { prompt }) };
    // Existing lyrics would be overwritten, so a confirmation text is passed along; blank lyrics
    // need none.
    return help(how, {
      question: lyrics.trim() && { message: t('music.confirmLyrics'), confirmText: t('common.confirm') },
      ask: async (): Promise<{ lyrics?: string; songTitle?: string } | null> =>
        how === 'edit'
          ? dataOfResponse(await api.post('lyrics/edit', { lyrics, ...about }, LONG_CALL))
          : dataOfResponse(await api.post('lyrics/generate', { ...about, ...(title && { title }) }, LONG_CALL)),
      // An answer without lyrics counts as a failure and leaves the current text untouched.
      take(written) {
        if (!written?.lyrics) return showMessage(failed, 'error');
        onChange(written.lyrics);
        // A title that the user had already entered when the request was made is kept.
        if (written.songTitle && !title) onTitle(written.songTitle);
        showMessage(t(how === 'edit' ? 'music.success.lyricsEdited' : 'music.success.lyricsGenerated'));
      },
      // Shows the message for the chosen action unless the error has a more specific one.
      fail: error => showRequestError(error, { otherwise: failed }),
    });
  }
  // Either action locks the input and both buttons, since a second result would overwrite the
  // first.
  const isBusy = busy !== null;
  return (
    <View style={styles.area}>
      {isOptional && (
        <View>
          <CollapsibleSectionHeader
            label={t('music.writeOwnLyrics')}
            isOpen={isShown}
            onPress={() => setOpen(!isShown)}
          >
            <StyledText size="label">{t('music.writeOwnLyrics')}</StyledText>
            <StyledText size="small">{t('common.optional')}</StyledText>
          </CollapsibleSectionHeader>
          {!isShown && !lyrics && <StyledText size="note">{t('music.lyricsAutoNote')}</StyledText>}
        </View>
      )}
      {isShown && (
        <>
          <EditInput
            title={t('music.lyrics')}
            tooltip={t('music.lyricsDesc')}
            required={!isOptional}
            value={lyrics}
            onChangeText={onChange}
            minHeight={180}
            inputProps={{
              multiline: true,
              editable: !disabled && !isBusy,
              maxLength: MAX_TYPED_LYRICS_CHARACTERS,
              placeholder: t('music.lyricsExample'),
            }}
            alwaysShowLength
          />
          <View style={styles.hands}>
            <Hand
              icon="sparkles"
              label={t('music.generateLyrics')}
              rate={rates?.generate}
              busy={busy === 'generate'}
              disabled={disabled || isBusy}
              onPress={() => write('generate')}
            />
            <Hand
              icon="create-outline"
              label={t('music.editLyrics')}
              rate={rates?.edit}
              busy={busy === 'edit'}
              disabled={disabled || isBusy || !lyrics.trim()}
              onPress={() => write('edit')}
            />
          </View>
          <StyledText size="note">{t('music.refineHint')}</StyledText>
        </>
      )}
    </View>
  );
}

interface HandProps {
  icon: ComponentProps<typeof Ionicons>['name'];
  label: string;
  rate?: LyricsRate;
  busy: boolean;
  disabled: boolean;
  onPress: () => void;
}

/**
 * The remaining props, busy, disabled and onPress, go to the button unchanged.
 */
function Hand({ icon, label, rate, ...press }: HandProps) {
  const { t } = useTranslation();
  // A missing rate counts as 0, which hides the coins and leaves out the spoken price.
  const price = rate ? lyricsPriceInCredits(rate) : 0;
  return (
    <PillButton
      {...press}
      quiet
      height={44}
      label={label}
      spoken={price > 0 ? `${label}, ${price} ${t('units.manaArcane')}` : undefined}
      icon={<Ionicons aria-hidden name={icon} size={18} color={palette.blue[100]} />}
      end={
        price > 0 && (
          <View style={styles.price}>
            <CreditCoins coins={['free', 'paid']} />
            {/* The space parts it from the label where the button is read as one text. */}
            <StyledText size="small"> {price}</StyledText>
          </View>
        )
      }
      style={styles.hand}
    />
  );
}

const styles = StyleSheet.create({
  area: { gap: 12 },
  hands: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  hand: { flexGrow: 1, minWidth: 180 },
  price: { flexDirection: 'row', alignItems: 'center', marginRight: 14 },
});
