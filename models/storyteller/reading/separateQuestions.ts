/*
 * Turns each part that mixes a question with something else into parts that stand alone, and finds
 * out whom a question is for from the parts around it. The steps run one after another over the
 * whole list, each seeing the finished result of the one before. Parts that served only to
 * introduce or press a question are dropped at the end, when their listener has been passed on.
 */
import type { MessagePart } from './messagePart';

const opening = /^(?:who|who's|whose|what|what's|where|where's|when|why|how|how's|which|if|whether)\b/;

/**
 * Repeats the request in front of later questions of the same sentence: after "ask her where he
 * is", the part "when he left" becomes "ask her when he left". The search skips parts that open
 * with a question word, so a third or fourth question finds the same request.
 */
function addListener(part: MessagePart, i: number, parts: readonly MessagePart[]): MessagePart {
  const before = parts.slice(0, i).findLast(({ text }) => !opening.test(text));
  const [asking] =
    /^(?:i )?ask (?:(?!if\b|whether\b|wh\p{L}+|how\b)[\p{L}'-]+ ){0,5}(?=(?:who|whose|what|where|when|why|how|which|if|whether)\b)/u.exec(
      before?.text ?? '',
    ) ?? [];
  return asking && before?.sentence === part.sentence && !part.isQuoted && !part.to && opening.test(part.text)
    ? { ...part, text: `${asking}${part.text}` }
    : part;
}

function separateQuestionFromAction(part: MessagePart): MessagePart[] {
  const [first = '', ...others] =
    /^(?:i )?ask\b/.test(part.text) && !part.isQuoted ? part.text.split(/,? then /) : [part.text];
  // An "i" already there is removed first, so "then i leave" and "then leave" both give "i leave".
  return [
    { ...part, text: first },
    ...others.map(text => ({ ...part, text: `i ${text.replace(/^i /, '')}`, isFirst: false })),
  ];
}

const questionIntroductions =
  /^(?:i )?(?:want to |turn and )?(?:ask|call(?: out)? to|say to|shout (?:to|at)|turn to) ((?:(?:the|my|old|little|mr|mrs|miss|dr) )*\p{L}+)$/u;

const withFraming = (part: MessagePart, i: number, parts: readonly MessagePart[]): MessagePart => {
  const [, to] = questionIntroductions.exec(parts[i - 1]?.text ?? '') ?? [];
  return to && part.isQuestion && !part.to && !/^(?:it|myself|again|this|that|them)$/.test(to) ? { ...part, to } : part;
};

const demandsForQuickAnswer =
  /^(?:(?:a )?(?:quick|straight|honest|short|simple|plain) answer|answer(?: me)?|be honest|honestly|quickly|quick|yes or no|tell me(?: now| quickly| the truth)?|come on|go on|please|any ideas?|do you know|you tell me|speak up|spit it out|well)$/;

/** The listener may be named after the question: "What does it want? Ilse, quick answer" is a question to Ilse. */
const withListener = (part: MessagePart, i: number, parts: readonly MessagePart[]): MessagePart => {
  const next = parts[i + 1];
  return part.isQuestion && !part.to && next?.to && demandsForQuickAnswer.test(next.text)
    ? { ...part, to: next.to }
    : part;
};

/**
 * A listener named after the question is set before the introduction is looked at, so it wins over
 * one named before it.
 */
export const splitPartsIntoSeparateQuestions = (parts: readonly MessagePart[]): MessagePart[] =>
  parts
    .flatMap(separateQuestionFromAction)
    .map(addListener)
    .map(withListener)
    .map(withFraming)
    .filter(
      (part, i, all) =>
        !(all[i - 1]?.isQuestion && !part.isQuestion && demandsForQuickAnswer.test(part.text)) &&
        !(all[i + 1]?.isQuestion && !part.isQuestion && questionIntroductions.test(part.text)),
    );
