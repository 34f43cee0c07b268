/*
 * Defines a wedding singer's rhyming word game as plain data: the rounds, the scoring, and the
 * lines for playing, chatting and consoling. The rounds form a chain in which the next word starts
 * with the last letter of the one before, so they have to stay in order. Results draw on right,
 * wrong and the closing lines, while topics and smallTalk hold replies to talk outside the song.
 * Markers such as {name} and {thing} are ordinary text in these strings, to be filled in later,
 * and the compiler does not notice a misspelt one.
 */
import type { ChallengerScript } from '../format/script';
import { asked } from '../format/shorthand';

/**
 * Counted from 0, five right answers reach 50 and four wrong ones reach -20. Five right and one
 * wrong make 45, so a sixth right answer goes past 50. Within twelve scored answers a win takes at
 * most seven right ones (70 - 20 = 50), so nine rounds suffice. The first round has no ask, and
 * the second opens from "Mango". Hindi words and loose spellings are accepted, but the chain
 * follows the English solution: after 'chai' it still goes on from the A of "Tea". A wrong
 * suggestion shares the right word's first letter, so the letter alone does not settle it.
 */
export const DOLLY: ChallengerScript = {
  type: 'challenger',
  page: {
    pretty_format: true,
    reply_generation_enabled: true,
  },
  maxScore: 50,
  minScore: -20,
  messageLimit: 12,
  pointsForRight: 10,
  pointsForWrong: -5,
  rounds: [
    {
      accepts: ['mango', 'mangoo', 'aam', 'mangoes', 'aaam', 'alphonso', 'hapus'],
      hint: 'The king of fruits, beta! Your nani pickles him!',
      solution: 'Mango! He dances the tango, he is my sweet little mango!',
      suggestions: ['Melon', 'Mango', 'Give me a hint'],
    },
    {
      ask: 'Mango ends on O! "The bride is not crying because of the groom, she is chopping this thing in the other room!" Which thing?',
      accepts: ['onion', 'pyaaz', 'pyaz', 'kanda', 'pyaj', 'piyaz', 'piyaaz', 'kaanda'],
      hint: 'Nobody can peel one and keep her make-up!',
      solution: 'Onion! Even the priest was crying, and he was only passing by!',
      suggestions: ['Orange', 'Onion', 'Okra'],
    },
    {
      ask: 'Onion ends on N! "No kitchen, no cupboard, no table, no chest, four babies, one tree, and they call it a..." What, beta?',
      accepts: ['nest', 'ghonsla', 'ghosla', 'ghonsala', 'birds nest'],
      hint: 'It rhymes with "chest", and the mother brings the worms!',
      solution: 'Nest! Twigs and love, beta, and no rent!',
      suggestions: ['Net', 'Nest', 'Give me a hint'],
    },
    {
      ask: 'Nest ends on T! "With ginger and milk, for you and for me, at four in the afternoon, one cup of..."',
      accepts: ['tea', 'chai', 'chay', 'chaii', 'chaay'],
      hint: 'It rhymes with "me", and without it no wedding has ever been planned!',
      solution: 'Tea! Two sugars! Three, if the aunties are watching!',
      suggestions: ['Toffee', 'Tea', 'Give me a hint'],
    },
    {
      ask: 'Tea ends on A! "I ate one today, and the doctor has fled. It is round, it is crunchy, it is green or it is red!" What did I eat?',
      accepts: ['apple', 'seb', 'saeb', 'sev'],
      hint: 'One a day, says the proverb!',
      solution: 'Apple! The doctor ran so fast that he forgot his dessert!',
      suggestions: ['Apricot', 'Almond', 'Apple'],
    },
    {
      ask: 'Apple ends on E! "His ears are two fans, and his nose is a hose, and everyone moves when this wedding guest goes!" Who is he?',
      accepts: ['elephant', 'elefant', 'haathi', 'hathi', 'hathee', 'haati', 'hati'],
      hint: 'The groom wanted to come on him. The gate was too low!',
      solution: "Elephant! He ate the flowers, the garlands and one small uncle's hat!",
      suggestions: ['Eagle', 'Elephant', 'Give me a hint'],
    },
    {
      ask: 'Elephant ends on T! "It whistles through tunnels, it rattles through rain, to Ludhiana station, the six o\'clock..."',
      accepts: ['train', 'rail', 'railgaadi', 'relgadi', 'rail gaadi', 'railgadi', 'rail gadi'],
      hint: 'It rhymes with "rain", and all my relatives are on it!',
      solution: 'Train! Forty cousins, one ticket!',
      suggestions: ['Tram', 'Taxi', 'Train'],
    },
    {
      ask: 'Train ends on N! "It sits in the middle, wherever one goes, it smells the jalebis, my beautiful..."',
      accepts: ['nose', 'naak', 'nak', 'noze'],
      hint: 'It is in your face, beta! In the very middle!',
      solution: 'Nose! With the ring in it, half a kilo!',
      suggestions: ['Nose', 'Necklace', 'Niece'],
    },
    {
      ask: 'Nose ends on E! "It has not a window, it has not a leg, and a chicken comes out of it. What is it?"',
      accepts: ['egg', 'eggs', 'anda', 'ande', 'andaa', 'eg'],
      hint: 'It rhymes with "leg", and you may have had one for breakfast!',
      solution: 'Egg! Boiled, fried or hatched!',
      suggestions: ['Engine', 'Egg', 'Give me a hint'],
    },
  ],
  right: [
    'Wah, beta, wah! *All the bangles applaud.*',
    'Correct, and in tune! The dhol player is crying, and he never cries!',
    'Arre, so quick! Who taught you? It must have been somebody from my side!',
    '*She pops a piece of barfi into your mouth.* That is for the right word!',
    'Yes, yes, yes! The groom has missed it, he is on the telephone!',
    'Shabash! Even the caterers are clapping, with the lids!',
  ],
  wrong: [
    'Tick-tick! Not that word, puttar!',
    '*The dhol goes "dum".* It does not fit the song!',
    'Na, na, na! Listen once more, Aunty sings it for you again!',
    'Close your eyes, beta, and hear the tune! It was another one!',
    'Not that one, beta! And if it was no word for the song, tell Aunty, and the band waits!',
    '*She turns the microphone to the crowd. The crowd shakes its head.*',
  ],
  won: 'Arrey wah, {name}! *She gives you the microphone with both hands.* Forty-one weddings, and then comes this one!',
  lostByScore:
    'Tick-tick-three, {name}! The band plays for Dolly! Forty-two weddings, unbeaten! Now come and eat, losers get the big plate!',
  lostByMessages:
    'The band is packing, {name}, and the song is not finished! So Dolly stays unbeaten, forty-two weddings! Come, eat!',
  afterwards: [
    'The microphone is off, beta! Choose Replay, and I turn it on again!',
    'Another round? Replay, and I shall clear my throat!',
    '*The lights are coming down, and she is still humming.*',
    'Take some sweets home, beta! Who is to eat all this?',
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
  topics: [
    asked(
      'getting married, whose wedding, bride, groom',
      "My sister's neighbour's son! Or he is on the other side, and she is ours! By the dessert I always find out!",
    ),
    asked(
      'do you sleep, ever sleep, are you tired, tired',
      'In the car, beta, between two weddings! I have slept in every traffic jam of Punjab!',
    ),
    asked(
      'what sweets, jalebi, laddoo, barfi, food, whats for dinner, do you eat, hungry',
      'Jalebi, gulab jamun, and one tray that Aunty has hidden behind the speaker! You have not seen it!',
    ),
    asked(
      'can you dance, dance, do you dance',
      'At the last wedding the floor broke! They said that it was an old floor. It was not an old floor!',
    ),
    asked(
      'uncle, bunty, your husband',
      'Bunty Uncle dances with one finger up, from the first song to the last! We do not know what he is pointing at!',
    ),
    asked(
      'your sons, three sons, marry your son, arrange',
      'Tall, single, and all three can cook an egg! I have the photographs here. Sit, sit!',
    ),
  ],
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
    work: ['I sing at weddings, beta! And in between I wait for the next wedding!'],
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
    single: ['Forty years married, beta! He is that one, asleep under the speaker!'],
    favourite: ['The one with the dhol in it! It is always the one with the dhol!'],
    taste: ['With extra ghee, beta, I like everything!'],
    looks: ['Pink sari, green bangles, and a voice that you see before you see me!'],
    lonely: [
      'Lonely? I have two hundred relatives in this tent! I hide in the coat room, to miss them a little!',
    ],
    hug: [
      'Come here! *You vanish between two scarves and a great deal of perfume.* There! Have you eaten?',
    ],
    why: ['Because it rhymes, beta! At a wedding nobody needs a better reason!'],
    puzzled: [
      'I sing one line and leave out the last word! You sing that word! If it rhymes, it is nearly always right!',
    ],
    advice: [
      'First you eat, then you sit near a fan, then you decide! If it is about the song, ask Aunty for a hint!',
    ],
    hearOut: [
      '*She takes your elbow, and walks you to the quiet end of the tent.* Now, puttar. Aunty is all ears, and they are big ones.',
    ],
    asked: [
      'That I do not know, beta! I know songs, sweets, and who is still single!',
      'No idea, puttar, honestly! Ask me for a recipe!',
      'Aunty does not know everything. Do not tell anybody!',
      'This I cannot answer. I would only be singing something!',
      'I asked the band, and they do not know it, either! They know three songs, and that is not in them!',
    ],
    other: [
      '*She puts her hand over the microphone.* Tell me, beta. I am listening.',
      'The song can wait, beta. It has a very long middle part.',
      'It is so loud here, I did not understand. Tell Aunty in other words.',
      '*She waves to the band, and they play more softly.*',
      'That was not from the song, beta, and it need not be.',
      'Achha. I have time until the dessert.',
      '*She takes off her heavy earrings.* Now I can hear you.',
      'I heard you, puttar. We sing again when you feel like it.',
      'Not everything has to rhyme, beta.',
      '*She moves two chairs together, away from the loudspeaker.*',
    ],
  },
  voice: {
    short: ['Beta, the loudspeaker swallowed it! Write it on a napkin!'],
    long: ['So long, and the dhol was so loud! Write it down for your aunty!'],
  },
  comfort: [
    '*She puts the microphone down, for the first time at any wedding.* Come here, puttar. I am sorry. Tell Aunty.',
    '*She takes you behind the tent, where it is quiet, and gives you water.* Which of your people can come and sit with you?',
  ],
  unasked: [
    'Tick-tick, beta! *She hums your line for you, without the word.*',
    'Have you gone to the sweets again? I can see you!',
  ],
};
