/*
 * Pairs each main tab with a gradient picture for when it is focused and a white one for when it
 * isn't.
 */
import chats from '@assets/ChatGradient.png';
import chatsPlain from '@assets/ChatWhite.png';
import creation from '@assets/CreationGradient.png';
import creationPlain from '@assets/CreationWhite.png';
import explore from '@assets/ExploreGradient.png';
import explorePlain from '@assets/ExploreWhite.png';
import home from '@assets/HomeGradient.png';
import homePlain from '@assets/HomeWhite.png';
import profile from '@assets/ProfileGradient.png';
import profilePlain from '@assets/ProfileWhite.png';

/**
 * The home pictures stand under `index`, so a lookup of `home` finds nothing.
 */
export const TAB_IMAGES = {
  index: { focused: home, unfocused: homePlain },
  explore: { focused: explore, unfocused: explorePlain },
  creation: { focused: creation, unfocused: creationPlain },
  chats: { focused: chats, unfocused: chatsPlain },
  profile: { focused: profile, unfocused: profilePlain },
} as const;
/**
 * Grows with the keys above.
 */
export type MainTabName = keyof typeof TAB_IMAGES;
