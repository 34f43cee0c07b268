/* What weighs on a user in everyday life. What is graver than that is heard before, by `grave.ts`. */
import { mentions, wordsOf } from './words';

/**
 * The lists may start with a line break, which would otherwise stick to the first phrase.
 */
const list = (phrases: string) => phrases.trim().split(/,\s+/);

/**
 * "i failed" stands here and in HURT, so isLow and isHurt both hold for it; which one counts
 * depends on which is asked first.
 */
const LOW = list(`
  sad, im scared, i am scared, lonely, upset, unhappy, depressed, miserable, anxious, worried, stressed, exhausted,
  heartbroken, not feeling well, dont feel well, feel sick, feeling sick, have a fever, have fever, headache, hurts, on my period, cramps, stomach ache, migraine, crying, cried, bad day, such a long day, had a long day, been a long day, long day at work, tough day, rough day, hard day, awful day, terrible day, horrible day,
  day was terrible, day was awful, day was horrible, day was bad, day was so bad, day was really
  bad, day was hard, day was rough, day was shit, day sucked, feel down, feeling down, feel low,
  feeling low, feel bad, feel awful, feel terrible, i failed, im tired, i am tired, so tired, too tired,
  nervous, not ok, not okay, not well, not happy, not fine, not so good, feel empty, feeling
  empty, feel numb, feel lost, feel alone, feeling alone, so alone, overwhelmed, burnt out, burned
  out, burnout, want to cry, cant stop crying, under pressure, much pressure, frustrated,
  homesick, hopeless, too much work, so much work, too much homework, so much homework, cant
  relax, hate myself, hate my life, in a bad mood`);
/**
 * One of these vetoes the phrases of LOW for the entire line: "im tired of walking" holds both "im
 * tired" and "tired of walking", so it is no low mood.
 */
const NOT_LOW = list(
  `not sad, not crying, not lonely, not upset, not worried, not tired, never sad, tired of walking,
  tired of waiting, tired of standing`,
);
/**
 * What others did to them, or what they lost or failed at. NOT_LOW has no say over these.
 */
const HURT = list(`
  a fight with my, i miss home, miss my home, fight with my, fought with my, an argument with my, argued with my, ignored me,
  ignores me, ignoring me, broke up, break up, breakup, dumped me, left me, hates me, shouted at
  me, yelled at me, laughed at me, laugh at me, bullied, made fun of me, i miss my, i miss her, i
  miss him, nobody likes me, no one likes me, nobody wants me, no one wants me, nobody wants you around, nobody loves me, no one loves me, nobody cares, no
  one cares, nobody understands me, no one understands me, nobody talks to me, no one talks to me,
  i have no friends, dont know anyone, dont know anybody, know nobody, dont have any friends, dont
  have friends, i have no one, i have nobody, lost my job, lost the job, got fired, was fired,
  fired me, laid off, i failed, ive failed, failed my, failed the, didnt get the job, got
  rejected, was rejected, rejected me, cheated on me, bad marks, bad grades, bad grade, hate my
  job, hate my school, hate school, disappointed in me, ghosted me, blocked me, lied to me,
  betrayed me, heart broken, heart is broken, broke my heart, lost my phone, lost my money, lost
  all my, everyone hates me, everybody hates me, ran away from home, left us, got dumped, cheated, talk to me anymore, kicked me out, got bullied, think im pregnant, anxiety, let everyone down, im a failure, i am a failure,
  im not good enough, i am not good enough, divorce, divorced, divorcing`);
const SLEEPLESS = list(`
  cant sleep, cannot sleep, couldnt sleep, not able to sleep, unable to sleep, cant fall asleep,
  insomnia, still awake, nightmare, bad dream, trouble sleeping, i wake up at night`);

const PEOPLE =
  '(?:everyone|everybody|people|they|he|she|kids|boys|girls|the others|classmates|friends|mom|mum|dad|parents|boss|teacher|sister|brother)';
/**
 * Each word brings its own space, and there may be none at all, so the patterns put what follows
 * directly after it: "they always keep laughing" and "they laugh" both fit.
 */
const ADVERBS =
  '(?:(?:there|always|all|just|keep|keeps|kept|is|are|were|still|really|even|also|will|would|be|so) )*';
/**
 * Backslashes are doubled because these are strings until HURTING joins them. The closing $ in
 * some is what keeps "they laugh at my jokes" out while "they laugh at me" matches, so removing it
 * would widen them a lot.
 */
