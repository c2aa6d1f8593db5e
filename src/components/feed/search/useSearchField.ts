import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSearchText } from '@/components/kit/form/useSearchText';
import { useSearch } from './SearchProvider';

/**
 * Text of the search field. Text after an "@" searches for creators and doesn't change the list; other text searches
 * the list, sorted by relevance. A term from another screen replaces the text.
 */
export function useSearchField() {
  const { fullSearchQuery, reloadSearch } = useSearch();
  const { searchTerm = '', sortType } = fullSearchQuery;
  const { text, setText, term } = useSearchText({ initial: searchTerm, pauseWhenEmpty: 0 });
  const asked = useRef(searchTerm);
  const sortBefore = useRef<string>(undefined);
  const isCreator = text.trim().startsWith('@');

  const search = useEffectEvent((wanted: string) => {
    if (wanted.startsWith('@') || asked.current === wanted) return;
    const hadWords = asked.current && !asked.current.startsWith('@');
    if (!hadWords && sortType !== 'relevance') sortBefore.current = sortType;
    asked.current = wanted;
    if (wanted) return void reloadSearch({ searchTerm: wanted, sortType: 'relevance' });
    const sort = sortBefore.current && { sortType: sortBefore.current };
    sortBefore.current = undefined;
    void reloadSearch({ searchTerm: undefined, ...sort });
  });
  useEffect(() => search(term), [term]);

  const [times, setTimes] = useState(0);
  /** The field is uncontrolled, so its text has to be set through its ref. */
  const replace = (wanted: string) => {
    setText(wanted);
    setTimes(times + 1);
  };
  const follow = useEffectEvent(() => {
    if (asked.current === searchTerm) return;
    asked.current = searchTerm;
    replace(searchTerm);
  });
  useEffect(() => {
    if (searchTerm !== undefined) follow();
  }, [searchTerm]);

  const restore = () => replace(searchTerm);
  return { text, setText, restore, fieldKey: times, creator: isCreator ? text.trim().slice(1).trim() : null };
}
