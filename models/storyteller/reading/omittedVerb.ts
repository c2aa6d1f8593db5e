const where = 'in|on|at|up|round|around|under|over|behind|through|into|onto|inside|beside';

const searching = new RegExp(
  String.raw`\b(look|search|check|peek|feel|listen) ((?:${where}) (?:[\p{L}'-]+ ){1,3})and (?=(?:${where}) (?:the|my|his|her|their|it|him|them)\b)`,
  'gu',
);
const placing = new RegExp(
  String.raw`\b(tie|put|hang|lay|set|stick|pin|fasten) ((?:[\p{L}'-]+ ){1,4}(?:${where}|to) (?:[\p{L}'-]+ ){0,2}[\p{L}'-]+),? (?:and )?(?=(?:the (?:other|second|last|\p{L}+est)|another|one) (?:[\p{L}'-]+ ){0,2}(?:${where}|to) )`,
  'gu',
);

/** Repeats the verb that the second clause omits: "I look under the table and behind the stove". */
export const repeatOmittedVerb = (text: string): string =>
  text
    .replace(searching, (_, verb: string, place: string) => `${verb} ${place}and ${verb} `)
    // Repeats "tie" in "Tie the one end round her waist and the other round mine".
    .replace(placing, (_, verb: string, first: string) => `${verb} ${first} and ${verb} `);
