/*
 * Chooses the notice for a player whose language the storyteller doesn't tell in, written in that
 * language if there is a translation and in English otherwise. The supported languages are spelled
 * out inside each text and not derived from the table of phrases. Adding or removing a language
 * there therefore means editing each translation here and the English text too.
 */
import { table } from '../../../kit/table';

/**
 * Messages outside the story for players with an unsupported language: they name the supported ones, and say that
 * numbers always work.
 */
const strangers: Record<string, string> = table({
  fr: 'Un instant hors de l’histoire : je ne raconte qu’en anglais, en allemand, en espagnol et en japonais. Les numéros, eux, marchent dans toutes les langues.',
  it: 'Un momento fuori dalla storia: racconto solo in inglese, tedesco, spagnolo e giapponese. I numeri, però, funzionano in tutte le lingue.',
  pt: 'Um momento fora da história: só conto em inglês, alemão, espanhol e japonês. Os números, esses, funcionam em todas as línguas.',
  nl: 'Even buiten het verhaal: ik vertel alleen in het Engels, Duits, Spaans en Japans. Nummers werken wel in elke taal.',
  pl: 'Na chwilę poza opowieścią: opowiadam tylko po angielsku, niemiecku, hiszpańsku i japońsku. Za to numery działają w każdym języku.',
  sv: 'Ett ögonblick utanför berättelsen: jag berättar bara på engelska, tyska, spanska och japanska. Men siffror fungerar på alla språk.',
  tr: 'Bir an için hikâyenin dışında: yalnızca İngilizce, Almanca, İspanyolca ve Japonca anlatıyorum. Ama numaralar her dilde işe yarar.',
  ru: 'На минуту вне истории: я рассказываю только по-английски, по-немецки, по-испански и по-японски. Зато цифры работают на любом языке.',
  zh: '暂时离开故事一下：我只会用英语、德语、西班牙语和日语讲故事。不过，数字在每种语言里都管用。',
  ko: '잠시 이야기 밖에서 말씀드려요. 저는 영어, 독일어, 스페인어, 일본어로만 이야기할 수 있어요. 그래도 숫자는 어느 언어에서나 통해요.',
});

const anybody =
  'Out of the story for a moment: I tell only in English, German, Spanish and Japanese. Numbers, though, work in every language.';

/**
 * Looks up the code as it is, without cutting off a region: "pt" gets the Portuguese text, while
 * "pt-BR" is not a key and gets the English one.
 */
export const unsupportedLanguageMessage = (language: string) => strangers[language] ?? anybody;
