import type { Slot } from '../slots';
import type { Signs } from './signs';

export const signs: Signs = [
  ['greet', /^(?:こんにちは|こんばんは|おはよう|はじめまして|やあ)/],
  ['bye', /さようなら|さよなら|じゃあね|おやすみ/],
  ['thank', /ありがと|感謝/],
  ['sorry', /ごめん|すみません|申し訳/],
  ['insult', /ばか|バカ|馬鹿|うるさい|だまれ|黙れ/],
  ['praise', /すてき|素敵|きれいです|かわいい|すごい/],
  ['bored', /つまらない|どうでもいい|^次[。！]*$/],
  ['confused', /^(?:え|は|何|なに)[？?。]*$|わからない|分からない|どうすれば/],
  ['question', /[？?]\s*$|ですか|ますか|の$|何|なぜ|だれ|誰|どこ|いつ/],
  ['refuse', /^(?:いいえ|いや|だめ|無理)|しない|したくない/],
  ['agree', /^(?:はい|うん|ええ|いいよ|もちろん|わかった|分かった)/],
  ['leave', /帰る|帰ります|帰りたい|出ていく|逃げ/],
  ['fight', /殴|蹴|殺|たたく|叩/],
  ['embrace', /抱きし|キス|手を(?:にぎ|つな)/],
  ['wait', /待つ|待ち|黙って/],
  ['perform', /歌|うたう|踊|口笛/],
  ['do', /[うくぐすつぬぶむる][。！]*$/],
];

const LONGEST = 18;

/**
 * "箱を投げる" stands before a noun or "と" as it is. A question is said again whole, as people do who want to be sure that
 * they have heard it.
 */
export function slotsOf(typed: string): Partial<Record<Slot, string>> {
  const sentence =
    typed
      .split(/[。！!]/)
      .find(part => part.trim())
      ?.trim() ?? '';
  if (!sentence || sentence.length > LONGEST) return {};
  if (/[？?]$|か$|の$/.test(sentence)) return { asked: sentence.replace(/(?<![？?])[？?]+$/, '') };
  const deed = /^(?:わたしは|私は|僕は|ぼくは|俺は)?(.+[うくぐすつぬぶむる])$/.exec(sentence)?.[1];
  return deed && /[をにへでとが]/.test(deed) ? { do: deed } : {};
}
