/*
 * Supplies the life event topics as one block of text that parseLyricsTopics turns into topics
 * when the module loads. Blank lines separate the topics. A topic opens with the source of its
 * pattern, may go on with a line starting with "chorus", and then lists couplets whose two halves
 * are split by " / ". Some couplets carry a leading sign (+, ~, - or !) and some have none.
 * index.ts searches these topics before all others and lets earlier ones claim shared words, so
 * the order of the blocks matters.
 */
import { parseLyricsTopics } from './topic';

/**
 * String.raw keeps the backslashes of the patterns; in a plain template \b would become a
 * backspace and \d a bare "d". Backticks and a dollar sign before a brace still can't be used in
 * the text. Narrow topics belong above broad ones, as "golden wedding" stands above "wedding".
 * Several patterns ask for context: "my grandma died" fits the mourning topic, while "the battery
 * died" doesn't. Optional parts allow a single word: "my left knee" matches, "my poor old knee"
 * doesn't, and "missed the last train" matches, "missed the last night train" doesn't.
 */
export const LIFE_EVENT_TOPICS = parseLyricsTopics(String.raw`
\bgolden (?:wedding|anniversary)\b
chorus Gold on the finger and gold in the air / Fifty summers, and still a pair
+They said it wouldn't last a year / Now fifty's gone, and look who's here
+The ring was thin, the ring was new / It's gold right through, and so are you
+You danced your first in borrowed shoes / You're dancing still, and that's good news
~One of you snores, and one denies / You've slept beside a pack of lies

thank(?:s|ing| you)?|grateful|gratitude
chorus Thank you for the open door / Thank you twice, and then once more
+You never asked what it was worth / You gave like rain gives to the earth
+You stayed when staying wasn't planned / You didn't talk, you lent a hand
+I never said it at the time / So now I'm saying it in rhyme
+I tried to add up what I owe / You'd laugh, and say, "Just let it go"
+Some people shine, some people shout / You simply came and helped me out

sorry|apolog\w+|forgive\w*
chorus I got it wrong, I see it now / Let me put it right somehow
I was so busy being right / I lost you somewhere in the fight
I practised it upon the stair / It's shorter now: I wasn't fair
~I've brought you flowers, they're half price / I'm bad at this. I'm being nice
~I'll eat my words, I'll eat my hat / I'll even feed your awful cat
+I've left my pride outside the door / I don't think I need it any more

dementia|alzheimer\w*|(?:know|remember|forgets?|forgotten) my name
chorus Take my hand, we'll take it slow / I'll keep the things you used to know
+Some days you can't recall my name / I hold your hand, it's just the same
+You call me by my father's name / I answer to it all the same
+The words go out, the songs stay in / You hum before I can begin
+The old days shine, the new ones go / I'll tell you all you used to know

better off|moved on|moving on|don't need (?:him|her)|good riddance|over my ex
chorus Look who's laughing, look who's free / I've got the whole wide world and me
+I thought I'd cry till half past June / I'd stopped by Sunday afternoon
+I've got the middle of the bed / I've got my own songs in my head
+My phone lit up, I let it glow / I had a better place to go
~The telly's gone, well, let it go / I'd seen the ending of that show
+I cooked the thing we always banned / And ate it dancing, fork in hand

\b(?:delayed|late|cancelled) (?:train|bus|flight|plane)\b
+An hour late, the board had said / You wished it were a day instead
+Bless every light that stayed on red / It gave you time for what you said
~"We're sorry for the wait," they say / They said it nicely yesterday

wedding|bride|groom|getting married
chorus Slowly now, and hold on tight / You've got each other and all of the night
+It isn't fireworks, it's a light / That someone leaves on every night
+You'll burn the toast, you'll lose the key / You'll do it all in company
+You promised all of it today / The bins, the bills, the hair gone grey
+So take a hand and take the floor / You've danced in kitchens long before
+Two names upon one garden gate / Two forks, one cake, a single plate

birthdays?|turn(?:s|ing) \d+
chorus One more candle, one more cheer / You're the best thing about this year
~We promised that we wouldn't tell / How many candles. You can smell
~I wrapped your present late last night / The scissors are in there, too, all right
+Today the washing-up's not yours / You're let off work, you're let off chores
+We've known you long, we've known you loud / We'd pick you out of any crowd
+Make a wish, and make it wide / We'll all be standing on your side

\bwine\b
~The cheapest bottle on the shelf / You said, "That's me," and helped yourself
~It came with a screw top, three for two / It's never tasted bad with you
+We let it breathe, we let it pour / It tastes of laughing on the floor

(?:mum|mom|mother|grandma|granny|nan|dad)'s (?:cooking|kitchen|food|soup|stew|curry|roast)
chorus Pass the plates and pull up a chair / Everything's better when you're there
+You never weigh, you never read / A pinch of this is all you need
+I smell it halfway up the street / My hungry heart, my hungry feet
+You say, "It's nothing, just a bite" / And feed the lot of us all night
~I've got your recipe by heart / I haven't got the loving part

round the table|sunday (?:dinner|lunch|roast)|family dinner
+The plates go left, the jokes go right / There's room for thirds, we've got all night
+It's Sunday, and the windows steam / There's gravy, and there's pie and cream
+The table's full, we fetch a chair / There's always one more elbow there

software|developers?|programmers?|coders?|coding|debug\w*|fix a bug
chorus One more build and one more brew / It worked at lunch, I swear it's true
~We found the bug, we killed it dead / Its seven brothers came instead
~We changed one comma, nothing more / The lights went out on every floor
~"Who wrote this mess?" we cried, "Which clown?" / It said so there. We all looked down
~It isn't broken, it's brand new / We call it "something it can do"
~"It works on mine," the captain cried / It sank as soon as it went outside

landlords?|landlady|boilers?|radiators?|heating
chorus No heat, no light, no word, no shame / But rent day comes round just the same
~He wants the rent upon the first / The pipes can freeze, the pipes can burst
~I'm wearing every sock I own / He's warm. I heard it on the phone
~I sent a letter, sent a mail / I'll send the next one with a nail
~I've asked him once, I've asked him twice / I've asked him nicely. No more nice
~The tap runs cold, the tap runs brown / I've worn my coat since I sat down

payday|being broke|I'm broke|skint|no money
chorus Empty pockets, holes for two / One for the wind, and one for you
~It's beans on toast, it's toast on beans / I know what "fusion cooking" means
~My friends say, "Dinner?" I say, "Sure / I'll watch you eat it from the door"
~Three days to go, two eggs, one pea / The fridge light's all that shines for me
~My wallet's thin, it's on a diet / I shook it once. It kept quite quiet
~My card went "beep", and then went "no" / The queue behind me said, "Let's go"
~I found ten pence behind the chair / I'm rich! I'm off! I'm nearly there
~I counted it, it's mostly lint / A button, and a peppermint

roommates?|flatmates?|housemates?|dishes|washing[- ]up
chorus Wash one plate, just one, for me / I'll frame it for the world to see
~The pan's been soaking since July / There's something in there. It said "Hi"
~There's seven mugs beside the bed / And one's alive, the others dead
~I put my name on it in red / It's gone. "Sorry, mate," the label read
~I've cleaned the bath, I've cleaned the hall / Some think it's elves who do it all

nurses?|paramedics?|firefighters?|carers?|midwi(?:fe|ves)|volunteers?
chorus Here's to the tired, here's to the kind / Here's to the ones who stay behind
+You walked the ward at ten to four / You'd done the same the night before
+You learned the names, you smoothed the sheet / Twelve hours upon your aching feet
+When everybody else ran out / You ran on in. That's what it's about

\bteachers?\b
chorus You wrote it down in chalk and light / That I could do it, and you were right
+You read my worst, and wrote below: / "There's something here. So let it grow"
~You knew who threw the paper plane / You let it land, and taught again
+You had the chalk, you had the key / You saw what no one saw in me

new (?:house|home|flat|apartment)|first (?:house|home|flat|apartment)|moving in|housewarming
chorus Hang up the coats, let in the light / We're sleeping at home, we're home tonight
+We've got a key, we've got a floor / We've got one chair. We'll get some more
+The boards all creak, we'll learn the tune / We'll know it in the dark by June
~The box marked "kitchen" 's full of shoes / The one marked "bath" has got the fuse
+There's someone's height still on the wall / We'll add our own, and keep them all

anxiety|anxious|overthink\w*|worr(?:y|ies|ied|ying)|stress(?:ed)?|burn ?out|exhausted
chorus One slow breath and one breath more / The wave goes out and leaves the shore
I had a thought, it had some more / They're sitting on my bedroom floor
I breathe in four, I breathe out eight / The thing I feared is running late
+I made the tea, I made the bed / Some days that's plenty, as they said
+It's only weather in my head / And weather moves, the way they said

graduat\w+|diploma|degree|driving test|passed (?:my|her|his|the|your) \w+
chorus Hats in the air, and off you go / You got there by the long way, though
+You said you'd never make it through / We knew, we knew, we always knew
+You read till two, you wrote till four / There's not a book can scare you more
~Now you know Latin, law and art / You'll learn to wash up. That's a start

\b(?:before|by|until|till) (?:mon|tues|wednes|thurs|fri|satur|sun)day\b
~There's one red circle on the wall / It's getting closer, that is all
~We said the day, we said it twice / We didn't say the year. That's nice

(?:mother|father|mum|mom|dad|grand\w+|friend|wife|husband|brother|sister|granny|nan) (?:who )?(?:died|passed away)|funeral|in memory of
chorus Go easy now, the night is deep / There's such a lot of you to keep
-Your coat still hangs behind the door / It can't think what it's waiting for
-I nearly rang you up today / It was a thing you'd like, I'd say
-We told your jokes, we told them wrong / You would have laughed the whole day long
-They say that time will make it small / I'd like to keep it, after all
-The world went on. How could it dare? / The bins went out, the sun was there

\bmiss(?:ed|ing|es)? (?:the|my) (?:last |night |early |first )?(?:bus|train|ferry|flight|plane|tram|boat)\b
chorus Wait, oh, driver, wait for me / I had it, nearly. I was nearly free
~I saw the lights, I saw the door / I ran like no one ran before
~The next one's due at ten past four / I've read the timetable. There's more
~I had the ticket, had the time / I had a shoelace. That's my crime
The bench and I have got quite near / It tells me who's been waiting here
+So walk with me, it's only rain / It's only seven miles of lane

\bneighbou?rs?\b
chorus Bang on the wall and bang on the floor / It only comes back as an encore
~He knows one tune, he knows it wrong / I've learned to brush my teeth along
~I bought some plugs, I bought some wool / He bought an amp. My heart is full
~He starts at six, the dogs join in / By half past six I've given in
!I knocked, I rang, I wrote it down / He turned it up for half the town
~I've asked him what he'd like to sell / He said his flat's not doing well

new job|first day at work|job interview
chorus New shoes, new badge, and here we go / I'll learn the things I ought to know
~I've shaken hands with everyone / I've learned the name of only one
~I pushed the door, the door said "pull" / They saw it all. The room was full
+I ironed my shirt, I ironed it twice / The lift was slow, the stairs were nice
I've found my desk, I've found the light / I've smiled since nine. My face is tight

(?:old|aching|bad|creaky) (?:back|bones|hips?)|(?:my|his|her|your) (?:\S+ )?knees?
chorus Up the stairs and down once more / I never heard them sing before
~They told me rain was on its way / They've not been wrong a single day
~I bent to tie a shoe just now / I'm staying down. I don't know how
~I used to dance till half past four / I make that noise now near the floor
-They carried me through thick and thin / They'd like to hand their notice in
+We've climbed some hills, we've run for trains / I can't complain. My knee complains

always loses?|losing team|never wins?|lost again|(?:rugby|football|hockey|cricket) team
chorus Sing it loud when we're ten behind / We've lost the match, and we don't mind
~We had the ball. It was a treat / We gave it back. We're rather sweet
~The other side has scored again / We clapped them. They are lovely men
+We've never won, we've never quit / The cup's at home. We drew a bit
~Our captain has a plan, he said / The plan is lunch, and then to bed
+We sang the whole way home that night / You'd think we'd won. We thought we might

\b(?:bored|boring) (?:at|in) (?:school|class|work)\b|\bboredom\b
chorus Tick goes the clock, and tock goes the wall / I don't think it's moving at all
~It's ten to two. It's been that way / Since some time early yesterday
!I carved my name into the chair / It's done more work than I've done there
~I've counted all the ceiling tiles / There's ninety-four. They go for miles
!There's a world out there, there's sun, there's sound / And I'm in here, to be sat down
`);
