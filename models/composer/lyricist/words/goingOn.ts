import { table } from '../../../../kit/table';

/**
 * How a song goes on with what was told, a verse later: four lines a row, by the kind of fact, and marked as in
 * `answersOfThem.ts`. {o} is what something is done to, {a} and {b} are what somebody loves, {place} is where it was.
 */
export const GOING_ON: Readonly<Record<string, string>> = table({
  turns: `
.You've learned so much, you've come so far / You know the cat, you know the moon / You know the words for bus and star / And all the rest can wait till noon | small
+~You've grown since breakfast, so it seems / Your sleeves have noticed, so have we / There's room in there for bigger dreams / And cake. There's room for two or three | young
+~You're old enough to please yourself / Have cake for breakfast, sing off-key / Put all the clocks back on the shelf / And go to bed at half past three | old`,

  aged: `
-+I still step over you at night / You're not there, and I do it still / My foot has learned to do it right / I don't suppose it ever will | pet`,

  loves: `
.Tonight {a} will come along / We'll sail there in a paper boat / And {b} will hear this song / And yawn, and ask for one more note
.Tonight {a} will come along / We'll sail there in a paper boat / We'll hum the very softest song / And no one has to hit the note
+~They asked me what {he'd} like to get / I said {a}, I said it twice / There's been no other answer yet / There's been no need of more advice
+~And if {he's} late, we all know where / It's {a} again, it always is / We call {his} name, we save {his} chair / We start without {him} with the quiz
+If I could paint, I'd paint {him} so / With {a}, and the sun behind / I can't, and so I sing it, though / It's still the best one of its kind`,

  loved: `
-+I bought {a} the other day / I hadn't planned to, passing through / I put it down, I walked away / I turned around. It's here. For you | you`,

  hates: `
~!We tried it once, a year ago / With {a}, well disguised, and small / {He} looked at us. {He} seemed to know / We found it later, in the hall`,

  fears: `
~*{He} packed a bag for every case / A rope, a lamp, a second hat / {He} read the leaflet, pulled a face / And said, "I'm fine." And that was that | awake`,

  late: `
~+We've bought {him} watches, one, two, three / We set them all ten minutes fast / {He} said, "How kind!" and stopped for tea / And came in smiling, and came last`,

  noise: `
~!The cat next door has moved away / The milkman wears a woolly hat / The birds get up and ask for pay / And who could blame the birds for that`,

  cheats: `
~+We play for matchsticks and for sweets / {He} {has} them all by half past eight / No angel looks like that, and cheats / We'd love to ask. We sit. We wait`,

  treats: `
+I've got the recipe by heart / I've got the bowl, I've got the pan / It all goes well, up to the part / Where no one does it like {he} can`,

  jokes: `
~+There's one that has a priest, a goat / There's one that no one understands / There's one where someone eats a coat / {He} tell{s} that one with both {his} hands`,

  met: `
+They ought to hang a little sign / Up {place}, for all to see / "Two people stood here once in line / And look at them. It's meant to be."
+I wonder who we'd be today / If one of us had caught a cold / If one had gone the other way / There'd be no story to be told`,

  moves: `
+-I've learned what time it is out there / I've put a second clock up, too / It's hanging by the kitchen chair / It doesn't tell the time. It's you | you`,

  retires: `
+~Tomorrow morning, half past eight / You'll sit there with your toast and tea / And think, "They're waiting. I'll be late!" / And then you'll laugh, and let it be | you`,

  taught: `
+-I do it your way to this day / I hold my hands the way you showed / And if I lose it on the way / I hear you laugh, and find the road | you`,

  saved: `
+I don't know if you think of it / You've done the same for fifty more / But I have kept it, every bit / It's why I'm singing at your door | you`,

  texted: `
-I've read it on the stairs, in bed / I've read it till the screen went black / I typed a hundred things instead / And never sent a letter back
!~I've read it out to all my friends / They gave it two, they gave it three / They liked the bit at which it ends / They said, "That's all he wrote?" Poor me`,

  left: `
!~+I bought myself the bigger cake / I had the window and the view / I laughed until my ribs would ache / And not one bit of that was you`,

  fought: `
+~-I thought {a} was worth a war / I've thought it over since, and no / There's one thing that I want much more / It's you, and it's to tell you so`,

  silent: `
-+I know your door, I know your bell / I've stood there twice, I've stood there long / I had it ready, what to tell / I went back home. I wrote this song`,

  hurts: `
+-You needn't talk, you needn't eat / You needn't tidy up a thing / I'll sit here, with my feet by your feet / And if you like, I will not sing | you`,

  overcame: `
+I came with grapes, I came with fear / I didn't know what I should say / You told a joke into my ear / You got me through it, by the way | you`,

  closes: `
-+The letters on the roof come down / An E, an S, they're on the grass / They'll put a car park in the town / I'd buy a ticket. Let me pass`,

  lose: `
+~We built a shelf for all our cups / It's got a fern now, and a phone / The fern has had its downs and ups / It won a ribbon on its own`,

  fails: `
~!It came with forty pages, bound / In Finnish, Greek and something new / I've read them all, and what I found / Was on page nine. It said, "Good for you." | machine`,

  tooMuch: `
~+I've hidden every tambourine / I've put the speakers out for sale / I'd like to leave it where you've been / A cake, a card, and one loud snail | apology`,

  feels: `
+You'll find a hook there with your name / You'll find a friend who's just as shy / Tonight you'll say it was a game / And you'll know how, and so will I | young`,

  petDid: `
~+!I rang insurance, half past two / I said it was {o}, and why / They asked if {he} {was} sorry, too / I looked at {him}. I couldn't lie`,

  pet: `
~+I bought a basket and a toy / I bought a cushion, soft and blue / {He} slept inside the box with joy / It's cardboard. It was free. It's new
~+I've told {him} "no" in every tone / I've told {him} "off", I've told {him} "please" / {He} think{s} it's how I use the phone / {He} yawn{s}, and settle{s} on my knees`,

  themDoes: `
*!{He} look{s} at {o} late at night / {He} hum{s} a tune, {he} lock{s} the door / {He} wave{s} a little candlelight / And smile{s}, and think{s}, "There's room for more." | villain
*!{He} {does}n't do it for the gold / {He} {does}n't do it for the crown / But oh, when nights are long and cold / There's no such fun in all the town | villain
~They'll build a statue in the square / With {o} in its big stone hand / The pigeons will be sitting there / And only we will understand
~We put {o} on the list / As number one of number three / We talked till four, we shook a fist / And {he} asked if there might be tea
~If only {o} could talk tonight / There'd be a thing or two to say / There'd be a lawyer, and he'd write / And there'd be court by Saturday
+One day, when I am old and slow / They'll ask me what you're like, and then / I'll start with {o}, and they'll know / They'll laugh, and ask me once again | you
+There's days when nothing turns out right / The bus is gone, the milk is, too / I think of {o}, and by night / I'm laughing, and it's all from you | you
*They sing of {O} in the town / In whispers, when the lamps are low / The old ones put their tankards down / And say there's things you shouldn't know
*The moon came up to have a look / It's seen some things, it's seen a few / It wrote of {O} in its book / And underlined it. Wouldn't you`,

  themDid: `
*They sing of {O} in the town / In whispers, when the lamps are low / The old ones put their tankards down / And say there's things you shouldn't know
~They'll build a statue in the square / With {o} in its big stone hand / The pigeons will be sitting there / And only we will understand
+There's days when nothing turns out right / The bus is gone, the milk is, too / I think of {o}, and by night / I'm laughing, and it's all from you | you`,

  named: `
+-I've seen the towns with taller towers / With better shops and nicer weather / I missed {a}. I sat for hours / And put the picture back together | place`,
});
