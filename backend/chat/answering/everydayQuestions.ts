/* What everybody asks a character sooner or later. */
import type { EverydayQuestion } from '../../content/scripts/format/script';
import { wordsOf } from './words';

/** The first that fits. They see the line in lower case, without punctuation. */
const ASKED: readonly (readonly [EverydayQuestion, RegExp])[] = [
  ['whoAreYou', /\bwhat (should|can|do|shall) i call you\b/],
  [
    'isProgram',
    /\b(are you|youre|you are|is this|is it|am i (talking|chatting|speaking|writing) (to|with)|arent you) (really |actually |even |just |like |only |all )*(an? |the |some )?(ai|bot|fake|machine|chatbot|chat ?gpt|gpt|gemini|llm|siri|alexa|language model|made up|fictional|not real|program|computer|script|artificial( intelligence)?|automated)\b/,
  ],
  ['isProgram', /\b(are you|youre|is this) (really |actually |just |only )*(a )?robot\b/],
  [
    'isProgram',
    /\bwho (made|created|built|wrote|invented|programmed|trained|coded|designed) you\b|^(ai|bot|robot|fake|chat ?gpt)$|\bwho (made|created|wrote) this (story|game|app|chat)\b/,
  ],
  [
    'isProgram',
    /\b(nobody|no one|anyone|anybody|someone|somebody|a human|people) (really |actually |else )?(reads?|reading|sees?|seeing|writes?|writing) (this|these|it|my|back)\b/,
  ],
  ['isProgram', /\b(real|human) or (an? )?(ai|bot|robot|fake|machine)\b/],
  [
    'isReal',
    /\b(are you|is (anyone|anybody|somebody|someone)) (really |actually |even |just |like |here |there )*(an? )?(real|human|person|alive)\b/,
  ],
  [
    'isReal',
    /\bis (this|it|he|she) (really )?(a )?(real|human)( person| human| being)?$|\b(anyone|anybody|somebody|someone) (really )?there$/,
  ],
  [
    'isReal',
    /\bam i (talking|chatting|speaking) (to|with) (an? |even |really )*(real|human|person|somebody|someone)\b/,
  ],
  [
    'isReal',
    /\bdo you (really |even |actually )?exist\b|\byou (are not|arent|dont) (even )?(real|exist|human)\b/,
  ],
  [
    'isReal',
    /\b(can|could|will|shall|should|lets) (you |we |i )?(please )?(meet|meet up|video call|call|facetime|see) (you|me|up|in (real life|person)|irl|today|tomorrow|tonight|some ?(day|time))$/,
  ],
  ['isReal', /\b(can|could|shall|should) we (ever )?(meet|hang out|go on a date|video call)\b/],
  [
    'isReal',
    /\b(send|show) (me )?((a |some )?(selfie|(photo|picture|pic)s? of (you|yourself))|your (face|selfie|photo|picture|pic))s?\b/,
  ],
  [
    'isReal',
    /^(send |show )?(me )?(a |your )?(pic|selfie)$|\byour (phone |whatsapp )?(number|insta|instagram|snap|snapchat|whatsapp)\b/,
  ],
  [
    'myName',
    /\b(whats|what is|what was|do you (know|remember)|^say|guess|remember|you forgot|you forget|you know) my name\b|^(do you know )?who (am i|i am)$|\bdo you (even |still )?(know|remember) me$/,
  ],
  ['whoAreYou', /\b(whats|what is|tell me) your story\b/],
  [
    'whoAreYou',
    /\bwho(s| is| are)? (this|there|speaking|talking|texting)$|\bwho am i (talking|speaking|chatting|writing)\b|^(and |so )*(your )?(good )?name$|^who$|\bwhat is this( app| chat| place)?$|\bhow does this work$/,
  ],
  ['whoAreYou', /\bare you an? (boy|girl|man|woman|guy|male|female)\b|\bm or f\b/],
  [
    'whoAreYou',
    /\bwho are you\b|^what are you$|\bwhat are you called\b|\b(whats|what is) your name\b|(?<!\b(what|how) )\babout (yourself|you)$|\bintroduce yourself\b/,
  ],
  [
    'age',
    /\bhow old are you\b|\byour age\b|^age$|\bare you old$|\bwhen (is|s) your birthday\b|\bwhen were you born\b/,
  ],
  [
    'home',
    /\bwhere are you( from| now| right now| at| living| based)?$|\bwhere do you (live|stay|come from)\b|^where( you from)?$|\b(did|have) you (always |ever )*lived? (here|there)\b/,
  ],
  [
    'work',
    /\bwhat do you do( for (a living|work|money|fun)| all day| every day| here| in your (free|spare) time| when you .+)?$|\byour hobbies\b|\b(whats|what is) your (job|work|profession)\b/,
  ],
  ['work', /\bdo you (work|have a job)\b|\bwhere do you work\b/],
  ['single', /\bdo you believe in (love|marriage|soulmates|true love)\b/],
  [
    'single',
    /\b(are you|r you|you are) (still |already |even )*(single|married|taken|dating|engaged|in a relationship|seeing (anyone|somebody|someone))\b/,
  ],
  [
    'single',
    /\b(do|did) you (already |ever |even )*have (a |any |an )?(girlfriend|boyfriend|wife|husband|partner|crush|lover|girl|date)s?\b/,
  ],
  [
    'single',
    /\bhave you (ever )?(been in love|fallen in love|kissed|been kissed|had a (girl|boy)friend)\b|\bwho (do|did) you (love|have a crush on)\b/,
  ],
  [
    'single',
    /\bdo you (love|fancy|like) (anyone|anybody|someone|somebody)\b|\byour (girlfriend|boyfriend|crush)\b/,
  ],
  [
    'single',
    /\b(are|were) you (two |both |guys |ever )*(in love(?! with me)|together|a couple|dating)\b/,
  ],
  [
    'family',
    /\b(do you have|have you( got)?|tell me about|how is|hows|who is|whos|who is in|what about) (any |an? |your |the |many |a lot of |lots of )?(big |little |older |younger |best )?(family|brothers?|sisters?|siblings?|parents|mother|mum|mom|father|dad|kids|children|wife|husband|grand\w+|pets?|friends?)\b/,
  ],
  [
    'looks',
    /\bwhat do you look like\b|\bhow (tall|big|heavy|pretty|handsome) are you\b|\bhow much do you weigh\b/,
  ],
  [
    'looks',
    /\bare you (really |so |very |even )*(hot|sexy|pretty|handsome|beautiful|cute|tall|fat|good looking|attractive|ugly)\b|\bdescribe yourself\b|\bwhy are you (so )?(small|short|tall|big|fat|thin|pale|green|blue)\b/,
  ],
  ['looks', /\bwhat are you wearing\b/],
  ['looks', /\bwhat colou?r (is|are) your (hair|eyes)\b/],
  ['lonely', /\b(are|r|do|dont|arent) you (ever |get |feel |not |never |all )*(lonely|alone)\b/],
  [
    'love',
    /\b(do|dont|will|could|can|would) you (really |even |ever |also )*(love|like|miss|marry|date) me\b|\b(are you|you are) in love with me\b/,
  ],
  [
    'love',
    /^(did you |do you )?miss me$|\b(take me out|take me on a date|where would (we go|you take me))\b|\bdo you think (im|i am)\b|^am i (pretty|ugly|beautiful|handsome|cute|fat|stupid|boring|a bad person|weird)/,
  ],
  [
    'love',
    /\bwhat do you (think|like) (of|about) me\b|^(please )?marry me\b|\bdo you (find|(think|dream) (of|about)) me\b/,
  ],
  [
    'love',
    /^(\w+ )?(i )?(really |do |also |think i |will always |so )*(love|miss|missed) (you|ya)( so much| very much| too| more| babe| baby| dear| \w+)?$/,
  ],
  [
    'love',
    /\b(be|are you|are we) (my |best |good )*friends?( \w+)?$|\bbe my (girlfriend|boyfriend|gf|bf|valentine)\b|\b(kiss|date) me\b|\bkiss(es)? you\b/,
  ],
  [
    'love',
    /\b(can|may) i kiss\b|\bgo (out|on a date) with me\b|^(do you )?want to (date|go out|go on a date)\b/,
  ],
  ['hug', /\b(can|may|could) (i|you|we) (please )?(have |get |give me )?(an? )?(hug|cuddle)s?\b/],
  [
    'hug',
    /\b(give|want|need|send)( me)? (an? |some |your )?(big |warm |little )?(hug|cuddle)s?\b|\b(hug|cuddle|hold) me\b/,
  ],
  [
    'hug',
    /^((i )?(hug|hugs|cuddle|cuddles)( you)?( back)?( tight(ly)?)?)$|\bhold (my hand|hands)\b/,
  ],
  [
    'hearOut',
    /\b(can|could|may) i (tell|ask|share|confess|talk)\b|\bi (want|need|wanted|have) to (tell|ask) you\b|\bi (want|need|would like) to talk\b/,
  ],
  ['hearOut', /\bi have a (secret|confession)\b|^guess what$/],
  [
    'advice',
    /^(but |and |so |then )*(what if (she|he|they|i|we)\b|how (do|can|should) i\b|which (\w+ )?first)/,
  ],
  [
    'advice',
    /\b(what|how|which|who|when|where) (should|shall|do) i (do|say|wear|tell|choose|answer|write|ask|give|go|start|pick)\b|^(so |but |and |then )*should i\b/,
  ],
  [
    'advice',
    /\bwhat (would|do) you (do|think|suggest|advise)$|\bwhat would you do\b|\bwhat do you think (i|we) should\b|^(got |have you )?any (advice|tips?|ideas?|suggestions?)\b|\bwhat (i|we) (should|must|can|shall) do\b/,
  ],
  [
    'puzzled',
    /\bwhat (do|did) you mean\b|\bwhat does that mean\b|\bi (dont|do not|didnt) (get|understand|follow)( it| that| you| this)?$/,
  ],
  [
    'puzzled',
    /\b(makes? no|doesnt make( any)?|not making( any)?|dont make( any)?) sense\b|\bwhat are you (on about|talking about|saying)\b/,
  ],
  [
    'puzzled',
    /\b(nonsense|gibberish|confusing)$|^explain( please| that| this| it| more)*$|\b(no|not) understand\b|^((wait|lol|u[hm]|omg|sorry|ok) )*(huh|what|whats that|what is that|im (lost|confused))$/,
  ],
  [
    'favourite',
    /\b(what|whats|which|who|whos|do you have|tell me)\b.*(?<!\bmy )favourite\b|^(and |so )*(your )?favourite \w+( \w+)?$/,
  ],
  ['taste', /^(so |and |but |hey )*(do|dont) you (also |really |even )*(like|love|enjoy)\b/],
  [
    'help',
    /\b(can|could|will|would) you (please )?(help|advise|give me (some |an? )?(advice|tip))\b|\bi need (your |some )?(help|advice)\b|\bwhat can you do( for me)?$|^(please )?help( me\b| please|$)/,
  ],
  [
    'joke',
    /\b(tell|know|say|have|got|another|give|crack|hear|want|any)\b.*\bjokes?\b|^jokes?$|^(tell |say )?(another|another one|one more)( please)?$|\bmake me laugh\b|\b(say|tell me) something funny\b/,
  ],
  [
    'why',
    /^((but|and|so|oh|wait|hm|huh|no|nah) )*(why|how( so| come)?|why( is that| so| not| though| tho)?|for real|seriously|is that (so|true)|are you (sure|serious)|you (sure|serious))$/,
  ],
];

export function everydayQuestionIn(line: string): EverydayQuestion | null {
  const words = wordsOf(line).join(' ');
  return ASKED.find(([, pattern]) => pattern.test(words))?.[0] ?? null;
}
