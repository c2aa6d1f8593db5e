import type { PlayerActionKind } from '../../../world/story';
import { narrateActionPlainly } from '../plainNarration';
import { findPrewrittenLineForAction } from '../prewrittenLines';
import type { MessagePart } from '../reading';
import type { ReplyInProgress } from '../replyInProgress';
import { type MessagePartAnswer, spoken } from './reactions';

const proposalPhrase =
  /^(?:let's|let us|shall we|why don't we|how about we|(?:do you |you )?(?:want|fancy|care) to|would you like to|(?:i )?(?:ask|invite) (?:[\p{L}'-]+ ){1,3}?(?:if (?:he|she|they)(?:'d| would) (?:like|want) to|to (?=\p{L}+ with me)))(?: (?:just|all|both|go and|come and))? (?!know\b|see\b|be\b|hear\b|tell me\b|talk about it|say\b|think\b|ask\b|find out\b|finish\b|come\b|just$|not\b)(\p{L}.*)$/u;
const inviting = /^(?:do you )?(?:want|fancy|care for) an? (dance|fight|race|walk|drink|game|nap|swim|chat)\b/;

const offering =
  /^(?:(?:do you |you )?(?:want|fancy|care for)|would you like) ((?:some|an?|another|my|half my) (?:\p{L}+ ){0,2}\p{L}+)$/u;

export const narrateOfferOfThing = (draftReply: ReplyInProgress, { text }: MessagePart): string | undefined => {
  const thing = offering.exec(text)?.[1];
  return thing && !inviting.test(text)
    ? narrateActionPlainly(draftReply.parse(`i give you ${thing}`), true)
    : undefined;
};

/** Going to another place of the story is no proposal: it simply happens. */
export const findProposedAction = (part: MessagePart, actionKind?: PlayerActionKind): string | undefined => {
  const proposedAction = wishIn(part);
  return proposedAction && (!actionKind || shortTripDestinations.test(proposedAction)) ? proposedAction : undefined;
};

function wishIn({ text }: MessagePart): string | undefined {
  const noun = inviting.exec(text)?.[1];
  if (noun)
    return (
      { walk: 'go for a walk', drink: 'have a drink', game: 'play a game', nap: 'have a nap', chat: 'talk' }[noun] ??
      noun
    );
  return proposalPhrase
    .exec(text)?.[1]
    ?.replace(/ please$/, '')
    .replace(/ (?:together|with me)$/, '');
}

/** Actions that are too important to happen just because the player proposes them. */
const great =
  /^(?:kill|murder|win|save|escape|fix|solve|end|stop|marry|rob|fight|burn|destroy|steal|rule|free|find|catch|beat|sink|leave|run away|wake|turn|tell)\b/;
const shortTripDestinations =
  /^(?:go (?:out|for|to the (?:pub|shop|shops|cafe|beach|park))|bunk off|skive|(?:get|grab|fetch|buy|eat|have) (?:some |a |an |the )?(?:chips|food|pizza|burger|kebab|ice cream|dinner|lunch|breakfast|supper|takeaway|drunk|pint|beer|coffee)s?)\b/;
const inTown = ['street', 'pub', 'pavement', 'chip', 'city'];

const eating =
  /\b(?:chips|food|pizza|burger|kebab|ice cream|dinner|lunch|breakfast|supper|takeaway|drink|pint|beer|coffee)\b/;
const meals = [
  'You are gone for a quarter of an hour. {Who} comes back with salt on one cuff, and wears it like a medal.',
  'It takes twenty minutes, there and back. {Who} pays, and eats most of yours.',
  'You eat standing up, against a wall, very fast, like people who ought to be somewhere else. Nobody has missed you.',
];
const walks = [
  'You are gone for a quarter of an hour, and come back by the other way. It has helped.',
  'You go as far as the corner, the two of you, and then as far as the next one. Nobody has missed you.',
];
const later = [
  '“Afterwards,” says {who}. “I’ll hold you to that. I’ll hold you to the *salt*.”',
  '“I’d like that,” says {who}. “When this is over. Remind me that I said so.”',
  '“You’re on,” says {who}, “as soon as there’s anywhere to go *to*.”',
];
const unsure = [
  '“We could *try*,” says {who}. “You go first.”',
  '“The two of us?” says {who}, and counts, and does not say no.',
  '“I was hoping that you’d say that,” says {who}. “I was hoping you’d say *how*, too.”',
  '“All right,” says {who}. “When?” It’s a good question.',
];

export function acceptProposal(
  draftReply: ReplyInProgress,
  part: MessagePart,
  proposedAction: string,
): MessagePartAnswer {
  const foreseen = findPrewrittenLineForAction(draftReply, { ...part, text: `i ${proposedAction}`, isQuestion: false });
  if (foreseen) {
    draftReply.isAnswered = true;
    return spoken(draftReply.use(foreseen));
  }
  if (shortTripDestinations.test(proposedAction)) {
    const trips = eating.test(proposedAction) ? meals : walks;
    const isNear = draftReply.knowsOf(inTown);
    return spoken(
      isNear
        ? `“Yes,” says {who}. ${draftReply.pickUnusedLineOrFirst(trips)}`
        : draftReply.pickUnusedLineOrFirst(later),
    );
  }
  const plain = great.test(proposedAction)
    ? undefined
    : narrateActionPlainly(draftReply.parse(`i ${proposedAction}`), true);
  return spoken(
    plain ? `“Yes,” says {who}. ${plain.replace(/\.$/, ' together.')}` : draftReply.pickUnusedLineOrFirst(unsure),
  );
}