const TREATED = [
  `${PEOPLE} ${ADVERBS}(?:laugh\\w*|make fun|makes fun|making fun|made fun|pick on|picks on|picking on|tease\\w*|teasing|star(?:e|ed|ing)|shout\\w*|yell\\w*|scream\\w*|scold\\w*|mock\\w*)(?: (?:at|of|on))?(?: me)?$`,
  `(?:shout\\w*|yell\\w*|scream\\w*|scold\\w*|laugh\\w*|mad|angry|disappointed) (?:at|with|in) me`,
  `scold(?:s|ed)? me`,
  `my (?:dog|cat|pet|parrot|hamster|rabbit) (?:ran away|is lost|is missing|is gone)`,
  `(?:feel like|im|i am) an? (?:bad|terrible|awful|horrible) (?:mother|mom|mum|father|dad|parent|person|friend|wife|husband|son|daughter|student)`,
  `i lost (?:my|the|our) (?:\\w+ )?(?:match|final|finals|game|race|competition|tournament|wallet|bag|keys?)`,
  `${PEOPLE} ${ADVERBS}call(?:s|ed|ing)? me (?:an? )?(?:fat|ugly|stupid|dumb|names|loser|weird|freak|pig|idiot|useless|lazy|dark|short)`,
  `${PEOPLE} ${ADVERBS}(?:doesnt|dont|never|wont|didnt) (?:get it|get me|understand|understand me|listen|listen to me|believe me|care|like me|want me|talk to me|text me|invite me|reply)$`,
  `(?:ate|eat|eating|sat|sit|sitting|walk) (?:\\w+ )?(?:\\w+ )?(?:alone|by myself|in the toilet|in the bathroom)`,
  `(?:no one|noone|nobody|who) to (?:talk|talk to|tell|turn to|sit with|eat with)`,
  `(?:dont want to|cant|afraid to|scared to|hate) (?:go|going) (?:back )?to (?:school|college|work|class)`,
  `what if (?:it|this|things|they) ${ADVERBS}(?:gets?|never|does not|doesnt|dont|stays?) (?:\\w+ )?(?:worse|better|stops?|change|changes|like this)`,
  `(?:im|i am) (?:so |such |really |just |too |an? )*(?:stupid|dumb|ugly|fat|useless|worthless|failure|loser|idiot|moron|disappointment)`,
  `i (?:just )?feel (?:so |really |just |very |like )*(?:stupid|dumb|ugly|fat|left out|invisible|a failure|ashamed|guilty|unwanted|ignored|a loser)`,
];
/**
 * The word boundary is needed for "he", which would otherwise be found inside "the". There is no i
 * flag, so the text must come in lower case, and without apostrophes or punctuation.
 */
const HURTING = new RegExp(`\\b(?:${TREATED.join('|')})`);
/** A mood in one word, or in a few: "down" alone may be a way to go. */
const MOOD =
  /^((so|very|really|just|a bit|kinda|im|i am|feeling) )*(tired|exhausted|drained|angry|scared|afraid|nervous)$|^(im|i am|i feel|feeling|im feeling) ((so|very|really|just|a bit|kinda) )*(down|low|meh|awful|terrible|bad|empty|numb|alone|mad)$/;

/** Who says why is not asked what it is. */
const WITH_A_REASON =
  /\b(sad|upset|stressed|worried|anxious|crying|tired|sick|depressed) (about|because|over|from|of) \w+/;

/** "Aww thats so sad" is said of a tale, and "im crying this is so sweet" is praise. */
const SYMPATHY =
  /^(?=.*\bcrying\b).*\b(sweet|cute|beautiful|happy|good|funny|lovely|laughing|joy|laughter)\b|\b(thats|that is|this is|its|how) ((so|really|very|just|a|kinda|too|actually) )*(sad|lonely|awful|terrible|horrible)\b/;

/**
 * One of three signs is enough. A feeling told with its reason counts as hurt too: "upset about my
 * exam". NOT_LOW applies to that sign alone, because "tired of walking" has the same shape as
 * "tired of him".
 */
export const isHurt = (line: string) =>
  mentions(line, HURT) ||
  HURTING.test(joined(line)) ||
  (WITH_A_REASON.test(joined(line)) && !mentions(line, NOT_LOW));
/**
 * No exceptions are made here: one phrase from the list is enough.
 */
export const isSleepless = (line: string) => mentions(line, SLEEPLESS);
/**
 * A phrase from LOW can be overruled by NOT_LOW or by SYMPATHY: "thats so sad" holds "sad" but
 * speaks of something else. MOOD must fit the line from start to end and cannot be overruled, so
 * "im down" is low, while "down" by itself is not.
 */
export const isLow = (line: string) =>
  (mentions(line, LOW) && !mentions(line, NOT_LOW) && !SYMPATHY.test(joined(line))) ||
  MOOD.test(joined(line));

/**
 * The patterns count on single spaces and no punctuation: in "they laugh at me!!" the $ has to
 * come right after "me".
 */
const joined = (line: string) => wordsOf(line).join(' ');
