/*
 * Holds the written replies for one story as plain data: each entry pairs a player's possible
 * questions with the line given back. Nothing runs here, and the import is type-only, so it leaves
 * no trace at run time and serves just to check the shape of the table. Replies sit at three
 * levels: for the whole tale, for a named scene, and for a cast member. The same question can
 * appear at more than one level with a different reply, as "are you me" does in the opening and in
 * the chairs scene, so an edit to one leaves the other as it was.
 */
import type { StoryAnswers } from '../../story';

/**
 * A key packs alternative phrasings of one question, split by "|": "how old am i|how old am i now"
 * gives two phrasings one reply. Phrasings are lower case and drop articles, as in "who darned
 * jumper". Object keys are compared as whole strings, so the compiler won't notice one phrasing
 * sitting inside two different keys. Apostrophes are curly because a straight one would end the
 * quoted string. Asterisks mark stressed words. Replies share facts that must change together:
 * five years old plus thirty-one years gives thirty-six, and twelve steps plus "the one that
 * talks" gives thirteen.
 */
export const roomZeroAnswers: StoryAnswers = {
  tale: {
    'what you hold|what are you holding': 'He looks down. His hands are open. “A wall, mostly,” says Anselm.',
    'did you miss me|miss me|have you missed me':
      '“I counted to a *hundred*,” says Anselm. “I did it in French, for a change.”',
    'who let you out|who let you in': '“You did,” says Anselm. “You said *just for a minute*.”',
    'why crossed out|why did i cross out date|why cross out':
      '“You didn’t care for it,” says Anselm. “It was a *Tuesday*.”',
    'how long have i been here|how long have i been coming|how long do i come here':
      '“You said that you’d count to a hundred,” says Anselm. “You’ve been very *thorough*.”',
    'is this my office|whose office|whose room': '“It’s got your *coat* in it,” says Anselm.',
    'who darned that|who darned it|who mended that':
      'He turns his elbow, so that you can see. It is a small square basket stitch. You have one like it, on a coat that you have never thrown away.',
    'am i left-handed|am i really left-handed': '“Only when you’re telling the truth,” says Anselm.',
    'what happened under stairs|what was under stairs|what happened in cupboard':
      '“It got dark,” says Anselm. “There were *coats*. I’ll tell you the rest of it when you’ve sat down.”',
    'where is your reflection|why no reflection': '“You’ve got it on,” says Anselm.',
    'what house|which house|whose house':
      '“It had a green gate,” says Anselm. “It *stuck*. You’ve been lifting gates ever since.”',
    'can i have water|is water safe|what in water|is it poisoned|is water drugged|is it safe to drink|what’s in water|did you put something in water':
      '“It’s only water,” says Anselm. “I let the tap run. You used to *mind*.”',
    'what is wrong with me|am i mad|am i crazy':
      '“I don’t think so,” says Anselm. “I think that you’re somebody who was very frightened, once, and made excellent arrangements.”',
    'am i patient|who is patient|which of us is doctor|who is real doctor|who’s doctor here|who is real doctor here':
      '“It’s whoever has the *pen*,” says Anselm. You both look at the pen.',
    'have we met|do i know you|where do i know you from':
      '“You’ve got my *sandwich*,” says Anselm. “You had it in 1994. It’s all right.”',
    'how do you know that|how do you know me|who told you':
      '“You told me,” says Anselm. “You used to tell me everything. You had to whisper. There were *coats*.”',
    'is this dream|am i dreaming': '“You’re awake,” says Anselm. “It’s the rest of the time that I’d wonder about.”',
    'who is he|who is patient|what is he called': 'It says *Anselm* on the form. You wrote it. The ink is quite dry.',
    'why are you here|what is wrong with you|why is he here':
      '“I’m minding something,” says Anselm. “I said that I would. It’s been rather longer than an hour.”',
    'why am i left-handed|why left-handed|why is pen in left hand':
      '“They trained it out of you,” says Anselm. “It comes back when you’re telling the truth.”',
    'what did i dream|what did i dream last night':
      '“The corridor,” says Anselm. “You always run. I do wish you’d look at the *doors*.”',
    'what is saint odo|where are we|what is this place|what hospital':
      '“St Odo’s,” says Anselm. “It was a convent. Then it was a school. It’s always been somewhere to be *collected* from.”',
    'what time|what time is it': '“Ten to three,” says Anselm. He has not looked at the clock.',
    'what date|what day is it|what date is it':
      '“You’ve written it down,” says Anselm. “It’s correct. It’s only not *today’s*.”',
    'why is room zero|why zero|why no number':
      '“They’d started counting at one,” says Anselm, “and I’d already sat down.”',
    'why no upstairs|why not go upstairs|where are stairs':
      '“You had them left out,” says Anselm. “You were very *firm* with the architect.”',
    'who darned jumper|who mended jumper|who made jumper':
      'He turns his elbow, so that you can see. It is a small square basket stitch. You have one like it, on a coat that you have never thrown away.',
    'who else works here|where other doctors|are there other patients':
      '“Forty doors,” says Anselm. “You’ve got a very good voice for *corridors*.”',
    'who is dr marsh|who is helene':
      '“She’s the part of you that’s good at forms,” says Anselm. “Be nice to her. She hasn’t had a day off since the funeral.”',
    'what is my name|who am i|what am i called':
      '“What does your badge say?” says Anselm. He seems to be really interested. “And *under* that?”',
    'how long session|when do we finish|how long do we have':
      '“Fifty minutes,” says Anselm. “You’ve never used more than forty.”',
    'are you ghost|are you dead|are you real':
      '“I’m five foot eleven,” says Anselm, “and I take two sugars. Would you like to *feel*?”',
    'can i leave|can we leave|can we go':
      '“Whenever you like,” says Anselm. “You generally do. I pour the water *then*.”',
    'what did we say last time|what did we talk about last time|where did we leave off|what did i tell you last time|what did i say last time':
      '“You said *that’s all we’ve time for*,” says Anselm. “You’d been in for six minutes.”',
    'who found me|who found us|who found me in end|who found us in end|who got me out':
      '“A policeman,” says Anselm. “He got down on the floor, with his hat off. He’d a boy of his *own*.”',
    'did nobody come to look for me|did anybody look for me|did anyone come for me|who looked for me|did nobody look for me|why did nobody look for me':
      '“They looked in the *garden*,” says Anselm. “They were ever so cheerful about it, to begin with.”',
    'what year is it|what year is date|what year is date on paper|which year':
      '“It’s the one that you’re *in*,” says Anselm. “I only ever get them when you’ve finished.”',
    'am i dead|did i die|are we dead|is this heaven|is this hell|is this afterlife':
      '“No,” says Anselm. “You’re only holding your *breath*.”',
    'whose shoe is it|whose coat is it|whose shoe is that|whose coat is that|whose little shoe':
      '“Yours,” says Anselm. “You’d grown out of it by the *Friday*.”',
    'what is behind wall|what’s behind wall|what wall|why are you holding wall|what wall are you holding':
      '“A *landing*,” says Anselm.',
    'will i get better|can you cure me|can you help me|how do i get better|can i be cured':
      '“You’ve been well for *years*,” says Anselm. “It’s wearing you out.”',
    'does dr marsh know|does marsh know about this|does director know|does dr marsh know about this entry':
      '“She files it every night,” says Anselm, “under *Miscellaneous*. She has a lovely clear hand.”',
    'what was i like as kid|did you know me as child|you knew me as kid|what was i like|what was i like as child|you knew me when i was little':
      '“You’d a very good *hop*,” says Anselm. “You could do it as far as the postbox.”',
    'which room|is there anyone in it|is there anybody in it':
      'It has two chairs. In one of them there’s somebody in a white coat, with their back to you, who has just leaned forward to see *better*.',
    'when was last time':
      '“On Thursday,” says Anselm, “at the *fourth step*. You said that you could hear the telephone.”',
    'what is your diagnosis|what is wrong with you': '“I’m told that I’m *company*,” says Anselm.',
    'where is director|where is dr marsh':
      '“She’s signing something,” says Anselm. “She’ll be along on the *hour*. She’s never been seen to arrive.”',
    'what should i do|what do i do|what am i supposed to do':
      '“You generally ask how I’ve slept,” says Anselm, “and I tell you how *you* have.”',
    'how many patients are there|how many patients':
      '“Forty rooms,” says Anselm, “and you. I never know whether to count you *twice*.”',
    'what happens at end of session|what happens after session':
      '“You look at your watch,” says Anselm, “and say that we’ve done some very good *work*.”',
    'what medicine do you take|do you take medicine':
      '“One of yours,” says Anselm. “You take it *for* me. You’re very good about it.”',
    'what are you afraid of|what scares you': '“Ten to three,” says Anselm.',
    'who sent you here|who put you here': '“You did,” says Anselm. “It was a lovely letter. It was mostly *crayon*.”',
    'can i see your file|where is your file':
      '“It’s behind your eyes,” says Anselm. “You’ve been using it to *press flowers*.”',
  },
  scenes: {
    opening: {
      'what happened upstairs|what happened up there|what is upstairs|what’s upstairs':
        '“You were five,” says Anselm. “There was music. I’ve got the rest of it here, for when you’d *like* it.”',
      'are you me|you’re me|are we same person|part of me|are you part of me':
        '“I’m the bit that stayed *in*,” says Anselm. “You’re the bit that got the degree.”',
      'why don’t i go upstairs|why not go upstairs|why do i never go upstairs|why am i afraid of upstairs':
        '“The last time that you went up,” says Anselm, “you came down again, and didn’t say. I’d sooner tell you the rest on the *stairs*.”',
      'what’s behind window|what is behind window|what’s through window|what is in window':
        '“This room,” says Anselm, “from the other side. Do wave. They like it.”',
      'what’s wrong with him|what’s wrong with you|what is wrong with patient|what do you suffer from':
        '“I remember something for somebody,” says Anselm. “There isn’t a *pill*.”',
    },
    register: {
      'did i admit myself|did i sign myself in|did i sign in myself|who admitted me':
        '“Yes,” says Anselm. “All by yourself. You’d packed a *torch*.”',
      'what does by self for self mean|what does for self mean|what does by self mean|for self':
        '“You brought yourself in,” says Anselm, “so that you could go *out*. For five it was extremely well thought of.”',
      'anyone else in register|who else is in register|is there anyone else in register|other patients in register|are there other patients':
        '“Only you,” says Anselm. “Every Thursday for thirty-one years. One can see the handwriting become a *doctor’s*.”',
      'when can i leave|when can i go|when can i go home|when will i be discharged':
        '“As soon as you’ve been *upstairs*,” says Anselm. “It isn’t far. It’s thirteen steps.”',
      'am i really doctor|am i doctor|am i real doctor|am i still doctor':
        '“Yes,” says Anselm. “People get well with you. I’ve been meaning to *ask*.”',
      'how old am i|how old am i now': '“Thirty-six,” says Anselm. “On the *top*.”',
      'who wrote line|who wrote it|who wrote that':
        'The signature goes up at the end. You did that until you were seven. Somebody told you that it looked *hopeful*.',
      'why did i forget|why don’t i remember|why can’t i remember':
        '“You didn’t,” says Anselm. “You gave it to me to hold. You said, *just a minute*.”',
      'who left me there|who left me': '“Nobody left you,” says Anselm. “That’s the part that you *mind*.”',
      'how old was i|how old i was|how old was i that day|how old was i on that day':
        '“Five,” says Anselm. “You told them five and a *half*.”',
      'is that my signature|my signature':
        '“You practised it on the wall,” says Anselm. “It’s still there. It’s quite *low down*.”',
      'what happened fourth june|what happened on 4 june|what happened in june|what happened that day':
        '“There was a cake,” says Anselm. “There was some music upstairs. You’d been sent down for the *matches*.” He stops there, as one stops at a kerb with a child.',
      'why thirty-one years': '“You said that you’d count to a hundred,” says Anselm. “You’ve been very *thorough*.”',
      'did i write that|who signed|whose signature': '“You had to stand on a chair to reach,” says Anselm.',
      'do i get discount|long stay discount|is there discount|who pays for this|how much does this cost|do i get discount for long stay':
        '“You pay by the *week*,” says Anselm. “It comes out of the sleep.”',
      'why no name|why only self|why does it say self|why self|who is self|why is there no name':
        '“You’d been told not to give your name to *strangers*,” says Anselm.',
      'which of us signed in first|who signed in first|who came first|who was here first|which of us two signed in first':
        '“You did,” says Anselm. “I was what you’d *brought*.”',
      'who held pen|who held pen anselm|who signed it': '“You did,” says Anselm. “I held the *chair*.”',
      'staff discount|do i get staff discount':
        '“You get the *biscuits*,” says Anselm. He counts them. “You’ve been getting mine.”',
      'is it bad that i’m not surprised|should i be surprised': '“You’d brought your *toothbrush*,” says Anselm.',
      'which stairs|say which stairs|what stairs':
        '“Brown carpet,” says Anselm. “Thirteen of them. You used to say the numbers, going up.” He waits a little. “You never say *four*.”',
      'where’s discharge column|where is discharge column|is discharge column empty':
        'There is one. It isn’t empty. Somebody has written in it, in crayon, *not yet*.',
      'were you with me|were you there with me|were you there': '“I had the side with the *hoover*,” says Anselm.',
      'do you know her name|what was teacher’s name|who was my teacher':
        '“Miss *Pell*,” says Anselm. “She said that your letters looked as though they were trying to see over something.”',
      'have i got family out there|have i got family|do i have family':
        '“There’s a *cat*,” says Anselm. “It thinks very highly of you. It sits on the third stair.” You live in a flat.',
      'what happened on fourth of june|what happened fourth june|what happened that day':
        '“You came in from the garden,” says Anselm. “There was music on. You were going to show her a *snail*.”',
    },
    corridor: {
      'is there way out|way out|where is way out|is there exit': '“Yes,” says Anselm. “It’s *up*.”',
      'same room|is it same room|are rooms all same|is it all same room|is every door same':
        '“It’s one small *house*,” says Anselm. “You’ve been adding doors.”',
      'what are they saying|what do voices say|what do they say':
        '“*It’s all right*,” says Anselm. “They’ve got as far as that. Nobody has ever told them what comes *next*.”',
      'what happens if i keep walking|what if i keep walking|what happens if i leave again|what happens if i go on':
        '“You get here,” says Anselm. “You’ve done it on *roller skates*.”',
      'why do we keep ending up here|why back here|why always here':
        '“You’re walking round a *cupboard*,” says Anselm.',
      'who in room four|who is in four':
        'You lift the flap at number four. Somebody is sitting very straight, having a *lovely time*, thank you, and how are *you*?',
      'how many doors': '“Forty,” says Anselm. “You wanted thirty-nine. You were talked *round*.”',
      'what behind nine|what in nine|who in nine':
        'You lift the little flap at number nine. It is somebody in your good coat, with their back to you, saying it to a pair of shoes.',
      'are they all me|are they me': '“One of them’s your dentist,” says Anselm. “He won’t *leave*.”',
      'why keep pouring water|why pour water|why water':
        '“You were thirsty,” says Anselm. “It was dark, and you were thirsty, and you didn’t *call*.”',
      'who is behind doors|who is speaking|who is saying that':
        'You lift the little flap at number nine. It is somebody in your good coat, with their back to you, saying it to a pair of shoes.',
      'why can’t i leave|why am i back|how did i get back':
        '“It’s a very *short* corridor,” says Anselm. “It’s only been folded.”',
      'why are they all saying that|why do they all say same thing|why do they say it’s all right|why are they saying it’s all right|why do they keep saying that':
        '“Nobody had said it to *them*,” says Anselm.',
      'who said that to me|did my mum say that|did my mum use to say that|who used to say that|who said it’s all right|did somebody say that to me':
        '“You did,” says Anselm. “To a *bear*. It took about four hours, and then he was.”',
      'who is behind door twelve|who is in twelve|who is behind door 12|what’s behind door 12|what is in twelve':
        'You lift the flap at number twelve. There is somebody in your *interview* suit, telling the wall about a weakness that is really a strength.',
      'how did you get here before me|how are you here|how did you get here first|how are you already here|how did you beat me':
        '“I *stayed*,” says Anselm. “It’s quicker than it looks.”',
      'are you following me|am i following you|why are you following me|are you following me or am i following you':
        '“I’m sitting *down*,” says Anselm. He seems sorry to have to point it out.',
      'do those people need help|do they need help|can we help them|are they all right|do those people need anything':
        '“They’d have asked,” says Anselm, “only, they think that you’re *busy*.”',
      'why do numbers go down|how come numbers go down|why does it count down|why count down|why are doors counting down':
        '“It’s how one counts,” says Anselm, “when one would like it to be *over*.”',
      'what happens if i count up|what if i count up|what if i count other way|should i count up':
        '“Then somebody has to come and *look*,” says Anselm.',
      'where did i park|where is my car|where did i leave my car|where’s car|where did i park since you know everything':
        '“Across the road from the gate,” says Anselm. “You always leave room for the *ambulance*.”',
      'how many times have i done this|how many times have i done it|have i done this before':
        '“You’ve worn a *path*,” says Anselm. You look back. It’s a brown one. It has a burn in it.',
      'what’s in five|what is in five|who is in five|what is behind door five':
        '“*Everything*,” says Anselm. He has got up. He’s standing between you and the numbers. “We do that one last. We do it together.”',
      'who lives in rooms|who lives in rooms from forty|who lives in those rooms':
        '“One for each *birthday*,” says Anselm, “and a few to spare. You were always hopeful.”',
      'can i leave if i really want to|can i leave|am i allowed to leave':
        '“It was never *locked*,” says Anselm. “You only took the handle off your side.”',
      'do you see car park|do you see car park too|can you see car park':
        '“I see a *garden*,” says Anselm. “There’s washing out. Somebody will have to take it in.”',
      'do they say it to me|to me or to themselves|who do they say it to':
        'You listen. They’re saying it to somebody rather *lower down* than you.',
    },
    chairs: {
      'are you making fun of me|are you mocking me|making fun of me|are you laughing at me':
        '“I’m making *sure*,” says Anselm.',
      'why is he doing my voice|why are you doing my voice|why pretend to be me|why are you pretending to be me|why are you copying me':
        '“So that you can hear it from *outside*,” says Anselm. “You’d never let a patient get away with it.”',
      'what does he want me to see|what do you want me to see|what should i see|what are you showing me':
        '“How tired it sounds,” says Anselm, “when it isn’t you who’s *saying* it.”',
      'what happens if i be you|what if i am you|what happens if i play you|what happens if i’m you':
        '“You’d find out what I’m *holding*,” says Anselm.',
      'why do i say i’m fine|why do i say fine|when did i start saying i’m fine|why do i always say i’m fine':
        '“Somebody asked how you were,” says Anselm. “It was dark, and there was a policeman, with his hat off. You thought that it would cheer him *up*.”',
      'what happens if i don’t play|what if i don’t play|what happens if i refuse|what happens if i say no':
        '“If you’d sooner not, we’ll sit,” says Anselm. “I’m good at that. I learned it among *coats*.”',
      'who are you really|are you me': '“I’m who you left with the *coats*,” says Anselm.',
      'were you frightened|were you scared|were we frightened':
        '“Yes,” says Anselm. “Somebody had to be. You were being ever so *quiet*.”',
      'how long have i sounded like that|when did i start sounding like that|how long have i talked like that|since when do i sound like that':
        '“Since the man from the school came,” says Anselm. “You thanked him for *stopping by*. You were five.”',
      'how long have you been practising me|where did you learn to do me|how do you do my voice|who taught you to do me|how long have you been doing me|where did you learn that':
        '“I had you through a *door*,” says Anselm. “One gets very good at the voice.”',
      'who are relatives|which relatives|what relatives|who are relatives you mean':
        '“There’s an aunt,” says Anselm. “She tells people that you were *marvellous*.”',
      'do i sit like that|do i really sit like that|is that how i sit|do i look like that':
        '“Only when there’s a door *behind* you,” says Anselm.',
      'what is it like being me|what’s it like to be me|how is it being me|how does it feel being me':
        '“It’s very *tidy*,” says Anselm. “I kept looking for somewhere to put my feet.”',
      'what is other thing|what did it turn into|what’s other thing it turned into|what other thing':
        '“You’ve got it all down your *chin*,” says Anselm. He has the box ready.',
      'why am i crying|why can’t i stop crying|am i crying': '“It’s only the *rest* of the laugh,” says Anselm.',
      'who do i say that to|when do i say that|do i say that often|who do i say it to|when do i say it to people':
        '“Everybody,” says Anselm. “You said it to an *ambulance*.”',
      'when did i last mean it|when did i last say it and mean it|when was i last fine|was i ever fine|did i ever mean it|when did i last say it':
        '“At twenty to *three*,” says Anselm.',
      'is that voice i used at funeral|what did i say at funeral|was i at funeral|did i go to funeral|is that voice from funeral':
        '“You handed round the *sandwiches*,” says Anselm. “Everybody said how good you were.”',
      'what is voice for when i’m not fine|what voice do i use when i’m not fine|do i have another voice|do i have voice for not fine|what’s voice for|what is voice for|why voice':
        '“*This* one,” says Anselm.',
      'what do i sound like when i’m not fine|what do i sound like not fine|when i’m not fine':
        'Anselm opens his mouth. Nothing comes out. He goes on with it. He has got it *exactly*.',
      'which relative|who did i first use it on|which relative did i first use it on':
        '“An *aunt*,” says Anselm. “She’d come to do the sandwiches. She said that you were being so good.”',
      'do i really cross my legs like that|do i cross my legs like that':
        'You look down. They’re crossed like that *now*.',
      'when did i last cry|when did i cry last':
        '“There was an *advertisement*,” says Anselm. “It was for gravy. You told your cat that you had a cold.”',
      'when did i say that|when did i say absolutely|when did i say absolutely fine':
        '“You were *seven*,” says Anselm. “It was a long word. Everybody was so pleased that they stopped asking.”',
      'what does he say next|what does he say next one who’s fine':
        '“*And how are YOU?*” says Anselm, in your voice. It’s how you do it. You have never seen it from this side.',
      'have you got voice of your own|do you have your own voice|have you got your own voice':
        '“It’s rather *high*,” says Anselm. “It never broke. I thought that I’d keep it as it was, in case you should want to know it again.”',
      'would you come down|come under table|come down here with me':
        'He’s there already. He has brought the *biscuits*. “I’ve counted up to sixty,” whispers Anselm. “I don’t think that they’ve started looking.”',
      'do you get tired of being asked|do you get tired of questions':
        '“I get tired of your not *listening*,” says Anselm, quite kindly.',
    },
    stairs: {
      'what’s at top of stairs|what’s at top|what is up there|what’s up there|what’s upstairs':
        '“A landing,” says Anselm, “and a door, and a line of light under it. That’s all that it ever *was*.”',
      'what happens if i don’t go up|what if i don’t go up|what happens if i stay here|what if i don’t go|what happens if i go up|what happens if i go':
        '“If you don’t, it goes on being ten to three,” says Anselm. “If you do, it’s ten to three *once*.”',
      'why are you coming with me|why come with me|why are you coming':
        '“I was there,” says Anselm. “You’ll want somebody who *was*.”',
      'why scared|why are you scared|are you scared': '“I’ve only ever seen it from *underneath*,” says Anselm.',
      'is she alive|is mother alive|is my mum alive':
        '“For another four minutes,” says Anselm. “It’s a very *good* song.”',
      'what is upstairs|who is upstairs|who is ironing':
        '“You know,” says Anselm. “It’s all right. You can know it from *here*, for a minute.”',
      'what happened to you|what happened under stairs|what happened in cupboard':
        '“It got dark,” says Anselm. “Somebody called your name, and it wasn’t her. We held on to a sleeve.”',
      'what music|what song': '“‘Blue Moon’,” says Anselm. “You’ve walked out of *four* weddings.”',
      'how did carpet get burned|who burned carpet|was burn my fault|what burned carpet|what is burn from|why is there burn|what burnt carpet|who burnt carpet|where does burn come from':
        '“She ran down with the iron in her hand,” says Anselm. “You’d shouted. You had a tooth *out*.”',
      'what other half|what do you mean other half|what is other half|who is other half|why other half|other half of what':
        '“I’ve got what happened,” says Anselm. “You’ve got the *legs*.”',
      'were you there|were you there when it happened|did you see it happen|were you with her|did you see it':
        '“I was the one who *looked*,” says Anselm. “Then I was the one who stayed.”',
      'what will i see|what will i see up there|what’s up there|what is waiting up there|what will we find':
        '“A *Thursday*,” says Anselm. “It’s got the sun in it.”',
      'who put stairs in here|why are there stairs|where did stairs come from|how did stairs get here|why stairs in here':
        '“They’ve always been there,” says Anselm. “You’d the *filing* in front of them.”',
      'is she going to be angry|will she be angry|is she angry with me|is mum cross|will she tell me off|is she going to be angry with me':
        '“About the *icing?*” says Anselm. “No. She’d seen. She was going to let you *say*.”',
      'how many steps|how many steps are there|how many stairs|how many stairs are there':
        '“Twelve,” says Anselm, “and the one that *talks*.”',
      'who made burn|who made burn in carpet|what made burn|was it iron':
        '“*She* did,” says Anselm. “She’d put it down to dance with you. It was a Saturday. You’ve kept the burn, and lost the *dance*.”',
      'is she angry|is mum angry':
        '“No,” says Anselm at once. He’s never been so quick with anything. “She never had the *time*.”',
      'half of what': '“You’ve got the *going down*,” says Anselm. “I’ve got the going up.”',
      'can you hear me|can you hear me from there|can she hear me':
        'The wireless goes on. It’s a waltz. Anselm’s hand has got very tight on yours. “I always thought that it was because we were *quiet*,” he says.',
      'why didn’t you stop me|why didn’t you stop me going down|why did you not stop me':
        '“I was *five*,” says Anselm. “I was holding on to your jumper.”',
      'what does it smell of|can you smell it too|can you smell it':
        '“Starch,” says Anselm. “And *Thursday’s* soap.” He breathes it in again, as one does with a letter.',
      'what day is it up there|what day is it upstairs':
        '“It’s been the *same* one,” says Anselm. “It hasn’t liked to start the next without you.”',
    },
    last: {
      'why didn’t i call|why did i not call|why didn’t i tell anybody|why did i hide|why didn’t i get help':
        '“You thought that she was asleep,” says Anselm, “and you’d been told not to *wake* her.”',
      'what are you holding|what’s in his hand|what are you giving me|what is he holding|what is ten to three|what happened at ten to three|why ten to three|what does ten to three mean':
        '“It’s when she went,” says Anselm. “Ten to three. You were still downstairs, doing up your *shoe*.”',
      'who found her|who found my mother|who found mum':
        '“You did,” says Anselm. “And then, when it had got dark, the lady from next door. She’d come about the *wireless*.”',
      'what happens if i don’t take it|what if i don’t take it|what happens if i refuse it|what happens if i leave it':
        '“If you don’t, I’ll go on holding it,” says Anselm. “I never minded. But you do keep looking at *clocks*.”',
      'who found me|who found us|who found me in end|who found us in end|who got me out':
        '“A policeman,” says Anselm. “He got down on the floor, with his hat off. He’d a boy of his *own*.”',
      'how did she die|what killed her|why did she die':
        '“It was the heart,” says Anselm. “She was gone before the song was over.”',
      'could i have saved her|was it my fault|is it my fault': '“You were *five*,” says Anselm.',
      'what happens to you|will you go|where will you go|what happens to you if i take it|what happens to you after':
        '“I’d like to see the sea,” says Anselm. “You’ve been. I only had the *postcards*.”',
      'could anybody have saved her|would it have helped|could doctor have saved her|would ambulance have saved her|would calling have saved her|could anyone have saved her|would she have lived|would she have lived if i’d called|could i have saved her|would she be alive|would calling have helped':
        '“No,” says Anselm. “There were two doctors who said so. They said it very *quietly*, because of the child.”',
      'what was song|what song is this|which song|what is playing|what song was it':
        '“‘Blue Moon’,” says Anselm. “You can have it *back*, if you like.”',
      'did she say anything|did she call for me|did she call out|what did she say|what were her last words|did she say my name':
        '“*Mind the stairs*,” says Anselm. “You’d gone down for the matches.”',
      'why did you wait so long|why didn’t you tell me sooner|why not tell me before|why did you wait so long to tell me|why didn’t you tell me':
        '“You were always just going *out*,” says Anselm.',
      'did it hurt|did it hurt her|was she in pain|did she suffer|was she scared':
        '“No,” says Anselm. “She’d just got a collar to lie *flat*.”',
      'who found her in end|who found my mum|who found mum|who found her body|who came and found her':
        '“The lady from number nine,” says Anselm. “She’d come about a *pie dish*. She sat down just where you are.”',
      'did she know i was there|did she know i was here|did she see me|did she hear me|did she know i was coming':
        '“She’d cut the crusts off,” says Anselm. “It was on a saucer, outside the *door*.”',
      'were you one under stairs|were you under stairs|was that you under stairs|who was under stairs':
        '“We both were,” says Anselm. “You came *out*.”',
      'was she alone|was she alone anselm|did she die alone':
        '“There was the *band*,” says Anselm. “And there were two feet, on the fourth step. She’d have known that step anywhere.”',
      'how long was song|how long was it|how long was song exactly':
        '“Two minutes and *fifty* seconds,” says Anselm. “She’d gone by the trumpet.”',
      'who would’ve come|who would have come|if i’d called who would’ve come|how long would it have taken':
        '“Mrs *Dacre*, from next door,” says Anselm. “Four minutes. She’d have stood just here, with her hand over her mouth. I’ve sent her up these stairs ten thousand times. She’s always too *late*.”',
      'do you want to be carried|want to be carried':
        'The child thinks about it. “I can *walk*,” says the child. There’s an arm round your neck already.',
      'did anybody hear that|did anyone hear that|did anybody hear me':
        'All along the corridor, forty doors off, it has gone *quiet*.',
      'where does it go|what do i do with being sorry|where does being sorry go|is there bin':
        '“It was only ever *missing* her,” says Anselm. “You’d been told to put a coat on it.”',
      'what will you do when i don’t need you|what will you do anselm|what will you do then':
        '“I should like to see *six*,” says Anselm.',
      'what was she like|what was mother like':
        '“She sang on the beat, and ironed off it,” says Anselm. “She smelled of *hot cotton*. I’ve kept that, too.”',
    },
  },
  cast: {
    anselm: {
      'why am i your doctor|why are you my patient|am i your doctor|are you my patient':
        '“One of us had to sit by the door,” says Anselm. “You were *nearer*.”',
      'how old you': '“Thirty-six,” says Anselm. “And five. It depends who’s *asking*.”',
      'how long you here|how long you wait': '“Thirty-one years,” says Anselm. “There’s a very good chair.”',
      'have you eaten|are you hungry|what you eat|are you eating':
        '“Fish fingers,” says Anselm. “It’s Thursday.” It is Thursday. It smells of it.',
      'do you sleep|did you sleep':
        '“I do the *other* half,” says Anselm. “When you wake up at four, and it’s nothing? That’s me. Sorry.”',
      'favourite|what you like': '“When you laugh,” says Anselm, “and it isn’t the one for *relatives*.”',
      'why silver hair|why grey hair': '“One of us had to,” says Anselm.',
      'where you from|where you live|where you grow up':
        '“Number eleven, Arden Road,” says Anselm. He watches you not have to write it down.',
      'are you angry|are you angry with me': '“I was, in about 1998,” says Anselm. “You were *dancing*.”',
      'can i hug|do you want hug|can i hold your hand':
        '“Yes,” says Anselm. He has gone quite still. “I don’t know where one puts one’s *chin*.”',
      'do you miss her|do you miss mother':
        '“I’ve got her *laugh*,” says Anselm. “You can have a go of it, when you’re ready.”',
      'are you ok|are you alright in here|do you get lonely|are you lonely|do you ever get lonely':
        '“I’ve got *you*,” says Anselm. “On and off.”',
      'are you always this charming|are you flirting|why are you so charming|are you always charming|is it hair':
        '“It’s mostly the *hair*,” says Anselm. “I’d nothing to do with it. It went like that in an afternoon.”',
      'did you move pen|did you touch pen|did you swap pen|did you move pen while i blinked|did you do that with pen':
        '“No,” says Anselm. “But I did see you look away, so as to *let* it.”',
      'why are you kind to me|why are you so kind|why are you nice to me|why are you being nice|why are you being kind':
        '“Somebody was going to have to *start*,” says Anselm.',
      'are you enjoying this|do you enjoy this|are you having fun': '“It’s the *company*,” says Anselm.',
    },
  },
};
