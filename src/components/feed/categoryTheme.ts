/*
 * Gives each storyline category an icon and a color, and everything else one fallback tag. The
 * table is typed by category while the lookup accepts loose strings, so callers can pass a
 * record's category without checking it first.
 */
import type MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { StorylineCategory } from '@/constants/explore';
import { palette as p } from '@/constants/palette';

interface CategoryTheme {
  icon: keyof typeof MaterialCommunityIcons.glyphMap;
  color: string;
}

/**
 * The Record type makes a missing or misspelt category a compile error.
 */
export const CATEGORY_THEME: Record<StorylineCategory, CategoryTheme> = {
  academy: { icon: 'school', color: p.blue[500] },
  action: { icon: 'sword', color: p.red[600] },
  romance: { icon: 'heart', color: p.pink[500] },
  romantasy: { icon: 'book-heart', color: p.purple[475] },
  fantasy: { icon: 'crystal-ball', color: p.indigo[500] },
  adventure: { icon: 'compass', color: p.orange[500] },
  comedy: { icon: 'emoticon-happy', color: p.gold[600] },
  drama: { icon: 'drama-masks', color: p.pink[800] },
  sciFi: { icon: 'rocket', color: p.cyan[500] },
  horror: { icon: 'skull', color: p.purple[800] },
  mystery: { icon: 'magnify', color: p.indigo[250] },
  thriller: { icon: 'alert-decagram', color: p.red[700] },
  sliceOfLife: { icon: 'coffee', color: p.orange[300] },
  supernatural: { icon: 'ghost', color: p.purple[500] },
  martialArts: { icon: 'karate', color: p.red[500] },
  cultivation: { icon: 'yin-yang', color: p.gold[550] },
  mecha: { icon: 'robot', color: p.blueGray[400] },
  sports: { icon: 'soccer', color: p.green[500] },
  psychological: { icon: 'brain', color: p.cyan[300] },
  historical: { icon: 'castle', color: p.orange[700] },
  betrayal: { icon: 'knife', color: p.red[750] },
};

const UNKNOWN: CategoryTheme = { icon: 'tag', color: p.purple[700] };

/**
 * Object.hasOwn keeps inherited keys out: without it, 'toString' would return a function instead
 * of a theme. Null and undefined get UNKNOWN as well.
 */
export const getCategoryTheme = (category?: string | null) =>
  category && Object.hasOwn(CATEGORY_THEME, category) ? CATEGORY_THEME[category as StorylineCategory] : UNKNOWN;
