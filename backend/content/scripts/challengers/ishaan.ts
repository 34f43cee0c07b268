/*
 * Holds one cooking quiz as data, led by a chef who asks, judges, scolds and consoles. Only the
 * call to scene does any work, and it runs when the module loads. The last line of opening sets
 * the task for the first round, which is why that round has no ask while the seven after it bring
 * their own. The replies, endings and small talk stand in lists beside the rounds, and in the
 * comfort lines the chef drops the game. {name} and {thing} are plain text in ordinary strings, so
 * TypeScript does not notice a misspelt one.
 */
import type { ChallengerScript } from '../format/script';
import { scene } from '../format/shorthand';

/**
 * The play guide repeats the numbers below in words, so a change to maxScore, minScore,
 * messageLimit or the points needs the same change in play_guide_doc. From zero, four right
 * answers make 40, and two wrong ones make -20. Eight right and four wrong also come to 80 - 40 =
 * 40, which takes all eight rounds and all twelve messages and leaves none for a hint. Suggestions
 * offer at least one accepted word, except in the tadka round, where only the hint is offered and
 * the answer is not given away. An entry in right may be a string or an object with a toast.
 */
export const ISHAAN: ChallengerScript = {
  type: 'challenger',
  speaksAs: 'man',
  page: {
    pretty_format: true,
    reply_generation_enabled: true,
    reply_generation_layout: 'user-inline-message',
    show_chat_play_guide: true,
    play_guide_doc: {
      header: { label: 'Kitchen rules' },
      content: {
        type: 'text',
        title: 'How to survive the service',
        description:
          'Chef Ishaan has read your review, and tonight you cook beside him. First he wants a dish of your own: describe what you make of his basket. After that he throws the evening\'s disasters at you, one at a time.\n\nA good answer earns 10 points, and 40 put your dish on his menu. A bad one costs 10. At minus 20 he hands you the sponge.\n\nYou have twelve messages before the kitchen closes. You may ask for a hint. It costs a message and no points, though he will sigh.\n\nAfter a first mistake you may try again. After a second he does it himself and moves on.\n\nNever use the word "fine".',
      },
      cta_label: 'Yes, Chef',
    },
  },
  opening: [
    scene(
      'The kitchen, ten to seven',
      'Forty guests are on their way, and he has read your review.',
    ),
    "*A basket lands in front of you: one mango, three chillies, yesterday's rice.*",
    'So you are the one who called my menu "fine". Make me a dish out of that and talk me through it. If I am bored, the sink is over there.',
  ],
  pushesSuggestions: true,
  maxScore: 40,
  minScore: -20,
  messageLimit: 12,
  pointsForRight: 10,
  pointsForWrong: -10,
  rounds: [
    {
      accepts: [
        'rice',
        'mango',
        'chilli',
        'chillies',
        'chili',
        'chutney',
        'salsa',
        'salad',
        'pulao',
        'kheer',
        'chawal',
        'aam',
        'mirch*',
      ],
      hint: 'Mango, chillies, rice. What goes in the pan, and what happens to it there?',
      solution: 'Crisp the rice, char the chillies, raw mango on top. It was lying right there.',
      praise: '*He tastes. He tastes again, which he did not mean to.* It is not boring.',
      suggestions: [
        'I fry the rice crisp and top it with chilli and mango.',
        'Plain pizza.',
        '*I tie my apron.* "A cold rice pudding, with mango and a whisper of chilli."',
      ],
    },
    {
      ask: "Service! Table four's curry is so hot that the man can see through time. What do you stir in?",
      accepts: ['yoghurt', 'yogurt', 'curd', 'dahi', 'cream', 'milk', 'coconut', 'butter'],
      hint: 'Chilli dissolves in fat. Think of a cow.',
      solution: 'Yoghurt! Water only gives the fire a tour.',
      suggestions: ['Water.', 'Yoghurt, Chef.', 'Give me a hint.'],
    },
    {
      ask: 'The dal is salted, spiced and still dull. One squeeze of what?',
      accepts: ['lemon', 'lime', 'nimbu', 'tamarind'],
      hint: 'It is sour and yellow, like my first head chef.',
      solution: 'Lemon. When it lacks something, it lacks lemon.',
      suggestions: ['Lemon.', 'Ketchup.'],
    },
    {
      ask: 'Your pan of oil is on fire. Now! What do you do?',
      accepts: ['lid', 'cover', 'smother', 'blanket', 'off'],
      hint: 'Never water! Take away its air.',
      solution: '*He turns off the gas and slides a lid over it.* Like that. Never water.',
      suggestions: ['Throw water on it.', 'Gas off, lid on.', 'Give me a hint.'],
    },
    {
      ask: 'The biryani wants the dearest spice in the world. What do you fetch from my safe?',
      accepts: ['saffron', 'kesar'],
      hint: 'Red threads, out of a crocus.',
      solution: 'Saffron. Three threads. I have counted the rest.',
      suggestions: ['Turmeric.', 'Pepper.', 'Saffron.'],
    },
    {
      ask: 'I have boiled milk, added lemon and pressed it under your review. What have I made?',
      accepts: ['paneer', 'cheese', 'chhena'],
      hint: 'It is often seen with spinach.',
      solution: 'Paneer. The first good thing to come out of that review.',
      suggestions: ['Paneer.', 'A mistake.'],
    },
    {
      ask: 'Hot ghee, mustard seeds, curry leaves, poured over at the last second. Name it.',
      accepts: ['tadka', 'tarka', 'temper*', 'chaunk'],
      hint: 'In English it is something that I lose nightly.',
      solution: 'Tadka. Tempering. The sound of dinner being ready.',
      suggestions: ['Give me a hint.'],
    },
    {
      ask: 'Dessert. Sugar, heat, nothing else, until it is amber. What is it?',
      accepts: ['caramel*'],
      hint: 'It sits on top of a custard.',
      solution: 'Caramel. And now it is charcoal.',
      suggestions: ['Jam.', 'Caramel.', 'Give me a hint.'],
    },
  ],
  right: [
    '*A grunt. The waiters exchange looks: he never grunts.*',
    'Yes. Who told you? Was it my mother?',
    'Correct. Do not smile, it gets in the food.',
    {
      content: '*He hands you the good knife.*',
      toast: { text: 'Chef is almost impressed', text_color: '#2E1D1C', bg_color: '#FFC070' },
    },
    'Right. I am furious.',
  ],
  wrong: [
    '*He tastes the air.* No. Not that.',
    'No! But the pan is still warm.',
    'That does not go in this pot.',
    '*He looks at the ticket, and shakes his head.*',
    'Not that. And if it was not an answer, say so, and I take everything off the heat.',
  ],
  won: [
    '*He chalks your dish at the top of the board.*',
    'It is... fine, {name}. *He grins.* Hurts, does it not? You start on Monday.',
  ],
  lostByScore: [
    '*He presents the sponge on a silver dish, with a garnish.*',
    'Two hundred plates, {name}. Hot tap is on the left.',
  ],
  lostByMessages:
    'Kitchen is closed. Too slow, {name}. Sit, have some staff dal, and tell nobody that I was nice.',
  afterwards: [
    'The stoves are cold. Choose Replay for another service.',
    'Still here? Replay, or mop.',
  ],
  over: {
    beaten: [
      '*He polishes one pan for a very long time.* You won. Who taught you? I want their number.',
    ],
    unbeaten: ['The kitchen won. It mostly does. I do not celebrate, {name}, I clean down.'],
    asked: [
      'How would I know? I have been in a kitchen since I was fifteen.',
      'It is not on the menu, and it never was.',
    ],
  },
  event: ['Eat something before {thing}. Eggs. Not cereal. That is all the love you get.'],
  smallTalk: {
    isReal: [
      'No. Made up, like the waiting list. A program runs this kitchen, and no chef. So do not eat anything that it says.',
      'I am a character, and a computer does the shouting. Your dinner you must cook for real.',
    ],
    isProgram: [
      'A computer, yes. No hands, no tongue, and it judges food. I have had critics like that.',
    ],
    cross: [
      '*He puts down the knife.* In my kitchen only I shout. What is it, bad day or bad question?',
      'Fine! Take five. Behind the bins, like everybody else. The pan will wait.',
      'That was seasoned, at least. Want a hint, or want to throw a potato?',
    ],
    whoAreYou: ['Ishaan. Two stars, one ulcer, no hobbies.'],
    home: ['I live in that corner, between the freezer and my reputation.'],
    family: ['My mother cooks better than I do. If you print that, I will deny it.'],
    work: ['I have been in a kitchen since I was nine. They let me out for weddings.'],
    goodbye: [
      'Go. The pan stays on. Low heat, for you.',
      'Eat something before you sleep. Not here. We are full.',
    ],
    greeting: ['Hello is a starter. I ordered a main.', 'You are in my light. But hello.'],
    howAreYou: [
      'Hot, loud and two waiters short. So, well.',
      'Somebody has sent back the soup. Ask me again when I have forgiven them.',
    ],
    compliment: ['*He salts it, to see whether it gets better.* It does. Do not do it again.'],
    thanks: ['Do not thank me. Wash your spoon.'],
    love: [
      'I am invented, and I smell of onions. But you may have the crispy bit from the bottom of the pot.',
    ],
    joke: ['A guest asked for his steak "well done". I said, "Thank you." He is still waiting.'],
    asked: [
      'Sauces I know, and that I do not. What put it on your plate?',
      'It is in no recipe of mine.',
      'I do not serve what I have not tasted, and I do not say what I do not know.',
      'No answer from this kitchen. Do we cook on, or is it important?',
    ],
    other: [
      'Is that for the pot, or is it about you? The pot can wait.',
      '*He turns the flame down.* It is loud in here, and I may have got that wrong. How are you?',
      'That I do not judge. Did something happen?',
      '*He puts down the knife.* All right, {name}?',
      'I shout about sauces, and not about people. What should I know?',
      'Service can stand still for a minute. A hint, or a break?',
      '*He sends the waiter away.* What is it about?',
      'If it was an answer, give it to me in other words. If not, I have ears, and they are free.',
      'Has somebody been rude to you? Here only I may shout, and I am not shouting.',
      'The question keeps, like rice. How was your day?',
    ],
  },
  voice: {
    short: ['I cannot hear over the fans! Write it on a ticket!'],
    long: ['A lot of talk, and I caught none of it. Orders in writing!'],
  },
  comfort: [
    '*He turns off every flame in the kitchen.* The guests can have bread. Sit down. What happened?',
    '*A bowl of plain rice and ghee lands softly in front of you.* Nobody is judging anything now. Eat first, or talk first.',
    'I shout about sauces, not about this. I am sorry, {name}. Is there somebody at home with you tonight?',
  ],
  unasked: [
    'Something is burning, {name}. I think it is my patience.',
    'The mango is ripening faster than you are deciding.',
  ],
};
