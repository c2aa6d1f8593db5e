import type { StoryAnswers } from '.';

export const tamarindHouse: StoryAnswers = {
  tale: {
    'are you proud|proud of it|are you proud of house':
      '“I have never told it so,” says Mrs Bhowmik. She puts her hand on the wall, where nobody can see.',
    'what was house like new|what was it like new|when it was new':
      '“It used to *hum*,” says Mrs Bhowmik. “People said that it was the pipes. It was so *pleased*.”',
    'how heavy house|how heavy is house':
      '“Four thousand tonnes,” says Mrs Bhowmik. “Five, with the Chairman’s *ferns*.”',
    'are you landlady|do you own house|who owns house': '“I’m *5A*,” says Mrs Bhowmik. “I only drew it.”',
    'who drew that|who drew it|whose drawing': '“I was twenty-six,” says Mrs Bhowmik. “I had such a sharp *pencil*.”',
    'why river in hall|why is river here|why water':
      '“It hasn’t anywhere *else*,” says Mrs Bhowmik. “They’ve built on the rest.”',
    'should we wake people|wake everybody|wake them up':
      '“By name,” says Mrs Bhowmik. “Nobody’s ever got up for *fire*.”',
    'did you build it|who built it|who designed it|did you design house':
      '“I *drew* it,” says Mrs Bhowmik. “Another man built it. He thought that the legs were *stilts*.”',
    'can house walk|does house walk|house can walk|can it walk':
      '“It was *drawn* to,” says Mrs Bhowmik. “Nobody has ever asked it nicely.”',
    'where are pumps|where pumps|is there pump':
      '“There’s one pump, and it’s *under* the water,” says Mrs Bhowmik. “It was put there by a committee.”',
    'who else lives here|who lives here|how many tenants':
      '“A hundred and forty,” says Mrs Bhowmik. “And a dentist. He’s the *Association*.”',
    'why wear earrings|why earrings': '“One doesn’t go to a *flood* in the small ones,” says Mrs Bhowmik.',
    'how do i stop water|can we stop water|sandbags': '“One doesn’t stop it,” says Mrs Bhowmik. “One lets it *by*.”',
    'do you need help|can i help you|can i carry you':
      '“You may take the *drawing*,” says Mrs Bhowmik. “I’m only seventy-one.”',
    'what is behind bread bin|what is behind bread|what behind it':
      '“A wheel,” says Mrs Bhowmik. “It’s red. I’ve told people that it was for the *gas*.”',
    'what moved|what was that|what bent|what noise':
      '“That was the left one,” says Mrs Bhowmik. “It *cracks*, in the damp. So does mine.”',
    'is everyone awake|should i wake everyone|who is awake':
      '“They’ll wake,” says Mrs Bhowmik. “There’s a noise that no tenant has ever slept through. It’s a *meeting*.”',
    'should we leave|should we evacuate|can we get out':
      '“There’s a boat,” says Mrs Bhowmik. “It’s *tied* to us. I thought that it looked up to us, rather.”',
    'what knees|where are knees|whose knees':
      '“There are two,” says Mrs Bhowmik. “The right one is in 3D, and belongs to a dentist.”',
    'why does building have knees|why knees|why can building walk|why does it walk':
      '“The ministry had an idea,” says Mrs Bhowmik. “It was a very short ministry.”',
    'how high is water|how deep is water|how high is river':
      '“Fourth step,” says Mrs Bhowmik. “It was the third when you began the question.”',
    'how many people|how many tenants|how many people live here':
      '“A hundred and forty,” says Mrs Bhowmik, “and something on the sixth floor that *isn’t on the lease*.”',
    'how old building|when was it built|how old house':
      '“1978,” says Mrs Bhowmik. “It’s never looked its age. It’s been *sitting*.”',
    'who is in lift|who is talking|why does lift talk':
      '“It has twelve sentences,” says Mrs Bhowmik. “There wasn’t the money for more.”',
    'what does lift say|what other sentences|what twelve sentences':
      '“*Going up*,” says Mrs Bhowmik. “*Going down. Please stand clear.* One of them’s only ever been said at a wedding.”',
    'why is lift going up|why going up|where is lift going': '“It’s *excited*,” says Mrs Bhowmik.',
    'what happened last caretaker|who last caretaker|where last caretaker':
      '“He went to lie down,” says Mrs Bhowmik. “In 2011. He’s on the seventh floor. We take him *soup*.”',
    'what river called|which river|why flood':
      '“It’s called the Little Dhala,” says Mrs Bhowmik. “It’s sensitive about it.”',
    'how does it walk|how does building walk|how do we make it walk':
      '“Thirty-six people turn thirty-six wheels,” says Mrs Bhowmik, “at the same moment, in the same direction.”',
    'what time is it|what time': '“Four,” says Mrs Bhowmik. “Nothing sensible has ever been asked at four.”',
    'is it safe|will it fall|will it fall over':
      '“I’ve done the sum eleven times,” says Mrs Bhowmik. “It came out *nine*.”',
    'what key for|what does key open|which key fits':
      '“I’ve an idea about that one,” says Mrs Bhowmik. “It’s long. It’s for somewhere that you’d have to *reach*.”',
  },
  scenes: {
    clause: {
      'does it hurt it|does it hurt house':
        '“It’s stood in the wet since Monday,” says Mrs Bhowmik. “What do *you* think?”',
      'who else has one|who has wheel|how many wheels':
        '“Everybody,” says Mrs Bhowmik. “The Chairman has a *fern* on his.”',
      'why did nobody read it|why nobody read':
        '“It’s on page *four*,” says Mrs Bhowmik. “There’s a picture on page one.”',
      'who signed|did everyone sign':
        '“Every one of them,” says Mrs Bhowmik. “It comes after *No Brass Instruments*. By then people have stopped reading.”',
    },
    meeting: {
      'who in favour|who agrees|who votes for': 'Nine hands go up. It turns out that they are for the *bicycles*.',
      'who is chairman|who is that man':
        '“Dr Pinto,” says Mrs Bhowmik. “Teeth. He’s the *right knee*. We don’t tell him when he’s talking.”',
      'how many bicycles': '“*Eleven*,” says the Chairman. “There is a hook for *nine*.”',
    },
    pilot: {
      'did it hurt': '“Not till I let *go*,” says Mr Daulat.',
      'who is meena|what was meena like|what wife like':
        '“She’d shout at the ferries,” says Mr Daulat. “She said, *you’re late*. They’d toot.”',
      'who are eight families|what happened eight families|did anyone die':
        '“Nobody drowned,” says Mr Daulat. “There was a sewing machine. There was a *cot*.”',
    },
    pipe: {
      'how long since you talked|when did you last talk|when last talk':
        '“Twenty-six years,” says Mr Daulat. “I left a fish on her mat, Fridays. One doesn’t have to *say* anything, with a fish.”',
      'did she know|how did she know|did you know': '“I can read a *drawing*,” says the pipe.',
    },
    standing: {
      'what do we do|where do we go|where to':
        '“I only *drew* it,” says the speaking tube. “I never got as far as *where*.”',
      'who is in low town|how many people in low town|who are people':
        '“That’s my *school*,” says Tuli. “That’s Miss Farida. She’s on the *gym*.”',
    },
  },
  cast: {
    shirin: {
      'how long you live here|how long you here|how long you architect':
        '“Forty-seven years,” says Mrs Bhowmik. “I asked for a flat with a view of the *hip*.”',
      'have you eaten|are you hungry':
        '“A biscuit,” says Mrs Bhowmik. “One doesn’t stand up in a house on an *empty* stomach.”',
      'were you married|did you marry|are you married':
        '“I was asked by a man who did bridges,” says Mrs Bhowmik. “He was very good. They all stood *still*.”',
      'favourite|what you like': '“A good hinge,” says Mrs Bhowmik.',
      'where you from|where you grow up':
        '“Up the river,” says Mrs Bhowmik. “It’s brought me some of it *back*, this evening.”',
      'do you like daulat|do you love him|what think of daulat|do you like mr daulat':
        '“He’s changed his slippers,” says Mrs Bhowmik. “They don’t drag. I lay awake for a *week*.”',
      'why you never tell|why didn’t you tell them|why lie':
        '“I did tell them,” says Mrs Bhowmik. “In 1994, under Any Other Business.”',
    },
    rafiq: {
      'how long you live here|how long you here':
        '“Thirty years,” says Mr Daulat. “She chose it. You can see the *ferries*.”',
      'have you eaten|are you hungry': '“There’s rice,” says Mr Daulat. “There’s always a bit *too much*.”',
      'what you miss|do you miss her|do you miss your wife': '“Being told,” says Mr Daulat.',
      'do you like shirin|do you love mrs bhowmik|why fish':
        '“She’s thin,” says Mr Daulat. “She lives on *toast*. You can hear it.”',
    },
    tuli: {
      'why helmet|why are you wearing helmet|why wear helmet':
        '“It’s *raining plaster*,” says Tuli. A piece bounces off her. “See?”',
      'what else you found|what you find':
        '“There’s a *tail*,” says Tuli. “It’s folded. I’m not supposed to have *said*.”',
      'have you eaten|are you hungry': '“I’ve got crisps,” says Tuli. “I’ve got them for the *journey*.”',
      'where your mum|where parents': '“She’s the right elbow,” says Tuli. “She’s *warming up*.”',
      'are you scared|are you afraid': '“Only that we’ll sit down again,” says Tuli.',
    },
  },
};
