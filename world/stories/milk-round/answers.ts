/*
 * Holds the written replies for one story as plain data: sets of player questions, each mapped to
 * the line of prose that answers them. The replies sit in three layers: `tale` for questions about
 * the story at large, `scenes` for those tied to one stage of it, and `cast` for those put to one
 * character. Nothing here picks a reply; matching a question and choosing between layers is left
 * to whatever reads the object. The import is type-only, so it vanishes at run time and the module
 * exports just this one constant.
 */
import type { StoryAnswers } from '../../story';

/**
 * Each key packs several wordings into one string, split by `|`, so `can we run|can we leave`
 * gives two phrasings one reply. Wordings are lower case, without question marks, mostly without
 * articles (`why is milk cold`), and use the curly ’; new ones should follow suit. A wording may
 * recur across layers with another speaker: `what is in milk` gets Dilys under `tale`, Mrs Pellow
 * under `steps`. Facts recur too, so change them together: 1994 in `steps` and `twelve` fits the
 * “thirty years” said of Martin, and 1931 fits “ninety years”.
 */
export const milkRoundAnswers: StoryAnswers = {
  tale: {
    'what does it hate|it hates what|what hates running|why does it hate running':
      '“*Running*,” whispers Dilys. “There’s somebody after it, as it is.”',
    'who did this round before me|who did round before|who was last milkman|who was here before me':
      '“Four men, and a *lady*,” whispers Dilys. “They all said how well they’d been sleeping.”',
    'why is milk cold|why is milk still cold|why’s milk still cold':
      '“It’s *always* cold,” whispers Dilys. “I spilled some on an ant. He’s still having a lie-down.”',
    'what is in milk|why not drink milk|is milk poisoned|what is wrong with milk|why can’t i drink anything|why shouldn’t i drink|why not drink anything|why can’t i drink':
      '“I don’t know,” says Dilys. “But I’m the only one who doesn’t have it, and I’m the only one who’s *up*.”',
    'who is talking|who said that|who is speaking|who is it|what is talking|what is speaking through them|speaking through them':
      '“All of them,” says Dilys. “And not any of them. It’s like when a *choir* does it.”',
    'are they all asleep|are they asleep|are they awake|do they know':
      '“They don’t remember,” says Dilys. “I told the dentist what he’d said. He gave me a *sticker*.”',
    'why one word|why only one word each|why does each house say one word':
      '“It’s only got a little bit of each of them,” says Dilys. “The bit where the *snore* goes.”',
    'what happened to last milkman|who was last milkman|where is last milkman':
      '“Number twelve,” says Dilys. “He’s still got his *coat* on.”',
    'what does it want|what is it saying|what does it say':
      '“It wants to know if it’s missed it,” says Dilys. “It never says missed *what*.”',
    'why are you awake|why are you up|why aren’t you asleep|why not in bed|should you be in bed|what are you doing up|what are you doing up at this hour|what are you doing out here|why are you out here':
      '“Nobody’s *said*,” says Dilys. She waits a moment, in case you are about to.',
    'where are your parents|where is your mum|does your mother know':
      '“She’s there,” says Dilys. She points the torch at a window. A woman’s face is lying in it, smiling, like something left on a *counter*.',
    'what happens if late|what if milk is late|why hate late|what happens if i am late':
      '“Last time was two minutes,” says Dilys. “They all sat *up*.”',
    'how many houses|how many people live here|how long is street':
      '“Twenty-four,” says Dilys. “It used to be twenty-six. There’s a *gap*, and then there’s a very flat bit.”',
    'what time is it|how long until morning|when does it get light':
      '“Ten past three,” says Dilys. “It’s been ten past three for quite a *bit*.”',
    'is it dangerous|will it hurt us|are we safe|is it safe':
      '“It’s never hurt anybody,” says Dilys. “It’s just that it’s very big, and it’s *upset*.”',
    'does baby always talk|how can baby talk|can baby talk|how can baby say late|how can baby say that|since when do babies talk|do babies talk|how does baby know words':
      '“Only the fourth word,” says Dilys. “It tries to give her easy ones. She once got *nevertheless*.”',
    'what is in book|what have you written|can i see book|may i see your book':
      '“Two years,” says Dilys. “I’ve marked it. It’s good on *feelings*, but it never says what it’s about.”',
    'can we wake them|how do we wake them|can you wake them up': '“I’ve tried *cymbals*,” says Dilys.',
    'can we run|can we leave|should we leave|can we escape':
      '“You can,” says Dilys. “You’ve got a *float*. It does nine miles an hour.”',
    'what should i do|what do i do|what now': '“Say something back,” says Dilys. “I’ve only ever *marked* it.”',
    'why me|why is it talking to me|does it know me|how does it know me':
      '“You stop at every house,” says Dilys. “In *order*. You’re the only one who’s ever heard the whole of it.”',
    'is it ghost|is it demon|is it monster|is it alien': '“It said *excuse me*, in March,” says Dilys. “Do they?”',
    'do you have friends|who are your friends':
      '“There’s the cat,” says Dilys, “but only when it’s *awake*, and then it doesn’t say anything.”',
    'who hates what|what hates it|who hates that|what hates being late|who hates late|what hates that':
      '“Whoever it is that’s got the *verbs*,” says Dilys.',
    'how many nights|how many nights have you written|how long have you been writing|how many nights have you written down|how long have you done this':
      '“Seven hundred and eleven,” says Dilys. “I missed one. I had *tonsils*.”',
    'how many words|how many words have you got|how long is sentence|how many words so far|how many words have you got already':
      '“Sixteen thousand, three hundred and fifty-three,” says Dilys. “And not one full *stop*.”',
    'does it know my name|what does it call me|does it know who i am':
      '“It calls you *Bottles*,” says Dilys. “I think that it’s meant nicely.”',
    'what happens when it gets to 24|what happens at last house|what happens at number 24|what does number 24 say|who lives at number 24|what happens at end of street':
      '“Nothing,” says Dilys. “That’s *you*. It gets that far every night, and there’s nobody in, and it has to leave it at *almost*.”',
    'who are you writing it for|why write it down|who is book for|who reads it|who are you writing it down for|who will read it':
      '“For when it asks what it *said*,” says Dilys.',
    'why does it hate that|why does it hate late|why does it hate being late|why is late bad|what’s wrong with late':
      '“I think that it once *was*,” says Dilys. “And I don’t think that anybody ever told it that it didn’t *matter*.”',
    'does it say same thing every night|is it same every night|same thing every night|does it repeat itself|is it always same sentence|does it always say same thing':
      '“It keeps starting *again*,” says Dilys. “Like when you’ve got to the bottom of a page, and you haven’t read any of it.”',
    'do i get tip|christmas tip|do they tip|will i get tipped|do i get christmas box|do i get tip at christmas':
      '“They leave something under the bottle,” says Dilys. “It’s mostly *teeth*.”',
    'is this dream|am i dreaming|am i asleep|is this real|am i awake|how do i know i’m awake':
      '“Read that,” says Dilys. She holds up the page. “Now read it again. If it’s still the same, you’re *up*.”',
    'who lives here|who are all these people|who are they|who are these people|who are sleepers':
      '“There’s a dentist, and the twins, and a man who did buses,” says Dilys. “I know them all by their *feet*.”',
    'why are windows open|why is every window open|why all windows open':
      '“It’s hot,” says Dilys. “And it can’t get the long words through a *letter box*.”',
    'what are they dreaming|what do they dream about|what is dentist dreaming|what are people dreaming':
      '“Number eight’s on the *giraffe* again,” says Dilys.',
    'what is best word|what’s your favourite word|best word so far|longest word':
      '“*Nevertheless*,” says Dilys. “I had to sit down.”',
    'what is worst thing it said|what was scariest thing it said|did it ever say anything scary|scariest thing it said':
      '“*Is anybody else in here*,” says Dilys. “It’s better with the question mark. I put that in *myself*.”',
    'does it know dilys’s name|does it know your name|what does it call you|what does it call dilys':
      '“It calls me *Miss*,” says Dilys. “I never asked it to.”',
    'why are they talking|why do they talk in their sleep|why does row talk':
      '“It can’t do it by itself,” says Dilys. “It’s only got *them*. They get a word each.”',
    'can they hear us|can it hear us':
      '“It’s got twenty-four pairs of ears,” says Dilys. “They’re just all lying on *one*.”',
    'who pays me|who do i work for|who hired me':
      '“Mrs Pellow,” says Dilys. “She owns the dairy. She’s never once come to see what it’s *for*.”',
    'what is my job|what do i do here': '“Two pints each, before three,” says Dilys. “You’re four minutes *late*.”',
    'does it have name|has it got name|what is its name|does thing have name':
      '“I call it *dear*,” says Mrs Pellow. “One has to call it something, down a drain.”',
    'why is your mum asleep standing up|why is mum asleep|why is your mother asleep':
      '“It’s the *milk*,” says Dilys. “They all have it. I’m lactose intolerant. I’ve been up since I was seven.”',
    'why is it so hot|why is it hot': '“It’s *breathing* on us,” says Dilys. “It doesn’t know that it’s July.”',
    'how do you spell your name': '“D, I, L,” says Dilys, “and then it’s *whys*.”',
  },
  scenes: {
    opening: {
      'what happens if i run|what if i run|what happens if i run away':
        '“They say *come back*,” says Dilys. “One after the other. They keep *up* with you.”',
    },
    question: {
      'what is it late for|late for what|what is late for':
        '“It never says,” says Dilys. “I’ve got two *years* of it being late, and not one of what for.”',
      'has anybody ever answered it|did anyone ever answer|has anyone answered it':
        '“Martin did,” says Dilys. “He said, *just five minutes*.”',
      'has it ever asked you anything|did it ask you anything|what did it ask you':
        '“It asked me if it was *today*,” says Dilys. “I said no. I didn’t know what else one says.”',
      'how long has number twelve been saying that|how long has he been saying that|how long has he said mum':
        '“Since before I was *born*,” says Dilys. “I asked at seventeen. They only said *mrow*.”',
      'you’ve been feeding it|have you been feeding it|do you feed it':
        '“I have *not*,” says Dilys. She’s the colour of a pillar box. “Who *said?*”',
      'why does he say mum|why mum|why does he always say mum':
        '“It was the last thing that he was *going* to say,” says Dilys. “Somebody was coming up the path.”',
      'what does it say|what does sentence say|what is it saying|what did it say':
        'Dilys reads it out to you, with her finger. *We know that you are there. You smell of rain. Hello.* “And then it’s *mum*,” says Dilys.',
      'what happens if i answer|what if i answer|what happens if i don’t answer|what if i don’t answer':
        '“If you don’t, it says *sorry*,” says Dilys. “If you do, I don’t know. I’ve left a page.”',
      'who is it talking to|is it talking to me|who does it mean':
        '“You,” says Dilys. “I looked behind you, to make sure.”',
      'where is your mother|where is your mum|which one is your mum':
        '“She’s in *bed*,” says Dilys. “At number nine. She’s the one who said *of*.”',
      'who is that man|does he live alone|who lives at number twelve|who lives in number twelve':
        '“He’s the dairy lady’s,” whispers Dilys. “He’s got a whole house. He only uses the *bed*.”',
      'does number nine get skipped|does nine get skipped|how does it get word in for you|do you get word':
        '“It leaves a *gap*,” says Dilys. “And then it goes, sort of, *hm*.”',
      'can it read|does it read|can row read':
        '“There’s two teachers in it, and a *dentist*,” says Dilys. “It’s only that somebody has to have their eyes open.”',
      'who is at number twelve|why always mum|why does he say mum|who is he|who are you calling mum|who is mum|why is he calling mum':
        '“He’s hers,” says Dilys. “The dairy lady’s. She never goes past without looking the other *way*.”',
      'how does it know it’s me|can it see me|can it hear me': '“It can hear your *bottles*,” says Dilys.',
      'what should i say|what do i say to it|should i answer':
        '“Be nice,” says Dilys. “Use short ones. It’s got to pass them *along*.”',
      'why smell of rain|do i smell|why did it say rain|why rain|why do i smell of rain':
        '“It’s the ice,” says Dilys. “Off the float. It’s been *hot* for them, as well.”',
      'is he ok|is he alright|is martin ok|is number twelve alright|is he awake|is that man awake|is he ill':
        '“He’s been about to take off the other boot,” says Dilys, “since before I was *born*.”',
      'where is his mum|who is his mum|where is number twelve’s mum|does his mum know':
        '“She’s on a bicycle,” says Dilys. “It’s got a lamp. You’ll see the *lamp* first.”',
      'how long has he been asleep|how long has he been there|how long has he slept|how long has he been asleep in there|how long has number twelve slept':
        '“Thirty years,” says Dilys. “He’s had his hair cut, though.”',
      'why does it smell things|how can it smell|can it smell me|can it see us or only smell|can it see us|why does it smell':
        '“It’s got twenty-three *noses*,” says Dilys, “and a cat.”',
    },
    steps: {
      'have you been drugging them|drugging street|have you been drugging street|are you drugging them':
        '“It’s a *nightcap*,” says Mrs Pellow. “Valerian, and poppy, and honey. I’ve never liked the other word.”',
      'who started this|who began this|whose idea was this|who put it in milk':
        '“My mother,” says Mrs Pellow. “She had a spoon, and a very good *reason*. I’ve got the spoon.”',
      'what happened in 1931|what happened then|how did it start|how did this start':
        '“It turned over,” says Mrs Pellow. “There were four chimneys down, and a piano. My mother put a little something in the milk; and by the Sunday you could have heard a *pin*.”',
      'what happens at four o’clock|what happens at four|what happens if it’s four':
        '“They sit up,” says Dilys. “All of them. And so does *it*.”',
      'can they be woken|can they wake up|can you wake them|will they wake up':
        '“I’ve never tried,” says Mrs Pellow. “They look so *rested*.” It has plainly bothered her for some time.',
      'can she hear us|can grace hear us|can mum hear me|can she hear dilys':
        '“*Lovely*,” says Grace Amoah, and a little later, “*lovely*,” to somebody a good way behind you.',
      'what happened in 1994|what happened in 94|why haven’t you slept since 1994':
        '“It was a very hot *night*,” says Mrs Pellow. “One did what one’s mother had done.”',
      'does anybody get hurt if i don’t|what happens if i don’t fill them|does anybody get hurt':
        '“They’d be tired,” says Mrs Pellow. “So would *it*. You have never seen anything of that size tired.”',
      'what do you mean it|what is it you put to bed|what is it that you put to bed|what are you putting to bed|what is she putting to bed':
        '“I have never been *introduced*,” says Mrs Pellow.',
      'who had dairy before you|what did they tell you|who told you about it|what did your mother tell you':
        '“My mother,” says Mrs Pellow. “*Two pints*, she said, *and don’t look*. She said it about a good many things.”',
      'what is in milk|what did you put in milk|what is nightcap|what are you giving these people|what are you giving them|what do you give them':
        '“Valerian and poppy,” says Mrs Pellow. “And honey. They were always very good about the *honey*.”',
      'how long have you done this|how long has this been|when did it start':
        '“Since the ninth of May, 1931,” says Mrs Pellow. “There was a nasty jolt, and my mother had some *valerian* in.”',
      'did they agree|do they know|did you ask them':
        '“One doesn’t wake people,” says Mrs Pellow, “to ask if they would like to *sleep*.”',
      'what happens if they don’t get milk|what if they don’t drink|what if i stop|what happens if they don’t get it|what if they don’t get it':
        '“I have never been so *curious* as that, dear,” says Mrs Pellow.',
      'why did you hire me|why me': '“You were tired,” says Mrs Pellow, “and you were on *time*. I had hopes of you.”',
      'is that your mum|is that your mother': '“Yes,” says Dilys. “That’s her nice nightie. I *ironed* it.”',
      'who wakes up|who wakes up if they do|what wakes up if they wake|what wakes up':
        '“I was given to understand,” says Mrs Pellow, “that one would be sorry to have *asked*.”',
      'how long has dilys mum been like this|how long has her mum been like this|how long has grace been like this|how long has your mum been like this|how long has she been like this|how long has her mum been this|how long has mum been this|how long has your mum been this':
        '“There was one Tuesday when I was six,” says Dilys. “The milk was *off*. We went to the sea.”',
      'why are you in your nightdress|why nightdress|why are you wearing nightie|why are you in your nightie':
        '“One goes to *bed*, dear,” says Mrs Pellow. “One does one’s best.”',
      'does grace know|does she know she’s doing that|does your mum know she’s asleep|does grace know she’s doing that|does she know':
        '“She thinks that she’s at the *shops*,” says Dilys. “She’s ever so pleased with the bananas.”',
      'what happens if they wake up|what if they wake up|what if they wake|what would happen if they woke|what happens if they wake up like this':
        '“They would ask what *year* it was,” says Mrs Pellow. She has not got an answer to that on either wrist.',
      'why haven’t you slept|why don’t you sleep|why no sleep since 1994|why can’t you sleep|why haven’t you slept since 94':
        '“Somebody has to be up,” says Mrs Pellow, “in case he comes *down*.”',
      'does baby get milk|do you drug baby|does baby get it too|does baby get milk too|does baby have it':
        '“Only through her *mother*,” says Mrs Pellow. “There are limits.”',
      'why do they sleepwalk|why do they come out|why are they out here':
        '“They are *thirsty*,” says Mrs Pellow. “They have it at three. You were late, so they’ve come to see.”',
    },
    twelve: {
      'how do we stop nightmare|stop nightmare|how do we help it|how can we help it':
        '“You wake people *up*,” says Dilys. She looks at the two of you. “Don’t you?”',
      'having their nightmares|having our nightmares|it’s having nightmares':
        '“*Everybody’s*,” says Dilys. “For ninety years. I’d want my mum, too.”',
      'what is it dreaming|what is it dreaming about|what is it dreaming of|what is dream about':
        '“It’s late for an exam,” says Dilys, “and it hasn’t got any *shoes*. And then it’s the one with the teeth.”',
      'what is under floor|what is under there|what is down there|what is under us':
        '“Somebody,” says Mrs Pellow. “I had always so hoped for a *gas main*.”',
      'why did you give him milk|why did you give milk to martin|why did you do that to martin|why did you give it to him':
        '“He said that he couldn’t *sleep*,” says Mrs Pellow. “He was twenty. One goes on wanting to help.”',
      'what have you been pouring down sink|what did you pour down sink|what do you pour down sink':
        '“My two glasses,” says Dilys. “Every morning. I used to say *there you are*.”',
      'what does calendar say|what is on calendar|what date is on calendar':
        'It’s June 1994, with a lighthouse. *M. starts*, it says on the ninth. There’s nothing on the tenth. There’s nothing on any of them.',
      'where do pipes go|where do pipes lead|what are pipes for':
        '“Down,” says Dilys. “They all go *down*. I’ve done a drawing.”',
      'what is it afraid of|what is it scared of|why is it scared|why is it afraid':
        '“Being late,” says Dilys, “and the stairs, and the one with the teeth. It’s got *everybody’s*.”',
      'can it feel me|does it feel me|can it feel my foot':
        'The floor stops, half-way up. Then it comes up the rest of the way very slowly, under the one *foot*.',
      'does it know it’s dream|does it know it is dreaming|does it know its dream':
        '“It thinks that it’s *late*,” says Dilys. “You never think it’s a dream when you’re late.”',
      'what did it say when you stopped|what did it say to you when you stopped drinking|what did it say to you':
        '“It said *good morning*,” says Dilys. “It was ten to four. Nobody else had ever been up.”',
      'did breathing change|has breathing changed|did it hear me':
        'It holds its breath. Then it lets it go, and goes on letting it go, like somebody who has been told that there’s no *maths*.',
      'why didn’t you stop|why did you go on|why not stop':
        '“If there was nothing here,” says Mrs Pellow, “then I had done it to him for *nothing*.” She puts her hand on the floor. It lifts her hand, and sets it down.',
      'is it angry|is it angry with us|will it be angry':
        '“I don’t think that it’s ever got as far as *angry*,” says Dilys. “It’s still looking for its shoes.”',
      'why pour it down sink|why did you pour milk down sink':
        '“Mum poured it out for me every morning,” says Dilys. “It’s the only thing that she *does*. I couldn’t leave it there.”',
      'can martin wake up|will he wake up|can we wake martin':
        '“I come and cut his hair,” says Mrs Pellow. “The first Sunday of the month. I always say, *hold still*.”',
      'whose dreams|what do you mean ours|why our dreams|whose nightmare is it|whose nightmare|whose nightmares':
        '“The one with the teeth is the dentist’s,” says Dilys. “I’ve *cross-referenced*.”',
      'where is he now|where is martin now|where is he|is he upstairs|where is your son|where is martin':
        '“Over your head, dear,” says Mrs Pellow. “I’ve been waiting for thirty years to hear the other *boot*.”',
      'what happened in 1994|what happened in 94|what happened to him|what happened to martin|what happened thirty years ago|what happened that night':
        '“He’d had a bad day,” says Mrs Pellow. “I said, *go on*. I said that it would take the edge off.”',
      'has it dream of its own|does it have its own dreams|has it ever had dream of its own|does it ever have nice dreams|what does it dream about':
        '“It had one in March,” says Dilys. “It was a hill, and there was nobody *on* it.”',
      'does it dream about me|am i in dream|is it dreaming about me|am i in its dream':
        '“You’re the one who gives out the *papers*,” says Dilys.',
      'who started it|who began this|who started this|whose idea was it|who started it ninety years ago|who started all this':
        '“My mother,” says Mrs Pellow. “She could get *anybody* off.”',
      'what would it do if it woke|what happens if it wakes|what would happen if it wakes up|what if it wakes up|what would it do if it woke up':
        '“What does anybody do?” says Dilys. “It’d want the *toilet*.”',
      'whose calendar is it|who does calendar belong to|why is it still 1994|why has nobody moved calendar|why is calendar 1994':
        '“It’s Martin’s,” says Mrs Pellow. “He’s down for the dentist, on the ninth. One doesn’t like to *cancel*.”',
      'how did you not look|why didn’t you look|why did you never look|why not come down here|why never look|how did you not look for thirty years':
        '“I kept the *hoover* on it,” says Mrs Pellow.',
      'did he fall asleep because of milk|was it milk|did milk do that to him|is that why he’s asleep|did milk put him to sleep':
        '“I gave him the *cream*,” says Mrs Pellow. “Off the top. I only ever did that for birthdays.”',
      'how big is it|how large is it|how big is thing|how tall is it|what size is it':
        '“It goes from the pillar box to the bus stop,” says Dilys. “And I think that it’s got its *knees* up.”',
      'did you know it called you mum|does it call you mum|why does it think you’re mum|why does it think you are its mum':
        '“It’s got me down as its emergency *contact*,” says Dilys.',
      'who put pipes there|why are there pipes|who built pipes|what are pipes for|who put pipes in':
        '“They’re for the *baths*,” says Mrs Pellow. “One can’t be answerable for what else people let out.”',
    },
    under: {
      'it’s a child|is it a child|is it a baby':
        '“It’s older than the *hill*,” says Mrs Pellow. She looks at its knees. “Yes,” she says. “It is, rather.”',
      'what happens if we do nothing|what happens if we leave it|what happens if we wait':
        '“At four it all starts again,” says Dilys. “From the *stairs*.”',
      'what happens if i drink it|what happens if i drink milk|what if i drink it|what if i drink milk':
        '“You’d be asleep,” says Dilys. “You’d be in *there*, with it. I’d have to wave.”',
      'what happens if we give it more milk|what happens if we give it milk|what if we give it milk|what if it drinks milk':
        '“Then it won’t wake up,” says Mrs Pellow. “I don’t mean *tonight*.”',
      'what is on its lip|what is that on its lip|what is white stuff':
        '“It’s *milk*,” says Dilys, very low. “It’s mine. It never said anything.”',
      'who is she|who never told you|who told you to give it milk|who told you to give it the milk':
        '“My *mother*,” says Mrs Pellow. “She said that it was used to it.”',
      'what happens to people upstairs|will they wake too|what happens to people if it wakes|will people wake up':
        '“I suppose that they’d want *breakfast*,” says Mrs Pellow. “All of them. I’ve only the one loaf.”',
      'what does your mum say|what does your mum say when you’ve had bad dream|what does mum say after bad dream':
        '“She says *budge up*,” says Dilys. “She used to.” She’s looking at the ear.',
      'up for what|who was going to wake it|why does it have to be up early|what is it getting up for':
        '“Somebody will have said that they’d *call* it,” says Mrs Pellow. She sits down on the crate. “In the morning,” says Mrs Pellow.',
      'does it bite|will it bite|do you think it bites':
        '“It’s only got *milk* teeth,” says Dilys. She has had the torch in.',
      'what is it|what is that|what are you looking at':
        '“It’s a *person*,” says Dilys. “I don’t mean one of us. I mean that there’s somebody *in*.”',
      'what happens if it wakes|what if it wakes up|is it safe to wake it':
        '“Then I suppose that we shall have to introduce ourselves,” says Mrs Pellow. She does up her coat.',
      'what should i do|what would you do|what do we do':
        '“When I have a bad one,” says Dilys, “I’d like it if somebody came and sat on the *edge*.”',
      'how much time|how long do we have|what time is it':
        '“Four minutes,” says Mrs Pellow. She shows you both watches.',
      'can it hear me|does it hear us': 'The lids flutter. “*Is. That. The. Bell*,” says the Row, a long way up.',
      'please what|what are they asking for|what are people upstairs asking for|what do people upstairs want':
        '“It’s *please, miss*,” says Dilys. “I think that it’s been trying to be *excused*.”',
      'what is it running from|why is it running|what is it running to|where is it running|why are its feet running|who is chasing it':
        '“It’s not *from*,” says Dilys. “It’s *to*. You can tell by the elbows.”',
      'how big is it when it stands up|how tall is it standing|how tall is it|how big is it|how high is it standing up':
        '“It might get up *sideways*,” says Dilys, “if it was asked.”',
      'will houses fall down|will all houses fall down|will street fall down|is it going to stand up under houses|will it break houses|what about houses|is it going to stand up under|is it going to stand up':
        '“My mother always said that we ought to have had *bungalows*,” says Mrs Pellow.',
      'what is it late for|what does it have to be up for|why up early|what does it have to be up early for|what is it missing':
        '“I don’t think that there *is* anything,” says Dilys. “I think that it’s only got the feeling left.”',
      'what happens at four|what happens at four o’clock|what happens at 4|why four o’clock|why four':
        '“It turns over,” says Mrs Pellow, “or else it does not. I have always been home with the *wireless* on.”',
      'who put it to bed|who tucked it in|who put it here|who left it here|how did it get here':
        '“I don’t know,” says Dilys. “But I bet that they said they’d only be a *minute*.”',
      'does it have name|what do you call it|has it got name|does it have name in your book|name in your book':
        '“I’ve got *Dear*,” says Dilys. “I never knew what to put after that.”',
      'is it in pain|does it hurt|is it hurt':
        '“It’s only *late*,” says Dilys. “It thinks that it’s late for school. I’ve had that one.”',
    },
  },
  cast: {
    dilys: {
      'what you eat|have you eaten|are you hungry':
        '“Ice cream,” says Dilys. “The *lactose-free*. I’d give anything for a sprout.”',
      'favourite|what you like': '“Being *told off*,” says Dilys. “I had it once at swimming. It was brilliant.”',
      'are you tired|do you sleep|when do you sleep':
        '“In geography,” says Dilys. “She says that it’s the right *place* for it.”',
      'do you like me|do you trust me': '“You’ve not yawned *once*,” says Dilys. “I’ve been watching for it.”',
      'what you want to be|when you grow up': '“A night nurse,” says Dilys. “Or an *owl*.”',
    },
    pellow: {
      'do you sleep|when did you last sleep|are you tired':
        '“The fourth of August, 1994,” says Mrs Pellow. “It was a very *nice* one.”',
      'do you drink it|do you drink milk': '“Black tea,” says Mrs Pellow.',
      'favourite|what you like': '“Ten past seven,” says Mrs Pellow. “When all the chimneys are still there.”',
      'do you miss him|do you love him|do you miss martin':
        '“I’m with him every night,” says Mrs Pellow. “For as long as two *bottles* take.”',
      'what your mother like|tell mother': '“Certain,” says Mrs Pellow.',
      'are you evil|are you villain|are you bad person|are you ashamed|do you feel guilty':
        '“I have always sent back the *empties*,” says Mrs Pellow.',
      'why two watches|why do you have two watches|what are two watches for|why do you wear two watches':
        '“The one is to see if the other’s *right*,” says Mrs Pellow. “It always is. I keep looking.”',
      'what was martin like|tell me about martin|what is your son like|what was your son like':
        '“He’d never put the top back on *anything*,” says Mrs Pellow. She takes the pen out of your pocket, and puts the top on that.',
    },
    row: {
      'are you real|are you alive|are you awake': '“Pinch. *Me*,” says the Row.',
      'what is your name|have you name': '“It. Will. Be. On. The. *Register*,” says the Row.',
      'are you angry|do you hate us': '“I. Thought. That. You. Were. Angry. With. *Me*,” says the Row.',
      'do you like milk|do you like it':
        '“It. Is. Very. *Kind*. Of. You,” says the Row. You can hear it trying not to be sick.',
      'what you dream|what is your dream': '“Stairs,” say the even numbers. “*Stairs*,” say the odd ones.',
      'what exam is it|which exam|what subject is it|what is exam about':
        '“It. Was. On. The. Back. Of. The. *Sheet*,” says the Row.',
      'where are your shoes|why no shoes|why have you no shoes|did you lose your shoes':
        '“They. Were. On. My. *Feet*,” says the Row. You hear it look again.',
      'can i help you|how can i help|what can i do for you|what can i do to help':
        '“Could. You. Save. Me. A. *Seat*,” says the Row.',
    },
  },
};
