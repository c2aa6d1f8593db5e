/**
 * What a wish tells the crew: lenses, shots, light and quality. Nobody of that is in the picture: "a long lens" is no magnifying
 * glass, and "POV" nobody's name.
 */

const set = (words: string) => new Set(words.trim().split(/\s+/));

/** These are said of a film and of nothing in it. */
const CREW = set(`
  shot shots close-up closeup close-ups closeups footage lens lenses b-roll broll timelapse time-lapse hyperlapse slow-mo slowmo slomo
  pov bokeh anamorphic steadicam gimbal gopro telephoto handheld hand-held wide-angle fisheye fish-eye cinematography cinematic
  4k 8k 2k hd uhd hdr 1080p 720p 2160p 24fps 30fps 60fps 120fps 240fps fps 35mm 50mm 85mm 16mm grain photorealistic photorealism
  hyperrealistic ultra-realistic ultrarealistic hyper-realistic photo-realistic hyperdetailed ultra-detailed masterpiece volumetric
  raytracing octane unreal vfx cgi colour-graded color-graded rack-focus deep-focus over-the-shoulder establishing one-shot oner
  dutch-angle voiceover voice-over`);
/** So does whatever stands beside them, and with some of these nothing else is needed. */
const BESIDE = set(`
  a an the one single some very extreme extremely super ultra hyper slow fast wide long medium short low high full tight big small
  close up closeup over his her their shoulder tracking overhead aerial top top-down down drone crane static moving smooth shaky steady
  still continuous first last final opening closing macro micro dutch angle view zoom zooms pan pans tilt dolly push pull in out back
  focus rack shallow deep depth of field motion time lapse dramatic epic moody soft natural warm cold golden beautiful stunning
  realistic detailed quality resolution style look feel lighting light lights graded grading color colour colors colours film movie
  video clip scene sequence camera cam person insert reaction two-shot stock flare heat shimmer blur haze fps unreal engine render
  rendered real-time speed ramp and with at point slow-motion on from`);
/** With others beside them these say as much: "shallow depth of field", "moody lighting". */
const TOGETHER =
  /\b(?:depth of field|lens flare|heat shimmer|slow[- ]motion|time lapse|(?:low|high|dutch|wide|overhead) angle|(?:moody|dramatic|soft|natural|cinematic|volumetric|warm|cold|studio|beautiful) light(?:ing)?|colou?r (?:graded|grading)|film grain|film look|unreal engine|aerial view|drone view|bird['’]?s[- ]eye(?: view)?|point of view|first person|over (?:the|his|her) shoulder|dolly (?:zoom|in|out|back)|(?:slow )?(?:zoom|pan|push|tilt)(?:s)?(?: in| out)?|high quality|motion blur|full view)\b/i;

const wordsIn = (text: string) =>
  text
    .toLowerCase()
    .replace(/bird['’]?s[- ]eye/g, 'aerial')
    .match(/[\p{L}\d][\p{L}\d'’-]*/gu) ?? [];
const isFor = (word: string) => CREW.has(word) || BESIDE.has(word) || /^\d+(?:mm|k|p|fps)$/.test(word);

/** "Long lens", "shallow depth of field": all of it is for the crew. */
function isCrews(part: string): boolean {
  const words = wordsIn(part);
  return words.length > 0 && words.every(isFor) && (words.some(one => CREW.has(one)) || TOGETHER.test(part));
}

/** "The camera goes around them": whoever has it does. */
const CAMERA =
  /^(?:(?:and|while|then|with|as) )?(?:the |a )?(?:moving |handheld )?cam(?:era)?(?: slowly| gently| then)? (?:go(?:es|ing)?|mov(?:es?|ing)|circl(?:es?|ing)|turns?|spins?|spinning|rotat(?:es?|ing)|orbits?|orbiting|comes?|gets?|glid(?:es?|ing)|ris(?:es?|ing)|swings?|drifts?|stays?)(?: (?:slowly|still|closer|close|near|nearer|in|out|up|down|back|away|left|right|all|around|round|past|to|towards?|the|them|him|her|it|us|me|both|couple|faces?|side|behind|above|again|and)){0,6}$/i;

/** After these it is told what is seen. */
const SHOWS =
  /\s(?:of|on|at|showing|following|follows|tracking|tracks|through|over|across|from behind|as|while|where|with|circles|circling|orbits|orbiting)\s/gi;

/** "Cinematic drone footage of a castle": the castle. */
function shownIn(part: string): string {
  for (const { 0: lead, index } of part.matchAll(SHOWS)) {
    const before = part.slice(0, index);
    if (wordsIn(before).length > MOST) break;
    const isCamera =
      /\b(?:handheld|the|a moving|drone) (?:camera|cam)(?: slowly)?$/i.test(before.trim()) &&
      /^\s(?:f|t|c|o[rn])/.test(lead);
    if (isCamera || isCrews(before)) return part.slice(index + lead.length);
  }
  return part;
}
const MOST = 9;

/** "… in slow motion", "… in 4k" */
const TAIL =
  /,? (?:all |filmed |shot |captured )?(?:in|with|on) (?:a |an )?(?:(?:super|ultra|extreme|very|beautiful|stunning|full) )*(?:slow[- ]?mo(?:tion)?|[248]k|u?hd|hdr|real[- ]time|one (?:single |continuous )?(?:shot|take)|(?:\w+ )?lens(?=$|[.,;])|imax|bokeh)\b/gi;

export function withoutCrew(text: string): { told: string; said: string[] } {
  const said: string[] = [];
  const parts = text.replace(TAIL, found => {
    said.push(found);
    return '';
  });
  const kept = parts.split(/(?<=[.!?;:,]) +|(?: [–—-] )/).flatMap(part => {
    const plain = part.replace(/(?<![\s.!?;:,])[\s.!?;:,]+$/, '');
    if (isCrews(plain) || CAMERA.test(plain)) {
      said.push(plain);
      return [];
    }
    const shown = shownIn(part);
    if (shown !== part) said.push(part.slice(0, part.length - shown.length));
    return shown;
  });
  const told = kept.join(' ').replace(/(?<![\s,;:])[\s,;:]+$/, '');
  return /\p{L}{3}/u.test(told) ? { told, said } : { told: text, said: [] };
}
