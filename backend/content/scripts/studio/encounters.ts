import type { Beat } from '../format/script';
import { choice } from '../format/shorthand';
import type { Words } from './plot';

/** They can happen on the way to anywhere. */
export const encounters = ({ friend, Friend }: Words): readonly Beat[] => [
  {
    say: 'A child is sitting in the middle of the way, at a small table. **TOLL**, says the sign. **ONE TRUE THING.**',
    choices: [
      choice(
        'A small one',
        'I am afraid of moths.',
        '"That is a *good* one," says the child, and writes it down. "I get mostly weather."',
        'Somebody has written to tell you that moths are afraid of you, too. It is in crayon.',
      ),
      choice(
        'A large one',
        'There is somebody whom I miss.',
        'The child looks at you for a moment, and gives you change: a flat, warm stone.',
        'You still have the change from that toll. It is never quite cold.',
      ),
      choice(
        'Not mine',
        'My friend here cannot sing.',
        `"I *can*," says ${friend}, and does. The child lets you both through at once.`,
        `${Friend} sings whenever you pay for anything. It has brought the prices down.`,
      ),
    ],
  },
  {
    say: `Every light goes out at once. In the dark somebody takes your hand.\n\n"Is that you?" you say.\n\n"No," says ${friend}, from the other side.`,
    choices: [
      choice(
        'Hold it',
        'I hold on. It is a kind hand.',
        'It leads you round something that breathes, and something that drips. When the lights come back, you are holding nothing. It lets go last.',
        'In the dark you still put out a hand. About one time in three, somebody takes it.',
      ),
      choice(
        'Ask',
        'Who is there?',
        '"It is me," says a voice, as if that would settle it. It leads you through without a bump, and will not stay to be thanked.',
        'You say "It is me" on the telephone now, and nothing else. It works surprisingly often.',
      ),
      choice(
        'Strike a match',
        'I strike a match.',
        'There is nobody there. But the match shows you the hole in front of your feet, and for that you say thank you, to be on the safe side.',
      ),
    ],
  },
  {
    say: 'The way stops at a gap. It is as wide as a good jump, and as deep as a bad one. On the far side somebody has put up a sign: **IT IS EASIER THAN IT LOOKS.**',
    choices: [
      choice(
        'Jump',
        'I jump.',
        'It was not. But you are across, with one shoe, and a poor opinion of signs.',
      ),
      choice(
        'Together',
        'We jump on three.',
        `"On three, or after three?" says ${friend}, in the air.`,
        `You and ${friend} have agreed on *after three*. There is a document.`,
      ),
      choice(
        'The sign',
        'Could we lay the sign across it?',
        'It fits to the inch. Now one can read, as one walks over, that it is easier than it looks.',
        'The sign is still lying there. People write to the council about what a sensible bridge it is.',
      ),
    ],
  },
  {
    say: 'An old woman with a tray round her neck is selling little bottles. "*Courage*, second-hand," she says. "*Five Minutes More*. *The Last Word*. You look like somebody who can afford one."',
    choices: [
      choice(
        'Courage',
        'Courage, please.',
        'It tastes like pepper, and like your first day at school. "There is only water in it," she says kindly, when you have drunk it all.',
        'You have the empty bottle on your desk. You have never needed to fill it.',
      ),
      choice(
        'Five minutes',
        'Five Minutes More.',
        'You put it away for later. It sloshes in your pocket, like a morning in bed.',
        'You have never opened *Five Minutes More*. It is enough to know that they are there.',
      ),
      choice(
        'The last word',
        'The Last Word.',
        '"I had better warn you..." says the old woman. "Thank you," you say. She stops. She is impressed.',
        `You have the last word, in a bottle. ${Friend} talks to you very politely.`,
      ),
    ],
  },
  {
    say: `${Friend} sits down. "I am not going another step," says ${friend}, "until somebody says that I was right about the turning."`,
    choices: [
      choice(
        'Say it',
        'You were right about the turning.',
        `"Oh," says ${friend}. "I did not think that you would just *say* it." You are walking again before either of you has decided to.`,
        `${Friend} has had it stitched on a cushion: *Right about the turning*.`,
      ),
      choice(
        'Sit down',
        'I sit down, too.',
        `You sit there until it is silly. It takes less than a minute. ${Friend} gives you a hand up.`,
        `You have a place now, you and ${friend}, for sitting down in. It is very quiet, and nobody has ever won.`,
      ),
      choice(
        'Bargain',
        'I will say it if you carry the bag.',
        `"Done," says ${friend}, and then looks inside the bag, and finds that you packed it full of stones for luck.`,
      ),
    ],
  },
  {
    say: "The guard is fast asleep, right across the way, with an open mouth. Round the guard's neck hang forty keys and a bell.",
    choices: [
      choice(
        'Tiptoe',
        'We tiptoe past.',
        `You get by without a sound. Then ${friend} whispers, "We *did* it," and the guard murmurs, "Well done," and turns over.`,
      ),
      choice(
        'A blanket',
        'I put my coat over the guard.',
        'The guard smiles, and draws up both knees. It leaves exactly room enough for two.',
        'Your coat came back by post, washed and ironed. In the pocket was a key. You have not found the door yet.',
      ),
      choice(
        'Ask',
        'Excuse me. May we pass?',
        'The guard opens one eye. "Nobody ever *asks*," says the guard, and lifts the bar. "They always climb over me."',
      ),
    ],
  },
  {
    say: `You have been followed for some time. When you stop, the footsteps stop. When ${friend} sneezes, somebody says, "Bless you."`,
    choices: [
      choice(
        'Invite them',
        'You might as well walk with us.',
        'After a while somebody does. You never quite see who. But the way is shorter, and twice there is a joke, from about the height of your elbow.',
        'You still keep a little to one side when you walk, so that there is room.',
      ),
      choice(
        'Hide',
        'We hide round the corner, and wait.',
        'Nobody comes. At last somebody behind you whispers, "Who are we hiding from?" You have not run so well in years.',
      ),
      choice(
        'Thank them',
        'Thank you.',
        '"Not at all," say the footsteps. They go on ahead now. Where the ground is bad, they stamp.',
        'When you are about to make a mistake, you sometimes hear somebody stamp.',
      ),
    ],
  },
  {
    say: `By mistake you walk into a wedding. The bride's side take you for the groom's, the groom's side take you for the bride's, and somebody has given ${friend} a baby to hold.`,
    choices: [
      choice(
        'A speech',
        'I get up and make a speech.',
        'You have never met these people. You say that you have never seen them happier. It brings the house down.',
        'You are godparent to somebody in that family. They still do not know whose friend you were.',
      ),
      choice(
        'Dance',
        'I dance with the grandmother.',
        'She leads. She leads you twice round the floor, out at the back, and on to the short cut. "Off you go, dear," she says.',
        'The grandmother has taught you the other half of that dance. It goes faster.',
      ),
      choice(
        'The dishes',
        'I help with the dishes.',
        'There is always a back door, by the dishes, and there is always somebody who knows the short cut. You leave with half a cake.',
        `You have half the recipe for that cake. ${Friend} has the other half, and will not say a word.`,
      ),
    ],
  },
  {
    say: 'The signpost has four arms, and all of them say **THIS WAY**. One of them is still wet.',
    choices: [
      choice(
        'The wet one',
        'Not the wet one.',
        `You take the oldest and most crooked arm, and it is right, as they often are. ${Friend} now has a green sleeve.`,
      ),
      choice(
        'Turn it',
        'I turn the signpost round.',
        'It swings quite easily. Now everybody who is after you will go and see the duck pond.',
        'The duck pond has become quite famous. Nobody remembers setting out for it.',
      ),
      choice(
        'Wait',
        'I wait to see who painted it.',
        'It is a very small man with a very large brush. "Nobody ever *waits*," he says, and shows you the fifth way, which he keeps for people whom he likes.',
        'There is a fifth way to most places. You nod to the small man whenever you take it.',
      ),
    ],
  },
  {
    say: 'A very small dog has decided to come, too. It has looked at both of you, and at the distance, and it has brought its own stick.',
    choices: [
      choice(
        'Name it',
        'I call it Major.',
        `It walks differently at once. So, you notice, does ${friend}.`,
        'Major sleeps at the foot of your bed, and has been promoted twice.',
      ),
      choice(
        'The stick',
        'I throw the stick.',
        'It looks at the stick, and it looks at you. It is not *that* sort of stick. It goes in front, and taps the ground with it.',
        'The dog has a new stick, with a silver handle. You would not dream of throwing it.',
      ),
      choice(
        'Send it home',
        'Go home, little one.',
        'It sits down. It has thought about that word, too. You look at each other, and then there are three of you.',
        'You asked around for whom the dog belonged to. Everybody said the same: you, by the look of it.',
      ),
    ],
  },
];
