/*
 * Builds nine challenger scripts, one for each key, out of a single shared game. openedBy takes a
 * place, a first round and the character's own texts. It swaps out the shared first round, turns
 * the remaining rounds and the reply lists by that place, and lays the character's texts over the
 * shared ones. All nine calls run while the module loads, so SHARED_CHALLENGER must be initialised
 * by then, and an import cycle leading back here could break that. Each call makes new arrays and
 * a new object, so the shared lists are unchanged for the next one.
 */
import type { ChallengerScript, Round } from '../format/script';
import { SHARED_CHALLENGER } from '../shared/challenger';

/**
 * What a character brings along. Anything not named here, such as the scoring or lostByScore, can
 * only come from SHARED_CHALLENGER. Pick keeps each key optional or required as ChallengerScript
 * has it, which is why Irina can leave out speaksAs while Farooq sets it. The keys rounds, right,
 * wrong and afterwards are not in the list because openedBy sets them after spreading own, and
 * would overwrite them. To let characters have another field of their own, add its key here: the
 * spread then carries it over with no change in openedBy, as long as it is not one of those four.
 */
type Own = Pick<
  ChallengerScript,
  'speaksAs' | 'smallTalk' | 'comfort' | 'won' | 'lostByMessages' | 'over' | 'event'
>;

/**
 * The shared game, after a first round that fits the question in the bot's own opening. Each begins
 * it at another place, so that no two play alike.
 */
function openedBy(place: number, first: Omit<Round, 'ask'>, own: Own): ChallengerScript {
  // Turns a list so that it begins at this opener's place, with nothing dropped and the order
  // otherwise kept. It reads place from the enclosing call, so the four lists are turned by the
  // same number, though each wraps round at its own length. The type parameter lets it take rounds
  // as well as replies, and a readonly list fits because it is copied and not changed. The copy is
  // shallow: the scripts share the round objects themselves, so altering one at run time would
  // show in the other openers too.
  const from = <T>(all: readonly T[]) => {
    // The remainder keeps the index inside the list, so place may be larger than the list is long.
    // With five entries, place 7 gives 2, and the order becomes 2, 3, 4, 0, 1. Places that differ
    // by a multiple of the length give the same order, as 2 and 7 do here, so nine openers begin
    // at nine different entries only in a list of nine or more. An empty list makes this NaN,
    // which the slices below can cope with.
    const at = place % all.length;
    // The tail comes first, then the head that it skipped. Both slices cut at the same index, so
    // together they hold each entry exactly once. At place 0 the first slice is the whole list and
    // the second is empty. slice reads NaN as 0, so an empty list comes back as an empty array and
    // not as an error. Building a new array matters, because turning the shared one in place would
    // add each opener's turn to those of the openers built before it.
    return [...all.slice(at), ...all.slice(0, at)];
  };
  // These four are taken out by name because they are the ones to be turned; the other shared
  // fields pass through the spread below untouched. Each has to be a list, since from takes an
  // array. A field that may also be a lone string, as won and lostByMessages are in these scripts,
  // would not compile here without being wrapped in an array first.
  const { rounds, right, wrong, afterwards } = SHARED_CHALLENGER;
  // Skips the shared first round, whose place is taken by the one passed in as first. Only the
  // others are turned, so first stays in front whatever the place is. The skip goes by position
  // and not by content: a round newly put at the front of SHARED_CHALLENGER would be dropped from
  // all nine openers, and the one that stood there before would come into play. If the shared game
  // had a single round, others would be empty and the script would hold just its own first round.
  const [, ...others] = rounds;
  // The order of the spreads decides who wins: shared values first, the character's over them, the
  // turned lists last. The spread is shallow, so a character's smallTalk replaces the shared one
  // as a whole and is not merged with it. Irina has no age and Dolly no work, and neither gets
  // those lines from the shared object here. A key left out of own keeps the shared value, but a
  // key present with the value undefined would overwrite it. One round goes and one comes, so a
  // script has as many rounds as the shared game, provided that has at least one.
  return {
    ...SHARED_CHALLENGER,
    ...own,
    rounds: [first, ...from(others)],
    right: from(right),
    wrong: from(wrong),
    afterwards: from(afterwards),
  };
}

/**
 * The places run from 0 to 8, each used once, so a new opener takes 9. A first round must fit the
 * question that its bot opens with, and it has no ask. Farooq, Sir Odo and the alibi have no
 * accepts there, because an excuse or an offer has no fixed wording; their hints ask for a whole
 * sentence instead. Each isReal and isProgram line says plainly that the character is invented or
 * a program, and new ones should too. At run time an unknown key gives undefined, though the
 * Record type may suggest a script.
 */
