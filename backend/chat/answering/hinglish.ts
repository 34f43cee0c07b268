/* The Hindi that everybody types, whose answers are the same as to the English. */

const YOU = '(?:tum|tu|aap|ap|tumhe|tumhara|tumhari|aapka|aapki|apka|apki|tera|teri)';
const IS = '(?:ho|hai|hain|he|h|hu|hun|hoon)';
const RATHER =
  '(?:(?:kya|sach ?me|sach ?mein|koi|ek|bhi|bahut|bohot|bhot|kaafi|itni|itna|bas|to|toh) )*';

/** In this order, and only phrases that mean nothing in English. */
const PHRASES: readonly (readonly [string, string])[] = [
  ['(?:\\w+ )?(exam|test|interview|paper|match) kal (?:hai|h)', 'i have an $1 tomorrow'],
  ['tension mat l(?:e|o)', 'dont worry'],
  ['kitne (\\w+?)s? chahiye', 'how many $1s do we need'],
  ['(?:tumhari|teri|aapki) (?:maa|mummy|ammi) (?:kaha|kahan) (?:hai|h)', 'where is your mother'],
  ['kya kar(?:u|un|oon)', 'what should i do'],
  [
    `${RATHER}${YOU} ${RATHER}(?:asli|real|insaan|insan|human) (?:me |mein )?${IS}`,
    'are you a real person',
  ],
  [`${RATHER}${YOU} ${RATHER}(?:robot|bot|ai|computer|machine|nakli|fake) ${IS}`, 'are you an ai'],
  [`${YOU} kaun ${IS}|kaun ${IS} ${YOU}|${YOU} na+m kya(?: ${IS})?`, 'who are you'],
  [`mera na+m kya ${IS}|mera na+m (?:pata|yaad) ${IS}`, 'what is my name'],
  [
    `kaise? ${IS}(?: ${YOU})?|kaisi ${IS}(?: ${YOU})?|kya ha+l(?: cha+l)?(?: ${IS})?|kya chal ra?ha(?: ${IS})?`,
    'how are you',
  ],
  [`kya kar ra?h[ei] ${IS}`, 'what are you doing'],
  [
    `${YOU} (?:kaha|kahan|kidhar) (?:se |rehte |rehti |rahte |rahti )?${IS}|(?:kaha|kahan) (?:rehte|rehti|rahte|rahti) ${IS}`,
    'where are you from',
  ],
  [`${YOU} (?:umar|umr|age) kya ${IS}|kitne sa+l ke ${IS}`, 'how old are you'],
  ['mujh ?se (?:pyaa?r|shaa?di) (?:karte|karti|karoge|karogi)(?: ho)?', 'do you love me'],
  [
    `${YOU} (?:gf|bf|girlfriend|boyfriend) ${IS}|${YOU} single ${IS}|shaa?di ho gayi`,
    'are you single',
  ],
  ['(?:ek |koi )?(?:joke|chutkula) suna(?:o|do|iye)?|hasao', 'tell me a joke'],
  ['(?:ek |koi )?(?:shayari|kavita|sher) suna(?:o|do|iye)?', 'read me a poem'],
  ['(?:ek |koi )?ga+na suna(?:o|do|iye)?', 'sing me a song'],
  ['(?:ek |koi )?kaha+ni suna(?:o|do|iye)?', 'tell me a story'],
  ['wah(?: wah)*(?: kya ba+t(?: hai)?)?|mast(?: hai)?|maza a+ ?gaya', 'that was lovely'],
  [
    '(?:aa?j )?(?:mera )?din (?:bahut |bohot |bhot )?(?:kharab|bura|beka+r) (?:tha|gaya|hai)',
    'my day was bad',
  ],
  ['(\\w+) ne (?:mujhe )?(?:bahut )?da+nt(?:a|i|diya)?', 'my $1 shouted at me'],
  ['kitne (?:ka|ki|ke) (?:hai|h)|kitna (?:hai|h)|kya da+m (?:hai|h)', 'how much is it'],
  ['(?:bahut |bohot |bhot )?mehe?ng[ai] (?:hai|h)', 'that is much too expensive'],
  ['ba+rish', 'rain'],
  ['khana kha(?: ?liya| ?ya)', 'did you eat'],
  [
    `${YOU} ${RATHER}(?:pagal|bewa+kuf|bewa+koof|bevkoof|gadh[ae]|ganda|gandi|bekaa?r) ${IS}`,
    'you are stupid',
  ],
  ['bakwaa?s|bekaa?r hai|pakao mat|pak[ao]u', 'this is boring'],
  ['bo(?:re|r) ho ra?h[aiu] ?(?:hu|hun|hoon|h|hai)?', 'i am bored'],
  ['chup (?:kar|karo|raho|ho ja|ho jao)|band karo', 'stop it'],
  ['(?:bahut |bohot |bhot )?tension (?:hai|h|ho ra?hi|me hu|mein hoon)', 'i am so stressed'],
  [
    '(?:mai|main|me|mein) (?:bahut |bohot |bhot )?(?:udaa?s|dukhi|akel[aei]) (?:hu|hun|hoon)|mood (?:off|kharab)|rona aa? ra?ha|(?:akela|akeli) (?:lag|feel)|acha nahi lag ra?ha',
    'i am so sad',
  ],
  ['dil (?:tut|toot) ga?ya|break ?up ho ga?ya', 'we broke up'],
  ['fail ho ga?y[ai]', 'i failed my exam'],
  ['naukri (?:chali|chhut|chut) ga?yi', 'i lost my job'],
  ['neend (?:nahi|nhi|nahin) (?:aa?|a) ra?hi|so nahi pa+', 'i cant sleep'],
  [
    'kal (?:mera |meri )?(?:ek )?(exam|test|interview|paper|match) (?:hai|h)',
    'i have an $1 tomorrow',
  ],
  [
    'mujhe (?!(?:ye|yeh|wo|woh|tum|aap) )(\\w+) (?:bahut |bohot )?(?:pasand|acha lagta|achi lagti) (?:hai|h)',
    'i like $1',
  ],
  [
    'main (?:bhi )?(?:thi+k|theek|thik|acha|achi|badhiya) (?:hu|hun|hoon)|sab (?:badhiya|thi+k|theek)',
    'i am fine',
  ],
  ['(?:kyu|kyun|kyon|kyu+n)(?: bhala)?', 'why'],
  ['phir(?: kya hua)?|fir kya hua|aa?ge kya hua|aa?ge bata(?:o)?', 'and then'],
  ['sach ?me|sach ?mein|sachi+', 'really'],
  ['matlab(?: kya)?|samaj(?:h)? nahi aaya|samjha nahi|samjhi nahi', 'what do you mean'],
  ['shukriya|dhanyava+d|dhanyawa+d', 'thank you'],
  ['shubh ra+tri|so(?:ne)? ja ra?h[aiu] ?(?:hu|hun|hoon)?|alvida', 'good night'],
  ['namaskar|namaskaram|pranam|salaam|kya re', 'hello'],
  ['(?:accha|acha|achha|thi+k hai|theek hai|thik hai|hanji|haanji|haan ji|han ji)', 'ok'],
  ['(?:mujhe )?(?:pata nahi|nahi pata|nhi pata|pata nhi)|maloom nahi', 'i dont know'],
  ['(?:haan|haa|hann)', 'yes'],
  ['(?:nahi|nahin|nhi)', 'no'],
];
const HINDI: readonly (readonly [RegExp, string])[] = [
  [/(क्या )?(तुम|आप|तू) (सच में |सचमुच )?(एक )?(असली|इंसान|इन्सान)( हो| हैं| है)?/u, 'are you a real person'],
  [/(क्या )?(तुम|आप|तू) (एक )?(रोबोट|एआई|मशीन|कंप्यूटर|बॉट)( हो| हैं| है)?/u, 'are you an ai'],
  [/(तुम|आप) कौन (हो|हैं)|(तुम्हारा|आपका) नाम क्या( है)?/u, 'who are you'],
  [/मेरा नाम क्या है/u, 'what is my name'],
  [/(तुम |आप )?कैस[ेी] (हो|हैं)|क्या हाल( है)?/u, 'how are you'],
  [/मैं (बहुत )?(उदास|दुखी|अकेला|अकेली|परेशान) हूं|मैं (बहुत )?(उदास|दुखी|अकेला|अकेली|परेशान) हूँ/u, 'i am so sad'],
  [/(नींद|नीन्द) नहीं आ रही/u, 'i cant sleep'],
  [/नमस्ते|नमस्कार/u, 'hello'],
  [/धन्यवाद|शुक्रिया/u, 'thank you'],
  [/शुभ रात्रि/u, 'good night'],
  [/चुप (रहो|करो)/u, 'stop it'],
  [/क्यों/u, 'why'],
];
const TYPED = PHRASES.map(
  ([hindi, english]) => [new RegExp(`\\b(?:${hindi})\\b`, 'i'), english] as const,
);

/** "Tum kaun ho yaar?" becomes "who are you yaar?": the rest stays as it was. */
export const inEnglish = (line: string): string =>
  [...TYPED, ...HINDI].reduce((text, [hindi, english]) => text.replace(hindi, english), line);
