/**
 * Supplies verses that answer a statement about an animal, as raw text that isn't parsed here.
 * Each paragraph opens with a key and a pattern for the statement, so "ate my homework" leads to
 * the verses under "chews". Most patterns are anchored to the start and expect the phrase to begin
 * with its verb, whereas those for fears and rescues search anywhere. Verses carry mood marks,
 * some have a leading word such as "chorus" or "memory", and some end in a condition after a
 * spaced bar. Braces hold pronouns and verb endings that depend on the animal. String.raw
 * preserves the backslashes of the patterns.
 */
export const LYRIC_LINES_ABOUT_ANIMALS = String.raw`
vacuum: \b(?:afraid|scared|terrified|frightened) of .*\b(?:vacuum|hoover|hairdryer|blender|robot)\b
!~+ It has one eye, it has a hose / (It ate the crumbs, and then the carpet) / It's coming. And it knows. It knows
further !~+There's claws upon the curtain rail / There's two green eyes above the door / There's one enormous, brush-like tail / And nobody upon the floor | cat
further !~+There's someone underneath the bed / There's someone far too big for there / There's two back legs, there's no more head / There's one tail wagging in the air | dog
chorus !~+The cupboard hums, the cable crawls / There's thunder coming through the halls

thunder: \b(?:afraid|scared|terrified|frightened) of .*\b(?:thunder\w*|fireworks|storms?|loud noises)\b
~+- One flash, and there's no bed for me / (There's paws, there's breath, there's one wet nose here) / It's gone. There's someone on my knee
chorus ~+-Let it rumble, let it pour / There's room beneath this quilt for one more

barks: ^(?:barks?|barked|growls?|growled) at\b
~+ The postman's fast, the postman's thin / (He used to be a bigger fellow) / He throws the letters, and runs in
chorus ~+Tell the postman, tell the street / Nobody passes these four feet
memory -+ The postman asked me where you were / (He stood there with a biscuit ready) / There's still some on his sleeve, your fur | furry

chases: ^(?:chases?|chased|hunts?|hunted)\b
~+ It's always almost, always near / (It turned around, it waved, it's laughing) / We'll get it, surely. Not this year
chorus ~+Round the table, round the tree / Nearly's as good as it needs to be
memory -+ They sit there now, they're on the lawn / (They look at me as if to ask it) / I had to tell them you were gone

chews: ^(?:eats?|ate|chews?|chewed|destroys?|destroyed|swallowed|stole|steals?)\b.*\b(?:shoes?|socks?|slippers?|sofa|couch|homework|remote|furniture|cushions?|carpet|sandwich\w*|sausages?|dinner|pizza)\b
~+ There's crumbs of it upon {his} chin / (I asked {him} once, I asked {him} nicely) / {He} look{s} at me. {He} look{s} well in
further ~+I held a trial in the hall / I had the proof, I had the plate / The judge was licking one small ball / I lost the case at half past eight
chorus ~+One for the left, and none for the right / And somebody's smiling in the night
memory -+ I've kept that one, the one you chewed / (There's half a heel, there's all your teeth marks) / I'd swap it for no other shoe | furry

topples: ^(?:knocks?|knocked|pushes|pushed|throws?) .*\b(?:over|off|down|from)\b
~+ One paw goes out, as slow as snow / (We hold each other's eye the whole time) / We both know where that glass will go
further ~+I bought a shelf, and screwed it tight / I put my favourite mug up there / I heard the smallest sound that night / It was the sound of someone's care
chorus ~+Tick goes the clock and crash goes the cup / One of us has to sweep it up

presents: ^(?:brings?|brought|leaves) .*\b(?:mouse|mice|birds?|frogs?|sticks?|rats?|worms?)\b
~+ It's on my pillow, it's for me / (I said, "How kind," and then I shouted) / And {he} looked proud as proud can be

desk: ^(?:sleeps?|slept) (?:all day|all the time|\S+ hours|everywhere)\b
~+ It's hard, hard work, but someone must / (There's sun to test, there's chairs to flatten) / The toys have gathered quite some dust
memory -+ The sun still comes, it's there by ten / (It lies alone upon the cushion) / It moves along. It looks again

wakes: ^(?:always )?wakes? (?:me|us|everyone|everybody|the)\b
~+ A paw, a breath, one open eye / (It's four. The bowl is only half full) / They tell you not to wonder why | pet

rescued: \b(?:rescue|from (?:a|the) shelter|adopted|a stray)\b
+ I signed the form, I filled the space / (They thought that I was doing the saving) / I'd like to tell them, face to face | pet
chorus +Who found who, and who saved who / I held the lead, and I followed you | pet

rolls: ^(?:always )?(?:rolls?|rolled|jumps? in|swims? in|digs?)\b.*\b(?:mud|puddles?|garden|dirt|holes?|roses|lake|sand)\b
~+ The white one's black, the bath is, too / (There's paw prints halfway up the ceiling) / And one good shake will do for you

at the door: ^(?:always )?(?:waits?|waited|sits?|sat|lies|lay) (?:\S+ )?(?:at|by|behind|in front of|next to) (?:the|my|our) (?:\S+ )?(?:door|gate|window)\b
+~ I turn the key, I hear the floor / (You'd think I'd been to sea for ages) / I'd only been to shut the car door
chorus +The key in the lock, and the tail on the floor / That's what I'm always coming home for | dog
chorus -+The key in the lock, and the hush in the hall / I used to be met by the best of them all | gone
memory -+ I come in slowly, with my key / (I know it's nothing, and I listen) / You're never where you used to be
`;
