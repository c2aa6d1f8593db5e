/*
 * Holds the replies that a story's characters and narrator give to typed-style questions, as one
 * constant of plain data with no logic of its own. Each entry pairs a key, made of several
 * phrasings of one question joined by "|", with a single reply string. The replies sit in three
 * groups: one for the tale as a whole, one split by scene, and one split by character. The same
 * question can therefore have different replies: "what is prize" is answered one way under the
 * tale and another in the plate scene. Code that imports the constant has to choose the group and
 * do the matching.
 */
import type { StoryAnswers } from '../../story';

/**
 * Phrasings are lower case without question marks and nearly always drop articles, so new ones
 * should follow suit. Apostrophes are curly in keys and replies; a straight one would end the
 * single-quoted string. Asterisks mark stressed words. Whole keys must differ within a group, but
 * single phrasings may recur: "who else rides" sits in two tale keys with different replies, so
 * reordering or merging entries may change which one is found. Facts repeat across replies and
 * must agree: a butcher, a boy, two sisters and Madame Tanguy make five riders, and the player
 * makes the six horses mentioned elsewhere.
 */
export const lastHorseAnswers: StoryAnswers = {
  tale: {
    'how does she know way|who taught her way|how does mare know way|who taught it to her':
      '“My brother,” says Nolwenn. “With *carrots*. She’d have followed him into the—” She looks at the sea. “She knows the way,” says Nolwenn.',
    'how much do you pay|who gets money if i don’t come home|who gets it if i don’t come home':
      '“Whoever you *say*,” says Nolwenn. She has a pencil with her. She can’t get it to hold still.',
    'what did he weigh|what did winner weigh|how much did he weigh': '“Eleven stone,” says Nolwenn. “Then.”',
    'did he win|did last one win|did he really win':
      '“He was *first*,” says Nolwenn. She does up a buckle. “He was such a long way first.”',
    'who favourite|who is favourite|who will win':
      '“Madame,” says Nolwenn. “She’s won eleven. She’s got *two* front doors.”',
    'when do i stop|when stop|when do i have to stop':
      '“When you see him,” says Nolwenn. She shuts her mouth as one shuts a gate. “When you see the *tower*,” says Nolwenn.',
    'do i get helmet|is there helmet|do i need helmet': '“There’s a *scarf*,” says Nolwenn.',
    'why nobody else here|where is everybody|where others':
      '“They’re at their windows,” says Nolwenn. “Nobody likes to be seen to *pick*.”',
    'where finish|where finish line|where does race end':
      '“Here,” says Nolwenn. “You come *back*. That’s the whole of it.”',
    'what is horse called|what is horse name|name of mare|mare name':
      '“She’s the *mare*,” says Nolwenn. “He called her something. It was between them.”',
    'are you going to race|why don’t you ride|do you ride': '“I’ve a *kitchen* to see to,” says Nolwenn.',
    'how old is mare|how old horse|is she old': '“Nineteen,” says Nolwenn. “She’s only ever been *beaten* by a gate.”',
    'what is that bell|why bell|where bell':
      '“That’s so that you’ll know the *way*,” says Nolwenn. Her hands have stopped.',
    'why is sea leaving|where does sea go|when does sea come back':
      '“It goes to see who it’s got,” says Nolwenn. “It’s never gone *long*.”',
    'who was last one|what was his name|who won last year':
      '“Corentin,” says Nolwenn. She does up a buckle. It was the right buckle, and the wrong *horse*.',
    'why won’t you look at me|why not look at me': '“I looked at the last one,” says Nolwenn.',
    'how long race|how far is race|how far church':
      '“A mile out,” says Nolwenn. “It’s longer coming back. It’s got the *sea* in it.”',
    'how do i win|how do you win|how to win race|how win':
      '“Be first to the church, ring it, and come home before the water does,” says Nolwenn. “It’s the *third* bit that people forget.”',
    'what do i do|how do i ride her|what should i do':
      '“Sit still,” says Nolwenn. “She does the rest. At the church, get *down*.”',
    'who else rides|who are others|who is racing':
      '“A butcher, a boy, two sisters, and her,” says Nolwenn. You do not have to ask which *her*.',
    'what church|whose church|why is there church':
      '“Saint Gwen’s,” says Nolwenn. “It had a good roof. It’s got a good *reef*.”',
    'is she nice|does she bite|does she kick':
      '“She’ll lean on you,” says Nolwenn. “It’s only when she *likes* you. It’s worse.”',
    'why blind horse|why race blind horse|why not other horse':
      '“She doesn’t look down,” says Nolwenn. “Down is where the *houses* are.”',
    'am i going to win|can we win|do we have chance':
      '“You’ve only to get there,” says Nolwenn. It is an odd thing to say about a race.',
    'what does she eat|is she hungry|has she eaten':
      '“She’s had my brother’s breakfast,” says Nolwenn. “She has it every day. I can’t seem to *stop*.”',
    'how fast mare|how fast is she|how fast horse':
      '“She was first, last year,” says Nolwenn. “There was nobody *on* her.”',
    'what did he win|won what|what win|what did last rider win':
      '“The race,” says Nolwenn. “You keep your front door.” She does up a strap that was done up. “*We* kept it.”',
    'where did he go|what happened last rider|where last rider|what happened to him':
      '“They found the horse,” says Nolwenn. “They found her *brushed*.”',
    'what happens loser|what happens last horse|what do they lose|what is prize|why race':
      '“Whoever’s last gives the winter their house,” says Nolwenn. “There’s no prize. You get to go on *living* there.”',
    'how old mare|how old horse': '“Nineteen,” says Nolwenn. “She’s got good legs, and bad manners.”',
    'how long blind|why blind|how did she go blind|is she blind from birth|was she born blind|was she always blind|why are her eyes white|why horse’s eyes white|what happened to her eyes':
      '“Since she was six,” says Nolwenn. “She looked at the sea too long. That’s what we *say*. It was only cataracts.”',
    'how many horses|how many riders|who else rides':
      '“Six,” says Nolwenn. “There were forty. There were forty *houses*.”',
    'when start|when race start|when do we start': '“When the plate breaks,” says Nolwenn.',
    'how far church|how far is it|how far do we ride':
      '“A mile out,” says Nolwenn, “and a mile home. If you’re coming h—” She does something to a buckle.',
    'why sea go out|why does sea leave|where sea go':
      '“Nobody’s asked it,” says Nolwenn. “It’s got a day off. You would, too.”',
    'what village called|where are we|what place':
      '“Ker-Goff,” says Nolwenn. “There’s a sign. It used to be in the *middle*.”',
    'is it safe|is it dangerous|can we drown':
      '“It’s been forty-one minutes since last year,” says Nolwenn. It is not what you asked, and you both know it.',
    'why did you hire me|why me|why stranger|why did you pick me|why pick me|why choose me':
      '“You’re light,” says Nolwenn. “And you’ve nobody here.” She shuts her mouth on the second half like a drawer.',
    'who lives in church|who is in church|who is out there|is anybody there':
      '“It’s a church,” says Nolwenn. “It’s been under water for two hundred years.” The bell rings. Neither of you looks at it.',
    'why sorry|what are you sorry for|who wrote sorry|why note say sorry':
      '“It’s what one puts,” says Nolwenn. “With money.”',
    'what mare eat|does she like carrots|what horse like':
      '“Carrots,” says Nolwenn. “Hats. She had a curate’s, once, at a wedding.”',
    'then what|he won and then what|and then what|what then|what happened then':
      '“And then it was *winter*,” says Nolwenn.',
    'who rings if nobody’s there|who rings in empty church|who’s ringing that|who is ringing it|who’s ringing':
      '“It’s an old church,” says Nolwenn. “They go *on* for a bit.”',
    'how long before sea comes back|how long till sea comes back|how long until sea comes back|how much time before sea|when will sea come back':
      '“Forty-one minutes,” says Nolwenn. “It’s very good about it. I’d not stop to look at *curtains*.”',
    'who steers|is plan that blind horse steers|does blind horse steer|does horse steer|how does blind horse steer':
      '“She’s never run into anything,” says Nolwenn. “One or two things have run into *her*.”',
    'what is under weed|what’s under weed on roof|what is on roof|what under weed':
      '“A weathercock,” says Nolwenn. “It’s pointed straight *up* for two hundred years. That’s where the wind was.”',
    'how many have you hired': '“One,” says Nolwenn. “I was only ever going to have the *one*.”',
    'do you hire all your strangers|do you hire pretty ones|just pretty ones|do you always hire strangers':
      '“Only the *light* ones,” says Nolwenn. She is on the next buckle but one before it gets as far as her ears.',
    'what am i supposed to do|what do i have to do|what do i do':
      '“Ride out to the church, once round the tower, and home,” says Nolwenn. “The mare does the *way*. You do the stopping.”',
    'where is this|where are we|what is this place':
      '“Porz Kaled,” says Nolwenn. “This is the harbour. It’s only *out*.”',
    'have you got map|is there map': '“It’s under the *sea*,” says Nolwenn. “It’d be out of date by tea.”',
    'how deep does water get|how deep is sea': '“Over the bell,” says Nolwenn. “By about a bell.”',
    'is there prize|what do i win|what is prize': '“You keep your house,” says Nolwenn.',
    'has anyone ever drowned|has anybody drowned': '“Nobody has ever been *found*,” says Nolwenn.',
    'what do i wear|what should i wear': '“Nothing that’d *float*,” says Nolwenn.',
  },
  scenes: {
    opening: {
      'is there someone in church|is there anybody in church|is somebody in church':
        'The bell says yes. It says it three times slowly, and once quick. “It’s the *wind*,” says Nolwenn. Her hair’s hanging quite straight.',
      'am i going to die|will i die|could i die|is it dangerous':
        '“You’ll have forty-one minutes,” says Nolwenn. That isn’t what you’d asked. She has gone round to the mare’s other side to say it.',
      'how does race work|how does it work|what are rules|what do i have to do':
        '“Out to the church, round it, and home,” says Nolwenn. “You needn’t be first. It’s only that somebody’s going to be *last*.”',
      'what happens to last one|what happens to last one home|what happens to last horse|what if i’m last|what happens if i’m last|what happens if i lose':
        '“They pack,” says Nolwenn. “In November. In December there’s a tide, and it takes the one house, and leaves the plates in the *rack*.” She counts the front doors. It’s soon done.',
      'what’s in saddlebag|what is in saddlebag|what’s in bag':
        '“Things,” says Nolwenn. She does up the strap. It was a clean shirt, a pair of man’s socks, and a carrot, and none of them is your *size*.',
      'why is sea going out|why does sea go out|where is sea going|why does sea leave':
        '“It’s the one day,” says Nolwenn. “It goes out to see what we’ve *brought*.” She hears how that sounds, and tightens something.',
      'whose saddle is it|whose saddle|who used this saddle|who does saddle belong to':
        '“His,” says Nolwenn. “He’d longer legs.” She takes the stirrups up by two holes, and then stands there with her thumb on the old mark.',
    },
    plate: {
      'do you want me to win|should i win|do i have to win':
        '“I want you to *stop*,” says Nolwenn. “At the church. When she does.” Nobody has ever said that to you before a race. It’s generally after.',
      'are you scared|are you scared boy|are you afraid boy|are you frightened':
        '“Mum’s ironed the *curtains*,” says the boy on the pony. “In case it’s us. So that they’ll be nice.”',
      'who do you mean|who do you mean he|who is he|who’s he|who do you mean by he':
        '“Did I say *he*?” says Nolwenn. Her hand’s still on your boot. Out in the church the bell goes three slow, and one quick, and her thumb goes with it.',
      'why did you say that|why did you say he’s good man|why tell me that':
        '“Because you’ll be angry,” says Nolwenn. “Later on. I’d like it to be with the right *person*.”',
      'who was last last year|who lost last year|who was last|whose house went last year':
        '“The Rouxels,” says Nolwenn. “They’d a blue door. They left me the cat.” She nods at the plate, in somebody’s grandmother’s hands. It has a blue rim.',
      'what if nobody rides|what happens if nobody rides|why race at all|why do you race|what happens if nobody races':
        '“They tried it, in my grandmother’s time,” says Nolwenn. “It took *two*.” Along the line the butcher looks at his reins.',
      'what does winner get|what do you get if you win|what is prize|what does first get':
        '“He rings the bell,” says Nolwenn. “In the church. To say that it’s over.” She shuts her mouth. Out there the bell is ringing.',
      'who is butcher|who is man on carthorse|tell me about butcher':
        '“Le Bihan,” says Nolwenn. “He does us chops on credit.” The butcher lifts his hat to you, and then looks as though he wished that he hadn’t got to *like* you.',
      'what’s under hat|what is under top hat|what’s in top hat':
        '“My *head*,” says Madame Tanguy. It’s a very upright one. But there’s a bit of paper in the lining, and you can see that it is a list of names.',
      'what happened between sisters|what happened between them|why don’t sisters look at each other|why don’t sisters talk':
        '“One of them *won*,” says Nolwenn.',
      'who is his mother|who’s his mother|where is his mother|where is boy’s mother':
        '“Third from the end,” says Nolwenn, “with her apron over her face.”',
      'are you sending me to fetch somebody|are you sending me to fetch someone|am i fetching somebody|am i fetching your brother':
        '“*Yes*,” says Nolwenn. It’s out before she can do it up. “The *prize*,” says Nolwenn.',
      'can we all tie|can we all just tie|has nobody tried that|has anyone tried to tie|what if we all tie':
        '“They did, in 1904,” says Nolwenn. “She took *both* houses.”',
      'what is boy called|who is boy|how old is boy':
        '“Yann,” says the boy on the pony. “He’s called *Biscuit*. He bites. He’s *sorry*.”',
      'who are sisters|why don’t sisters look|what is wrong with sisters|why don’t sisters talk|why do sisters not talk|why aren’t sisters talking|why arent sisters talking|are sisters angry':
        '“They’ve the one *house*,” says Nolwenn.',
      'why plate|what is plate for|why drop plate':
        '“It’s the last one of the *set*,” says Nolwenn. “They’ve been at it for thirty-nine years.”',
      'what won’t i like|what will i hear|what hear in there|who in there':
        '“Somebody being *cheerful*,” says Nolwenn.',
      'who is good man|who good man': '“You’ll know him,” says Nolwenn. “He’ll say *sorry* about the chairs.”',
      'who competition|who am i racing|who other riders':
        '“A butcher, a boy, two sisters, and *me*,” says Madame Tanguy. “I should look at me.”',
      'who is grandmother|whose plate|why plate|why break plate':
        '“It’s from whoever went last,” says the boy. “It’s so that they’re still *in* it.”',
      'what your name|what boy called|how old boy':
        '“Yann,” says the boy. “I’m nine. He’s called Thunder.” The pony eats a bit of weed.',
      'why did it get longer|why is it longer now|why forty-one now|why is there more time|why longer':
        '“It’s got into the *habit*,” says Nolwenn. She is looking at the church when she says it, and she says it rather fondly.',
      'has anyone drowned|did anybody drown|has anyone died|did anyone ever die|how many people drowned':
        '“Nobody has ever been *found* drowned,” says Madame Tanguy. She has said it every year. It looks as though she had never till now been listening.',
      'which house is boy’s|which house is his|which house is yours|which is boy’s house|where does boy live':
        '“The one with the light on,” says the boy. “Mum’s left it so that I can see what I’m *keeping*.”',
      'does it float|does your hat float|will hat float|does hat float':
        '“It has never been *asked* to,” says Madame Tanguy.',
      'what is it now|what do you mean in your day|how long is it now|what’s it now|how many minutes now':
        '“*Forty-one*,” says Madame Tanguy. “One hardly knows what to do with one’s face.”',
      'can i bet against me|can i bet against myself|can i bet|can i put money on it|who takes bets':
        '“People have stopped,” says Nolwenn. “Last time somebody won a *kitchen*.”',
      'what did plate do|what did plate ever do to you|what did that plate do|what has plate done':
        '“It got *left*,” says the grandmother.',
      'why horses|why does it have to be horses|why not boats|why not just run|why do we use horses':
        '“It was *geese*, to begin with,” says Nolwenn. “Nobody could ever agree who’d won.”',
      'can i stay at yours|can i stay with you if i lose|can i sleep on balcony|can i live with you|have you got spare room':
        '“There are eleven bedrooms,” says Madame Tanguy. “I have been in *one*.” It isn’t yes. But she’s counting something, and it may be sheets.',
      'what happens to last one|what really happens to last|what happens to last|what happens to loser|what do they do to last one':
        '“They pack,” says the butcher. “We hold the ladder for them. We’re really very *nice* about it.” He doesn’t look as if it had ever helped.',
      'should someone have told me|shouldn’t someone have told me there’s time limit|is there time limit':
        '“There was a notice,” says the butcher. “It was up on a *door*.”',
      'why was it mercy|why is it mercy': '“One hadn’t time to look into the *windows*,” says Madame Tanguy.',
    },
    doors: {
      'does somebody live here|does anybody live here|do people live here|are there people here':
        '“They moved *inland*,” says Madame Tanguy. In the last house a chair has been pulled up to the table. She doesn’t look. “All but one,” she says.',
      'why did sea take them|why did sea take houses|why does it take houses':
        '“It was *given* them,” says Madame Tanguy. “One a year. I don’t believe that anybody has ever asked it what it had wanted.”',
      'do you feel guilty|do you feel bad|are you ashamed':
        '“I feel *upright*,” says Madame Tanguy. She has said eleven more names before she can stop.',
      'who’s been eating here|who has been eating here|who eats here|who eats mussels':
        'Somebody who does it alone, and minds. There’s a second fork, on the other side of the table. It has been *polished*, and nobody has ever used it.',
      'what’s behind curtains|what is behind curtains|who is behind curtains|what’s in last house|what is in last house':
        'There’s a table laid for one, and a man’s coat on the back of a chair. It’s wet. There is nothing else in the street that’s *wet*.',
      'what’s in hall|what is in hall|what is inside|what’s inside houses':
        'Coats, on hooks, in order of size. A pair of skates. The clock’s going. “She *winds* them,” says Madame Tanguy. She isn’t speaking of anybody who ever lived here.',
      'what is written on doors|what’s written on doors|what do doors say|what is on doors':
        'A number, and a name, in brass. *14, Morvan. 15, Le Goff.* There isn’t a green spot on any of them. Madame Tanguy says them all just before you have *read* them.',
      'where are people|where are people now|where did families go|where did they go':
        '“*Inland*,” says Madame Tanguy. “With cousins. One sees them at market. One sees them see one.”',
      'why does sea keep houses|why does sea take houses|why does sea want houses|what does sea want with houses':
        '“I believe,” says Madame Tanguy, “that it is hoping for *callers*.” You both look at the street. Every step has been scrubbed.',
      'what if we stop|what happens if we stop here|what happens if i do nothing|what if i stop here':
        '“Then one of us is last,” says Madame Tanguy, “and the other has *looked*. I have never been sure which is worse.”',
      'whose door is that|whose is that|whose is newest door|whose house is that':
        '“That is Salaün,” says Madame Tanguy. “He has my *ladder*.”',
      'who is next|who’s next|whose house is next':
        '“One of *us*,” says Madame Tanguy. “It has always seemed to me so badly put.”',
      'which year did nobody lose|which was year nobody lost|why thirty-nine houses|what year did nobody lose':
        '“There was a *fog*,” says Madame Tanguy. “She could not see who.”',
      'were they in house|were they in house when it went|were people in houses|were salauns in house':
        '“They had gone back for the cat,” says Madame Tanguy. She rides as far as the next door. “The *cat* is very well,” says Madame Tanguy.',
      'is there gap in row|is there place for your house|does balcony have place|is there gap':
        'There is. It’s exactly as wide as a balcony, and it has been *swept*.',
      'how many because you were fast|how many are there because of you|how many of them because you were fast':
        '“I have never counted,” says Madame Tanguy. “*Thirty-nine*.”',
      'who are mussels for|who’s it for|who is it for|who is table laid for':
        'There’s a card against the glass. There isn’t a name on it yet; but somebody has put, in pencil, *no onions*.',
      'why curtains closed|why are curtains closed': '“It’s expecting somebody,” says Madame Tanguy.',
      'how deep|how deep is it here|how deep sea here':
        '“It’s as high as the *chimneys*, at supper time,” says Madame Tanguy.',
      'which one was yours|is your house here|where your house':
        '“I have never *lost* one,” says Madame Tanguy. She does not look at number nineteen.',
      'does sea live here|who looks after houses|who polishes numbers|who polishes them|who polish|who does polishing':
        'There is a tidemark on the brass. It goes round and *round*, like a cloth.',
      'why won’t she look|why not look':
        '“One counts one’s own,” says Madame Tanguy. “I’ve *eleven* on the left side.”',
      'are you crying|why crying': '“It is *spray*,” says Madame Tanguy. There is no wind.',
      'who le goff|who is le goff|who are they':
        '“Baker,” says Madame Tanguy. “I beat him by a nose. I had his *bread* for thirty years.”',
      'why mussels|why are there mussels':
        '“They’re his favourite,” says Madame Tanguy. “It does its best. It only knows what comes *down* to it.”',
      'who in last one|who lives in last house|who in last house|who lived in last one|who lived in last house|who lived in newest one|whose is newest house':
        '“Nobody,” says Madame Tanguy. “*Yet*.” She does not look at the mussels.',
      'who lives here|who lived here|whose houses|are they empty': '“They *did*,” says Madame Tanguy.',
      'who cooked mussels|who laid table|who put mussels':
        'Somebody who has been practising. The fork is on the left, and the napkin has been folded into a boat.',
      'why sea take houses|why take houses':
        '“We have always *given* them,” says Madame Tanguy. “It did not occur to anybody to find out whether it was asking.”',
      'what happened to families|where did families go|where do families live now|where are they now|where did they all go':
        '“Inland,” says Madame Tanguy. “They write at New Year. They say how very *dry* it is.”',
      'does sea want them back|does sea want them to come back|does it want them back|does sea miss them|is sea lonely':
        'There’s a light over every one of the doors. At number three, upstairs, somebody has turned down a *bed*.',
      'why does it polish numbers|why polish numbers|why are numbers polished|why are numbers so clean':
        '“So that they can be *found*,” says Madame Tanguy. It’s out before she has thought who would be looking.',
      'which were your friends|which of them were your friends|who were your friends|which did you like best|did you have friends here':
        '“The accordion,” says Madame Tanguy, four houses later.',
      'are mussels hot|are mussels still hot|are mussels fresh|is food still hot':
        'They’re steaming. There’s a patch of mist on the window pane, and in it somebody has begun to draw a *horse*.',
      'do you know everyone|do you know everyone who lived here|did you know them|did you know them all':
        '“One borrowed *sugar*,” says Madame Tanguy.',
      'salt water on your face|is that salt water on your face|why is there water on your face|is it raining on you':
        '“It is Bishop,” says Madame Tanguy. “He is an *emotional* horse.” Bishop goes on looking straight before him, like a sideboard.',
      'is anybody alive inside|is anyone alive in there|is anybody in there|is anyone inside|is anybody home':
        'Behind one of the curtains something moves. It’s another *curtain*.',
      'what did morvan do|who was morvan|was morvan slow|who is morvan|how did morvan lose':
        '“He stopped,” says Madame Tanguy, “to pick up my *glove*.”',
      'why do you race|why do you still race|why race every year|why do you race if you cry':
        '“Because I have a front door,” says Madame Tanguy. “It is *green*.”',
      'does mare know street|does mare know this street|has mare been here|does horse know way':
        'The mare slows down, quite by herself, at number eleven, and puts her nose over the gate. Somebody there must have had *sugar*.',
      'who lived here|whose houses are these|who lived in these houses|who lived there':
        '“Le Goff,” says Madame Tanguy. “Morvan. The Salaüns had the one with the blue step. I danced at it.” Her eyes are to the front.',
    },
    rope: {
      'how long have you been ringing|how long have you been here|how long have you rung':
        '“Since the last race,” says Corentin. “So it’ll be a *year*. I’d only come in to say that it was over.”',
      'why doesn’t sea come in|why does sea stay out|why doesn’t it come in|why does sea wait':
        '“She’s *listening*,” says Corentin. “She has never heard anybody go on for so long. I think that she wants to know how it ends.”',
      'can someone else ring it|can somebody else ring|could i ring it|can i ring':
        '“Anybody could,” says Corentin. “It isn’t hard. It’s only that then it’s *them*.” He takes a better hold.',
      'what do you miss|what do you miss most':
        '“*Doors*,” says Corentin. “Somebody coming in at one, and saying that it’s cold.”',
      'are you her brother|are you nolwenn’s brother|are you corentin|is nolwenn your sister':
        '“Ten minutes *older*,” says Corentin. It goes up with him, and comes down with him. “Did she tell you that? She never tells people that.”',
      'why did nobody come|why did nobody come for you|why didn’t anybody come|did nobody look for you':
        '“They found the horse,” says Corentin. “I’d *brushed* her. I thought that they’d see what I meant.” He pulls. “And then there’s only the one day that you can walk here.”',
      'what does nolwenn want from me|what does she want from me|why did she hire me|why did nolwenn hire me|why me':
        'He looks at you: how light you are, and that there’s nobody with you. For one stroke he forgets to pull. “I’d ask *her*,” says Corentin. “I’d ask her quite loudly.”',
      'how long can you hold on|how long can you ring|how long can you keep going|aren’t you tired':
        '“Till supper,” says Corentin. “I’ve been saying that since last *year*.” His hands have gone the colour of the rope. You can’t see where the one leaves off.',
      'could horse ring|could horse ring bell|can mare ring bell|could horse pull rope':
        '“I’ve thought of it,” says Corentin. “One couldn’t. She’d want to go home.” He looks up, at the beam. “It’d take all *six*,” he says, “and they’d have to want to go the same way.”',
      'did she ever come out here|did nolwenn come out here|did nolwenn come|does nolwenn visit':
        '“As far as the line,” says Corentin. “I see the lamp. She holds it up, and then she thinks better of it.”',
      'what happens in pause|how long can pause be|what happens between two rings|how long between rings':
        '“Four breaths,” says Corentin. “I sneezed, in March. There’s a farm that I don’t like to *ask* about.”',
      'who brings you food|what do you eat|what have you been eating|who feeds you':
        '“*She* does,” says Corentin, with a nod at the window. “She leaves it on the altar. It’s a good deal of mackerel.”',
      'who were you waiting for|what was first one for|who were you waiting for when you started':
        '“A boy on a pony,” says Corentin. “He was *ever* so slow.”',
      'has sea ever asked for anything|did sea ask for anything|does sea ask|what does sea want':
        '“The once,” says Corentin. “It was a Wednesday. She wanted to know whether I knew any *others*.”',
      'what do you eat|are you hungry|have you eaten':
        '“She leaves mussels,” says Corentin. “I do *wish* she’d think of a potato.”',
      'are you alive|are you dead|are you ghost': '“I get *hungry*,” says Corentin. “I’ve gone by that.”',
      'what is in the sea|what is sea doing|what is behind glass':
        '“She’s *listening*,” says Corentin. “She’s ever so fond of it. She’s only no idea how *big* she is.”',
      'how get you home|how do we get you home|how get you out':
        '“Somebody else would have to like bells,” says Corentin.',
      'are you nolwenn husband|are you her husband|are you married':
        '“She’ll have told you that I *won*,” says Corentin. “I’ve never liked to say what.”',
      'how long you ringing|how long ring|how long you here|how long have you been at this|how long have you been doing this|how long at this':
        '“A year,” says Corentin. “It’s eleven thousand strokes a day. One gets to know some of them *quite well*.”',
      'when sleep|how sleep|do you sleep': '“On the upstroke,” says Corentin.',
      'why not stop|why not let go|what happens if you stop':
        '“We’d have about as long as it takes to say *oh*,” says Corentin.',
      'why sea listens|why does it listen|what does sea want|why does sea care|why does sea care about bell|why does sea like bell':
        '“I think that she likes to be *called*,” says Corentin. “Don’t you?”',
      'does nolwenn know|does nolwenn know you’re alive|does your sister know|does your sister know you’re alive|does she know you’re here':
        '“I ring it the way that Mum did,” says Corentin. “Three slow, and one *cross*. She’ll have heard it. She’ll be telling people that it’s the current.”',
      'what happens if you miss one|what happens if you miss one ring|did you ever miss one|have you ever missed one|what if you sneeze':
        '“I sneezed, in March,” says Corentin. “That’s where the *north* aisle was.”',
      'can she hear me|can sea hear me|can she hear us|does she hear me':
        '“She can hear a *limpet*,” says Corentin. “It’s only that nobody likes to start.”',
      'are you always this polite|are you always so polite|always this polite|why are you so polite':
        '“I’m out of *practice*,” says Corentin. “I’d have got up.”',
      'what happened to your boots|where are your boots|why are you barefoot|where are your shoes|why no boots':
        '“I’d one foot in the stirrup,” says Corentin, “and my sister said, ‘Not in *those*.’ She’ll have them on, I should think. She’ll say that it’s to keep the damp out of them.”',
      'does it have to be that bell|could it be another bell|would another bell do|does it have to be bell':
        '“I tried her with a spoon, on a hymn board,” says Corentin. “She was very *nice* about it.”',
      'what do you think about|what do you think about all night|what does he think about all night|what goes through your head':
        '“I go round the house,” says Corentin. “I start at the back door. I’ve never got further than the stairs. There’s always somebody left a light on, and I have to go *back*.”',
      'has she been lying|does lying count':
        '“Was she doing up *buckles?*” says Corentin. He looks homesick to the roots of his beard.',
      'how strong are you|aren’t you tired':
        '“I’m not strong at all,” says Corentin. “I only never found a good place to *stop*.”',
      'who taught you to ring|how did you learn to ring':
        '“She did,” says Corentin. He nods at the east window. “If I got it wrong she came in a *step*.”',
    },
    boots: {
      'were you going to abandon me|were you going to leave me|did you want to leave me here|did you plan this':
        '“Since *March*,” says Nolwenn. “I’d a list. I’d written *stranger*, and *light*, and *nobody to ask*.” She has brought it. She’s holding it out to you.',
      'do i have to stay here|do i have to stay|must i stay|will i have to ring':
        '“*No*,” says Nolwenn. It’s the first time that she has shouted. “That’s what I’ve run a mile to say.”',
      'how long do we have|how much time do we have|how long have we got':
        '“As long as he can *pull*,” says Nolwenn. You all look at his hands.',
      'what’s in boots|what is in boots|what is inside boots':
        '*Newspaper*. It’s last year’s, from the day of the race. She has been walking about in it all winter, and hasn’t once looked at who won.',
      'what did you want to do with me|what were you going to do with me|what was plan|what was your plan':
        '“Leave you the rope,” says Nolwenn. “And take him home. I’d thought of everything. I’d got you *gloves*.” She takes them out of her pocket. They’re your size.',
      'why did you come back|why did you come|why did you run here|why did you change your mind':
        '“I’d laid for two,” says Nolwenn. “I looked at the other plate. I thought, that’s his; and whose *isn’t* it?”',
      'who was going to hold rope|who was meant to hold rope|who was to hold rope':
        '“*You*,” says Nolwenn. She doesn’t look away. It must be the hardest thing that she has done today, and she has run a mile.',
      'who holds rope now|who will hold rope|what do we do now|what do we do|what now':
        'Nobody says anything. You all look at the rope. It goes up, and Corentin goes with it. “I’ve *got* it,” says Corentin, as one says it of a bill.',
      'what if nobody holds it|what happens if nobody holds it|what happens if i do nothing|what if he lets go':
        '“Eleven minutes,” says Corentin. “It’s a mile to the steps. Yann’s pony does it in *fourteen*.”',
      'do you love your brother|do you love him|do you love corentin':
        '“He’s got a *crab* on him,” says Nolwenn. Her chin’s going. “Look at the state of you,” she says to him. It’s as near as they come to it in that family.',
      'why don’t you go to him|why don’t you hug him|go to him':
        '“I’ve to do you first,” says Nolwenn. “If I touch him, I’ll not be able to say it.”',
      'when did you stop meaning it|when did you change your mind|why did you change your mind':
        '“At the *start*,” says Nolwenn. “You said good morning to the butcher’s horse.”',
      'did you ask around|is it true nobody would miss me|did you pick me because nobody would miss me|how did you pick me':
        '“I asked at four inns,” says Nolwenn. “They all said, *who?* And then they all said that you’d been so nice about the *soup*.”',
      'who told you that|who told you about me|who told her about me|who told her that about me':
        '“The *farrier*,” says Nolwenn. “He cried. He’s a very large man.”',
      'who put him here|who put corentin here|did he choose it|did someone do it to him':
        '“*Nobody* did,” says Nolwenn. “He stopped to be kind. I could have killed him.”',
      'how did you run mile|how did you run so fast|how did you get here|how did you run mile in that time':
        '“I don’t know,” says Nolwenn. “I’d got to the part where you were *drowned*, and then I was here.”',
      'what does whistle sound like|what would i have heard|what does whistle do':
        '“You’d have heard *hooves*,” says Nolwenn. “Going home.”',
      'did you know that was plan|did you know who i was|corentin did you know|did you know plan':
        '“I knew the *saddle*,” says Corentin.',
      'how many people has this happened to|has this happened before|how many people before|how many ringers before':
        '“There’s always been a bell,” says Nolwenn. “One thinks that it’s the *wind*. One goes on thinking so until it’s one’s brother.”',
      'how could you|how could you do it': '“One day at a time,” says Nolwenn, “and a saddle at the end of it.”',
      'why didn’t you come yourself|why not come yourself':
        '“I weigh *more* than you,” says Nolwenn. “That’s what I told the mare. She looked at me.”',
      'did you know|did you know he was here':
        '“I could hear it,” says Nolwenn. “Every night. He’s always been a little *flat*.”',
      'would you have left me|were you going to leave me|did you mean to|would you have done it|would you really have done it':
        '“Yes,” says Nolwenn. “And then I’d have laid *three* plates.”',
      'what whistle for|why whistle':
        '“She comes to it,” says Nolwenn. “I’d only to blow.” She looks at it as if it had been somebody else’s mouth.',
      'why boots|why the boots|why did you bring boots|why bring his boots|what are boots for':
        '“His feet will be *cold*,” says Nolwenn, as if you were simple.',
      'what wages|who sent what to horse|how did you know about horse|what horse|who sent wages to horse':
        '“You’d put a note in,” says Nolwenn. “‘For the leg. Don’t say who it’s from.’” She shakes her head. “It was to a *horse*,” she says.',
      'would you have come back for me|would you have come back|would anyone have come for me|would you have come to get me':
        '“Every day,” says Nolwenn. “As far as the *steps*.”',
      'how long were you on steps|how long were you stood there|how long were you stood there on steps|how long did you stand there':
        '“Two strokes,” says Nolwenn. “It was the third that I couldn’t *do*.”',
      'why couldn’t you|why couldnt you|why couldn’t you do it|what stopped you|why did you change your mind':
        '“You’d done up her girth,” says Nolwenn. “And you’d put your *hand* under it first, so that it shouldn’t pinch.”',
      'does he know|does he know what you planned|does corentin know|did he know your plan':
        '“He knew when he saw who was in the saddle,” says Nolwenn. “Look at him. He’s being *nice*.”',
      'did you feel bad|did you feel guilty|do you feel bad|did you feel bad when you chose me|were you sorry':
        '“I *over*paid you,” says Nolwenn.',
      'how did you run so fast|how did you cross mile that fast|how did you get here so fast|how did you cross that fast':
        '“I didn’t look at the *houses*,” says Nolwenn. She has a stitch. She’s holding it as one holds a gate.',
      'what does he think|what does he think about what you did|what does corentin think|what do you think corentin':
        '“I think that she’s got her feet *wet*,” says Corentin.',
      'is there time|is there still time|is there still time to get out|can we all get out|do we have time':
        '“There’s always been *some*,” says Corentin. “It’s only that it’s made by hand.”',
      'whose boots are those|whose boots are they':
        '“Corentin’s,” says Nolwenn. “He rode in his socks. He said that it was *luck*.”',
    },
    'nobody-stops': {
      'why did everybody stop|why did everyone stop|why did you all stop|why did they stop':
        '“One *stopped*,” says the butcher. “You can’t very well go past. It’d look as if one had been *going* to.”',
      'how can we all get out|how do we get out|how can we get home|is there another way|what can we do':
        '“She’d follow that bell to Paris,” says Corentin, on his way up. On his way down he has heard himself. You’re all looking at the beam, and at six *horses*.',
      'what if we take bell down|could we take bell down|can we take bell|can we bring bell':
        'It goes very quiet. “It’s on two *pins*,” says Madame Tanguy. “I’ve a belt,” says the butcher. Nobody has said *yes* yet. They’re all undoing their buckles.',
      'does anybody lose house now|does anyone lose their house|who loses their house':
        '“There’s no *last*,” says the boy. He has gone along the row with his finger, twice. “We’re all just *here*.”',
      'who will hold rope|who holds rope next|who will take rope|who takes over':
        'They all look at their hands. The butcher has one glove off. So has Madame Tanguy. “It needn’t be a *person*,” says the boy. Nobody’s listening to him but the mare.',
      'what happens after nine minutes|what happens in nine minutes|what happens if nobody rings|what if nobody rings|what happens if bell stops':
        '“She’ll wait for the next one,” says Corentin. “About as long as you’d wait for somebody on the *stairs*. And then she’ll come and see.”',
      'can we stop sea|how do we stop sea|can sea be stopped|how can we stop it':
        '“You can’t *stop* her,” says Corentin. “You can only be interesting. She’d follow that bell anywhere. I’ve often thought what a pity it is that it’s *here*.”',
      'where is your hat|where is hat|where’s your hat|what happened to hat':
        '“I threw it,” says Madame Tanguy. “At the *line*. I wished to have my hands free, to turn him round.”',
      'if nobody goes home who is last|who is last then|whose house does she take|who is last':
        '“I think that she’s *counting*,” says Corentin. They all look at the east window. It has the air of a finger that has got to the end of a row, and gone back.',
      'how long is ride|how long is ride home|how long does ride take|how many minutes is ride':
        '“Eight minutes,” says Madame Tanguy. “*Seven*, with one’s hat off.”',
      'are you scared of her|are you scared of sea|is boy scared': '“She’s only *big*,” says the boy.',
      'what did she do before race|why does she take houses|did anyone ask why she takes houses|what did sea do before race':
        '“She came up the road,” says Madame Tanguy slowly, “and we *ran*. I suppose that it may have looked like a game.”',
      'why did you come back|why turn back|why did you look back|why did you look back this time|why look back madame':
        '“There was nobody there,” says Madame Tanguy. “I had *won*. You cannot think how quiet it is.”',
      'how long left|how much time': '“Nine minutes,” says Corentin. “I’d call it eight. I was showing off.”',
      'can we take bell|how heavy bell|can horses pull bell|how heavy is it':
        '“It is two pins,” says Madame Tanguy, looking up. “I have had *teeth* out that were better held.”',
      'what do you want sea|sea what do you want|what does sea want|what does she want|what does sea want to hear':
        'It’s quiet, behind the glass. And then, from a very long way down, there comes three slow, and one *quick*. She hasn’t got it quite right. She must have been practising.',
      'does she only want to hear it ring|does sea only want bell|is that all she wants|does she just want bell':
        '“I’ve never asked,” says Corentin. “One doesn’t, when somebody has *stayed*.”',
      'who is at finish line|who’s waiting at finish line|who is waiting at home':
        '“My cook,” says Madame Tanguy, “with a blanket, and a *flag*. She will be wondering which of them to put away.”',
      'what if we ring it from harbour|what if we ring it from harbour every night|could we ring it at home|does bell have to be here|what if bell was somewhere else':
        'Nobody says a word. They have all looked up at the beam; and then, one after another, at the *horses*.',
      'nine minutes for what|what are nine minutes for|what can we do in nine minutes|what is nine minutes for':
        '“For anything you *like*,” says Corentin. “I’d have had soup.”',
      'has anyone talked to her|has anyone ever talked to sea|has anyone ever just talked to her|did anyone ever ask her':
        '“We’ve *shouted*,” says the butcher. “We threw a mayor at it, once.”',
      'who loses if we all finish together|who loses house if we all get in together|who loses if we all get in together|who is last if we all finish together|what if we all finish together|who loses house|who loses':
        '“It would have to be a very straight line,” says Madame Tanguy. She is measuring six *noses* with her eye.',
      'are sisters speaking|are sisters speaking yet|are sisters talking|do sisters talk now':
        '“She’s asked me for a *hairpin*,” says the younger sister. She has gone pink. She is going through all her pockets.',
      'what do we do with houses|what do we do with thirty-nine houses|what do we do with empty houses|what about empty houses':
        '“*Air* them,” says Madame Tanguy.',
      'what happens to village if nobody finishes|what if nobody wins|what if nobody is last':
        '“Then there’s no *last*,” says Nolwenn slowly. “It’d not know which of us to take.”',
      'can horses help|could horses pull it|can horses hold rope':
        '“There’s six of them,” says Corentin, “and one bell. I’d never had *company* to think of it.”',
    },
  },
  cast: {
    nolwenn: {
      'how long you here|where you live|where you from|where you grow up':
        '“Third house,” says Nolwenn. “I was born in the kitchen. He was born in the hall. He couldn’t *wait*.”',
      'what you do|what your job|how long you salt':
        '“Salt,” says Nolwenn. “You rake it, and it rains, and you rake it.”',
      'have you eaten|are you hungry|what you eat': '“I had his,” says Nolwenn. “It was going cold.”',
      'what your brother like|what corentin like|tell brother':
        '“He whistles,” says Nolwenn. “He leaves *every* door open. He’d stop a race to let a duck past.”',
      'why you not ride|why don’t you ride|can you ride': '“Somebody has to be on the steps,” says Nolwenn.',
      'what you miss|do you miss': '“Being interrupted,” says Nolwenn.',
      'favourite|what you like': '“Six o’clock,” says Nolwenn. She hears it. “I *did*.”',
      'do you like me|do you trust me': '“I was doing my best not to,” says Nolwenn.',
      'how many riders have you had|how many riders before me|how many jockeys have you had|how many strangers have you hired':
        '“Just him,” says Nolwenn. “I was never going to have *another*.” She looks at you as if you had been left on the step.',
    },
    corentin: {
      'what you miss|do you miss':
        '“Doors,” says Corentin. “I used to leave them open. I’d give anything to leave one *open*.”',
      'what crab called|who father yves|who is crab':
        '“Father Yves,” says Corentin. “He doesn’t hold with me. He’s *Low Church*.”',
      'are you cold|are your arms tired|does it hurt': '“They stopped telling me in March,” says Corentin.',
      'what first thing|what you do first|when you home':
        '“Sit *down*,” says Corentin. He says it as other people say the names of cities.',
    },
    tanguy: {
      'how many races|how long you race|how long you ride':
        '“Forty,” says Madame Tanguy. “I have been first nine times, and *frightened* forty.”',
      'why top hat|why hat':
        '“So that they can see that somebody is coming,” says Madame Tanguy. “And so that nobody can see what I am *thinking*.”',
      'are you married|did you marry|where husband':
        '“He packed,” says Madame Tanguy, “in the ninth winter. I had won. He was a Morvan. He went with his *mother*.”',
      'have you eaten|are you hungry': '“One rides *empty*,” says Madame Tanguy.',
      'how many times have you won|how often have you won':
        '“I have been second thirty-nine times,” says Madame Tanguy. “It’s the *safe* place. One sees whom one has beaten.”',
    },
  },
};
