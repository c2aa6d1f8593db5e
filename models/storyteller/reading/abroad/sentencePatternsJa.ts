/*
 * Supplies the patterns that split a Japanese message into clauses and tell a deed, question,
 * proposal, request or refusal by its wording, and retells a deed in the past tense. `narrate`
 * strips a clause down until it ends in its verb, and `toPastForm` conjugates that verb by its
 * ending. Undefined from either means that no sentence could be formed.
 */
import type { SentencePatterns } from './sentencePatterns';

/** Stems in "-i" that take "た" unchanged: "起きます", "起きた". */
const plain = /(?:起き|生き|落ち|降り|借り|浴び|足り|見|着|煮|似|てみ|でき)$/;

function toPastForm(verb: string): string | undefined {
  const polite = /^(.+?)(?:ます|ました|ましょう)$/.exec(verb)?.[1];
  if (polite) {
    if (/し$/.test(polite)) return `${polite}た`;
    // This has to come before the "き" rule: "起き" would otherwise lose its last sign and become
    // "起いた". Stems that end in an e-sound or a kanji also just take "た".
    if (plain.test(polite) || /[えけせてねへめれげぜでべぺ]$/.test(polite) || /[\u4e00-\u9fff]$/.test(polite))
      return `${polite}た`;
    if (/き$/.test(polite))
      return polite.endsWith('行き') ? `${polite.slice(0, -1)}った` : `${polite.slice(0, -1)}いた`;
    if (/ぎ$/.test(polite)) return `${polite.slice(0, -1)}いだ`;
    if (/[みびに]$/.test(polite)) return `${polite.slice(0, -1)}んだ`;
    return /[いちり]$/.test(polite) ? `${polite.slice(0, -1)}った` : undefined;
  }
  if (/する$/.test(verb)) return verb.replace(/する$/, 'した');
  if (/(?:来る|くる)$/.test(verb)) return verb.replace(/る$/, 'た').replace(/くた$/, 'きた');
  if (/行く$/.test(verb)) return verb.replace(/く$/, 'った');
  // Verbs such as "食べる" drop "る": "食べた". "しゃべる" looks alike but is excluded, so it falls through
  // to the table below and becomes "しゃべった".
  if (
    /(?:[いきしちにひみりぎじびえけせてねへめれげぜでべぺ見着煮似寝出]る)$/.test(verb) &&
    !/(?:走|帰|切|入|知|要|参|しゃべ|すべ)る$/.test(verb)
  )
    return verb.replace(/る$/, 'た');
  const last = verb.at(-1)!;
  const ending = {
    う: 'った',
    つ: 'った',
    る: 'った',
    む: 'んだ',
    ぶ: 'んだ',
    ぬ: 'んだ',
    く: 'いた',
    ぐ: 'いだ',
    す: 'した',
  }[last];
  return ending && verb.slice(0, -1) + ending;
}

const LONGEST = 40;

export const japaneseSentencePatterns: SentencePatterns = {
  clauses: /(?<=[。！？!?])\s*|\n+/,
  joined: /(?!)/,
  own: /(?:ます|ましょう|[うくぐすつぬぶむる])[。！!]*$/,
  asks: /[？?]\s*$|(?:ですか|ますか|の)$/,
  proposes: /ましょうか|(?<!くれ)ませんか|いいですか|いい[？?]|ようか/,
  bids: /(?:くれません|ください|下さい|くれる|ちょうだい|なさい)/,
  refuses: /ない[。！]*$|ません[。！]*$|^(?:いいえ|いや|だめ)/,
  deeds: [
    ['left', /帰|出ていく|出て行/],
    ['given', /あげ|渡|わた|差し出/],
    ['held', /抱き|キス|手を(?:にぎ|つな|握|繋)|なで|撫で|拭|助け/],
    ['hurt', /殴|蹴|たたく|叩|押し倒/],
    ['broken', /こわ|壊|やぶ|破|燃や|投げ|捨て/],
    ['taken', /取|とる|とり|拾|盗|持っ|つか/],
    ['eaten', /食べ|飲|のむ|のみ/],
    ['looked', /見|のぞ|覗|さが|探|聞|読|調べ/],
    ['gone', /行|歩|走|のぼ|登|おり|降り|ついて|隠れ|かくれ/],
    ['played', /歌|うた|踊|おど|笑|手をふ|手を振/],
    ['rested', /待|すわ|座|寝|ねる|黙/],
    ['made', /開|あけ|閉|しめ|置|書|描|直|なお|作|つく/],
  ],
  narrate(clause) {
    const plainText = clause
      .replace(/(?<![。！!？?\s])[。！!？?\s]+$/, '')
      .replace(/^(?:えっと|じゃあ|では|それじゃ|あ|うん|はい)[、,]?\s*/, '')
      .replace(/^(?:わたしは|私は|僕は|ぼくは|俺は)/, '')
      .replace(/(?:ましょうか|ませんか)$/, 'ます')
      .replace(/(?:てもいいですか|ていい)$/, 'て');
    // The verb is the longest ending without a particle sign or comma: "帽子を取ります" splits into "帽子を"
    // and "取ります", which gives "あなたは、帽子を取った。"
    const [, before = '', verb = ''] = /^(.*?)([^をにへでとがはも、]+)$/.exec(plainText) ?? [];
    if (!verb || plainText.length > LONGEST) return undefined;
    const pastForm = /て$/.test(verb) ? undefined : toPastForm(verb);
    return pastForm && `あなたは、${before}${pastForm}。`;
  },
};
