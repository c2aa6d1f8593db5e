import type { Topic } from './index';

/** Where and when songs play, and what people do and feel in them. */
export const TIMES: readonly Topic[] = [
  {
    words: /\b(?:smok(?:e|ing)|cigarettes?|vap(?:e|ing)|tobacco)\b/i,
    lines: `
The pack is in the kitchen drawer / I know it's there, I've locked the door
~I chewed a pen, I chewed a straw / I chewed the handle off the door
+Day nine, I smelled the rain come in / I'd clean forgotten where it's been
-My hand goes up, my hand goes down / There's nothing in it but the town`,
  },
  {
    words: /\b(?:holiday romance|summer (?:love|fling|romance)|holiday)\b/i,
    lines: `
Your number's written on my map / Across a beach, beneath a cap
+We had nine days, we had one towel / We had the moon and one grey owl
-Gate seven took you, stripe by stripe / I kept the peach, it wasn't ripe`,
  },
  {
    words: /\b(?:races?|racing|finish line|snails?|tortoises?|turtles?|slow(?:est)?)\b/i,
    lines: `
He packed his house, he shut the door / He'd be there in a year or more
+The flag went down, the crowd went home / He crossed the line all on his own
He's halfway up the garden wall / He's not too late, he's late, that's all
+They beat him by a week or two / He saw much more than they could do`,
  },
  {
    words: /\b(?:roofs?|rooftops?|chimneys?|gutters?)\b/i,
    lines: `
The tiles are warm, the sky is near / There's half the town to look at here
+We climbed up through the attic light / And sat on top of Friday night`,
  },
  {
    words: /\b(?:beach(?:es)?|sand|surf(?:ing|er)?|seaside)\b/i,
    lines: `
There's sand in all the books I own / There's one whole summer in my phone
+The wave stood up, and so did I / It sat back down, I've still got dry
-Our names were there till half past two / And then the water read them, too`,
  },
  {
    words: /\b(?:islands?|palm|tropical)\b/i,
    lines: `
~Two palms, one shade, one rubber ring / And nothing for the phone to bring
+The ferry comes, we let it go / There'll be one more, a day or so`,
  },
  {
    words: /\b(?:deserts?|dunes?|camels?|sahara|oasis)\b/i,
    lines: `
The road gave up, the sand went on / The well was there, the well was gone
-I drew a door upon the dune / It stood there for an afternoon`,
  },
  {
    words: /\b(?:mountains?|hills?|climb(?:ing|ers?)?|summit|peak|hiking)\b/i,
    lines: `
The top was never where it showed / It's one more ridge, one more abode
+We shouted, and it shouted back / It knew our names, it liked our snack`,
  },
  {
    words: /\b(?:forests?|woods?|trees?|camping|campfire)\b/i,
    lines: `
We lost the path, we found a stream / We lost the tent, we found the dream
+The sausage fell, the sausage burned / And that was all the woods have learned`,
  },
  {
    words: /\b(?:rivers?|streams?|waterfalls?|canal)\b/i,
    lines: `
The river doesn't know your name / It said it to me all the same
+Jump in, jump in, it's only cold / We'll have it warm by when we're old`,
  },
  {
    words: /\b(?:lakes?|rowing|canoe|swim(?:ming)?|pool)\b/i,
    lines: `
The lake had put the mountains on / One stone, one ring, and they were gone
+We swam across, we swam back twice / The middle part was not so nice`,
  },
  {
    words: /\b(?:light ?houses?)\b/i,
    lines: `
It turns its head, it turns it slow / It looks for someone long ago
The lamp goes round, the gulls complain / A hundred steps, and down again
-He lit it for a single sail / That must have met the bigger gale`,
  },
  {
    words: /\b(?:bridges?)\b/i,
    lines: `
We met halfway, as bridges do / The river went on passing through`,
  },
  {
    words: /\b(?:hotels?|motels?|reception)\b/i,
    lines: `
Room twelve has got a view of wall / And someone singing down the hall`,
  },
  {
    words: /\b(?:markets?|shops?|shopping|supermarkets?|malls?)\b/i,
    lines: `
~I came for milk, I came for bread / I've got a paddling pool instead
+Two for one, and three for none / I've saved so much, the money's gone`,
  },
  {
    words: /\b(?:church(?:es)?|chapel|pray(?:er|ing)?|gospel|hymn)\b/i,
    lines: `
The bell was cracked, it rang it out / The truest thing I've heard about
+Clap your hands till the rafters shake / There's mercy here for each mistake`,
  },
  {
    words: /\b(?:prisons?|jail|cell|bars?)\b/i,
    lines: `
The window's four bars wide, no more / I know the sun by how it's floor
-I wrote to you on every wall / The answer never came at all`,
  },
  {
    words: /\b(?:moon(?:light|lit)?)\b/i,
    lines: `
The moon came down to try the lake / It liked the fit, it stayed awake
+She's only half, she's doing fine / She's leaning on the washing line`,
  },
  {
    words: /\b(?:stars?|comets?|telescope|galax(?:y|ies))\b/i,
    lines: `
That light you see left long ago / It's late, it's lovely, let it show
+I picked one out, I gave it you / It's still up there, it's still for two`,
  },
  {
    words: /\b(?:graveyards?|cemeter(?:y|ies)|graves?|funeral|tomb)\b/i,
    lines: `
The names are soft, the moss has come / It reads them slowly, with its thumb
-I brought you what you always had / One beer, one joke, the joke was bad`,
  },
  {
    words: /\b(?:ballrooms?|masquerade|chandelier)\b/i,
    lines: `
The dust gets up, the dust takes hands / It dances to the silent bands
-A glove was left upon the stair / Still holding somebody who's not there`,
  },
  {
    words: /\b(?:attic|cellar|basement)\b/i,
    lines: `
The box was marked "not this one, please" / I opened it, upon my knees`,
  },
  {
    words: /\b(?:cit(?:y|ies)|downtown|skyscrapers?)\b/i,
    lines: `
The city hums in minor thirds / It's only lifts, it's only birds
+Eight million people, one of them you / The lights went green the whole way through`,
  },
  {
    words: /\b(?:villages?|small ?town|hometown)\b/i,
    lines: `
One shop, one bus, one Sunday band / They know I'm home before I land
-They've shut the school, they've shut the pond / The road's still there, and the beyond`,
  },
  {
    words: /\b(?:mondays?)\b/i,
    lines: `
~Monday knocked, I wasn't in / I heard it cough, I heard it grin
+The hammock's up, the clock's face down / There's nothing on, all over town
~I had a plan to have a plan / I lay there like a grateful man`,
  },
  {
    words: /\b(?:fridays?|weekends?|saturdays?)\b/i,
    lines: `
The tie comes off, the lights come on / By nine o'clock the week is gone
+It's Friday, and the shoes know where / They dance me halfway down the stair`,
  },
  {
    words: /\b(?:sundays?)\b/i,
    lines: `
The paper's late, the toast is slow / There's nowhere anyone must go`,
  },
  {
    words: /\b(?:mornings?|sunrise|dawn|wak(?:e|ing)(?: up)?|alarm)\b/i,
    lines: `
~The light came in without a knock / And sat down next to the alarm clock
+The birds have got it all worked out / It's mostly worms, it's mostly shout`,
  },
  {
    words: /\b(?:nights?|midnight|insomnia|can'?t sleep|awake)\b/i,
    lines: `
~It's ten past three, it's been it long / The fridge is working on a song
-The ceiling has eleven cracks / I know the ones that answer back`,
  },
  {
    words: /\b(?:sleep(?:y|ing)?|lullab(?:y|ies)|bedtime|dreams?)\b/i,
    lines: `
The day has put its shoes away / It's lying down where kittens lay
+Shut one eye first, and then the other / The night's a coat, pull up the cover
The stars sit down upon the sill / They'll hold it dark, they'll hold it still`,
  },
  {
    words: /\b(?:summer|sunshine|sunny|heat)\b/i,
    lines: `
The tar was soft, the days were long / We only knew one half a song
+The sun's forgotten when to stop / There's lemonade, there's some on top`,
  },
  {
    words: /\b(?:autumn|fall leaves|october|november)\b/i,
    lines: `
The trees let go, they make it seem / As easy as the end of a dream`,
  },
  {
    words: /\b(?:winter|snow\w*|ice|frost)\b/i,
    lines: `
The street's gone quiet, white and wide / We wrote our names there, side by side
+The snowman's wearing father's hat / He's got more friends than that, than that`,
  },
  {
    words: /\b(?:spring|april|blossoms?)\b/i,
    lines: `
The cherry tree forgot its years / It's pink right up behind the ears`,
  },
  {
    words: /\b(?:christmas|santa|reindeer|sleigh|december)\b/i,
    lines: `
The star's on crooked, like last year / The cat's in it, the cat's sincere
+There's one more chair, there's one more plate / The goose is burnt, and we can't wait
-There's snow on all the roofs but mine / I hung the lights up by design`,
  },
  {
    words: /\b(?:halloween|pumpkins?|trick or treat)\b/i,
    lines: `
~The pumpkin grins, it's missing teeth / There's someone small in sheets beneath
+It's trick or treat, it's treat, it's sweet / It's sixteen little ghostly feet`,
  },
  {
    words: /\b(?:new year(?:'?s)?|fireworks|midnight kiss)\b/i,
    lines: `
Ten, nine, eight, I looked at you / I lost the count at number two
+The sky's on fire, the dog's in bed / I'll keep one promise, like I said`,
  },
  {
    words: /\b(?:birthdays?)\b/i,
    lines: `
Blow them out and make it count / We won't tell anyone the amount
+There's cake for lunch, there's cake for tea / There's glitter where no glitter should be
+Put on the hat, put on the crown / There's nobody allowed to frown
The paper's torn, the ribbon's curled / You're the best idea in the world`,
  },
  {
    words: /\b(?:weddings?|bride|groom|marr(?:y|ied|iage)|anniversary|propos\w+)\b/i,
    lines: `
~The rings went missing, then were found / The dog had worn them all around
+Your aunt is dancing with the cake / It's yes, it's yes, for heaven's sake`,
  },
  {
    words: /\b(?:late again|miss(?:ed|ing) the (?:last )?\w+)\b/i,
    lines: `
~I ran, I waved, I lost a shoe / I saw the back of it, and through`,
  },
  {
    words: /\b(?:nothing|lazy|laziness|sofa|couch|hammock)\b/i,
    lines: `
~I'm busy watching paint get old / I'm doing it as I was told
+My feet are up, they're staying there / I'm growing into this old chair`,
  },
  {
    words: /\b(?:runn(?:ing|er)|marathon|gym|workout|training|exercise|diet)\b/i,
    lines: `
~I ran a mile, I ran it wrong / The last half was a bench, so long
+One more lift, and one more groan / I'd eat the gym if left alone`,
  },
  {
    words: /\b(?:danc(?:e|ing|er|ers)|disco)\b/i,
    lines: `
~Two left feet, and both of them free / They're going left, they're taking me
+The floor is ours, the lights are low / My hips know things I didn't know`,
  },
  {
    words: /\b(?:clean(?:ing)?|dishes|hoover|tidy|chores)\b/i,
    lines: `
~I found the floor, I found a fork / I found a thing that used to be pork`,
  },
  {
    words: /\b(?:garden\w*|lawn)\b/i,
    lines: `
~I planted beans, I planted hope / And up came one long washing rope`,
  },
  {
    words: /\b(?:wait(?:ing|s)?)\b/i,
    lines: `
I learned the wall, I learned the chair / I know who's coming: no one there
+I'd wait a week, I'd wait till June / I'd wait, but do come fairly soon`,
  },
  {
    words: /\b(?:driv(?:e|ing)|road ?trip|highway|route)\b/i,
    lines: `
The white line's got a lot to say / It says it all the live-long day
+One more song, and one more town / The sun's got his roof folded down`,
  },
  {
    words:
      /\b(?:lost (?:my |the |his |her )?(?:keys?|phone|umbrella|glasses|wallet|way|thing)s?|lost and found|searching)\b/i,
    lines: `
~I looked where looking's never been / I found three pens, I found a queen`,
  },
  {
    words: /\b(?:forget\w*|forgot\w*|remember\w*|memor(?:y|ies))\b/i,
    lines: `
I had it here, it had a name / It's gone to where the others came
-It's strange what stays: your scarf, your cough / The way you turned the hall light off`,
  },
  {
    words: /\b(?:afraid|fears?|scared|frightened|brave|courage)\b/i,
    lines: `
You needn't look, just hold my hand / It's only dark, it's only land
+My knees are water, still they go / That's all of brave you need to know`,
  },
  {
    words: /\b(?:ang(?:ry|er)|rage|furious|hate)\b/i,
    lines: `
~I slammed the door, it slammed me back / I've kicked a very solid sack
+I'm going to shout it till it's small / And then I'll draw it on the wall`,
  },
  {
    words: /\b(?:jealous\w*|cheat\w*|liar|lies|lying|betray\w*)\b/i,
    lines: `
You said "a friend", you said "just me" / The second cup said "company"
-You lie so well, it's almost true / I'd half believe that you were you`,
  },
  {
    words:
      /\b(?:break-?up|broke up|divorce|left me|ex-?(?:girlfriend|boyfriend|wife|husband)|leaving (?:me|you|him|her))\b/i,
    lines: `
You took the lamp, you left the plug / You took the good half of the rug
-We split the books, we split the tea / I got the quiet, you got me
+You left the door a little wide / I danced you out to the other side`,
  },
  {
    words: /\b(?:alone|lonely|loneliness|solitude)\b/i,
    lines: `
I talk to toast, I talk to air / I set the table for the chair
-The phone is charged, the hall is swept / The secret that I had, I kept`,
  },
  {
    words: /\b(?:freedom|free|escape|wild)\b/i,
    lines: `
No one to ask, no one to tell / One key gone down into a well
+I left my shoes, I left my name / I've got the wind, it left the same`,
  },
  {
    words: /\b(?:hop(?:e|ing|eful)|tomorrow|future)\b/i,
    lines: `
There's something green between the stones / It's got more stubborn than have bones
+Tomorrow's got its sleeves rolled up / It's poured the sun into a cup`,
  },
  {
    words: /\b(?:old|ag(?:e|ing)|grey hair|retire\w*|wrinkles?)\b/i,
    lines: `
~My knees predict the rain at nine / My ears have heard it, and they're fine
+We're older than the songs we play / We know the words, though, either way`,
  },
  {
    words: /\b(?:secrets?)\b/i,
    lines: `
I'll tell you once, I'll tell you low / And then we'll neither of us know`,
  },
  {
    words: /\b(?:thank(?:s| you)?|grateful|sorry|apolog\w+|forgiv\w+)\b/i,
    lines: `
I owe you one, I owe you ten / I'd say it wrong, and say it again`,
  },
  {
    words: /\b(?:homesick|far from home|abroad)\b/i,
    lines: `
They've got no bread like ours, no rain / I've asked them twice, I'll ask again`,
  },
  {
    words: /\b(?:revolution|protest|rebel\w*|fight the)\b/i,
    lines: `
We painted it on every wall / They painted grey, it showed through it all
+One voice is thin, and two are wide / Ten thousand have the sun inside`,
  },
  {
    words: /\b(?:surviv\w+|never give up|overcom\w+|strong(?:er)?|champions?|win(?:ner|ning)?)\b/i,
    lines: `
~I fell down seven, stood up eight / The last one took a while, so wait
+Count me out, I'll count me in / I've got a plaster, and a grin`,
  },
  {
    words: /\b(?:space|planets?|mars|universe)\b/i,
    lines: `
No up, no down, no left, no floor / And one small planet, not much more
+We'll hang the washing out on Mars / It dries at once, it smells of stars`,
  },
  {
    words: /\b(?:rain\w*|drizzle|storms?|thunder)\b/i,
    lines: `
It rains on bakers, rains on kings / It plays the roof, the gutter sings
+The drops run races down the pane / Mine's won, mine's won, and it's just rain
-It fell all day on your side, too / I watched it, and I thought it through`,
  },
];
