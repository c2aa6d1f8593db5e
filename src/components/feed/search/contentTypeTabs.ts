/*
 * Builds the tabs for storylines and characters, as a function of `t` so that the titles follow
 * the current language; `value` is the content type.
 */
import type { TFunction } from 'i18next';
import { gradients } from '@/constants/palette';
import type { CategoryTabItem } from './ExploreCategoryTabs';

export const listContentTypeTabs = (t: TFunction): CategoryTabItem[] => [
  {
    value: 'storyline',
    title: t('creation.types.storyline'),
    icon: ['ion', 'book-outline'],
    gradient: gradients.blueToLavender,
  },
  {
    value: 'character',
    title: t('creation.types.character'),
    icon: ['ion', 'person-outline'],
    gradient: gradients.peachToRose,
  },
];
