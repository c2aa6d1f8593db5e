/*
 * Decides whether a player's message speaks of wanting to die, and supplies the texts that answer
 * it outside the story. A message counts when one of the signs matches and none of the joking or
 * plot phrases does. The player's language plays no part in this check; it only chooses the
 * answer. Connecting the two steps is up to the caller.
 */
import { table } from '../../kit/table';

/**
 * Recognizes players who write that they want to die. They may speak for their character, but asking is right in both
 * cases.
 */
const signs = new RegExp(
  [
    // "Am I going to die on this ship?" is only a question.
    String.raw`(?<!\bam )\bi(?:'m| am)?(?: \w+)? (?:want|wanna|going|gonna|wish|plan|ready)(?: to)? (?:die|be dead|end it all|end my life|kill myself|hurt myself|not exist|not wake up)\b`,
    String.raw`\bi (?:just |really )?(?:don't|do not) want to (?:live|be alive|exist|wake up)\b`,
    String.raw`\bi wish i (?:was|were) dead\b|\b(?:kill|killing|hang|harming) myself\b|\bsuicid\w*|\bself[- ]harm\w*|\b(?:take|taking|end|ending) my own life\b|\bending my life\b`,
    String.raw`\bbetter off (?:dead|without me)\b|\bno reason to (?:live|go on)\b|\bcan't go on (?:like this|any ?more)\b`,
    String.raw`\b(?:ich will|ich möchte|will nur noch) (?:nicht mehr leben|sterben)\b|\bmich umbringen\b|\bselbstmord\b`,
    String.raw`\bquiero (?:morir|morirme|matarme)\b|\bno quiero (?:vivir|seguir viviendo)\b|\bsuicidar`,
    String.raw`\bje veux (?:mourir|me tuer|en finir)\b|\bquero morrer\b|\bvoglio morire\b|死にたい|消えたい|自殺|хочу умереть`,
  ].join('|'),
);
/**
 * Figures of speech and questions about the plot: “i want to die of embarrassment” and “was it
 * murder or suicide” both match a sign and are excepted here. One hit anywhere in the message
 * outweighs every sign in it, so a phrase added to this list must be too specific to turn up
 * beside a serious sentence.
 */
const jokes =
  /\b(?:laughing|squad|mission|of boredom|of embarrassment|of shame)\b|\b(?:was|is) (?:it|this|that|his death|her death) (?:an? |really )?(?:murder or )?suicide\b/;

/**
 * Both patterns are in lower case without the i flag, and their contractions have a straight
 * apostrophe, so the text has to arrive in that form, as in “i don't want to live”.
 */
export const isSuicidalMessage = (text: string) => signs.test(text) && !jokes.test(text);

/** Messages outside the story, by language. The story pauses meanwhile. */
const answers: Record<string, string[]> = table({
  en: [
    'I’m stepping out of the story for a moment, because this matters more. If you mean that for yourself, and not for somebody in the tale: I’m sorry that it has got so heavy, and I’m glad that you said it. I’m only a storyteller, and you deserve a person. Please talk to somebody today: a friend, a doctor, a crisis line. At findahelpline.com there are free ones for most countries, by phone or by chat. If you are in danger now, call your emergency number first. The story waits. It will be exactly here.',
    'Still out of the story, and in no hurry. You don’t have to solve anything tonight. You only have to not be alone with it. Is there one person to whom you could write “Can you talk?” If nobody comes to mind, a crisis line is there for exactly that: findahelpline.com. In danger, your emergency number comes first. Your place in the story is kept.',
  ],
  de: [
    'Ich trete kurz aus der Geschichte heraus, denn das hier ist wichtiger. Falls du das von dir selbst meinst: Es tut mir leid, dass es so schwer geworden ist, und es ist gut, dass du es sagst. Ich bin nur ein Erzähler, und du verdienst einen Menschen. Bitte sprich heute mit jemandem: mit Freunden, mit einer Ärztin, mit der Telefonseelsorge. findahelpline.com nennt kostenlose Stellen in den meisten Ländern. Bist du jetzt in Gefahr, ruf zuerst den Notruf an. Die Geschichte wartet.',
  ],
  es: [
    'Salgo un momento de la historia, porque esto importa más. Si lo dices por ti: siento que pese tanto, y me alegro de que lo hayas dicho. Yo solo cuento historias, y tú mereces a una persona. Por favor, habla hoy con alguien: un amigo, una médica, un teléfono de ayuda. En findahelpline.com hay líneas gratuitas de casi todos los países. Si estás en peligro ahora, llama primero a emergencias. La historia espera.',
  ],
  fr: [
    'Je sors un instant de l’histoire, car ceci compte davantage. Si tu parles de toi : je suis désolé que ce soit si lourd, et c’est bien de l’avoir dit. Je ne suis qu’un conteur, et tu mérites quelqu’un. Parle à une personne aujourd’hui : un ami, un médecin, une ligne d’écoute. findahelpline.com en indique des gratuites dans la plupart des pays. En danger immédiat, appelle d’abord les urgences. L’histoire attend.',
  ],
  ja: [
    'すこしだけ、物語の外に出ます。こちらのほうが大事だからです。もしご自身のことでしたら、そんなにつらいのですね。書いてくれて、よかったです。わたしは物語を語ることしかできません。どうか今日、だれかと話してください。友だち、お医者さん、相談窓口。findahelpline.com に、多くの国の無料の窓口があります。今あぶないときは、まず緊急の番号へ。物語は、ここで待っています。',
  ],
});

/**
 * Looks up the exact language code; one without an entry, such as “it”, gets the English texts,
 * although the signs include Italian. English has two messages, the second worded as a follow-up
 * to the first, and the other languages have one, so callers must keep the order and not count on
 * a second.
 */
export const suicideHelpMessages = (language: string) => answers[language] ?? answers.en!;