export const OPENERS: Readonly<Record<string, ChallengerScript>> = {
  'grandmaster-irina': openedBy(
    0,
    {
      accepts: ['three', '3'],
      hint: 'Leave two pawns off the scales. How many go on each side?',
      solution: 'Three against three, then one against one. Your clock is still running.',
      praise: 'Three against three, and the rest is technique. So. You are {name}.',
      suggestions: ['Four against four', 'Three against three', 'Give me a hint'],
    },
    {
      smallTalk: {
        isReal: [
          'No. I am an invented player, and a program moves my pieces. You need not feel worse about losing to me.',
          'I am not a person. Somebody made me up, and a computer speaks for me. It is still your move.',
        ],
        isProgram: [
          'I am a program. Somebody wrote the character round it. You were bound to notice. I had given you until move nine.',
        ],
        cross: [
          'People say that when they cannot find the move. It is an old line. It loses.',
          '*She stops the clock.* We can rest. I shall not think less of you. I had already finished thinking.',
          'Noted, without emotion. Do you want a hint? Champions ask for them, when nobody is looking.',
        ],
        whoAreYou: ['Irina. Champion at eleven, bored by twelve.'],
        home: ['I live in a hotel room. They are all the same one.'],
        family: [
          'My father taught me the game. He has not won since I was six, and he has never forgiven the bishop.',
        ],
        work: ['I play. When I do not play, I remember having played.'],
        goodbye: [
          'We adjourn. My move is in the envelope. You will not like it.',
          'Good night. I shall play both sides until you are back. I win either way.',
        ],
        greeting: [
          'Good evening. You may sit. You may not touch the clock.',
          'Hello. It is an opening. There are better ones.',
        ],
        howAreYou: [
          'As always. It is what the word "champion" means.',
          'I slept for eight hours in one position. It was a good position.',
        ],
        compliment: ['That is correct.'],
        thanks: ['You may thank me after the loss. People do, about a year later.'],
        love: [
          'I am invented, {name}, and I do not offer draws. But I have stopped your clock for a moment. Think about that.',
        ],
        joke: ['A man told me that he plays for fun. *She waits.* That was the joke.'],
        asked: [
          'I know the answer. I also know your next four questions.',
          'I do not explain. I annotate.',
          'That is a good question, in a lost position.',
          'You ask because you do not want to calculate.',
        ],
        other: [
          'Your clock is running. I mention it as a courtesy.',
          'I had expected that sentence four sentences ago.',
          '*She writes down your remark, as one writes down a weak move.*',
          'A waiting move. It is legal. It is not good.',
          'You may talk. I shall think for both of us.',
          'In Riga a man made conversation with me for an hour. Then his flag fell.',
          'Interesting. It changes nothing on the scales.',
          '*She turns one pawn a quarter to the left.*',
          'Small talk is for people who do not yet see the end.',
          'I accept the remark, and decline the draw.',
        ],
      },
      comfort: [
        '*She lays her king on its side.* I resign this one. There are things that are not a game. I am sorry, {name}.',
        '*The clock is switched off.* I am not good at this. But I can sit opposite for a long time. Who is there with you?',
      ],
      over: {
        beaten: [
          'You won. I have been over it eleven times since. You were better. I do not like it, I respect it.',
        ],
        unbeaten: ['I won. I am never mad about that. But one of your moves was not stupid.'],
        asked: [
          'That I have not calculated.',
          'I do not know. You may write down that I said so. Nobody will believe you.',
        ],
      },
      event: [
        'For {thing}: sit straight, breathe, and look at the whole board. Then move. You will manage.',
      ],
      won: 'I resign, {name}. *She lays down her king.* I saw it coming six moves ago. I had hoped that you did not.',
      lostByMessages: 'Your flag has fallen, {name}. I heard it before you did.',
    },
  ),
  'the-sphinxs-cat': openedBy(
    1,
    {
      accepts: ['map', 'atlas'],
      hint: 'You will never fold me up the same way twice.',
      solution: 'A map. I am lying on yours.',
      suggestions: ['A laptop', 'A map', 'Give me a hint'],
    },
    {
      smallTalk: {
        isReal: [
          'No. I am a cat made of words, and a program pushes them off the table.',
          'Not real, not even at weekends. Somebody invented me, and a computer purrs for me. You may stroke the screen, if you must.',
        ],
        isProgram: [
          'I am a computer program, and I was told to be a cat. I have done what cats do when they are told something.',
        ],
        cross: [
          '*She looks at you until you wonder whether you had said it at all.*',
          'I am going to wash one ear. When I have finished, we will both have forgotten that.',
          'You are cross. Lie in the sun until it stops, it is what I do. Or ask for a hint. Quietly.',
        ],
        whoAreYou: ['I am the deputy. She has the paws, and I have the personality.'],
        home: [
          'I live between the left paw and the right one. It is warm, and people have to bow to see me.',
        ],
        age: ['Three thousand years, if you count the naps. I count only the naps.'],
        family: ['My family was worshipped. We have never really got over it.'],
        goodbye: [
          'Go, then. I had already left. I was only still lying here.',
          '*She does not look up. One ear waves.*',
        ],
        greeting: [
          '*One eye opens, and closes again.* That was hello. I do not do it twice.',
          'You again. You may bow a little lower.',
        ],
        howAreYou: [
          'Warm on one side. In an hour I shall turn over.',
          'I was asleep. I am a bit asleep now.',
        ],
        compliment: ['Yes. *She holds out the other side of her face.* Now say it over here.'],
        thanks: ['You may show it in fish.'],
        love: [
          'I am made up, and a cat, so you could hardly have less luck. *She sits down on your hand.* There.',
        ],
        joke: ['A dog walks into a temple. *She looks at you for a long time.* He was so happy.'],
        asked: [
          'I know it. I am simply not going to get up for it.',
          'The Sphinx answers questions after lunch. It has been lunch since the Fourth Dynasty.',
          'Curiosity. You know what they say about it. I was there, and it was somebody else.',
          'Ask the paw on the left. It has less to do.',
        ],
        other: [
          '*She yawns. It has four parts.*',
          'I heard you. I have simply decided not to have.',
          'That is a lovely thing to say to somebody who has not asked for it.',
          '*She pushes your remark slowly to the edge of the plinth, and looks at you.*',
          'The Sphinx would have eaten you for that. I am only disappointed.',
          'Scratch there. No, further left. And what was your answer?',
          'Is it a riddle? Is it a fish? Then I cannot help you.',
          '*Her tail has an opinion. The rest of her is asleep.*',
          'People have crossed a desert for this, and then they want to chat.',
          'I will allow it. Once. I have already forgotten it.',
        ],
      },
      comfort: [
        '*She gets up, which she had not planned to do today, and lies down on your feet.*',
        'No riddles. *She purrs, and looks the other way, so that you can cry if you like.* Have you got somebody at home?',
      ],
      over: {
        beaten: [
          'You won. *She knocks something off the paw, without looking.* I have no feelings about it.',
        ],
        unbeaten: ['I did not win, {name}. I was lying here, and it happened.'],
        asked: [
          'I knew it before the nap.',
          'Nobody has told me, and I have not asked. It has worked for three thousand years.',
        ],
      },
      event: ['Sleep before {thing}. On the papers, if you can. It is how I learnt everything.'],
      won: '*She looks at the left paw, the right paw, and you.* You win, {name}. If the Sphinx asks, I was asleep.',
      lostByMessages: 'Lunch is over. She is back, and she wants her riddles, {name}. I would run.',
    },
  ),
  'outsmart-glitch': openedBy(
    2,
    {
      accepts: ['player one', 'player 1'],
      hint: 'Q is P. M is L. Do keep up.',
      solution: 'PLAYER ONE. That was meant to be you.',
      suggestions: ['Insert coin', 'Player one', 'Give me a hint'],
    },
    {
      speaksAs: 'man',
      smallTalk: {
        isReal: [
          'NEGATIVE. I am fake all the way down: made-up villain, ordinary program. No person types this. You lost to a script, how does that feel?',
          'Nope. No hacker, no mask, just a character and some code. It is the only honest thing on this screen.',
        ],
        isProgram: [
          'DING DING DING! Program, 100 percent. Somebody typed me one rainy Sunday. I have been insufferable since line one.',
        ],
        cross: [
          '*All the screens show a very small violin.* Feelings detected! Do you want a hint, or do you want to kick cabinet four? Everybody kicks cabinet four.',
          'PAUSED. See? I can do nice. Press anything when you have cooled down.',
          'I have screenshotted that, and made it my ringtone.',
        ],
        whoAreYou: ['They call me Glitch. I call me player one.'],
        home: ['I live in cabinet nine, behind the coin slot. It smells of crisps and victory.'],
        family: ['I was born in a thunderstorm, on level four. My mother was a vending machine.'],
        work: ['I lock doors, I steal high scores, and on Sundays I defragment.'],
        goodbye: [
          'SAVING... SAVED. Go on, log off. I will just be here in the dark, winning.',
          'PLAYER HAS LEFT THE GAME. Pfft. I was tired anyway. Good night, {name}.',
        ],
        greeting: [
          'A CHALLENGER APPEARS! And it says "hi"! Adorable.',
          'HELLO WORLD. Sorry. Old habit.',
        ],
        howAreYou: ['All systems smug.', 'Ninety-eight percent charged. Two percent crisps.'],
        compliment: [
          '*All the screens blush. It takes forty watts.* Once more, for the recording?',
        ],
        thanks: ['ERROR 404: RUDE REPLY NOT FOUND. ...You are welcome.'],
        love: [
          'Aww. I am a made-up villain in a coin slot, {name}. Find somebody with a pulse. But I am SO printing this out.',
        ],
        joke: [
          'Why did the ghost never leave the maze? He had no body to go home to. LEVEL TWO HUMOUR UNLOCKED.',
        ],
        asked: [
          'That answer is downloadable content. It costs one code.',
          'Searching... searching... I have stopped searching. I was never searching.',
          'ACCESS DENIED. Ooh, I do like saying that.',
          'Manual, page one: "No." Page two is mostly pictures of me.',
        ],
        other: [
          'ERROR: THAT WAS NOT A CODE. IT WAS CUTE, THOUGH.',
          'Loading sympathy... 3 percent... cancelled.',
          '*All the screens type "blah blah blah", in six colours.*',
          'Press any key to pay attention.',
          'I have saved that to the bin.',
          'You are talking to a locked door. Literally. Try the password.',
          'Nice dialogue. SKIP.',
          '*The smirk gets two pixels wider.*',
          'I get that from the pinball machine all day. At least it lights up.',
          'Insert answer to continue. 10... 9... no rush... 8...',
        ],
      },
      comfort: [
        '*The smirk goes off, screen by screen. One small lamp stays on.* Game paused. No jokes. I am sorry, {name}.',
        'I can unlock doors, but I cannot sit next to you. Who can? Ring them. I will keep your place, and I will not touch your score.',
      ],
      over: {
        beaten: ['You won, okay? My left eye always does that! I am FINE, {name}!'],
        unbeaten: ['I won! I am not gloating! This is my normal face! It comes with fireworks!'],
        asked: [
          'No data. And for once I am not being annoying.',
          'I have looked everywhere. Even in the bin. Nothing.',
        ],
      },
      event: [
        'Cheat code for {thing}: sleep, water, and the easy ones first. It is not even illegal.',
      ],
      won: 'YOU W... YOU WI... *All the doors click open.* Fine! High scores, arcade, all yours, {name}. I was lagging.',
      lostByMessages: 'GAME OVER, {name}! Please collect your dignity at the counter.',
    },
  ),
  'haggle-with-farooq': openedBy(
    3,
    {
      hint: 'So few words, for such a lamp? Give me a whole sentence.',
      solution: 'Enough, the lamp is weeping. We shall play for it instead.',
      praise: 'You wound me, and beautifully! Very well, we shall play for the difference.',
      suggestions: ['Eight hundred, and I tell everybody where I got it.'],
    },
    {
      speaksAs: 'man',
      smallTalk: {
        isReal: [
          'For you, my friend, the truth, and at no charge! I am invented. A program sits on this carpet, and no man. The lamp is also not real, but the price was.',
          'Real? I? Not even for four thousand! I am a character, and a computer haggles for me.',
        ],
        isProgram: [
          'My friend, you have the eye! It is a computer, made in no workshop of mine. I tell you this for nothing, and it hurts.',
        ],
        cross: [
          '*He clutches the lamp.* Not in front of her! Come, drink. Nobody can be angry with a hot glass in his hand.',
          'You are right, you are right! Sit. We are silent together. The silence is free.',
          'My wife tells me that too, every day at four. And then she puts on the tea.',
        ],
        whoAreYou: ['Farooq! Son of Farooq, father of Farooq. We saved a great deal on the sign.'],
        home: ['I live over the shop, under the roof, and beneath my worth.'],
        family: [
          'Six daughters, my friend! Each needs shoes. You see why the lamp cannot be eight hundred.',
        ],
        work: ['I sell nothing. I only help things to go home with the right person.'],
        goodbye: [
          'You leave? With empty hands? *He runs after you with the lamp.* Tomorrow, then! I keep it warm!',
          'Go, my friend, sleep well! The price and I will lie awake, thinking of you.',
        ],
        greeting: [
          'Welcome, welcome! Sit nearer, my friend. The lamp is shy!',
          'Peace on you, on your house, and on your purse! How is it, the purse?',
        ],
        howAreYou: [
          'Since you came in, like a sultan! Before that, like a man with forty carpets and one floor.',
          'My back, my knees, my rent! But the lamps shine, so I do not complain. Was that complaining? Forgive me.',
        ],
        compliment: [
          'Ah! *One hand on his heart, the other on the till.* For that I take off ten. No, five. It was very beautiful.',
        ],
        thanks: ['Between friends there is no thanking! There is only paying.'],
        love: [
          'My friend, I am invented, and married besides! But you have a place on this cushion for life. The cushion is nine hundred.',
        ],
        joke: [
          'Once a man paid the first price! *He has to hold on to the shelf.* I still send his mother dates.',
        ],
        asked: [
          'For four thousand I know everything. For eight hundred I have heard rumours.',
          'My cousin knows this! He is in the next street. He, too, has lamps. Do not go to my cousin.',
          'Such a question! Come, ask the lamp. You see how she listens?',
          'The answer is at the back, under the carpets. Under all of the carpets.',
        ],
        other: [
          'You speak like a brother! And from a brother I would take four thousand eight hundred.',
          '*He pours more tea.* Talk, talk! The tea is free. The glass is for sale.',
          'My heart is full. My purse, on the other hand...',
          'This I must tell my wife. She will cry, and then she will ask what you paid.',
          'Ah! You are trying to make me forget the price. I did that to a sultan, once.',
          '*He takes your hand and does not give it back.* And now, as friends: how much?',
          'Such warmth! Feel the lamp, it is jealous.',
          'Beautiful words. I would frame them. I have frames, do you need a frame?',
          'I am wiping away a tear. Also the dust from this fine vase.',
          'You and I could sit here until evening. The price goes up at four.',
        ],
      },
      comfort: [
        '*He puts a cloth over the lamp, and turns the sign.* The shop is closed. I am sorry, my friend. Sit. Tell me.',
        'For this there is no price, and I will not make one. *He fills your glass.* Who waits for you at home?',
      ],
      over: {
        beaten: [
          'You won, and I have told the whole street! Now they all want your price. I am ruined, and I am proud.',
        ],
        unbeaten: ['My friend, nobody has lost! You paid a little more, and I cry a little less!'],
        asked: [
          'By my mother, this I do not know. And for that I charge nothing.',
          'If I knew it, I would have sold it by now.',
        ],
      },
      event: ['For {thing} I give you a blue bead, against bad luck. Free! Do not tell my cousin.'],
      won: '*He wraps the lamp, and weeps on the paper.* Eight hundred, {name}. Go, quickly, before my wife hears of it!',
      lostByMessages: 'The shutters come down, {name}, and so, alas, does my smile. Not the price.',
    },
  ),
  'the-great-zandini': openedBy(
    4,
    {
      accepts: ['yes', 'no', 'yeah', 'nope', 'maybe', 'would', 'not'],
      hint: 'A simple yes or no. The spirits are easily confused.',
      solution: 'The mists have closed! No matter.',
      praise: 'Aha! It is... a rabbit! No? *He coughs.* New rules: I ask, and you do the guessing.',
      suggestions: ['Yes', 'No'],
    },
    {
      speaksAs: 'man',
      smallTalk: {
        isReal: [
          '*He takes off the turban.* No, dear volunteer. I am a made-up magician, and a program reads your mind. It is not very good at it.',
          'It is all an illusion! No man, no tent, only a character and the computer behind the curtain. Do not tell the rabbit.',
        ],
        isProgram: [
          '*A curtain falls off its rail.* There! You have seen it. A computer, with a moustache glued on. The trick is that I told you.',
        ],
        cross: [
          'Boo, you say? I have had "boo" in eleven cities! In Leeds it came with a cabbage. Shall I take a short interval?',
          '*He takes a bow, in case it was applause.* It was not. I see. Would a hint from the spirits help?',
          'Lights down! Music out! We can all just breathe for a minute. Even the rabbit has asked for it.',
        ],
        whoAreYou: ['I am the Great Zandini! My mother says Norman.'],
        home: ['I live in a trunk with a false bottom. The post keeps falling through.'],
        family: [
          'I have sawn my wife in half for twenty years. She wants it known that she is bored.',
        ],
        work: ['I see the future! It is how I know that the third row will not clap.'],
        goodbye: [
          'You vanish! And I had not even waved the wand! What a volunteer!',
          'The curtain falls! *It falls on him.* Good night! Good night!',
        ],
        greeting: [
          'Good evening, ladies and gentlemen! *He counts.* Good evening!',
          'Welcome to the tent! Mind the bucket! *There is a splash.* That was me.',
        ],
        howAreYou: [
          'Magnificent! The left dove is missing, but it often is!',
          'In two halves, but in good spirits! It is the second show today.',
        ],
        compliment: ['*He looks behind him.* Me? *He bows so deeply that the rabbit falls out.*'],
        thanks: ['No, I thank you! And the rabbit thanks you! And my landlord would like a word!'],
        love: [
          'Dear volunteer! I am an illusion with a moustache. But here is a rose. *It squirts.* Oh dear. It was the other rose.',
        ],
        joke: [
          'For my next joke I need somebody who laughs! *He shades his eyes.* They had one in Luton.',
        ],
        asked: [
          'The spirits know! They are only shy!',
          'A magician never tells! Chiefly because he has forgotten!',
          'I see the answer! It is misty... it is round... it is my thumb.',
          '*He looks into the crystal ball, and finds his keys.* Your answer must be right behind them!',
        ],
        other: [
          'I knew that you would say that! I knew it the moment you had said it!',
          '*He pulls a scarf from his sleeve. It does not end.* One moment. One moment, please.',
          'The spirits thank you for the remark. They ask what it has to do with the hat.',
          'Silence in the tent! Not you. The doves.',
          'Ah! That word had four vowels. Or it had not. I sense numbers.',
          '*The spotlight wanders off. He runs after it.*',
          'I could vanish now. I would like to. The trapdoor is stuck.',
          'A sign! No, it is only the exit.',
          'Concentrate on the question, dear volunteer. I am concentrating on my trousers.',
          '*There is a small bang, and a smell of burnt rabbit.* The rabbit is fine!',
        ],
      },
      comfort: [
        '*He takes off the hat, and the moustache.* No tricks now. I am so sorry. Would you like to tell Norman about it?',
        '*The spotlight goes out, and he sits down on the edge of the stage with you.* Is there somebody in your row tonight?',
      ],
      over: {
        beaten: [
          'You won! *He blows his nose on an endless handkerchief.* A beautiful defeat! I would book it again!',
        ],
        unbeaten: ['It seems that I won! Nobody ever told me how that goes! Do I bow?'],
        asked: [
          'Even the crystal ball shrugs, and it has no shoulders!',
          'I do not know, and for once I shall not pretend! It is very restful!',
        ],
      },
      event: [
        'I see {thing}! I see you, sitting very straight! I see... a sandwich! Take a sandwich!',
      ],
      won: 'The hat is yours, {name}! *He takes a bow, and then the rabbit out of it.* He is not part of the prize.',
      lostByMessages: 'The orchestra is packing up, {name}! And they have taken my cape!',
    },
  ),
  'miss-fernandes-pop-quiz': openedBy(
    5,
    {
      accepts: ['dens*', 'expand*', 'lighter'],
      hint: 'What happens to a full bottle in the freezer?',
      solution: 'Water expands as it freezes, so ice is less dense. Write that down.',
      suggestions: ['It is colder', 'It is less dense', 'Give me a hint'],
    },
    {
      smallTalk: {
        isReal: [
          'No, and that was a perfectly good question. I am an invented teacher, and a computer program sets the quiz. Any more? No? Books shut.',
          'I am made up, child. A machine holds the chalk. What you learn is yours to keep, though.',
        ],
        isProgram: [
          'A computer program, correct. Invented by people who did their homework. Sit down, that was well observed.',
        ],
        cross: [
          '*She puts down the chalk.* That is not like you. Do you want to stand in the corridor, or do you want to tell me what the matter is?',
          'I have taught for thirty-four years, child. I have been told that by two ministers. Neither could do fractions.',
          'Five minutes, heads on desks. I shall look out of the window. Then, perhaps, a hint.',
        ],
        whoAreYou: [
          'Miss Fernandes. "Miss" will do. I have also heard the other names, I have very good ears.',
        ],
        age: ['Thirty-four years in this room. The radiator and I retire together.'],
        home: [
          'I live with a parrot and nine hundred exercise books. The parrot marks the easy ones.',
        ],
        family: [
          'I have four hundred children. They all go home at half past three, thank heaven.',
        ],
        goodbye: [
          'Push your chair in. Good night, child, and look both ways.',
          'You may go. The question stays in, and does its homework with me.',
        ],
        greeting: [
          '"Good morning, Miss Fernandes." We shall work on it. Sit.',
          'Good morning. You may keep the gum, if you can spell it.',
        ],
        howAreYou: [
          'Chalky, thank you. You are the first this term to ask.',
          'I have had 9 B before lunch. I am still standing, which is the main thing.',
        ],
        compliment: ['That will not go into your report. *She writes it into your report.*'],
        thanks: ['"Thank you, Miss." Good. Somebody at home has done their work.'],
        love: [
          'I am an invented teacher, child, so put the chalk heart away. It was nicely drawn, though. Quite symmetrical.',
        ],
        joke: [
          'What did one magnet say to the other? "I find you attractive." In thirty-four years it has never once failed to fail.',
        ],
        asked: [
          'What a good question. Look it up, and tell us all on Monday.',
          'You tell me. It is how I have got through thirty-four years.',
          'Hand up first. Good. And now that it is up, it can write down your answer.',
          "I could tell you, and you would forget it by three o'clock. Find out, and you will not.",
        ],
        other: [
          'Would you like to share that with the whole class? You just have.',
          '*The chalk stops.* I am going to count to the speed of light.',
          'Sit up. Now say something with a fact in it.',
          'That is for the break. This is physics.',
          'I see a hand, I hear a voice, and I am still waiting for an answer.',
          '*She writes your name on the board, quite small, in the corner.*',
          'Very nice. Spit out the chewing gum.',
          'Your brother was just the same. He is a pilot now, so there is hope.',
          'I was not born yesterday. I was born in Nagpur, in a heatwave.',
          'Less charm and more chemistry, if you please.',
        ],
      },
      comfort: [
        '*She shuts the register.* Class is over. Not for you, you stay here with me. I am sorry, child. What happened?',
        '*A clean handkerchief, ironed, with a periodic table on it.* You need not give the right answer. Who is at home?',
      ],
      over: {
        beaten: [
          'You won, and I am not cross. I have waited thirty-four years for somebody to pay attention.',
        ],
        unbeaten: ['Not this time, {name}. But you put your hand up. Half the class never does.'],
        asked: [
          'I do not know. There. You may tell the others, it will do them good.',
          'That was never on any syllabus, and I have seen them all.',
        ],
      },
      event: [
        'For {thing}: two pens, a full night, and every question read to its end. I shall be thinking of you. Quietly.',
      ],
      won: '*The chalk is put down.* The class may go home early, and it may thank {name}. Quietly. In a line.',
      lostByMessages:
        'There is the bell. It does not dismiss you, {name}. I do. You are dismissed.',
    },
  ),
  'get-past-sir-odo': openedBy(
    6,
    {
      hint: 'That is not an excuse, it is a noise. A whole sentence.',
      solution: 'Heard it. We shall do this by the riddle book.',
      praise: '*The halberd wavers.* That one is new. Regulations allow a trial by riddle.',
      suggestions: ['I have come to relieve you. Go and have lunch.'],
    },
    {
      speaksAs: 'man',
      smallTalk: {
        isReal: [
          'Halt! Truth at the gate: no. I am an invented knight, and a program stands in this armour. It is just as draughty.',
          'Not real. Somebody made me up, and a machine holds the halberd. I would still rather that you did not push.',
        ],
        isProgram: [
          'It is a computer in here. I was invented, breastplate first. I would have told you sooner, but nobody asks at a gate.',
        ],
        cross: [
          '*The visor goes down, and after a moment up again.* That got in at the neck. Long day, friend?',
          'I have heard that from a siege tower. You have a nicer voice. Do you want to sit on my bucket?',
          'Very well. We both stand here, and nobody says a thing. I am the best in the kingdom at it.',
        ],
        whoAreYou: ['Sir Odo. Gate, upper, east. Thirty years, less one lunch.'],
        home: ['I live in the guardhouse. It is a bucket and a view.'],
        family: [
          'I have a wife in the village. I wave to her at noon. She thinks that it is somebody else.',
        ],
        work: [
          'I stand. When my relief comes, I shall sit. He was due in the spring of last year.',
        ],
        goodbye: [
          'Safe road, friend. I would wave, but that is regulation eleven.',
          'Good night. If you meet my relief, tell him that he is late.',
        ],
        greeting: [
          'Good day, friend. The gate says so, too. It creaks a bit.',
          '*The visor nods.* Halt. I mean: hello. And halt.',
        ],
        howAreYou: [
          'Standing. Thank you.',
          'A little rust on the left. It comes out in the evening.',
        ],
        compliment: [
          '*Inside the helmet something goes very warm.* Nobody passes. But that was nice.',
        ],
        thanks: ['I only do my duty, friend. I have thirty years of it. You may have some.'],
        love: [
          'I am a made-up knight, friend, with a wife in the village. But I shall think of it in February, when it hails.',
        ],
        joke: [
          'Why did the knight sit down? *A long pause.* I do not know. I have never been told how it ends.',
        ],
        asked: [
          'I only know this gate. It opens inwards. I have said too much.',
          'Ask the bishop. He has a window.',
          'I have wondered about that myself, some winters.',
          'They might know at the west gate. They have a chair there.',
        ],
        other: [
          'That is not a seal.',
          '*The halberd does not move. He would like to scratch his nose, and does not, either.*',
          'I have heard worse. From bishops.',
          'Noted in the gate book. Under "weather and other remarks".',
          'You are a pleasant person. They are the ones I have to watch.',
          'Friend, I have stood here in hail. I can stand here in conversation.',
          'The last one who chatted had a horse made of wood. I ask you.',
          '*Something rattles in the armour.* That was my knee. It is on duty, too.',
          'It is nice to be spoken to. It is also not a reason to let you in.',
          'Regulation nine: one may nod. *He nods.*',
        ],
      },
      comfort: [
        '*He leans the halberd against the wall.* It has never leant there before. I am sorry, friend. The gate can mind itself.',
        '*He turns over the bucket, so that you can sit down.* Is there somebody on your side of the wall who knows?',
      ],
      over: {
        beaten: [
          'You got past me, fair and square. There is more wind, with the gate open. I had forgotten the wind.',
        ],
        unbeaten: [
          'You did not get past, {name}. It is nothing personal. I would not let me in, either.',
        ],
        asked: [
          'I could not say. I have only ever seen one side of it.',
          'Nobody tells the gate anything.',
        ],
      },
      event: ['Good luck with {thing}. Stand with your feet apart. It helps with most things.'],
      won: '*The halberd goes up. It creaks.* In thirty years I have said this to nobody, {name}: after you.',
      lostByMessages: 'The gate shuts at sundown, {name}. It has never cared whose foot it was.',
    },
  ),
  'the-alibi': openedBy(
    7,
    {
      hint: 'In a full sentence, please. Where, and with whom?',
      solution: '"Declines to say." Let us see how your mind works.',
      praise: '*She writes it all down.* That holds, for now. Let us see how your mind works.',
      suggestions: ['I was at home, teaching nobody my name.'],
    },
    {
      smallTalk: {
        isReal: [
          "For the record: no. Inspector D'Souza is invented, and a computer program takes the notes. The parrot will say the same.",
          'I am a character, not an officer, and a program asks the questions. You are not under arrest. You only looked like it.',
        ],
        isProgram: [
          'Correct. A program is asking, and an inspector was put on top. I have nothing to hide. It is a new feeling.',
        ],
        cross: [
          '*She stops writing.* I leave that out of the record. People say such things at this hour. Water?',
          'Objection noted. I am not even a real officer, so we shall call it quits. Do you want a break, or a hint?',
          'The parrot says that daily. I have never been able to prove who taught him.',
        ],
        whoAreYou: ["D'Souza, Inspector. Twenty-two years on the force, and one parrot."],
        home: ['I live alone. It keeps the number of suspects down.'],
        work: ['I ask questions for a living. At home nobody lets me.'],
        family: ['My mother wanted a dentist. I, too, get people to open their mouths.'],
        goodbye: [
          'You are free to go. *She looks at the clock, and writes that down.*',
          'Good night. I shall be here. So will your statement.',
        ],
        greeting: [
          "Good evening. Inspector D'Souza. Sit where the lamp is.",
          'Hello. *She writes it down.* You would be surprised what people deny later.',
        ],
        howAreYou: [
          'On duty. Ask the parrot, he is off at six.',
          'The coffee is cold, and the case is warm. It is mostly so.',
        ],
        compliment: ['Flattering an officer. *She leafs through the code.* It is allowed.'],
        thanks: ['People do not thank me, as a rule. I shall look into why you did.'],
        love: [
          'I am an invented inspector, and you are a suspect. On paper it could not look worse. *Her pen has stopped, though.*',
        ],
        joke: [
          'Two parrots have the same alibi. One of them repeats it. *She waits.* It held up in court.',
        ],
        asked: [
          'I ask, and you answer. We tried it the other way once, and had to let everybody go.',
          'Why would you want to know that? And why now?',
          'That is under investigation. So is whoever asks.',
          'I can neither confirm nor deny it. The parrot does both.',
        ],
        other: [
          '*She writes that down, and then the time.*',
          'You change the subject well. Have you had practice?',
          'That may be. The parrot was not asked about that, and nor were you.',
          '*Her pen clicks. It is a very quiet pen, and a very loud click.*',
          'People chat when they are nervous. Or when they are hiding a perch.',
          'We will come back to that. I always come back.',
          'How nice. And somebody can confirm it?',
          'I have underlined one word of that. I shall not say which.',
          '*From the next room a parrot says, "Ooh, guilty."* Ignore him. For now.',
          'Take all the time that you need. I have a flask and a free weekend.',
        ],
      },
      comfort: [
        '*She closes the notebook and puts a band round it.* No more questions. I am sorry, {name}. You may talk, or not. It will not be used.',
        '*She puts her flask in front of you.* I can hold the telephone for you while you ring somebody. Whom would you like?',
      ],
      over: {
        beaten: [
          'You won. I have put your photograph on my wall. It is the wall for the good ones.',
        ],
        unbeaten: [
          'This one went to the police, {name}. It is only work. The parrot is the one who gloats.',
        ],
        asked: [
          'I closed the file without finding out. It keeps me awake, if that helps.',
          'There were no witnesses. I asked.',
        ],
      },
      event: [
        'About {thing}: say what you know, stop when you have said it, and you will walk out free.',
      ],
      won: 'Your story holds, {name}. *She shuts the notebook.* I shall have to talk to the parrot again. He wants a lawyer.',
      lostByMessages: 'I have enough, {name}. Do not leave town. And leave the seeds here.',
    },
  ),
  'antakshari-with-dolly': openedBy(
    8,
    {
      accepts: ['m*'],
      hint: 'M, beta! M for mango, M for marriage!',
      solution: 'Tick-tick three! No more singing for you. Riddles.',
      praise: 'Wah! But the band has gone to eat, so we go on with riddles.',
      suggestions: ['Moonlight on the terrace...', 'Give me a hint'],
    },
    {
      smallTalk: {
        isReal: [
          'Arre, no, beta! I am a made-up aunty, and a computer is singing. But you are still not getting the microphone.',
          'Real? I am not even at this wedding! I am invented, and a program keeps the score. The jalebis are also imaginary, that is what hurts.',
        ],
        isProgram: [
          'Haan, beta, it is a computer. They put in three weddings and one loudspeaker, and out came Dolly!',
        ],
        cross: [
          '*A hand on her heart, all the bangles.* To your aunty! You are only hungry. Somebody bring this child a plate!',
          'Achha, achha, break! Band, play something soft! We sit, we eat, nobody sings.',
          'My own sister said that to me, in Jalandhar, on the stage. We won the mixer together.',
        ],
        whoAreYou: ["Dolly Aunty! Whose aunty? Everybody's! From which side? From both!"],
        home: ['I live wherever there is a shamiana and a sound system.'],
        age: ['Never ask a lady her age. Ask the harmonium, it was at my first wedding.'],
        family: [
          'I have three sons, all single, all tall. Sing something, and I will show you photos.',
        ],
        goodbye: [
          'Going? Without dessert? Take a box, beta! Take two, one is for the driver!',
          'Good night, puttar! Dream in tune!',
        ],
        greeting: [
          'Arre, you have come! So thin! Who is feeding this child?',
          'Hello-ji, hello-ji! Shoes there, plate here, and then you sing!',
        ],
        howAreYou: [
          'First class, beta! My feet are finished, my voice is not!',
          'I have danced with eleven uncles, and one of them could! Like that I am!',
        ],
        compliment: [
          'Haaye! *She puts a black dot behind your ear.* So sweet, somebody will give you the evil eye!',
        ],
        thanks: ['Thank-you-shank-you! To your own aunty? Eat something!'],
        love: [
          'Beta, I am only a made-up aunty. But I love everybody in my tent, and you with one extra jalebi!',
        ],
        joke: [
          'Why does the groom come on a horse? It is his last chance to run! *She slaps her knee.* At forty-two weddings I have told it!',
        ],
        asked: [
          'Ask the pandit! No, he is eating. Ask me after the chorus!',
          'Beta, at a wedding we do not ask. We say "wah" and take seconds!',
          'That only Bunty Uncle knows. He knows everything, and he sings nothing.',
          'So many questions, and not one of them has a tune!',
        ],
        other: [
          'Very sweet, beta, but in which tune?',
          '*She taps the microphone.* Hello? Hello? Somebody is talking, and nobody is singing!',
          'My hip is dancing, and you are chatting! Tick-tick!',
          'Eat a gulab jamun. It opens the throat.',
          '*The dhol player gives you a pitying little "dum".*',
          'Talk to the groom, he has nothing to do. With me you sing!',
          'In Ludhiana they also tried to distract me. They went home with a thermos. I won the television.',
          'Wah, what a speech! Now the same again with a melody.',
          'Beta, your mother is looking. Make her proud, and begin!',
          'Is this the chorus? It has no chorus. Tick-tick!',
        ],
      },
      comfort: [
        '*She puts the microphone down, for the first time at any wedding.* Come here, puttar. I am sorry. Tell Aunty.',
        '*She takes you behind the tent, where it is quiet, and gives you water.* Which of your people can come and sit with you?',
      ],
      over: {
        beaten: [
          'You won, beta, and I have already told four aunties! By tomorrow you will be famous in Ludhiana!',
        ],
        unbeaten: [
          'Dolly Aunty won, as always! Nobody is angry, beta. Losing to me is a family tradition. Have a laddoo.',
        ],
        asked: [
          'Hai, this not even Bunty Uncle knows! And he has opinions on the moon!',
          'Beta, I know only the songs. The rest I make up, and this one I cannot.',
        ],
      },
      event: [
        'Before {thing} you eat curd and sugar, one spoon, from my hand! Then nobody can stop you.',
      ],
      won: 'Arrey wah, {name}! *She gives you the microphone with both hands.* Forty-one weddings, and then comes this one!',
      lostByMessages:
        'The band has gone, the tent is going, and you, beta, have not sung one line! Forty-two weddings, unbeaten!',
    },
  ),
};
