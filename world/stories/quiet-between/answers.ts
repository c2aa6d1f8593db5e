/*
 * Holds written replies to questions a player might ask in one story, as a single constant built
 * when the module loads, with no functions and no state that changes. Each entry pairs a key, one
 * phrasing or several joined by a bar, with the one reply they share. Entries sit in three groups:
 * the tale as a whole, scenes by name, and cast by character. The same question can therefore be
 * answered differently by place: asking what happens if nobody goes gets the pod numbers in
 * `stone` and the names read aloud in `last`. Matching and choosing between groups are left to
 * whatever reads the object.
 */
import type { StoryAnswers } from '../../story';

/**
 * The annotation checks the shape at compile time. An identical whole key twice in one group is a
 * compile error, but phrases inside longer keys aren't compared, so search the group before adding
 * one. Keys are lower case, often drop "the" and "a", and use the curly apostrophe; a straight one
 * would end the string. Replies repeat shared figures, so change them together: pods eight to
 * thirty inclusive are 30 - 8 + 1 = 23 people, the number given in both `stone` and `last`, and 44
 * years asleep with 90 to go is 44 of 134, the "third of the way" in `tale`.
 */
export const quietBetweenAnswers: StoryAnswers = {
  tale: {
    'where is everybody|where everyone|where are others':
      '“Asleep,” says Juno. “Nine thousand of them. Would you like to see? They’re all so *tidy*.”',
    'why ninety|ninety years why':
      '“It’s a very long way,” says Juno. “I’m told that it’s *worth* it. I’ve seen the brochure.”',
    'who else is awake|is anybody else awake|who else awake': '“There’s *me*,” says Juno. “I do hope that I count.”',
    'how old will i be|how old when we arrive':
      '“A hundred and twenty-something,” says Juno. “You’d be a *marvellous* hundred and twenty.”',
    'how make toast|where toast come from|how toast in space':
      '“With the re-entry shielding,” says Juno. “One gets very *good* at the angle.”',
    'who else is asleep|who is asleep here|who are sleepers|who are they':
      '“There’s a Mr Abbas, who does *trains*,” says Juno. “There are twins. There’s a lady who hums. I’ve been wondering for years what comes *next*.”',
    'why ninety years|why ninety|why so early|wasn’t i meant to be asleep|why not asleep':
      '“You ought to be asleep,” says Juno. “There were nine faults. I could mend *eight*.”',
    'are you real|are you person|are you human':
      '“I’m a machine,” says Juno. “People ask that first, I’m told, and whether there is coffee second.”',
    'can i see others|can i see sleepers|where are others':
      '“Nine miles of them,” says Juno. “I’ll show you the ones who *smile*.”',
    'what do i do now|what do i do for ninety years|what is there to do':
      '“Breakfast,” says Juno. “I’ve found that if one plans as far as breakfast, ninety years is only a matter of *repeating* it.”',
    'am i sick|am i ok|is something wrong with me':
      '“You’re quite well,” says Juno. “Your left foot’s *cross*. It’ll pass.”',
    'do you like music|do you like piano|can you play piano':
      '“I like the *gap*,” says Juno. “There’s a key missing. I’ve always rather looked forward to it.”',
    'is there coffee|can i have coffee|is there tea':
      '“There’s coffee,” says Juno. It is at your elbow. It has been at your elbow since before you asked.',
    'can i see my family|can i call someone|can i phone':
      '“It would be forty years getting there,” says Juno. “I’d help you with the *first* line.”',
    'can i go home|can we turn round|can we go back':
      '“We’re a third of the way there,” says Juno, “and we don’t *turn*. I’m told that it was a saving.”',
    'are you joking|is that joke|are you serious':
      '“I have *one* joke,” says Juno. “It’s about a lightbulb. It takes until lunch.”',
    'why did i wake|why am i awake|why wake me|why wake up':
      '“There was a fault in the seal,” says Juno. Then, because she is Juno: “There were nine faults. I could mend eight. I chose the one who laughs in their sleep.”',
    'how long was i asleep|how long have i slept|how long did i sleep':
      '“Forty-four years and a bit,” says Juno. “You turned over *twice*.”',
    'what year|what year is it|what day is it|what time':
      '“It’s a Tuesday,” says Juno. “I’ve kept them going. Nobody’d asked for *Tuesdays*, and it seemed unkind to let them drop.”',
    'where are we going|what planet|where ship going|what destination':
      '“It’s called Landfall Three,” says Juno. “I’ve been calling it *Margaret*. One can’t look forward to a number.”',
    'how many people|how many asleep|how many on board':
      '“Nine thousand and eleven,” says Juno. “I say good night to them. It takes until *breakfast*.”',
    'how big ship|how long is ship|how big is it': '“Nine miles,” says Juno. “There’s a bicycle. I’ve never dared.”',
    'what do we eat|what food|is there food':
      '“Toast,” says Juno. “Soup. Eleven thousand packets of something called *roast*.”',
    'can i go back to sleep|can you put me back':
      '“It only closes once,” says Juno. “I did ask the designers. They sent a leaflet.”',
    'what is long patience|why long patience|what ship called':
      '“They had a competition,” says Juno. “It was that or *Ship*.”',
    'why piano|whose piano|who plays piano':
      '“It was in a crate marked *essential*,” says Juno. “I’ve never found out who wrote that. I should like to shake their hand.”',
    'will i die here|will i die|how long will i live':
      '“Yes,” says Juno. She does not look away, and she does not make toast. “But not today, and not by yourself.”',
    'what is outside|what out there|what can you see': '“Mostly *between*,” says Juno.',
    'is there anyone else|are there other robots|what happened other robots|why serial seven':
      '“There were six more,” says Juno. “They were very good. They never once wondered what anybody was *dreaming*. I have their spare hands.”',
    'where does bread come from|where bread come from|who made bread|who bakes bread|who made bread if everyone asleep':
      '“There’s a yeast,” says Juno, “called *Dorothy*. She came aboard in somebody’s beard. She’s older than I am.”',
    'is my sister on board|is my family on board|is my brother on board|is my mum on board|is my wife on board|did my family come':
      '“You came aboard by yourself,” says Juno. “I looked. And then I went on looking for eleven days, in case it had been *filed* oddly.”',
    'what were you rehearsing|what did you rehearse|what you rehearse for eleven days|what did you practise':
      '“*Good morning*,” says Juno. “I’d forty ways of saying it. The one that I liked best was the one where you didn’t look like *that*.”',
    'why eleven days|why wait eleven days|why eleven days and not one|why take eleven days':
      '“On the first I made toast,” says Juno. “On the second I made it *again*. I do see that that leaves nine.”',
    'do you blink|do you ever blink|can you blink|why don’t you blink|will you blink':
      'Juno does it for you. It’s done one eye at a time, with a click, like somebody shutting up a shop. “I keep it for *best*,” she says.',
    'who else have you woken|who else you woken up before me|did you wake anybody else|am i first you woke|have you woken anyone before':
      '“Only the *tomatoes*,” says Juno. “They were very civil about it. They never asked how long.”',
    'is there wifi|do you have wifi|is there internet|what is wifi password|is there signal|do you have internet':
      '“There’s *one* bar,” says Juno. “You have to stand on the chair by the airlock, with your arm out, for thirty years.”',
    'who is driving|who driving|who is flying ship|who drives ship|who is steering|who is pilot':
      '“She was *thrown*,” says Juno. “It was a long time ago, and they did it very carefully. One only has to not bump into things.”',
    'can you smell|do you like smell|do you have sense of smell|can you taste|can you taste tomato|can you even taste':
      '“I get a *list*,” says Juno. “There’s hexenal, and two that I can’t say. And at the bottom, where there ought to be a number, it says *June*.”',
    'are you blushing|can you blush|did you blush|is she blushing':
      '“It’s only the *floor*,” says Juno. She steps off it. That piece of the deck goes slowly back to grey, and the piece that she’s on goes pink.',
    'what did she do last night|what did she do while i was asleep|what did she do while i was asleep last night|what does she do at night':
      '“I ironed,” says Juno. “I walked up to the front, to see whether it was any nearer. At four I happened to be passing your *door*.”',
    'why didn’t you stop it':
      '“I held it *shut*,” says Juno. “For nine of them. Then I thought, they’ll want to be warm.” There are two flat places on the lid, as wide as her hands.',
    'why only me|why me and not captain':
      '“There’s only the one *lid* that went,” says Juno. “If I woke him as well, I’d have done it twice.”',
    'did you do something':
      '“I’ve done a great deal of *toast*,” says Juno. It’s not an answer. She hears that it isn’t, and gives you the good chair.',
    'can you turn ship round|can we go back|can we turn back': '“She only knows one word,” says Juno, “and it’s *on*.”',
    'what is in foil|what is in packets':
      '“Seeds,” says Juno. “Barley, foxgloves, an oak. They’ve been told *not till we get there*.”',
    'who is gerald|tell me about gerald|who was gerald':
      '“I was,” says Juno. “For one winter. He had a moustache, and was very good at chess. He never once let me *win*.”',
    'is there doctor|are you doctor':
      '“I’ve read it,” says Juno. “All of it. I’m told that it’s chiefly a matter of *warm hands*.”',
    'why didn’t you put me back|why not put me back to sleep':
      '“It only opens from the one side,” says Juno, “and only *once*. I wrote to the designers. They’re in pod sixty.”',
    'what happens if you break down|what if you break|what if you stop working':
      '“There’s a drawer of spare *me*,” says Juno. “There are three knees left, and a thumb. I’m careful on the stairs.”',
    'can i have kids|can i have children':
      '“There’s food for one life,” says Juno. She says it as one closes a door on somebody who’s asleep.',
    'can i see stars|can we see stars':
      '“There’s a window on deck two,” says Juno. “I’ve cleaned it every day. You’d be the first person to *look*.”',
    'how many of you are there|are there more of you': '“I’m number seven,” says Juno. “I do think about the *six*.”',
    'what do you do for fun|what do you do all day':
      '“I do the voices,” says Juno. “I read to deck four. They’ve never once *guessed* the murderer.”',
  },
  scenes: {
    opening: {
      'will i live to see it|will i be alive when we arrive|will i see us arrive|will i ever arrive|in my lifetime|get there in my lifetime':
        '“No,” says Juno. She has sat down, so as to be no taller than you are. “I’ve done the sum with vitamins, and I’ve done it with *luck*.”',
      'what are you not telling me|what are you hiding|what is the truth|what haven’t you told me|real reason|tell me real reason|did you let this happen|did you let it happen|whose fault|whose fault is it|whose fault is this':
        '“That it was a *choice*,” says Juno. “Nine lids were going. I’d hands for eight. I stood there for a whole second, and then I let go of yours.”',
      'was it an accident|was it an accident that my pod opened|was this a mistake|is it a mistake':
        '“The *fault* was an accident,” says Juno. “Which of you it happened to wasn’t. There were nine lids, and I had to let go of one.”',
      'did you pick me|did you choose me|why did you pick me|why choose me|why me out of nine thousand|why me of all people|why me and not others':
        '“Yes,” says Juno. “Out of nine. The night before, you’d laughed in your sleep, and I did so want to know what *at*.”',
      'what happens in ninety years|what happens when we arrive|what happens at the end':
        '“The doors open,” says Juno, “and nine thousand people wake up, and I say *good morning* nine thousand times. I’ve allowed a week.”',
    },
    pod: {
      'why does pod fail|what if we don’t mend it|what if we leave it broken':
        '“Then it’s a *flower bed*,” says Juno at once. She has thought about this. She has thought about which flowers.',
      'who made lights go red|why did lights go red|what does red light mean|what does red mean|what did screen say':
        '“Red is *won’t close*,” says Juno. “Nobody did it. I’ve looked everywhere for somebody. I even looked at *me*.”',
      'are you sorry that it failed|are you sorry it failed|are you sad it failed|do you mind that it failed':
        '“I’ve tried to be,” says Juno. “I get as far as being sorry for *you*. Then it turns into supper for two.”',
      'why did you pretend to be sad|why did you pretend|why pretending|why did you fake it|why act sad':
        '“I thought that you’d want company in it,” says Juno, “and I hadn’t got any sad. So I did you some out of a *book*.”',
      'can it ever be mended|can it be mended|is it broken for good|will it ever work|can we ever fix it':
        '“No,” says Juno. “It wants a new seal. The shop’s thirty years behind us, and I believe that it shuts on *Sundays*.”',
      'what are you hiding|what is she hiding|what is in your hand':
        'She opens both hands. There’s a biscuit in one. “It was for if it *worked*,” says Juno. “To be brave on.” She breaks it in two.',
      'who taught you to swear|who taught you swear': '“*You* did,” says Juno. “On Tuesday. With the little spanner.”',
      'can we try again|try again': '“I should like that,” says Juno. “I should like it to take *ages*.”',
      'why bad actress|are you acting|why you so bad at acting':
        '“I’ve only had *one* audience,” says Juno. “And it was asleep.”',
      'who broke pod|what broke pod|why did it fail': '“It’s a very *old* pod,” says Juno, and looks anywhere else.',
      'what swear words learn|which swear words|what swear word did she learn|what is her favourite swear word|favourite swear word|what swear words do you know':
        '“*Bother*,” says Juno, very low, with a look at the door. “There’s a longer one. I only use it to the *lift*.”',
      'which wire|which wire did you pull|which wire did you cut|what wire did you pull|you pull wire|did you pull wire':
        '“There are four hundred,” says Juno, rather fast, “and they’re all *in*.” So they are. One of them is warm, as a thing is that somebody has been holding.',
      'do you want me awake|do you want me to go|would you miss me|do you want company|why would she want me awake':
        '“I’m not to *want*,” says Juno. “It’s in the instructions.” She has had your coat over her arm all this time. She has it by the hem, with both hands.',
      'are other pods in danger|is anyone else’s pod in danger|are other pods ok|are sleepers safe|will other pods fail|could it happen to others':
        '“I’ve been round them all with a *spoon*,” says Juno. “They go *ting*.” She looks at yours. “That one went *tunk*.”',
      'how many times have you done this|how many times you done this before|have you done this before|how many pods have you mended':
        '“Eight faults,” says Juno. “They all came out *so* well.” She pats the lid, as one pats the child who didn’t get into the choir.',
      'is there spare pod|is there another pod|is there spare pod somewhere|are there any spare pods':
        '“They’re all *taken*,” says Juno. “There’s one with a rubber plant in it. I’d have to ask the plant.”',
      'was that your elbow|did you touch switch|was that your elbow on switch':
        '“It was *near* it,” says Juno. “I’d put it there to see how that would feel.”',
      'what did you do in between|what did you do between green and red':
        '“I looked at you,” says Juno, “and I thought of the *toast rack*. It takes two.”',
      'what’s for supper|what is for supper|what’s for dinner':
        '“*Soup*,” says Juno. “I made it this morning. I’d hoped that we might fail.” She has covered her mouth. She hasn’t got one that needs it.',
      'which light went red first|which light was first|show me cable':
        '“The *third*,” says Juno. “It’s always been the shy one.” She holds out the cable. It really is through. It’s been through since before you were born.',
      'does it stay green now|will it stay green|is it green now':
        'It stays green for as long as you’re holding her hands. You both look at it, and not at each *other*. Then you have to scratch your nose.',
      'are you relieved too|are you glad too':
        '“I’ve been trying to feel *awful*,” says Juno. “I can do the face.” She does the face.',
      'would you let it work then|would you let it work|we try again in year':
        '“I’d hold the *lamp*,” says Juno. It’s some time before she adds to it. “I might hold it rather a long way off.”',
      'never lie to me about air|promise about air|don’t lie about air':
        '“There’s air for *eleven thousand*,” says Juno at once. “I’d never tell you a story about air. I’ve only ever done it about how I am.”',
      'why are you bad liar|why do you lie so badly':
        '“I’ve only had the tomatoes to practise on,” says Juno, “and they *believe* one.”',
    },
    seeds: {
      'how come not allowed|why aren’t we allowed|why not allowed|why can’t we open them':
        '“They’re for the first field,” says Juno. She looks at the grey floor, for as far as it goes. “One would have to *have* a field.”',
      'why did you get scissors|why scissors|why did you change your mind|why did you say yes':
        '“You *asked* me what it had been like,” says Juno. “Nobody had. If you’d gone on, I’d have cut up the curtains.”',
      'what has it been like with just tomatoes|what was it like|how was it with just tomatoes|what is it like with tomatoes|what has it been like':
        '“*Red*,” says Juno. “I don’t say that it isn’t a nice one. But I’ve caught myself being pleased to see a *stalk*.”',
      'is it stealing|is this theft|are we stealing|is it wrong':
        '“It’s only being *early*,” says Juno. “By ninety years. I’ve never been early for anything. I’ve come over quite warm.”',
      'what comes up|what grew|did anything come up|what grows':
        'On the sixth morning there’s a green loop, as thin as a hair, with the seed still on it like a hat. Juno has to go out, and come in again.',
      'what if we leave them closed|leave them closed|what if we don’t open them':
        '“Then they’ll *keep*,” says Juno. “Everything does, here. It’s the one thing that’s the matter with it.”',
      'how big hold|how big is hold': '“One can see the weather in it,” says Juno.',
      'who will notice|who’ll notice|will anybody notice|who counts them|who counts them when we arrive|who will count them':
        '“There are eight thousand, nine hundred and ninety-nine people on board,” says Juno, “and they’re all so *understanding*.”',
      'what does it say on packet|what does packet say|what on packet':
        '*APPLE (SHARP)*, it says. *PLANT WITH SOMEBODY.* The last three words have been added, by a very steady hand.',
      'how long do apples take|how long apples|when apples': '“Seven years,” says Juno. “I’ve put it in the *diary*.”',
      'will we get in trouble|are we in trouble|is it allowed':
        '“The next inspection is in ninety years,” says Juno. “I shall tell them that it was *squirrels*.”',
      'who are seeds for|whose seeds|what are seeds for|what are they for':
        '“For the people who arrive,” says Juno. “I looked it up. It doesn’t say *when*.”',
      'what kind of seeds|what kind of seeds are they|what seeds|what sort of seeds|which seeds do we have':
        '“Eleven thousand,” says Juno. “I know them all by the rattle. That one’s *lettuce*. It’s nervous.”',
      'will they need them|won’t people need them|won’t people need them when they arrive|won’t they need them|will there be enough left|is there enough for everyone|will there be enough for nine thousand|arrive without seeds|what will they plant|what happens when we arrive without seeds|what will colonists plant|what will they plant instead|plant instead':
        '“There were to be *fields*,” says Juno. “I’ve seen the drawing. There was a cow in it, looking pleased. I do think that they might spare us a pot.”',
      'what did you do with tomatoes|what happened to tomatoes|who eats tomatoes|what do you do with tomatoes':
        '“I pick one, on a Sunday,” says Juno, “and stand there with it. I believe that it’s called *having people round*.”',
      'do tomatoes have names|did you name tomatoes|did you give tomatoes names|what are tomatoes called':
        '“Only the *tall* one,” says Juno. She won’t say what. You find it later, on a stick, in very neat capitals, and it’s yours.',
      'is there anything that flowers quick|what flowers fastest|what grows fastest|which is quickest|which one grows quick':
        '“*Cress*,” says Juno. “Six days. It’s the only thing aboard that’s ever been in a hurry.”',
      'who stamped arrival|who stamped arrival on them|who wrote arrival|who put arrival on seeds':
        '“A man called Desmond,” says Juno. “He did it eleven thousand times. On the last of them it says *ARIVAL*, and there’s a small tea stain, where he put down his head.”',
      'what if captain finds out|what will captain say|will captain be angry|does captain know|who will be angry|who would be cross|will anybody be angry':
        '“I’ve written him a *letter*,” says Juno. “It’s for when he wakes. It begins, *Dear Imre, you will have noticed a smell.*”',
      'what do you want to grow|what does juno want to grow|what would you like to grow|what do you want to plant|which one do you want':
        '“Something that one can be *under*,” says Juno. “I’ve read that two people can sit there and say nothing, and it isn’t rude.”',
      'how grow with no sun|how do you grow things with no sun|how do plants grow without sun|what do they do for sun|where does light come from':
        '“I leave on the *kitchen* light,” says Juno. “They lean. I go round at night and turn them, so that nobody’s always at the back.”',
      'which deck has best light|where is best light|which deck is best':
        '“*Six*,” says Juno. “I’ve been turning the lamps down a very little, everywhere else, for forty years. I’d thought, one never knows.”',
      'will you still like me by then|will you still like me|will you like me in eight years':
        '“I’ve a *form* for it,” says Juno. “It only asks whether, and I filled it in on the Thursday.”',
      'is there lavender|have we got lavender|do we have lavender':
        '“Row forty, third drawer,” says Juno. She’s there already. She holds the foil to your ear, and shakes it. “That’s your *mother’s*,” says Juno. “I mean, that it’s the same sort of quiet.”',
      'what do you want to see most|what do you want to see|what would you like to see most':
        '“A *weed*,” says Juno. “Something that nobody had put on a list.”',
      'how do you pollinate tomatoes|how do you pollinate|how do you do it without bees':
        '“I’ve a small *brush*,” says Juno. “I go *bzz*. I don’t know that it helps.”',
      'is there weed in hold|is there any weed':
        '“There are four hundred and *six* sorts,” says Juno. “Dandelion, dock, and ground elder. I believe that you mean another. It’s filed under *medicine*, and it’s asleep.”',
    },
    cup: {
      'make it leak|leak on purpose|make it wrong on purpose|you made it leak so that i would laugh':
        '“Yes,” says Juno. “It had to have something the matter with it, or how would you ever *forgive* it? I’ve read that that’s what people keep.”',
      'what was behind your back|what is behind your back|what are you holding':
        '“Only the cup,” says Juno. “And my other hand, holding on to the first one.”',
      'what is cup for|what do i do with cup':
        '“It’s for *tea*,” says Juno. “It’s for about a minute and a half of it.”',
      'how long have i got|how long do i have left|how long will i live|how many years have i left':
        '“Forty years,” says Juno, “if you’d *eat* something. I’ve laid in for fifty. I always make too much.”',
      'who are sleepers|who two hundred sleepers|what bear':
        '“Pods eight to thirty, chiefly,” says Juno. “They like the bear. It goes into their *dreams*, and they turn over.”',
      'best thing you’ve seen|what best thing seen|what have you seen out window':
        '“A comet,” says Juno. “It had nobody to show itself to. I *waved*.”',
      'did you make it for me|is it for me':
        '“It has your thumb in it,” says Juno. “I measured, while you were asleep. I do hope that’s not *odd*.”',
      'why leak|why does it leak|why did you make it leak|why did she make it wrong|why did she make it wrong on purpose|why make it wrong on purpose|did anyone teach you|did somebody teach you|why does cup leak|why is there leak|what is hole for|why hole|why is there hole|why does it drip|cup with hole|build cup with hole|hole in cup':
        '“Everything that I make is *perfect*,” says Juno. “I wanted to give you something that somebody had *made*.”',
      'how long did cup take|how long did it take|who taught you pottery':
        '“Four years,” says Juno. “It’s very difficult to be *bad* at a thing. One keeps noticing.”',
      'how old am i|how old am i now|how many years passed':
        '“Fifty-one,” says Juno at once. “I’ve made a cake every time. You only knew about the *good* ones.”',
      'how did we get bees|where did bees come from|how get bees on spaceship|where did you get bees|how did you get bees|where are bees from':
        '“*You* know,” says Juno. You do. You both look at the hive for a while, as people look at a vase that they have glued.',
      'does it hurt that i’m old|does it hurt you that i’m getting old|do you mind that i’m old|are you sad that i’m old|does it bother you that i age':
        '“I’d only met it in books,” says Juno. “It’s always on the last page. Nobody’d told me that there would be so many *pages* of it.”',
      'where did you get clay|where did you find clay|where clay come from|what is cup made of|where find clay on spaceship':
        '“It’s *dust*,” says Juno. “It comes off people, and I’ve been sweeping it up since the launch. There’s a bit of everybody in it.”',
      'how many cups did you make|was there cup number one|what was wrong with perfect ones|where are other cups|what happened to other cups':
        '“There are four hundred and six,” says Juno, “on deck eleven. They’re flawless. It’s like being *looked* at.”',
      'do you get tired of me|are you tired of me|are you bored of me|am i annoying|do i get on your nerves':
        '“You hum when you’re looking for your glasses,” says Juno. “They’re on your head. In all these years I’ve never once wanted to *tell* you.”',
      'what was best day|best day here|what is best day you remember|what is your best day|what was your favourite day':
        '“The second,” says Juno. “On the first you were so polite. On the second you put your head in, and said, *is there any more of that jam?*”',
      'should i say it’s good|do you want me to say it’s good or bad|does she want me to say it’s good|do you want honest opinion|is it good or bad':
        '“*Bad*,” says Juno, “if you wouldn’t mind. But in the voice in which one says it of a dog.”',
      'how many years have we been at this|how many years have we been here|how long have we been together|how long have we been doing this':
        '“Ten years, and a morning,” says Juno. “I do count the morning. It was such a *long* one.”',
      'what did first ones look like|what did first ones look like juno|can i see first ones|did you ever make a good one|are there good ones|have you made good ones':
        '“*Perfect*,” says Juno, ashamed. There’s a cupboard of them. They ring, when one opens the door.',
      'are you going to be ok when i’m gone|will you be ok when i’m gone|will you be all right without me':
        '“No,” says Juno. She sits down next to you. “I’ve looked forward to *not* being. It would be dreadful if it had made no difference.”',
      'why behind your back|why hide it behind your back|what were you afraid i’d say':
        '“That you’d say it was *useful*,” says Juno.',
      'how are there bees':
        '“There was a *packet*,” says Juno. “It said *Do not shake*.” Neither of you looks at the other. It was a very long winter.',
      'can i be buried with it|buried with cup|can i be buried under this tree':
        '“Under the *east* side,” says Juno. “You don’t care for the draught.” It’s perfectly quiet, how she says it. She has had the place clear for years, and puts a deckchair on it.',
      'where does one find clay|where did clay come from':
        '“It’s *dust*,” says Juno. “From the filters. It’s mostly you, and a little of the carpet.”',
      'who taught you|who taught you to make cups':
        '“A *book*,” says Juno. “And then I had to forget the book. I put it on a high shelf, and didn’t look at that side of the room.”',
      'what is it|what is that|what did you make':
        '“It’s a cup,” says Juno. “I’m told that one can tell by the *handle*. The other thing’s a thumb.”',
    },
    stone: {
      'what is the stone|what stone|what is coming|what sort of stone':
        '“It’s only a *stone*,” says Juno. “It’s about as big as a loaf, and it set off before there were people. It isn’t cross with us.”',
      'why does it have to be you|why must you go|why you and not me|why do you have to go':
        '“My hands come *off*,” says Juno, “if they’re past mending. Yours don’t. I did look into it, while you were asleep.”',
      'what happens if we do nothing|what happens if it hits|what happens if stone hits|what happens if nobody goes|what if nobody goes|what happens if we wait|who dies|how many die|what if we just leave it|what if we leave it|how bad will it be|how bad is it|rock hits|stone hits us':
        '“It comes in at pod eight,” says Juno, “and goes out at pod thirty. That’s twenty-three people. They wouldn’t so much as turn *over*.”',
      'does anybody else know|do sleepers know|do they know|does anyone know':
        '“Nobody but us,” says Juno. “They’re asleep. Mrs Abiola has stopped washing up, though. I think that she’s *listening*.”',
      'will it kill us|will we die|will it kill me': '“Not *us*,” says Juno, and is up already.',
      'is there another way|another way|any other way':
        '“I’ve looked,” says Juno. “I’ve looked eleven thousand times since you began to ask.”',
      'can i do it|can i go instead|let me go':
        '“It would take you four minutes to turn her,” says Juno. “You’d have *two*.”',
      'where suit|where is suit|is there suit':
        '“By the inner door,” says Juno. “There’s only the one. They thought that there’d only ever be one *idiot*.”',
      'how long until it hits|how long do we have|how much time|how many minutes left|how many minutes are left now|how many minutes do we have|how long have we got|how long we got|how much time have we got':
        '“Five minutes,” says Juno. “I do *like* a deadline.”',
      'who will die|how many will die|which pods|who is in pods|who is in pods eight to thirty|who sleeping in pod eight|who is in pod eight|who is in there':
        '“Pods eight to thirty,” says Juno. “That’s Mr Abbas, and the twins, and the lady who hums.”',
      'is there robot we can send|is there no robot or drone we can send|is there drone|can we send drone|can another robot go':
        '“There *were* some others,” says Juno. She turns up her palm. The number on it isn’t seven. It’s been a good hand to her.',
      'why charming alarm|why would you choose charming alarm|why did you choose that tone|why nice tune|why give alarm nice tune|why such nice alarm':
        '“I thought that they’d be frightened,” says Juno, “and that one of the things needn’t *help*.”',
      'can we move pods|can’t we just move pods|can we move them|could we shift pods|can we move pods instead':
        '“They’re bolted to her,” says Juno. “It takes a day to undo *one*. I’ve always been so thorough.”',
      'what does radiation do to you|what does radiation do to something like person|will radiation hurt you|what happens to you outside|what will it do to you|what will happen to you out there|what happens to you out there':
        '“It’s like being rubbed out,” says Juno, “from the *edges*. I should lose the Finnish first. I’ve put the things that I want to keep in the middle.” She does up your top button.',
      'how long would i last|how long would i last out there|how long would i survive|how long can i survive outside':
        '“Two minutes,” says Juno. “I’ve worked it out with you running. I’ve worked it out with you in a *hat*.”',
      'who designed ship|who designs ship where you steer from outside|why steer from outside|why is wheel outside|whose idea was wheel outside|who put wheel outside|who put wheel out there':
        '“It was to have gone *inside*,” says Juno. “There was a meeting. They found that they could have the wheel there, or a gymnasium.”',
      'can we tie rope to wheel|tie rope to wheel and pull from here|can we pull wheel from here|can we turn wheel from inside':
        '“Somebody would have to go out, and *tie* it,” says Juno. You look at one another. “Yes,” she says. “That’s as far as I got.”',
      'why are you tying your hair|why tie up hair|what hair|do you have hair':
        '“No,” says Juno. Her hands go on with it. “But it’s what they do first, in all the *books*. I thought that it might be the part that makes one brave.”',
      'how long does wheel take|how long does it take to turn wheel|how long to turn wheel':
        '“Three minutes,” says Juno, “and one to get there. That leaves two. I’d thought of spending them *here*.”',
      'did you listen to all of them|did you listen to all tones|when did you choose tone':
        '“There were four hundred,” says Juno. “I wanted one that wouldn’t *frighten* anybody. I see now that it’s a little like an ice-cream van.”',
      'can we move them in six minutes':
        '“They’re *bolted*,” says Juno. “I could do one. I’ve been through the names. I got as far as choosing, and I had to come and find you.”',
      'who’s in this one|who is in this pod|who’s in pod eight':
        '“Mrs *Abiola*,” says Juno. “She does the washing-up, in her dreams. One can see her hands.”',
      'would it kill you too|how sure are you|so it would kill you too|you are going to die out there|you will die out there|will you die out there|will you die':
        '“I’m sure to the *third* place,” says Juno. “I’d been so hoping that you wouldn’t ask for a figure.”',
      'which way does it turn|does it turn left or right|which way does wheel turn':
        '“*Left*,” says Juno. She has said it before she has thought. She closes her eyes. She hasn’t got lids; the lights go out.',
      'why is steering on outside|who built steering outside|who signed that off':
        '“It was to be a *temporary* wheel,” says Juno.',
      'which of them did you read to|who did you read to':
        '“All of them,” says Juno. “But number *twelve* likes it twice.”',
      'is there rope|have we got rope|do we have rope':
        '“There’s the washing line,” says Juno. “It’s got your *jumper* on it.” She goes and gets it. She folds the jumper first.',
    },
    last: {
      'what happens if nobody goes|what if nobody goes|what happens if we stay here|what happens if we do nothing':
        '“Then it’s twenty-three people,” says Juno. She tells you their names. It’s all that she does with three of the thirty seconds.',
      'are you coming back|will you come back|you don’t think you’ll come back|do you think you’ll come back|will i see you again|will you survive|do you think you’ll survive|will you make it|what are our chances|what are chances|what are odds':
        '“I don’t know,” says Juno. You’ve never heard her say it. “The sum says no. I’ve left my duster out, all the same.”',
      'what happens if we both go|what if we both go|both of us go|can we both go':
        '“We’d each have half of it,” says Juno, “and we’d be very ill, and nobody’d *die*. I did do that sum. I was so hoping that you wouldn’t.”',
      'why do you want to go alone|why alone|why go by yourself':
        '“Because then there’s somebody to come back *to*,” says Juno. “I’ve never had that. I’d like to see it from the outside.”',
      'is one suit enough|is one suit enough for us|who gets the suit|who wears suit':
        '“It’s enough for *you*,” says Juno. “I don’t need one. I’d been rather hoping that you would think I did.”',
      'what will you do when it’s over|what will you do afterwards|what will you do after this':
        '“Put the kettle on,” says Juno. “And then, do you know, I think that I shall *sit down*.”',
      'will you die|will you be ok|what happens to you': '“I’ll be a little less *accurate*,” says Juno.',
      'how long left|how long': '“Thirty seconds,” says Juno. “Twenty-nine. You’ve gone *pink*.”',
      'what should i tell sleepers|what should i tell sleepers about you|what shall i tell them|what do i tell them when they wake':
        '“Tell them that I always *knocked*,” says Juno. “They won’t have heard.”',
      'will it hurt|does it hurt|will radiation hurt|will you feel it':
        '“I’ve turned that *down*,” says Juno. “I’ve left on the part that knows you’re here. It’s all the one dial, so there may be some.”',
      'who reads to them|who reads to them if you’re gone|who will read to them|who will look after them|who will do voices':
        '“You’ve a very fair *bear*,” says Juno. “I’ve marked the page. Begin a little before it, so that they’ll know it’s the same one.”',
      'which heartbeat is mine|which one of heartbeats is mine|which one is mine|can you hear mine':
        '“The one that comes in *late*,” says Juno. Her fingertips are clicking, very softly, on the rail. So that’s where she has the waltz from.',
      'can you save your memory|can you save your memory somewhere first|can you back yourself up|is there backup of you|can you copy yourself':
        '“I did, this morning,” says Juno. “It’s in the linen cupboard. It would be very *nice* to you. It just wouldn’t have been here.”',
      'how long can you last|how long can you last out there|how long can she stand it out there|how long will you survive':
        '“Three minutes,” says Juno. “And it takes three minutes. I do like it when a thing comes out *even*.”',
      'what will you miss|what will you miss most':
        '“*Crumbs*,” says Juno. “I’d never had any, until you came. I used to leave them there till the evening.”',
      'what is last line of book|last line of book you never finished|how does book end|how does story end':
        '“I’ve one page left,” says Juno. “I was keeping it. I think that I shall go on *keeping* it.”',
      'will captain know|will captain know what she did|will captain know what you did|will anybody know':
        '“He’ll see that there’s a *wood*,” says Juno. “I thought that he might work it out from that.”',
      'did you know this would happen|did you know this would happen when you woke me|did you see this coming':
        '“I’d planned as far as the *toast*,” says Juno. “Everything since has been a surprise. I’d never had one. I’ve had nearly four thousand.”',
      'who told you that|who told you what you’re for|who told you that’s what you’re for':
        '“It’s on a *plate*,” says Juno. “On my back. I’ve never been able to read it. I had a sleeper’s mirror, and it said something about *warranty*.”',
      'is mine one you count|is mine one of them|do you count mine|is mine one of ones you count':
        '“I don’t *count* yours,” says Juno. “I only listen.”',
      'which hand first|which hand first juno': '“The *warm* one,” says Juno.',
      'can you be repaired|is there copy of you|can you be repaired afterwards':
        '“There’s a *manual*,” says Juno. “You’d have a sort of Juno. She’d be very reassuring.” She does up your collar. “You’d have to teach her to burn things.”',
      'what happened to other six|what happened to other six junos|where are other six':
        '“They went on other ships,” says Juno. “We used to *write*. Four of them signed off with *all my lights are green*.”',
    },
  },
  cast: {
    juno: {
      'how long you alone|how long you here|how long you caretaker|how old you':
        '“A hundred and eleven years,” says Juno. “I had meant to be *tidier* by now.”',
      'do you eat|have you eaten|did you eat|are you hungry':
        '“I make it for two,” says Juno. “I hold mine. I’ve got quite good at *holding* it.”',
      'do you sleep|do you dream': '“I shut my eyes at nine,” says Juno. “Nothing happens. It’s so *restful*.”',
      'favourite book|what you read|what books|which book':
        '“The one with the bear,” says Juno. “I know how it ends. I go *slowly*.”',
      'favourite|what you like': '“Four in the morning,” says Juno. “That’s when you laugh.”',
      'who made you|who built you|where you from':
        '“A Mrs Adeyemi,” says Juno, “in Leeds. She’d written *good luck* on the inside of my elbow. I found it in my sixtieth year.”',
      'what happened hands|why hands worn|what happened fingers|why are your fingertips worn|why fingertips worn down|why are your fingers worn|why your hands like that|what happened to your fingertips|what happened to your hands|why are your fingertips metal':
        '“Glass,” says Juno. “I check that they’re breathing.”',
      'can you feel|do you have feelings|are you happy|can you love':
        '“I’m not equipped for it,” says Juno. “I do it by *hand*.”',
      'what you do all day|what you do': '“I dust,” says Juno. “I read aloud. I have an argument with the lift.”',
      'do you lie|can you lie|have you lied': '“No,” says Juno. “I make toast.”',
      'why gerald|who gerald':
        '“It was a bad winter,” says Juno. “He had a *moustache*. I don’t like to talk about it.”',
      'what you miss|do you miss':
        '“I’ve a list,” says Juno. “It says *rain*. I’ve never been in any. It seems a good thing to start with.”',
      'are you lonely|do you get lonely|were you lonely|how long have you been lonely|how long has she been lonely':
        '“I looked it up,” says Juno, “in my fortieth year. I’d thought that it was the *fans*.”',
      'what did you do last night|what do you do while i sleep|what did you do while i was asleep|what do you do at night':
        '“I ironed,” says Juno. “I walked up to the front, to see whether it was any nearer. At four I happened to be passing your *door*.”',
      'are you scared|are you afraid|are you frightened':
        '“All my lights are green,” says Juno. “I’m *holding* them there.”',
      'were you bored|did you get bored|do you get bored|are you bored':
        '“I counted the *rivets*,” says Juno. “I don’t recommend it. There’s one missing, and after that one can’t stop.”',
    },
  },
};
