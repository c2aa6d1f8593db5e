import { isKnownWord, isNoun, isPerson } from '../drawing/reading/naming';
import { corrected } from '../drawing/wording/spelling';
import { isEnglishWord } from '../language/wordClasses';
import { forms } from './verbs';

/** "A knigt" is a knight: only who or what can be seen is guessed at, and no name, nor any word that exists. */
export const spelled = (wish: string) =>
  wish.replace(/(?<![\p{L}'’-])\p{Ll}{5,16}(?![\p{L}'’-])/gu, typed => {
    if (isKnownWord(typed) || isEnglishWord(typed) || forms.has(typed)) return typed;
    const meant = corrected(typed);
    return (isNoun(meant) || isPerson(meant)) && /s$/.test(meant) === /s$/.test(typed) ? meant : typed;
  });
