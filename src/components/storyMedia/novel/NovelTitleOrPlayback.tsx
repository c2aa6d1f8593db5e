/*
 * Switches a visual novel between its title screen and playback and holds the state that both
 * share: the chosen position, the chapters already opened and whether the menu is open. Starting,
 * selecting in the menu and changing chapters during playback all go through one function, which
 * keeps these values consistent. The same menu element is handed to whichever screen is visible.
 */
import { useState } from 'react';
import { useAndroidHardwareBack } from '@/components/kit/modal/useAndroidHardwareBack';
import type { ReadingStartPosition } from '@/services/novel/readingProgress';
import type { VisualNovelBook } from '@/types/visualNovel';
import { ChapterMenu } from './ChapterMenu';
import { VisualNovelIntro } from './VisualNovelIntro';
import { VisualNovelPlayback } from './VisualNovelPlayback';

interface Props {
  id: string;
  book: VisualNovelBook;
  /** Position in the visual novel that the page's link has requested; null if it requested none. */
  start: ReadingStartPosition | null;
}

export function NovelTitleOrPlayback({ id, book, start }: Props) {
  const chapters = book.visualNovels ?? [];
  // Falls back to the first scene of the first chapter when no position was requested.
  const [place, setPlace] = useState<ReadingStartPosition>(start ?? { chapter: 0, scene: 0 });
  // Chapter opened most recently; -1 means none. A requested chapter counts as opened before
  // playback starts.
  const [last, setLast] = useState(start?.chapter ?? -1);
  const [completed, setCompleted] = useState<readonly number[]>([]);
  const [isPlaying, setPlaying] = useState(false);
  const [isMenuOpen, setMenuOpen] = useState(false);
  const [hideJourneyButton, setHideJourneyButton] = useState(false);

  // Without a scene, as from the menu, the chapter begins at its first scene.
  function play(chapter: number, scene = 0) {
    setPlace({ chapter, scene });
    setLast(chapter);
    // A chapter is entered as soon as it starts, and only once however often it is replayed.
    if (!completed.includes(chapter)) setCompleted([...completed, chapter]);
    setPlaying(true);
    setMenuOpen(false);
  }
  // Keeps the position, so starting again from the title screen returns to the chapter and scene
  // last passed to play. The journey button becomes visible again for the next playback.
  function leave() {
    setPlaying(false);
    setHideJourneyButton(false);
  }
  // While the menu is open, the Android back button closes it.
  useAndroidHardwareBack(isMenuOpen, () => setMenuOpen(false));

  // On the title screen no chapter is marked as playing, even though a position is stored.
  const menu = isMenuOpen && (
    <ChapterMenu
      id={id}
      book={book}
      completed={completed}
      current={isPlaying ? place.chapter : null}
      onSelect={chapter => play(chapter)}
      onClose={() => setMenuOpen(false)}
    />
  );
  // A single chapter leaves nothing to choose, so neither screen gets a menu action.
  const openMenu = chapters.length > 1 ? () => setMenuOpen(true) : undefined;
  if (!isPlaying) {
    return (
      <VisualNovelIntro
        id={id}
        book={book}
        visit={{ count: chapters.length, last, completed }}
        onStart={() => play(place.chapter, place.scene)}
        onMenu={openMenu}
      >
        {menu}
      </VisualNovelIntro>
    );
  }
  return (
    <VisualNovelPlayback
      book={book}
      place={place}
      onSelect={play}
      onExit={leave}
      onMenu={openMenu}
      hideJourneyButton={hideJourneyButton}
      onHideJourneyButton={setHideJourneyButton}
    >
      {menu}
    </VisualNovelPlayback>
  );
}
