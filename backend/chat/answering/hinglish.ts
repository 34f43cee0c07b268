/* The Hindi that everybody types, whose answers are the same as to the English. */

const YOU = '(?:tum|tu|aap|ap|tumhe|tumhara|tumhari|aapka|aapki|apka|apki|tera|teri)';
const IS = '(?:ho|hai|hain|he|h|hu|hun|hoon)';
const RATHER =
  '(?:(?:kya|sach ?me|sach ?mein|koi|ek|bhi|bahut|bohot|bhot|kaafi|itni|itna|bas|to|toh) )*';

/** In this order, and only phrases that mean nothing in English. */
const PHRASES: readonly (readonly [string, string])[] = [
  ['(?:chal|chalo|ab) khelte (?:hai|hain)|khelte (?:hai|hain)$', 'lets play'],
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
  [
    `${YOU} k(?:au|o)n ${IS}|k(?:au|o)n ${IS}(?: ${YOU})?|^kaun$|${YOU} na+m kya(?: ${IS})?|na+m kya ${IS} ${YOU}`,
    'who are you',
  ],
  [`mera na+m kya ${IS}|mera na+m (?:pata|yaad) ${IS}`, 'what is my name'],
  [
    `k(?:ai|e|ae)s[ei]? ${IS}(?: ${YOU})?|kya ha+l(?: cha+l)?(?: ${IS})?|kya chal ra?ha(?: ${IS})?|aur (?:tum|aap)|(?:tum|aap) (?:bata|suna)o`,
    'how are you',
  ],
  [`kya ka?r ra?h[ei] ${IS}`, 'what are you doing'],
  [`(?:${YOU} )?din kaisa (?:tha|raha|gaya|ja ra?ha)(?: hai)?`, 'how was your day'],
  [
    'hindi (?:me |mein |mai )?(?:aati|ati|aata|bolo|bol|baat|likho|jawab|samajh\\w*)(?: \\w+){0,2}',
    'can you speak hindi',
  ],
  [
    'english (?:me |mein |mai )?(?:samajh )?(?:kyu|kyun|kyon|nahi|nhi)(?: \\w+){0,2}',
    'why do you write english',
  ],
  [
    `${YOU} (?:kaha|kahan|kidhar) (?:se |rehte |rehti |rahte |rahti )?${IS}|(?:kaha|kahan) (?:se|rehte|rehti|rahte|rahti) ${IS}`,
    'where are you from',
  ],
  [`${YOU} (?:umar|umr|age) kya ${IS}|kitne sa+l k[ei] ${IS}`, 'how old are you'],
  ['mere dost banog[ei]', 'be my friend'],
  ['mil (?:sakte|sakti)(?: \\w+)?|milog[ei]', 'can we meet'],
  ['(?:mujhe )?gale laga ?(?:o|lo)|jhappi(?: do)?', 'hug me'],
  [`(?:kya )?(?:tum|aap) akel[aei] ${IS}`, 'are you lonely'],
  [
    `(?:tum|aap) (?:\\w+ )?(?:cute|pya+r[ei]|ach+h?[ei]|sundar|beautiful|sweet|funny|smart|mast) (?:ho|hain|lagt[ei] ho)`,
    'you are so sweet',
  ],
  ['ye(?:h)? kya (?:hai|h)', 'what is this'],
  ['kya (?:bolte|bolti|lagta) (?:ho|hai)(?: (?:tumhe|aapko))?', 'what do you think'],
  ['(?:mujhse )?sha+di karog[ei]', 'will you marry me'],
  ['(exam|test|interview|paper|match) (?:hai|h) kal', 'i have an $1 tomorrow'],
  ['(?:bahut )?bhoo?kh? lagi (?:hai|h)', 'i am hungry'],
  ['(?:bas )?aise hi|kuch (?:khaa?s )?(?:nahi|nhi)', 'nothing much'],
  ['kaise khel\\w*(?: \\w+)?', 'how do i play'],
  ['(?:kya )?(?:tum |aap )?mujhe (?:pasand|like) (?:karte|karti)(?: ho)?', 'do you like me'],
  ['mujh ?se (?:pya+r|sha+di) (?:karte|karti|karoge|karogi)(?: ho)?', 'do you love me'],
  [
    '(?:main |mai |me )?(?:tumse|aapse|tujhse) (?:bahut |bohot )?pya+r (?:karta|karti) (?:hu|hun|hoon)',
    'i love you',
  ],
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
  ['(\\w+) ne (?:\\w+ ){0,3}da+nt(?:a|i| diya)?', 'my $1 shouted at me'],
  ['(?:bahut |bohot |bhot )?(?:bura|kharab|beka+r|ganda) din(?: tha| hai)?', 'bad day'],
  ['(?:usne|wo|woh|vo) mujhe chh?od \\w+(?: \\w+)?', 'they left me'],
  ['(?:mera |meri )?maza+k (?:uda|bana)\\w*', 'everyone laughs at me'],
  [
    'mujhe (?:mot[aie]|ka+l[aie]|badsurat|bewakuf|pagal) (?:bol|bula|keh|kah)\\w+',
    'they call me ugly',
  ],
  [
    'koi (?:\\w+ ){0,2}(?:nahi|nhi|nahin) (?:karta|karti|karte|samajhta|sunta|chahta)|(?:mera|mere|meri) koi (?:dost |apna )?(?:nahi|nhi|nahin)(?: hai)?',
    'i have no one',
  ],
  ['(\\w+) se (?:jhagda|jhagra|lada+i)(?: ho ga?y[ai])?', 'a fight with my $1'],
  ['(\\w+) (?:mujhse )?gussa (?:hai|hain|h)(?: mujhse)?', '$1 is mad at me'],
  ['(?:(\\w+) ki|uski|unki) (?:bahut |bohot )?ya+d a+\\w*(?: ra?hi)?(?: hai)?', 'i miss my $1'],
  ['(?:aa?j )?mera (?:birthday|bday|janamdin|janmdin)(?: hai)?', 'its my birthday'],
  ['pass ho ga?y[ai]', 'i passed'],
  ['(?:bahut |bohot |bhot )khush (?:hu|hun|hoon)', 'i am so happy'],
  ['ghabra+hat(?: ho ra?hi)?(?: hai)?', 'i feel anxious'],
  ['(?:bahut |bohot |bhot )?thak (?:ga?ya|ga?yi|chuk[ai])(?: (?:hu|hun|hoon))?', 'i am so tired'],
  ['(?:bahut|bohot|bhot|itna) pressure', 'under pressure'],
  [
    'mujhe (?:tumse |aapse )?(?:kuch |ek baat )?(?:baat karni|batana|batani|kehna|kehni|bolna) (?:hai|h)',
    'i want to tell you something',
  ],
  ['kitne (?:ka|ki|ke) (?:hai|h)|kitna (?:hai|h)|kya da+m (?:hai|h)', 'how much is it'],
  ['(?:bahut |bohot |bhot )?mehe?ng[ai] (?:hai|h)', 'that is much too expensive'],
  ['ba+rish', 'rain'],
  ['khana kha(?: ?liya| ?ya)', 'did you eat'],
  [
    `${YOU} ${RATHER}(?:pagal|bewa+kuf|bewa+koof|bevkoof|gadh[ae]|ganda|gandi|bekaa?r) ${IS}`,
    'you are stupid',
  ],
  ['pagal ho(?: kya)?', 'you are stupid'],
  ['bakwaa?s|bekaa?r hai|pakao mat|pak[ao]u', 'this is boring'],
  ['bo(?:re|r) ho ra?h[aiu] ?(?:hu|hun|hoon|h|hai)?', 'i am bored'],
  ['chup (?:kar|karo|raho|ho ja|ho jao)|band karo', 'stop it'],
  ['(?:bahut |bohot |bhot )?tension (?:hai|h|ho ra?hi|me hu|mein hoon)', 'i am so stressed'],
  [
    '(?:mai|main|me|mein) (?:bahut |bohot |bhot )?(?:udaa?s|dukhi|akel[aei]) (?:hu|hun|hoon)|mood (?:off|kharab)(?: hai)?|rona aa? ra?ha|akel[aei] (?:lag|feel|hu|hun|hoon)|(?:mann?|dil) (?:nahi|nhi|nahin) lag ra?h[ai]|acha nahi lag ra?ha',
    'i am so sad',
  ],
  ['dil (?:tut|toot) ga?ya|break ?up ho ga?ya', 'we broke up'],
  ['fail ho ga?y[ai]', 'i failed my exam'],
  ['(?:naukri|job) (?:chali|chhut|chut) ga?yi', 'i lost my job'],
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
    'main (?:bhi )?(?:thi+k|theek|thik|acha|achi|badhiya|mast) (?:hu|hun|hoon)|sab (?:badhiya|thi+k|theek)',
    'i am fine',
  ],
  ['(?:kyu|kyun|kyon|kyu+n)(?: bhala)?', 'why'],
  ['alvida|(?:phir|fir|kal) mil(?:te hain?|enge)|chalt[ai] (?:hu|hun|hoon)', 'bye'],
  [
    'phir(?: kya hua)?|fir kya hua|aa?ge kya hua|aa?ge (?:bata|suna|bol|badh)o?|aur suna(?:o)?',
    'and then',
  ],
  ['sach ?me|sach ?mein|sachi+', 'really'],
  ['matlab(?: kya)?|samaj(?:h)? nahi aaya|samjha nahi|samjhi nahi', 'what do you mean'],
  ['shukriya|dhanyava+d|dhanyawa+d', 'thank you'],
  ['shubh ra+tri|so(?:ne)? ja ra?h[aiu] ?(?:hu|hun|hoon)?', 'good night'],
  ['maa?f (?:karna|karo|kar do|kardo)|maa?fi', 'sorry'],
  ['maza+k (?:tha|kar ra?h[ai] (?:tha|thi|hu|hun|hoon))', 'just kidding'],
  ['hi{2,}|hlo|helo+|hello{2,}|namaskar|namaskaram|pranam|salaam|kya re', 'hello'],
  [
    '(?:(?:accha|acha|achha) )?(?:accha|acha|achha|(?:thi+k|theek) h(?:ai)?|hanji|haanji|haan ji|han ji)',
    'ok',
  ],
  ['(?:mujhe )?(?:pata nahi|nahi pata|nhi pata|pata nhi)|maloom nahi', 'i dont know'],
  ['badhiya', 'good'],
  ['(?:haan|haa|hann|^han$)', 'yes'],
  ['(?:nahi|nahin|nhi)', 'no'],
];
/** The same in Devanagari, without the dots that many leave out. */
const HINDI_PHRASES: readonly (readonly [string, string])[] = [
  [
    '(?:हिंदी|हिन्दी) (?:में )?(?:आती|आता|बोल\\S*|बात\\S*|लिख\\S*|जवाब\\S*|समझ\\S*)(?: (?:करो|करोगे|करोगी|दो|हो|है|हैं|सकते|सकती))*',
    'can you speak hindi',
  ],
  ['(?:इंग्लिश|अंग्रेजी|english) (?:में )?(?:क्यों|नहीं)(?: \\S+){0,2}', 'why do you write english'],
  [
    '(?:क्या )?(?:तुम|आप|तू) (?:सच में |सचमुच |सच्ची )?(?:कोई )?(?:एक )?(?:असली|इंसान|इन्सान|रियल)(?: (?:इंसान|इन्सान))?(?: (?:हो|हैं|है))?',
    'are you a real person',
  ],
  [
    '(?:क्या )?(?:तुम|आप|तू) (?:कोई |एक )?(?:रोबोट|एआई|ai|मशीन|कंप्यूटर|बॉट|नकली)(?: (?:हो|हैं|है))?',
    'are you an ai',
  ],
  [
    '(?:तुम|आप|तू) कौन (?:हो|हैं|है)|कौन (?:हो|हैं) (?:तुम|आप)|(?:तुम्हारा|आपका|तेरा) नाम(?: क्या)?(?: है)?',
    'who are you',
  ],
  ['मेरा नाम (?:क्या|पता|याद) है', 'what is my name'],
  ['(?:तुम |आप )?(?:क्या कर रह[ेी]) (?:हो|हैं|है)', 'what are you doing'],
  [
    '(?:तुम |आप )?कैस[ेी] (?:हो|हैं|है)(?: (?:तुम|आप))?|(?:क्या|कैसा) (?:हाल|चल रहा)(?: चाल)?(?: है)?|और (?:तुम|आप)|(?:तुम|आप) (?:सुनाओ|बताओ|सुनाइए|बताइए)',
    'how are you',
  ],
  [
    '(?:क्या )?(?:तुम |आप )?मुझसे (?:प्यार|शादी) (?:करते|करती|करोगे|करोगी)(?: (?:हो|हैं))?',
    'do you love me',
  ],
  ['(?:मैं )?(?:तुमसे|आपसे|तुझसे) (?:बहुत )?प्यार (?:करता|करती) (?:हूं|हुं)|(?:आई )?लव यू', 'i love you'],
  [
    '(?:मैं )?(?:बहुत |थोड़ा |थोड़ी )?(?:उदास|दुखी|अकेला|अकेली|परेशान)(?: (?:महसूस|फील) (?:कर रह[ाी]|हो रहा))? (?:हूं|हुं|है)|मन (?:नहीं लग रहा|खराब है|उदास है)|(?:रोना|रोने का मन) (?:आ|हो|कर) रहा(?: है)?|अच्छा नहीं लग रहा(?: है)?',
    'i am so sad',
  ],
  ['(?:नींद|नीन्द) नहीं आ(?: रही|ती)?(?: है)?|सो नहीं पा(?: रह[ाी])?(?: (?:हूं|हुं))?', 'i cant sleep'],
  ['(?:बहुत )?(?:टेंशन|तनाव|स्ट्रेस)(?: में)? (?:है|हूं|हो रही है)', 'i am so stressed'],
  ['(?:बहुत )?थक ग(?:या|ई|यी)(?: (?:हूं|हुं))?', 'i am so tired'],
  ['(?:आज का |मेरा )?दिन (?:बहुत )?(?:खराब|बुरा|बेकार) (?:था|गया|रहा)', 'my day was bad'],
  ['(?:मेरा |हमारा )?ब्रेक ?अप हो गया|(?:मेरा )?दिल टूट गया', 'we broke up'],
  ['(?:मैं )?(?:एग्जाम |परीक्षा |पेपर )?(?:में )?फेल हो ग(?:या|ई|यी)', 'i failed my exam'],
  ['(?:मेरी )?(?:नौकरी|जॉब) (?:चली|छूट|छुट) गई', 'i lost my job'],
  ['(\\S+) ने (?:\\S+ ){0,3}(?:डांटा|डांट दिया|डाटा)', 'my $1 shouted at me'],
  ['कोई (?:मुझे )?(?:नहीं समझता|समझता नहीं|पसंद नहीं करता|बात नहीं करता)', 'nobody understands me'],
  ['(?:बहुत )?(?:बुरा|खराब|बेकार) दिन(?: था| है)?', 'bad day'],
  ['मूड (?:बहुत )?(?:खराब|ऑफ)(?: है)?|अकेल[ाी] (?:लग|फील)(?: \\S+){0,2}', 'i am so sad'],
  ['(?:उसने|वो|वह) मुझे छोड\\S* \\S+', 'they left me'],
  ['(?:मेरा )?मजाक (?:उडा|बना)\\S*', 'everyone laughs at me'],
  ['मुझे (?:मोट[ाी]|काल[ाी]|बदसूरत|बेवकूफ|पागल) (?:बोल|बुला|कह)\\S+', 'they call me ugly'],
  [
    'कोई (?:\\S+ ){0,2}नहीं (?:करता|करते|सुनता|चाहता|समझता)|मेरा कोई (?:दोस्त |अपना )?नहीं(?: है)?',
    'i have no one',
  ],
  ['(\\S+) से (?:झगडा|लडाई)(?: हो ग(?:या|ई))?', 'a fight with my $1'],
  ['(\\S+) (?:मुझसे )?(?:गुस्सा|नाराज) (?:है|हैं)', '$1 is mad at me'],
  ['(?:(\\S+) की|उसकी|उनकी) (?:बहुत )?याद आ\\S*(?: रही)?(?: है)?', 'i miss my $1'],
  [
    '(?:तुम|आप) (?:\\S+ )?(?:प्यार[ेी]|अच्छ[ेी]|सुंदर|क्यूट|स्वीट|मजेदार) (?:हो|हैं|लगत[ेी] हो)',
    'you are so sweet',
  ],
  ['(?:क्या )?(?:तुम|आप) अकेल[ाेी] (?:हो|हैं)', 'are you lonely'],
  ['(?:मुझे )?गले (?:लगाओ|लगा लो)|झप्पी(?: दो)?', 'hug me'],
  ['मिल (?:सकते|सकती)(?: \\S+)?|मिलोग[ेी]', 'can we meet'],
  ['क्या करूं', 'what should i do'],
  ['(?:यह|ये) क्या है', 'what is this'],
  ['कैसे खेल\\S*(?: \\S+)?', 'how do i play'],
  ['(?:चलो )?खेलते हैं(?: चलो)?|खेलो', 'lets play'],
  ['आगे (?:सुनाओ|बताओ|बोलो|बढो|क्या हुआ)|(?:फिर|और) (?:क्या हुआ|सुनाओ)', 'go on'],
  ['(?:आज )?मेरा (?:जन्मदिन|बर्थडे)(?: है)?', 'its my birthday'],
  ['(?:मैं )?पास हो ग(?:या|ई)', 'i passed'],
  ['(?:मैं )?बहुत खुश (?:हूं|हुं)', 'i am so happy'],
  ['बोर हो रह[ाी](?: (?:हूं|हुं))?', 'i am bored'],
  ['बोरिंग(?: है)?|बकवास(?: है)?|मजा नहीं आ\\S*(?: रहा)?', 'this is boring'],
  ['(?:तुम |आप )?(?:कहां|किधर) (?:से|रहते|रहती) (?:हो|हैं)', 'where are you from'],
  ['(?:तुम्हारी|आपकी) (?:उम्र|एज) (?:क्या|कितनी)(?: है)?|कितने साल (?:के|की) (?:हो|हैं)', 'how old are you'],
  ['(?:एक |कोई )?(?:जोक|चुटकुला) सुना\\S*', 'tell me a joke'],
  ['(?:एक |कोई )?कहानी सुना\\S*', 'tell me a story'],
  ['मेरे दोस्त बनोग[ेी]', 'be my friend'],
  ['हा हा|(?:हा){2,}', 'haha'],
  ['घबराहट(?: हो रही)?(?: है)?', 'i feel anxious'],
  [
    'मुझे (?:तुमसे |आपसे )?(?:कुछ |एक बात )?(?:बात करनी|बताना|बतानी|कहना|कहनी) है',
    'i want to tell you something',
  ],
  ['(?:क्या )?(?:तुम |आप )?मुझे पसंद (?:करते|करती)(?: (?:हो|हैं))?', 'do you like me'],
  ['(?:तुम्हारा |आपका )?दिन कैसा (?:था|रहा|जा रहा)(?: है)?', 'how was your day'],
  ['(?:हिंदी|हिन्दी)(?: में)?(?: प्लीज)?$', 'in hindi'],
  ['मजाक (?:था|कर रह[ाी] (?:था|थी|हूं))', 'just kidding'],
  [
    'मैं (?:भी |बिल्कुल |एकदम )?(?:ठीक|अच्छा|अच्छी|बढिया|मजे में)(?: (?:हूं|हुं))?|सब (?:ठीक|बढिया)(?: है)?',
    'i am fine',
  ],
  ['शुभ रात्रि|गुड ?नाइट|(?:मैं )?सोने जा रह[ाी](?: (?:हूं|हुं))?', 'good night'],
  ['अलविदा|बाय(?: बाय)?|फिर मिल(?:ेंगे|ते हैं)|(?:मैं )?चलत[ाी] (?:हूं|हुं)', 'bye'],
  ['सुप्रभात|गुड ?मॉर्निंग|नमस्ते|नमस्कार|प्रणाम|सलाम|हाय|हेलो|हैलो|हैल्लो|राम राम', 'hello'],
  ['धन्यवाद|शुक्रिया|थैंक्स|थैंक ?यू', 'thank you'],
  ['सॉरी|(?:मुझे )?माफ (?:करना|करो|कर दो|कीजिए)|माफी(?: चाहत[ाी] (?:हूं|हुं))?', 'sorry'],
  ['चुप (?:रहो|करो|हो जाओ)', 'stop it'],
  ['क्यों', 'why'],
  ['(?:मुझे )?(?:पता नहीं|नहीं पता)', 'i dont know'],
  ['हां(?: जी)?|जी(?: हां)?', 'yes'],
  ['नहीं|नही', 'no'],
  ['(?:अच्छा|ठीक)(?: है)?|ओके|बढिया|हम्म', 'ok'],
];
const TYPED = PHRASES.map(
  ([hindi, english]) => [new RegExp(`\\b(?:${hindi})\\b`, 'i'), english] as const,
);
const WRITTEN = HINDI_PHRASES.map(
  ([hindi, english]) =>
    [
      new RegExp(`(?<![\\p{L}\\p{M}])(?:${undotted(hindi)})(?![\\p{L}\\p{M}])`, 'iu'),
      english,
    ] as const,
);

/** "Tum kaun ho yaar?" becomes "who are you yaar?": the rest stays as it was. */
export function inEnglish(line: string): string {
  const typed = heardIn(line, TYPED);
  const plain = undotted(typed);
  const written = heardIn(plain, WRITTEN);
  return written === plain ? typed : written;
}

const heardIn = (line: string, phrases: readonly (readonly [RegExp, string])[]) =>
  phrases.reduce((text, [hindi, english]) => text.replace(hindi, english), line);

/** Without the dot below a letter, and with one above it in place of the moon. */
export function undotted(text: string): string {
  return text.normalize('NFC').replaceAll('\u093c', '').replaceAll('\u0901', '\u0902');
}
