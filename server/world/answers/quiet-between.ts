import type { StoryAnswers } from '.';

export const quietBetween: StoryAnswers = {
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
  },
  scenes: {
    pod: {
      'who taught you to swear|who taught you swear': '“*You* did,” says Juno. “On Tuesday. With the little spanner.”',
      'can we try again|try again': '“I should like that,” says Juno. “I should like it to take *ages*.”',
      'why bad actress|are you acting|why you so bad at acting':
        '“I’ve only had *one* audience,” says Juno. “And it was asleep.”',
      'who broke pod|what broke pod|why did it fail': '“It’s a very *old* pod,” says Juno, and looks anywhere else.',
    },
    seeds: {
      'how big hold|how big is hold': '“One can see the weather in it,” says Juno.',
      'who will notice|who’ll notice|will anybody notice':
        '“There are eight thousand, nine hundred and ninety-nine people on board,” says Juno, “and they’re all so *understanding*.”',
      'what does it say on packet|what does packet say|what on packet':
        '*APPLE (SHARP)*, it says. *PLANT WITH SOMEBODY.* The last three words have been added, by a very steady hand.',
      'how long do apples take|how long apples|when apples': '“Seven years,” says Juno. “I’ve put it in the *diary*.”',
      'will we get in trouble|are we in trouble|is it allowed':
        '“The next inspection is in ninety years,” says Juno. “I shall tell them that it was *squirrels*.”',
      'who are seeds for|whose seeds':
        '“For the people who arrive,” says Juno. “I looked it up. It doesn’t say *when*.”',
    },
    cup: {
      'who are sleepers|who two hundred sleepers|what bear':
        '“Pods eight to thirty, chiefly,” says Juno. “They like the bear. It goes into their *dreams*, and they turn over.”',
      'best thing you’ve seen|what best thing seen|what have you seen out window':
        '“A comet,” says Juno. “It had nobody to show itself to. I *waved*.”',
      'did you make it for me|is it for me':
        '“It has your thumb in it,” says Juno. “I measured, while you were asleep. I do hope that’s not *odd*.”',
      'why leak|why does it leak|why did you make it leak':
        '“Everything that I make is *perfect*,” says Juno. “I wanted to give you something that somebody had *made*.”',
      'how long did cup take|how long did it take|who taught you pottery':
        '“Four years,” says Juno. “It’s very difficult to be *bad* at a thing. One keeps noticing.”',
      'how old am i|how old am i now|how many years passed':
        '“Fifty-one,” says Juno at once. “I’ve made a cake every time. You only knew about the *good* ones.”',
    },
    stone: {
      'will it kill us|will we die|will it kill me': '“Not *us*,” says Juno, and is up already.',
      'is there another way|another way|any other way':
        '“I’ve looked,” says Juno. “I’ve looked eleven thousand times since you began to ask.”',
      'can i do it|can i go instead|let me go':
        '“It would take you four minutes to turn her,” says Juno. “You’d have *two*.”',
      'where suit|where is suit|is there suit':
        '“By the inner door,” says Juno. “There’s only the one. They thought that there’d only ever be one *idiot*.”',
      'how long until it hits|how long do we have|how much time':
        '“Five minutes,” says Juno. “I do *like* a deadline.”',
      'who will die|how many will die|which pods':
        '“Pods eight to thirty,” says Juno. “That’s Mr Abbas, and the twins, and the lady who hums.”',
    },
    last: {
      'will you die|will you be ok|what happens to you': '“I’ll be a little less *accurate*,” says Juno.',
      'how long left|how long': '“Thirty seconds,” says Juno. “Twenty-nine. You’ve gone *pink*.”',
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
      'what happened hands|why hands worn|what happened fingers':
        '“Glass,” says Juno. “I check that they’re breathing.”',
      'can you feel|do you have feelings|are you happy|can you love':
        '“I’m not equipped for it,” says Juno. “I do it by *hand*.”',
      'what you do all day|what you do': '“I dust,” says Juno. “I read aloud. I have an argument with the lift.”',
      'do you lie|can you lie|have you lied': '“No,” says Juno. “I make toast.”',
      'why gerald|who gerald':
        '“It was a bad winter,” says Juno. “He had a *moustache*. I don’t like to talk about it.”',
      'what you miss|do you miss':
        '“I’ve a list,” says Juno. “It says *rain*. I’ve never been in any. It seems a good thing to start with.”',
    },
  },
};
