import type { StoryAnswers } from '.';

export const roomZero: StoryAnswers = {
  tale: {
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
    'can i have water|is water safe|what in water':
      '“It’s only water,” says Anselm. “I let the tap run. You used to *mind*.”',
    'what is wrong with me|am i mad|am i crazy':
      '“I don’t think so,” says Anselm. “I think that you’re somebody who was very frightened, once, and made excellent arrangements.”',
    'am i patient|who is patient|which of us is doctor':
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
  },
  scenes: {
    register: {
      'how old am i|how old am i now': '“Thirty-six,” says Anselm. “On the *top*.”',
      'who wrote line|who wrote it|who wrote that':
        'The signature goes up at the end. You did that until you were seven. Somebody told you that it looked *hopeful*.',
      'why did i forget|why don’t i remember|why can’t i remember':
        '“You didn’t,” says Anselm. “You gave it to me to hold. You said, *just a minute*.”',
      'who left me there|who left me': '“Nobody left you,” says Anselm. “That’s the part that you *mind*.”',
      'how old was i|how old i was': '“Five,” says Anselm. “You told them five and a *half*.”',
      'is that my signature|my signature':
        '“You practised it on the wall,” says Anselm. “It’s still there. It’s quite *low down*.”',
      'what happened fourth june|what happened on 4 june|what happened in june|what happened that day':
        '“There was a cake,” says Anselm. “There was some music upstairs. You’d been sent down for the *matches*.” He stops there, as one stops at a kerb with a child.',
      'why thirty-one years': '“You said that you’d count to a hundred,” says Anselm. “You’ve been very *thorough*.”',
      'did i write that|who signed|whose signature': '“You had to stand on a chair to reach,” says Anselm.',
    },
    corridor: {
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
    },
    chairs: {
      'who are you really|are you me': '“I’m who you left with the *coats*,” says Anselm.',
      'were you frightened|were you scared|were we frightened':
        '“Yes,” says Anselm. “Somebody had to be. You were being ever so *quiet*.”',
    },
    stairs: {
      'why scared|why are you scared|are you scared': '“I’ve only ever seen it from *underneath*,” says Anselm.',
      'is she alive|is mother alive|is my mum alive':
        '“For another four minutes,” says Anselm. “It’s a very *good* song.”',
      'what is upstairs|who is upstairs|who is ironing':
        '“You know,” says Anselm. “It’s all right. You can know it from *here*, for a minute.”',
      'what happened to you|what happened under stairs|what happened in cupboard':
        '“It got dark,” says Anselm. “Somebody called your name, and it wasn’t her. We held on to a sleeve.”',
      'what music|what song': '“‘Blue Moon’,” says Anselm. “You’ve walked out of *four* weddings.”',
    },
    last: {
      'how did she die|what killed her|why did she die':
        '“It was the heart,” says Anselm. “She was gone before the song was over.”',
      'could i have saved her|was it my fault|is it my fault': '“You were *five*,” says Anselm.',
      'what happens to you|will you go|where will you go':
        '“I’d like to see the sea,” says Anselm. “You’ve been. I only had the *postcards*.”',
    },
  },
  cast: {
    anselm: {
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
      'what you hold|what are you holding': 'He looks down. His hands are open. “A wall, mostly,” says Anselm.',
      'do you miss her|do you miss mother':
        '“I’ve got her *laugh*,” says Anselm. “You can have a go of it, when you’re ready.”',
    },
  },
};
