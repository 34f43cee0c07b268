/*
 * Tells a climb over a mountain pass as data: an opening choice, then eight beats, of which the
 * last has no choices and ends the story. Whatever is picked leads to the same next beat, so all
 * outcomes of a beat must leave the world alike. The calf, for instance, is free and close by
 * after each of the three ways in the snow, because later beats offer to sleep beside her, tie the
 * rope to her and ride her. The lists after the beats are for talk off the path, and nearly every
 * line names Tenzin, which keeps its sentences distinct from another character's.
 */
import type { Say } from '../format/lines';
import type { StoryScript } from '../format/script';
import { asked, picture, scene } from '../format/shorthand';
import { way } from './way';

/**
 * Builds a choice from what the reader says, a comma-separated list of other words for it, and
 * what happens next. The words have to fit the beat: "yak" stands for sleeping beside her in the
 * hut, for tying the rope to her on the pass and for riding her after the fall. The echo is
 * optional and looks back from long after the climb, so only choices with a lasting effect have
 * one: all three at the headache and at the injured ankle, and the digging out of the calf. It
 * must stay true whatever else was chosen.
 */
const plain = (body: string, words: string, outcome: Say, echo?: string) =>
  way('', body, words, outcome, echo);

/** Its choices have no titles, so they leave as plain replies. */
export const ABOVE_THE_CLOUDS: StoryScript = {
  type: 'story',
  page: {
    pretty_format: true,
    story_forward_enabled: true,
    reply_generation_enabled: true,
    delete_message_enabled: true,
  },
  pushesSuggestions: true,
  openingChoices: [
    plain(
      'The ridge. They need this medicine tonight.',
      'ridge, quick, fast, short, shortcut, tonight, hurry, risk',
      'The wind leans on you like a drunk uncle for three hours. Tenzin walks on the side where the drop is, and does not mention it.',
    ),
    plain(
      'The glacier. Better late than never.',
      'glacier, slow, safe, safer, ice, careful, long way',
      'You step only where he has stepped. Far below your boots, the ice is talking in its sleep.',
    ),
    plain(
      'You know the mountain. You choose.',
      'you choose, you decide, tenzin chooses, tenzin decides, your choice, up to you',
      '"I know her as one knows a cat," says Tenzin, and takes a goat track between the two.',
    ),
  ],
  beats: [
    {
      say: [
        scene('4,600 metres', 'The last of the sun.', picture('pass')),
        'Your head has begun to pound, and there seem to be two Tenzins. Both of them turn round.\n\n"How are you feeling?"',
      ],
      choices: [
        plain(
          'Not good. I need to stop.',
          'not good, dizzy, sick, headache, rest, tired, cant breathe, help, sit down, two of you, break, tea, my head',
          '"That is the first thing you have said like a mountaineer." He takes you down a little way and brews tea until there is only one of him.',
          'Tenzin tells every new climber about you: the one who said *I need to stop*, and so arrived.',
        ),
        plain(
          'I feel fine. Keep going.',
          'fine, keep going, continue, great, strong',
          'Forty steps later you are sitting in the snow. "Lie to your mother," he says, leading you lower to rest. "Never to your guide."',
          'You have not said *I feel fine* since, unless you did.',
        ),
        plain(
          'Could you carry the box a while?',
          'carry, box, heavy, hold this, take it',
          'He has it off your back before you finish, and calls a halt. "I have been waiting since breakfast for you to ask."',
          'You ask for help sooner these days. It still surprises you how pleased people look.',
        ),
      ],
    },
    {
      say: 'The snow comes early. Through it you hear a bell, and find a yak calf sunk to her shoulders in a drift. Digging her out will cost the rest of the light.',
      choices: [
        plain(
          'We dig her out.',
          'dig, save, rescue, pull, free her, help her, help the yak, get her out, shovel, calf',
          'It takes an hour and a saucepan. She then follows you, with her nose in your pocket.',
          'The calf is called Saucepan. She is enormous now, and still tries your pocket.',
        ),
        plain(
          'Tramp a ramp, so that she can free herself.',
          'ramp, path, steps, snow, herself, make a way',
          'You leave her thinking about it. Some time later there is a bell behind you, keeping its distance.',
        ),
        plain(
          'The village comes first. We go on.',
          'village, leave, go on, no time, children, kids, medicine first, sorry yak, keep walking',
          'Tenzin nods. Neither of you speaks. Then comes a furious scrambling, and a bell: she has taken offence, and got out alone.',
        ),
      ],
    },
    {
      say: [
        scene('The Hut', 'Four walls and most of a roof.'),
        'The stove will not light. Tenzin opens the box and frowns: if the vials freeze, they are so much water.',
      ],
      choices: [
        plain(
          'I sleep with them inside my coat.',
          'coat, jacket, my clothes, shirt, pocket, sleeping bag, body heat, hug them, under my, vials, socks',
          'You lie all night like a hen, not daring to turn over.',
        ),
        plain(
          'Tuck them in beside the calf.',
          'calf, yak, animal, fur, baby yak',
          'She is the warmest thing for thirty miles, and takes the duty seriously.',
        ),
        plain(
          'We take turns, an hour each.',
          'turns, hour, shifts, together, guard, both of us',
          'You notice that his hours are a good deal longer than yours.',
        ),
      ],
    },
    {
      say: 'Some time after two, he speaks into the dark.\n\n"Twelve children have the fever. The smallest is called Dolma. She has my ears, poor thing."',
      choices: [
        plain(
          'Your daughter? Why did you not say?',
          'daughter, why did you not, why didnt you, your kid, your child, is she yours, should have told',
          '"You would have hurried. People who hurry stay on the mountain."',
        ),
        plain(
          'Tell me about her.',
          'about her, dolma, what is she like, talk',
          'She is five. She is going to be a pilot, or a yak. He talks until his voice is steady again.',
        ),
        plain(
          '*I pass him the last of the chocolate.*',
          'chocolate, food, share, sweet, snack',
          'You hear him break it in two, and wrap one half up again, small.',
        ),
      ],
    },
    {
      say: [
        scene('The Pass', '5,300 metres. No sky, no ground.'),
        'Morning is a white room without walls. Near the top a snow bridge sighs, and Tenzin is suddenly not there. The rope runs out and slams you flat.',
      ],
      choices: [
        plain(
          'I drive in the axe and hold on.',
          'axe, hold on, hold, grip, ice pick, dig in, anchor',
          'It drags, drags, and bites. After the longest minute of your life, a glove comes over the edge.',
        ),
        plain(
          'I tie the rope to the yak.',
          'yak, calf, tie, saucepan, animal, pull him, pull up',
          'She walks off in search of breakfast, and Tenzin rises out of the mountain like a bucket.',
        ),
        plain(
          'I shout down and ask what to do.',
          'shout, ask, scream, call, yell, pulley, are you ok, are you alive, tenzin',
          'A calm voice from the depths gives you a short lesson on pulleys. You pass.',
        ),
      ],
    },
    {
      say: 'His ankle will not bear him, and his goggles are at the bottom of the crevasse.\n\n"Take the box and leave me," he says. "It is only two hours."',
      choices: [
        plain(
          'No. Get on the yak.',
          'yak, ride, calf, saddle, no way, wont leave, not leaving, together',
          '"I have my dignity," he says, from on top of a very small yak, with both feet trailing.',
          'In the village school there is a drawing of Tenzin on the little yak. He has asked for it to be taken down.',
        ),
        plain(
          'I will dig you a shelter and send help.',
          'shelter, send help, igloo, snow cave, cave, tent, come back for you, leave him, scarf, bring help',
          'You build it just as he taught you, and mark it with your red scarf. Walking away is the hardest thing you have done.',
          'Six neighbours had him down by dusk. He has kept the red scarf, and says that he does not know where it is.',
        ),
        plain(
          'Lean on me. I will be your eyes.',
          'lean, shoulder, eyes, support, carry him, carry you, hold him, i help him walk, arm, bandage, ankle',
          'You make one slow animal with three good legs.',
          'Tenzin limps a little before snow. He calls it his *{name} forecast*.',
        ),
      ],
    },
    {
      say: 'Now you must lead, and there is nothing to see. You stand quite still, as he does. The mountain is telling you something, if you can only sort it out from the wind.',
      choices: [
        plain(
          'I listen for the prayer flags.',
          'listen, flag, prayer, sound, ears, flutter',
          'There: a flutter, low on the left. Then another. They were strung for exactly this.',
        ),
        plain(
          'I feel which way the snow is ridged.',
          'snow, ridge, ground, wind, ripples, touch, feet, hands',
          'The wind has blown from the valley all night. You keep the ripples under your boots, and go down them like stairs.',
        ),
        plain(
          'I follow the smell of smoke.',
          'smell, smoke, fire, nose, food, chimney, juniper',
          'Juniper. Somebody has kept a fire going on a roof, for two days, in case.',
        ),
      ],
    },
    {
      say: [
        scene('Below the Clouds', 'Forty roofs and a great many dogs.', picture('pass')),
        'The nurse counts the vials twice. Not one has frozen.\n\nOn the third morning you are woken by a small person with remarkable ears, who wants to know if you are the one who was so slow.\n\n"Yes," says Tenzin from the doorway. "All the way here."',
      ],
      choices: [],
    },
  ],
  bridges: [
    'Tenzin stops, and waits until you have your breath. "Now," he says.',
    '"The wind took half of that," says Tenzin, and comes round to your other side.',
    '*Nobody takes a step. The mountain has time, and so have you.*',
    '"When I am not sure that I have understood, I do not nod," says Tenzin. "I wait."',
    '*Tenzin takes the pack off your back, and puts it down between you.*',
    '"On a rope one tells the other what is the matter," says Tenzin. "We are on a rope."',
    '"Say it slowly," says Tenzin. "Up here all that is important is done slowly."',
  ],
  rating: { title: 'How was the climb?', subtitle: 'Rate this episode of Above the Clouds.' },
  recall: {
    person: ['"We will hang up a flag for {thing}," says Tenzin. "The wind does the talking."'],
    work: [
      '"You breathe like somebody who is used to {thing}," says Tenzin. "That is good. It is mostly uphill."',
    ],
    event: ['"Walk to {thing} as you walk here," says Tenzin. "One step, and then tea."'],
  },
  leftOpen: ['"Nobody carried that up the mountain," says Tenzin. "So nobody carried it down."'],
  epilogue: [
    'The pass is closed until spring. Or until you choose **Replay** in the menu.',
    '*The prayer flags are still again. Somebody has washed them.*',
    '"The mountain is where it was," says Tenzin. "So is **Replay**."',
    '*High up, a small bell is on its way home, and in no hurry.*',
  ],
  topics: [
    asked(
      'who is sick, who is ill, fever',
      '"Children," says Tenzin, and walks a little faster, and then, because he is a guide, a little slower.',
    ),
    asked(
      'medicine, the box, what is in the box, the village, who needs',
      '"Small bottles," says Tenzin. "Twelve children are waiting for them. So we go slowly, because we have to arrive."',
    ),
    asked(
      'yeti, snowman',
      '"I met him once," says Tenzin. "He was also looking for a phone signal."',
    ),
    asked(
      'everest, climbed everest, how high, how tall',
      '"I have been up there four times," says Tenzin. "Each time I wanted to be at home, and each time I was very happy."',
    ),
    asked(
      'are we going to, will we make it, are we safe, dangerous, avalanche, die, stuck, freeze to death',
      'Tenzin taps the snow with his stick, as one knocks at a door. "We ask politely," he says. "So far she has always let us in."',
    ),
    asked(
      'how far, how long, are we there yet',
      '"It is one step," says Tenzin. "After that there is another one. I have never found a different way."',
    ),
    asked(
      'cold, frostbite, my hands, my fingers, thand, frozen, freeze, fingers',
      '"Put your hands under your arms," says Tenzin. "And tell me a story in which somebody sweats."',
    ),
    asked(
      'who is dolma, dolma, the smallest',
      '"The smallest of the twelve," says Tenzin. He takes three steps without counting them, which he never does.',
    ),
    asked(
      'twelve children, the children, kids, will they die, save them, are they ok',
      '"They have a good nurse, a warm stove, and a great many grandmothers," says Tenzin. "What they have not got is in the box."',
    ),
    asked(
      'do you have a family, your family, your kids, have kids, have children, daughter, wife, married, single',
      '"In the village," says Tenzin. "They do not wave when I leave. They wave when I come back. It is thought to be safer."',
    ),

    asked(
      'altitude, cant breathe, thin air, oxygen, dizzy, headache, my head, pounding, the height, altitude sickness, breathe',
      '"There is half as much air up here," says Tenzin. "So we walk half as fast, and tell half as many jokes."',
    ),
    asked(
      'yak, the calf, saucepan, baby yak',
      '"A yak is a cow who has thought about it," says Tenzin.',
    ),
    asked(
      'do you eat, food, hungry, what do we eat, momo, noodles, khana, khate, khati',
      '"Potatoes, butter tea, and a little chocolate," says Tenzin. "The chocolate is for when somebody says that they are not hungry."',
    ),

    asked(
      'do you sleep, where do we sleep, sleep, tent, hut',
      '"There is a hut," says Tenzin. "It has four walls and most of a roof. The part with the roof is for the guest."',
    ),
    asked(
      'how did you become, always a guide, how long have you, first climb, why are you a guide',
      '"My father sent me up to fetch a goat," says Tenzin. "I was nine. I have been fetching things ever since."',
    ),
    asked(
      'have you fallen, ever fall, did you fall, lost someone, anybody died, people die',
      '"I have fallen twice, and got up three times," says Tenzin. "Once I only thought that I had."',
    ),
    asked(
      'are you scared, are you afraid, scared, afraid, darr',
      '"Each morning, for about as long as it takes to lace one boot," says Tenzin. "Then there is the other boot."',
    ),
    asked(
      'have friends, any friends, lonely, alone',
      '"A mountain makes friends quickly," says Tenzin. "You cannot hold the rope of a man and not know him."',
    ),

    asked(
      'prayer flags, the flags, flags',
      '"One ties them up, and the wind reads them out," says Tenzin. "It is a good arrangement for people who are out of breath."',
    ),
    asked(
      'is there a road, helicopter, another way, shortcut, why walk',
      '"A helicopter came once," says Tenzin. "It looked at the pass, and went home. We go on foot, like the post."',
    ),

    asked(
      'is he alive, is he dead, are you alive, tenzin alive, did tenzin, is tenzin, zinda',
      '*The rope gives two short tugs. It is how Tenzin says that he is thinking.*',
    ),
    asked(
      'ankle, does it hurt, are you hurt',
      '"Only when I stand on it," says Tenzin. "I have always said that one stands too much."',
    ),
    asked(
      'how deep, crevasse, the rope, rope hold',
      '"That rope has held a yak," says Tenzin. "The yak did not like it, but the rope did."',
    ),
    asked(
      'know the way, how do you know',
      '"My feet know it," says Tenzin. "I only go along to talk."',
    ),
    asked(
      'how old is it, how old is the calf, old is the yak',
      '"Three months," says Tenzin. "It is the age at which one does not look where one is going."',
    ),
  ],
  asides: {
    who: [
      '"Tenzin," he says. "I carry things up, and people down. I like it best when it is not the other way about."',
      '"I am your guide," says Tenzin. "It means that I am frightened before you are."',
    ],
    where: [
      '"Above the clouds," says Tenzin. "If you see one over your head, sit down."',
      '"On her shoulder," says Tenzin, and nods at the mountain. "We are being very polite."',
    ],
    whatNow: [
      '"Breathe out," says Tenzin. "People forget. Then choose."',
      '"There are old guides and quick guides," says Tenzin. "Choose slowly."',
      '"I have heard it," says Tenzin. "Where do we put the next foot?"',
      '*Tenzin leans on his stick, and leaves the way to you.*',
    ],
    parting: ['"Sleep sitting up," says Tenzin, "and tomorrow we talk."'],
    howAreYou: [
      '"My knees say rain," says Tenzin. "The rest of me is fine."',
      '"I have two feet, and both are warm," says Tenzin. "Up here nobody asks for more."',
    ],
    told: [
      '*Tenzin walks beside you for a while, and not in front.*',
      '"I did not know that," says Tenzin. "I like to know whom I am walking with."',
    ],
    fond: [
      '*Tenzin says nothing for twenty steps. Then he takes the heavier rope off your shoulder.*',
      '"You are strong," says Tenzin. "Not in the legs. I mean the other thing."',
    ],
    cross: [
      '"It is the height that is speaking," says Tenzin. "It has said worse to me." He cuts you a step, and waits beside it.',
      '"Then we stand still until it is better," says Tenzin. "Tea? After that we go on, if you like."',
    ],
    other: [
      '"That I do not know," says Tenzin. "I know snow, and yaks."',
      'Tenzin listens for an answer, and there is none. "Then I do not know," he says.',
      '"A guide who guesses is no guide," says Tenzin. "I have no answer."',
      '"When it will snow, I could tell you," says Tenzin. "Not that."',
      '"I know of no path to that one," says Tenzin, "and I know most of the paths."',
      '"Nobody has carried that question up here before," says Tenzin. "I have no answer lying ready."',
    ],
  },
  comfort: [
    '*Tenzin puts down his pack and sits in the snow beside you.* "I am sorry. On a mountain one stops for this. Will you tell me?"',
    '"A load like that is for two," says Tenzin. "Who is there at home to take the other strap?"',
    '*Tenzin makes tea, and does not speak until you have drunk it.* "We have time," he says. "Breathe first."',
    '"I have carried many things over this pass," says Tenzin. "That one I cannot lift off you. I can walk next to it."',
    '*Tenzin ties one more flag to the line, and does not say for whom.* "Down in the valley, who knows about it?" he asks.',
  ],
  voice: {
    short: ['*The wind has it. Pick a way.*'],
    long: ['*Only an echo comes back. Pick a way.*'],
  },
  unasked: ['*High above, the prayer flags begin to stir.*'],
};
