/*
 * Lets the user choose a song's genres up to a fixed maximum, passing each change to the parent.
 */
import { useTranslation } from 'react-i18next';
import { MultipleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { MAX_GENRES_PER_TRACK, MUSIC_GENRES } from '@/constants/musicGenres';

interface Props {
  genres: readonly string[];
  /**
   * Gets a new array. A genre chosen again goes to the end: folk and jazz become jazz and folk
   * after folk is switched off and on.
   */
  onChange: (genres: string[]) => void;
  disabled?: boolean;
}

/** The order of the genres is their order of importance. */
export function GenresField({ genres, onChange, disabled }: Props) {
  const { t } = useTranslation();
  // At the maximum only the genres not yet chosen are disabled; the chosen ones must stay active,
  // or none could be exchanged.
  const isFull = genres.length >= MAX_GENRES_PER_TRACK;
  return (
    <MultipleChoiceButtons
      title={t('music.genresLabel')}
      required
      tooltip={t('music.genresRequiredDesc', { max: MAX_GENRES_PER_TRACK })}
      values={genres}
      disabled={disabled}
      onToggle={(slug, isChosen) => onChange(isChosen ? [...genres, slug] : genres.filter(one => one !== slug))}
      options={MUSIC_GENRES.map(({ slug, label }) => ({
        key: slug as string,
        title: t(`music.genres.${slug}`, label),
        disabled: isFull && !genres.includes(slug),
      }))}
    />
  );
}
