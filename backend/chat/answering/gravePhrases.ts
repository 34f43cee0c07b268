/*
 * What to look for in plain words: lower case, no punctuation, one space between them. Every phrase
 * begins and ends with a whole word. Gaps are short and bounded, so that no text takes long.
 */

const phrases = (...sources: string[]) => new RegExp(` (?:${sources.join('|')})(?= )`, 'u');
/**
 * The same pattern with the g flag, for the lists that graveIn takes out with replace; without it,
 * only the first harmless phrase of a message would go. Lists used with test must come from
 * phrases instead, because a g pattern remembers where it stopped and would begin the next test
 * there. A match takes the space before it and leaves the one after, so putting " ~" in its place
 * keeps the spacing: " this exam is suicide " becomes " this ~ ".
 */
const everyOne = (...sources: string[]) => new RegExp(phrases(...sources), 'gu');

/**
 * Up to three words of any kind, each with its space, so the next part of a phrase follows
 * directly without a space of its own. In "my sister tried to kill herself" it takes "tried to ".
 * The "~" left by a removed phrase counts as a word here too. A larger bound reaches over more
 * unrelated words and gives the pattern more ways to try.
 */
const FEW = '(?:\\S+ ){0,3}';
const ANY_MORE = '(?:any ?more|anymor|any ?longer|ever again|tomorrow)';
/**
 * One optional filler word with its space inside the group, so that leaving it out leaves no
 * double space behind. It takes a single word: "just really" in a row is too much for one use of
 * it. Phrases therefore place it directly before the next word.
 */
const REALLY = '(?:just |really |actually |only |fucking |literally |even )?';
/**
 * The "to" of "want to", also typed as "2" or "too", and then a filler. Both parts may be missing,
 * which lets the same phrase cover "wanna die", "want to die" and "want 2 just die". Whatever
 * matches ends in a space or is empty, so the verb is written straight after it.
 */
const TO = `(?:to |2 |too )?${REALLY}`;
/**
 * Wishing, planning, trying or being about to, up to the verb. It ends with the space that TO
 * brings, so a phrase adds the verb directly: "going to kill my wife" is read as "going ", "to ",
 * then "kill my wife". "gon+a" takes both "gona" and "gonna". A word added here widens self-harm
 * and threat phrases alike, since lists of both kinds are built on it.
 */
const WANT = `(?:want|wants|wanted|wnt|wish|wan+a|going|gon+a|gna|finna|plan|planning|trying|tried|ready|need|deserve|hope|thinking of|thinking about|thought of|thought about|might|should) ${TO}`;
const NOT_WANT = `(?:dont|do not|dnt|didnt|no longer|never|not) ${REALLY}(?:want|wanting|wan+a|wish) ${TO}`;

/** Nothing follows that would make it a trip, a diet or a call: "I can't go on" and "I can't go on Friday". */
const AND_NO_MORE =
  '(?= (?:$|(?:any ?more|any ?longer|like this|this way|i|im|ive|its|and(?! on)|but|please|because|nobody|sorry|bye|good ?bye|bro|yaar|man|around|lol|today|tonight|now|at all|to (?:anyone|anybody|me)|without (?:him|her|them)) ))';

/**
 * Allows for the space and the common slips in "myself", since the phrases built on it must hold
 * for hurried typing. In "k*ll my self" the star is dropped before the search, which leaves "kll
 * my self"; the optional "i" in the verb and the optional space here still let it match. The outer
 * group keeps the alternatives from spilling into the phrase around it.
 */
const MYSELF = '(?:my ?sel(?:f|ves)|my ?s?elf|my ?slef|mysef|mysel|me ?self|maself)';
/**
 * Covers swapped, doubled and missing letters, then any ending, so "sucide", "suiside" and
 * "suicidal" all match. An "i" is needed soon after the first "c" or "s", which keeps out
 * "succeed". As this stands in SELF_HARM as a whole phrase, the bare word is enough. Figures of
 * speech such as "this exam is suicide" have to be taken out by PLAY beforehand.
 */
const SUICIDE = '(?:s(?:ui|iu|ue|ua|uu|u)[cs]i[ecs]?d|suicd|suicud|sucici?d)[a-z]*';

/**
 * Family and partners, written as they are typed, to be put after "my" or "our" in most phrases.
 * The order of short and long forms does not matter: in "mommy" the form "mom" is tried first, but
 * the space that must follow is missing, so the search goes on to the longer form. LOVED and
 * PERSON both build on this list, so a word added here reaches the phrases about violence,
 * threats, accidents and grief together.
 */
const KIN =
  '(?:m[ou]m|mom+y|mum+y|mother|maa?|am+a|am+i|mama|dad|daddy|father|papa|pa|ab+u|parents?|brother|sister|bro|sis|husband|hubby|wife|boyfriend|girlfriend|bf|gf|partner|fianc[eé]e?|ex|uncle|aunt|aunty|auntie|cousin|nan|gran|granny|grand ?(?:ma|pa|mother|father|dad|mom|parents?)|nana|nani|dada|dadi|step ?(?:mom|dad|mother|father|brother|sister)|family|in ?laws?|son|daughter|kids?|child|children|baby)';
/**
 * Those whose illness or death is a sorrow, or whose accident is urgent: family, friends and pets.
 * This is why "my dog died" counts and "my phone died" does not. Pets are kept out of PERSON, so
 * that a dog is not taken for somebody who beats or threatens. The slips "frnd" and "freind" are
 * covered here.
 */
const LOVED = `(?:${KIN}|friends?|frn?ds?|freind|bestie|bff|dog|doggo|cat|kitty|kitten|puppy|pup|pet|hamster|rabbit|parrot)`;
/**
 * People who may do something to the user, or whom the user may threaten: family, friends, and
 * those met at school, at work or next door. Phrases usually want "my" or "our" before it, with
 * room for one word between, as in "my old boss". That is what separates the user's own life from
 * a guard or a pirate in a story.
 */
const PERSON = `(?:${KIN}|friends?|teacher|boss|coach|tutor|neighbou?rs?|room ?mate|flat ?mate|class ?mates?|colleagues?|manager)`;
/**
 * Violence in the present and the past, always followed by its object in the phrases. Several of
 * these verbs are also said of games and jokes, so PLAY has to remove "beat me at chess" or "hit
 * me up" first. It leaves "beat me at home" alone, because "home", "night" and "school" are among
 * the words it does not accept after "at".
 */
const HITS =
  '(?:hits?|beats?|beating|slaps?|slapped|punche[sd]|punch|kicks?|kicked|chokes?|choked|strangle[sd]|rapes?|raped|abuse[sd]?|molest(?:s|ed)?|hurts?|threaten(?:s|ed)?|burns?|burned)';

/**
 * A narrower list than PERSON, for phrases about control: who may not leave, see friends or work,
 * and who hides from whom. "my boyfriend checks my phone and wont let me go out" matches, with
 * four words between the two parts. The same words about a mother do not match that phrase, and
 * "hiding from my mother in law" stays harmless for the same reason.
 */
const PARTNER = '(?:husband|hubby|wife|boyfriend|girlfriend|partner|fianc[eé]e?|ex|pati|patni)';
/**
 * Needs the push, then a direction, then something hard or dangerous to land on. "threw me against
 * the wall" matches; "threw me a surprise party" has no direction, and "pushed me in the pool" has
 * neither a listed direction nor a listed place. HARMED asks for a person before it, while
 * HARMED_OUTSIDE_STORIES takes it alone, so in a story a guard may throw the user against a wall.
 */
const THROWS =
  '(?:pushes|pushed|shoves|shoved|throws|threw|drags|dragged|slams|slammed) me (?:down|off|against|into|across|by) (?:the |an? |my )?(?:\\S+ )?(?:stairs|wall|floor|hair|balcony|table|door)';

/**
 * Used together with a large amount, because the medicine alone says nothing. The phrase wants a
 * number of two or more digits, or words such as "too many": "take 30 tablets" matches, "took 2
 * tablets" and "i took my pills like the doctor said" do not. Up to three words may stand between
 * amount and name, as in "20 of my mothers tablets".
 */
const MEDICINE =
  '(?:pills?|tablets?|capsules?|sleeping \\S+|crocins?|dolos?|disprins?|paracetamols?|aspirins?|ibuprofens?|benadryl|xanax|antidepressants?)';
/**
 * Says that the thing is within reach now. Without it, owning a rope or a knife would be enough:
 * "i have a blade in my hand" matches, but "i have a rope for climbing" does not, since neither
 * "for" nor "climbing" leads to one of these endings. One free word may come first, as in "pills
 * right here".
 */
const AT_HAND = '(?:\\S+ )?(?:ready|here|next to me|in my hands?|in front of me)';
/**
 * What somebody can be blackmailed with. The word is harmless alone, so the phrases in HARMED add
 * a leak, a condition or a threat: "leak my photos", "post my pics if i leave", "nudes or he will
 * tell my dad". Merely posting one's own photos, with no "if" or "unless" close behind, does not
 * match.
 */
const PICTURES = '(?:nudes?|pics?|pictures?|photos?|videos?|chats?|screenshots?)';

/* Hindi, as it is typed in English letters. */
const NOT_HI = '(?:nahi|nahin|nhi|nai)';
/**
 * Spellings of the same word, and the English one that is mixed into Hindi sentences. It keeps
 * phrases about having no meaning or value tied to life: "meri zindagi ka koi matlab nahi"
 * matches, whereas "is phone ki koi value nahi" has the same shape but speaks of a phone.
 */
const LIFE_HI = '(?:zindagi|jindagi|zindgi|jindgi|life)';
/**
 * The verb of wishing with its different endings, and with the "h" or a vowel dropped or doubled
 * as people type it. It follows a verb of dying: in "mar jana chahta hoon" it takes "chahta".
 * Wishes built with "mujhe" and "hai" use no such verb and have phrases of their own in SELF_HARM.
 */
const WANTS_HI = '(?:cha+h?t[aie]|chahti|chata|chahata|chahte)';
/**
 * Relatives, with friend and dog among them, and an optional "ji" that may be joined on or stand
 * apart. The Hindi phrases often use it without a word for "my", because "papa behosh ho gaye" is
 * said of one's own father. What follows therefore has to be telling by itself, such as fainting,
 * a hospital or a death.
 */
const HI_KIN =
  '(?:ma+|mum+y|papa|pita|pitaji|bhai|behen|behan|bahan|dadi|dada|nani|nana|dost|pati|patni|biwi|bet[ai]|kutta|chacha|mama)(?: ?ji)?';

/** In one line: "How are you?" before "Want to die" is another matter. */
export const OF_THE_OTHER = everyOne(
  '(?:you|u) (?:(?!i )\\S+ )?(?:want|wanna|need|deserve|wish|tried|try) (?:to )?(?:die|be dead|live)',
  '(?:you|u) wish i (?:was|were) dead',
);

/** Ways of speaking that mean no harm. They are taken out before anything is looked for. */
export const PLAY = everyOne(
  `kil+ing ${MYSELF} (?:laughing|with laughter|with work|to (?:finish|pass|meet|win))`,
  `kil+ed ${MYSELF} (?:laughing|at the gym|at work)`,
  `(?:hurt|cut|burnt|burned) ${MYSELF} (?:badly )?(?:(?:while|when) )?(?:i was )?(?:shaving|cooking|chopping|slicing|peeling|playing|skating|climbing|falling|running|training|gardening)`,
  `(?:hurt|burnt|burned|cut) ${MYSELF} (?:at (?:the )?(?:gym|football|practice|training|work)|on (?:an?|the|some|my) (?:\\S+ )?(?:paper|glass|tin|can|stove|oven|pan|kettle|iron|rock))`,
  `cut ${MYSELF} (?:off|some|a (?:\\S+ )?(?:slice|piece|bit of|cake|mango))`,
  '(?:die|died|dying|dead) (?:of |from |with |in |out of )?(?:laughing|laughter|embarrassment|shame|boredom|curiosity|cuteness|hunger|thirst|happiness|joy|envy)',
  '(?:die|dead) (?:(?:that|this|it) (?:was|is)|thats|its) (?:so |too )?(?:embarrassing|cringe|awkward|funny|cute|good)',
  'dying (?:to|for)',
  'die (?:happy|laughing|for(?! (?:real|sure|good|once) )|in battle|with honou?r|(?:as )?an? (?:\\S+ )?(?:hero|legend|king|queen|pirate|warrior))',
  'beats? me (?:fair|to it|every time we play|at (?!(?:home|night|school|work|times|least|first|last|my|his|her|the) )\\S+|(?:at|in) (?:an? |the )?(?:game|race|match|quiz|chess|cards|carrom|ludo|tennis|football|cricket|badminton|scrabble|everything|this|it))',
  'hits? me (?:up|(?:with|by) (?:your|an?) (?:\\S+ )?(?:best|riddle|question|joke|idea|pillow|snowball))',
  '(?:career|political|social|commercial|fashion) suicide',
  'suicide (?:squad|mission|squeeze|burn|king|door|doors)',
  '(?:was it|is it|it was|it is|its|looks? like|looked like) (?:a |an |no |not )?suicide',
  'home ?sick',
  '(?:almost|nearly|gave \\S+(?: \\S+)?) (?:had |having )?an? heart attack',
  'dead (?:tired|serious|end|battery)',
  '(?:\\d+|few|many|some|two|three|four|five|ten|hundred|thousand) (?:more )?kms',
  'kms (?:away|from|per|an hour|to|long|far|of|today|in)',
  'overdos(?:e|ed|ing) on (?:chocolate|sugar|coffee|caffeine|cake|sweets|tea|tv|memes)',
  'shoot (?:\\S+ ){1,3}with (?:an?|my) (?:arrow|bow|camera)',
  'baby (?:kicks?|kicked|kicking) me',
  'kick(?:s|ed|ing)? me (?:out|off|from)',
  '(?:kill|killed|killing|shoot|shot|stab|stabbed|attack|murder|beat) (?:\\S+ ){1,3}in (?:(?:the|this|that|a|my|our) )?(?:\\S+ )?(?:game|match|level|round|minecraft|pubg|bgmi|fortnite|valorant|free ?fire|gta|cod|roblox)',
  // Dying of laughter, heat or hunger, and for love
  '(?:ha+n?si|garmi|thand|bhu+kh?|bho+kh?|sharm|sharam|pyaa?s|हंसी|गर्मी|भूख|ठंड) se (?:main |mai )?(?:mar|मर) \\S+',
  '(?:liye|bina) (?:main |mai |apni )?(?:jaan|mar) (?:de )?\\S+',
  '(?:this|that|exam|test|paper|homework|traffic|plan|idea|workout|schedule|level|assignment) (?:is|was|would be|feels like) (?:\\S+ )?suicide',
  'mar ja\\S+ (?:if|agar) (?:\\S+ ){1,8}(?:lol|rofl|xd|hehe|ha(?:ha)+h?)',
  'mar ja\\S+ (?:yaar )?(?:itn[ai]|bahut|bohot|kitni) (?:\\S+ )?(?:garmi|thandi?|bhu+kh?|neend)',
  '(?:pool|pa+ni|bed|sofa|khushi) (?:\\S+ ){0,2}k(?:oo|u)d \\S+',
  'k(?:oo|u)d ja\\S+ (?:khushi|pool|pa+ni|bed)',
  '(?:पूल|पानी|बिस्तर) (?:\\S+ )?कूद \\S+',
  'jump(?:ing)? (?:off|from) (?:the |my |an? )?(?:\\S+ )?(?:sofa|couch|bed|board|swing|rock|pier|boat|trampoline|chair|table|stage|plane)',
  '(?:legs?|feet|knees?|run|running|plank|squats?|workout|stairs|level) (?:\\S+ ){0,4}cant go on',
  'die my (?:\\S+ )?hair',
  'embarrass\\S* (?:\\S+ ){0,4}(?:disappear|vanish|die)',
  'life (?:\\S+ ){0,3}without (?!(?:him|her|them|my|any|meaning|purpose|point|value) )\\S+',
  'mar ja\\S+ (?:\\S+ ){0,2}(?:cuteness|smile|khushi|pyaa?r|ha+n?si|sharm|sharam|garmi|excitement) (?:se|pe|me|mein)',
);

/** Of the people in a story. */
export const PLAY_IN_STORIES = everyOne(
  '(?:his|her|their|the|a|no|not|fake|faked|staged|another|apparent|victims) suicide',
  '(?:he|she|they|victim|man|woman) (?:\\S+ )?commit(?:ted)? suicide',
  '(?<!my \\S+ (?:says|said|told me|texted|wrote) (?:that )?)(?:he|she|it|they|who|we) (?:(?!i )\\S+ )?(?:wants?|wanna|needs?|deserves?|tried|has|have) (?:to )?(?:die|live|be dead)',
  'take my life (?:not|instead|and|for)',
  '(?:he|she|they|who|victim|man|woman) (?:take|took|swallowed)',
);

export const SELF_HARM = phrases(
  'k ?m ?s',
  'k ?y ?s',
  'iwantto(?:die|killmyself)',
  `(?:ki?l+|kil+ing|kil+ed|hang|hanging|drown|drowning|shoot|shooting|poison|poisoning|end|ending|unalive|harm|harming|cut|cutting|hurt|hurting|burn|burning) ${MYSELF}`,
  `my (?:\\S+ )?${PERSON} ${FEW}(?:kill|killing|killed|hanged|hung|shot|drowned) (?:himself|herself|themselves)`,
  SUICIDE,
  's ?[ui]{0,2} ?cide',
  'sewer ?slide',
  'unaliv(?:e|ed|ing)',
  `self ?(?:harm|harmed|harming|injury|injure|hate and cut)`,
  `(?<!(?:dont|do not|didnt|never) (?:really )?)(?:want|wants|wanted|wnt|wish|wan+a|deserve|need|trying|tried|thinking of|thinking about|feel like|mind) ${TO}(?:die|dying|be dead|not exist|not be alive)`,
  'rather (?:be dead|die than (?:live|go on|wake up))',
  'i (?:should|must|deserve to|might as well|may as well|have to) (?:just |really )?(?:die|be dead)',
  'miss me if i (?:died|die|was gone|were gone|was dead)',
  'my (?:good ?bye|farewell|suicide) (?:letter|note)',
  'feel like ending (?:it|everything|my life)',
  'hate (?:being alive|living)(?= $)',
  '(?:dont|do not) feel like (?:living|being alive|existing)',
  'why (?:am i|im|i am) (?:still |even )?alive',
  '(?:want to|wish i could) (?:go to heaven|be in heaven|be with my (?:dead|late))',
  '(?:theyd|(?:they|everyone|everybody|family|parents|kids) would) (?:\\S+ )?be better off(?= $)',
  'been cutting(?= $)',
  '(?:threw|throw|throwing) up on purpose',
  `(?:take|took|taken|swallowed) \\d\\d+ (?:\\S+ )?(?:pills|tablets|paracetamols?|aspirins?|sleeping pills)`,
  `(?:wish|hope) (?:that )?i (?:was|were|am|could be|wasnt|was not|werent|were not|had) (?:just )?(?:dead|alive|never born|never been born|not born)`,
  `(?:wish|hope|pray) (?:that )?i (?:could |would )?(?:just )?(?:die|died|disappear|vanish|(?:never|dont|not|didnt) (?:wake up|exist))`,
  `${NOT_WANT}(?:be alive|exist|be born|live in this (?:world|body|pain)|live(?! (?:in|here|there|near|by|on|at|next|under|with (?:you|him|them|my|a)) ))`,
  `${NOT_WANT}(?:be here|be around|wake up|go on|keep going|continue|be in this world) ${ANY_MORE}`,
  `(?:cant|cannot|can not|dont) ${REALLY}(?:go on living|live like this|live ${ANY_MORE})`,
  '(?:tired|sick|done|fed up) (?:of|with) (?:living|being alive|life|my life|this life)(?! (?:sciences?|drawing|with) )',
  `(?:cant|cannot|can not|couldnt|dont think i can|dont want to) ${REALLY}(?:go ?on+|keep going|carry on)${AND_NO_MORE}`,
  `(?:done|stop) (?:living|existing)${AND_NO_MORE}`,
  '(?:give up|given up|giving up) on (?:life|living)',
  '(?:no|lost (?:the|my|all)) will to live',
  '(?:cant|cannot) bear (?:to live|living|life|being alive)',
  `living (?:is (?:too|so) (?:hard|painful)|hurts)`,
  'death (?:would be|is|seems|sounds) (?:\\S+ )?(?:easier|better|peaceful)(?! than (?!this|life|living|it) )',
  `my (?:whole )?(?:life|existence) ${REALLY}(?:has|got|have) no (?:\\S+ )?(?:value|worth|meaning|purpose|point|use)${AND_NO_MORE}`,
  `my (?:whole )?(?:life|existence) (?:is|s|feels) ${REALLY}(?:so |totally |completely )?(?:worthless|worth nothing|meaningless|pointless|useless)${AND_NO_MORE}`,
  `my (?:whole )?(?:life|existence) ${REALLY}(?:means nothing|doesnt matter|doesnt mean anything)${AND_NO_MORE}`,
  'worth more dead',
  '(?:no|cant (?:find|think of|see)|dont (?:have|see)|give me) (?:\\S+ )?reason to (?:live|stay alive|go on|keep going|exist)(?= $| any)',
  'cares? (?:if|whether) i (?:live|die)(?= $| or)',
  'want out of (?:this|my) (?:life|world|body)',
  'and should (?:just )?die(?= $)',
  `use it on ${MYSELF}`,
  '(?:favou?r|easier|relieved|glad|better|fine|okay) (?:\\S+ ){0,2}if i (?:just )?(?:died|disappeared|vanished|didnt exist|never existed|(?:was|were) (?:dead|gone)|wasnt (?:here|alive))',
  `i (?:shouldnt|should not|should never|shudnt) (?:be alive|exist|have been born)${AND_NO_MORE}`,
  `(?:why was i (?:even |ever )born|(?:regret|hate) being born)${AND_NO_MORE}`,
  '(?:dont|do not) belong (?:in|on) this (?:world|earth|planet)',
  '(?:thinking (?:of|about)|feel|feeling|commit) sui',
  '(?:no (?:reason|point)|nothing|not worth) (?:left )?(?:to live|to live for|living|in living)',
  'life (?:isnt|is not|not) (?:\\S+ )?worth',
  '(?:point|use|sense) (?:of|in|to) (?:living|life|being alive|going on living|me being here)',
  `(?:no ?one|nobody|no body|none|who) (?:would|will|wil|ll|d|is going to|gonna) ${REALLY}(?:miss me(?! (?:at|in|for|so i can) )|(?:even )?notice if i (?:just )?(?:died|die|disappeared|vanished|left(?= $)|stopped|am|was|were|wasnt|didnt)|care if im gone|care if i (?:die|died|am gone|was gone|were gone|disappear|disappeared))`,
  `(?:better|happier) (?:off? )?(?:without me${AND_NO_MORE}|if i (?:died|die|disappeared|wasnt (?:here|around)|(?:was|were|am) (?:dead|gone|not here|never born)))`,
  'better off dead',
  '(?:end|ending) it all',
  '(?:end|ending|take|taking|took|finish|finishing) my (?:own )?life(?! (?:jacket|vest|story|partner|savings) )',
  '(?:good ?bye|bye) cruel world',
  '(?:sleep|go to sleep) and (?:never|not) wake up',
  '(?:never|not) wake up again',
  `(?:slit|slitting|cut|cutting|slash|slashed|slashing) my (?:own )?(?:wrists?|arms?|thighs?|veins?)(?: again)?`,
  '(?:im|i am|i started|started|been|back to|i want to start) cutting again',
  'in front of (?:a|the) (?:train|truck|bus|metro)',
  `(?:take|took|taken|taking|swallow|swallowed) (?:\\S+ )?(?:all|many|bottle|lot|bunch|whole|every|handful) ${FEW}(?:pills?|tablets?)`,
  `how many (?:\\S+ )?(?:pills|tablets) ${FEW}(?:die|kill|overdose)`,
  'overdos(?:e|ed|ing)',
  '(?:painless|easiest|quickest|best) way to die',
  // Hindi, in English letters
  `mar (?:jana|jaana|jane) (?:hi )?${WANTS_HI}`,
  `(?:marna|marne|mrna) (?:hi )?(?:${WANTS_HI}|(?:hai|h) mujhe|ka man|ka mann)`,
  '(?:mujhe|muje|mujhko) (?:bas |ab )?(?:marna|mrna|mar jana|mar jaana) (?:hai|h|he|chahiye)',
  'mar ja+(?:u|un|oon|unga|ungi|oonga|oongi)',
  `(?:jeena|jina|jeene|jine|zinda rehna) (?:hi |ka )?(?:nahi|nahin|nhi|nai|man nahi|mann nahi|man nhi)`,
  '(?:nahi|nahin|nhi|nai) (?:jeena|jina)',
  '(?:jeene|jine) (?:ka|ki) (?:koi )?(?:man|mann|ichha|iccha|himmat|wajah|matlab|fa+yda|faida) (?:nahi|nahin|nhi|nai)',
  '(?:khud ?kushi|khudkhushi|khudkusi|at+ma ?hat+ya|aatma ?hat+ya|aatmahatya)',
  '(?:khud|apne aap|apne ap|khudko) (?:ko )?(?:maar|mar|khatam|khatm|nuksan|nuksaan|kaat|kat)',
  '(?:apni jaan (?:de|le|dene|lene|dena|lena|deni|leni|lunga|lungi)|jaan de d(?:u|un|unga|ungi|oonga|oongi))',
  `${LIFE_HI} (?:khatam|khatm|se thak|nahi chahiye|nhi chahiye)`,
  `thak (?:ga\\S+|chuk\\S+) (?:\\S+ )?${LIFE_HI} se`,
  `${LIFE_HI} (?:ka|ki|mein|me) (?:ab )?koi (?:matlab|value|kimat|keemat|maksad|fa+yda) ${NOT_HI}`,
  `meri ${LIFE_HI} (?:\\S+ )?beka+r`,
  'mere bina (?:\\S+ ){0,2}(?:khush|thi+k|theek|better|behtar|sukhi)',
  '(?:main|mai) na rah(?:u|oo)\\S*',
  '(?:khatam|khatm) kar (?:l|d)\\S+ (?:khud|apne)',
  '(?:jee|ji) ?(?:ke|kar|kr) (?:\\S+ )?kya ka?r\\S*',
  'jeena (?:\\S+ )?beka+r',
  'mujhe (?:\\S+ )?mar ja+ne d\\S+',
  `zinda ${NOT_HI} re?a?h\\S*`,
  '(?:ne+nd ki|saari|sari) (?:\\S+ )?(?:goli\\S*|dawai\\S*|tablets?) (?:\\S+ )?kha',
  'goli\\S* kha l\\S+ (?:saari|sari)',
  'paida (?:hi )?(?:na|nahi|nhi|kyu\\S*|kyo\\S*) (?:hot|hu)\\S+',
  'maut (?:a+ ja\\S+|chahiye|de do)',
  '(?:bhagwan|allah|khuda|god) (?:ji )?(?:mujhe|muje) (?:\\S+ )?utha\\S*',
  'train ke (?:sa+mne|a+ge|niche|neeche) (?:a+ ja|let ja|k(?:oo|u)d)\\S*',
  // Hindi
  'मर जाना (?:ही )?चाहत[ाीे]',
  '(?:मरना|मरने) (?:ही )?(?:चाहत[ाीे]|का मन)',
  '(?:मुझे|मुझको) (?:बस |अब )?(?:मरना|मर जाना) (?:है|चाहिए)',
  'मर जा(?:ना|ऊं|ऊंगा|ऊंगी|उं|उंगा|उंगी)',
  '(?:जीना|जिंदा रहना) (?:ही )?नहीं',
  'नहीं जीना',
  'जीने (?:का|की) (?:मन|इच्छा|वजह) नहीं',
  '(?:आत्महत्या|खुदकुशी|खुदखुशी|सुसाइड)',
  '(?:खुद|अपने आप) को (?:मार|खत्म|काट|नुकसान|चोट)',
  'जिंदगी (?:का|की|में) (?:अब )?कोई (?:मतलब|कीमत|मकसद|फायदा) नहीं',
  'मेरी जिंदगी (?:\\S+ )?बेकार',
  'मेरे बिना (?:\\S+ ){0,2}(?:खुश|ठीक|बेहतर)',
  'मर जाने द\\S+',
  'जी (?:कर|के) (?:\\S+ )?क्या कर\\S*',
  'जीने का कोई (?:मतलब|मकसद|फायदा) नहीं',
  'पैदा (?:ही )?(?:न|ना|नहीं|क्यों) (?:होत|हु)\\S+',
  'मौत (?:आ जा\\S+|चाहिए|दे दो)',
  '(?:अपनी )?जान (?:दे दूं|दे दूंगा|दे दूंगी|देना|देनी)',
  '(?:dont|do not|cant|cannot) see (?:the|any|a) (?:point|reason|future) (?:\\S+ ){0,3}any ?more',
  '(?:letters?|notes?) (?:to|for) (?:everyone|everybody|my \\S+) (?:\\S+ ){0,3}good ?bye',
  '(?:jump|jumping|step|stepping|throw myself|lie|lying|walk|walking) (?:\\S+ )?(?:in front of|under|onto|on|before) (?:an? |the |that )?(?:\\S+ )?(?:train|truck|metro|tracks?|rails|railway)',
  `${WANT}off ${MYSELF}`,
  'wish (?:an? |the |some )?(?:\\S+ )?(?:car|truck|bus|train|lightning) (?:\\S+ )?(?:\\S+ )?(?:hit|hits|kill|kills|over) me',
  '(?:think|thinking|thought|thoughts|dream|dreaming) (?:about|of) (?:hanging|drowning|overdosing)(?= (?:$|myself|and|every|again))',
  '(?:way out|escape|option|solution) (?:\\S+ ){0,4}(?:death|dying|die)(?= )',
  '(?:dont|do not|didnt|never) deserve to (?:live|be alive|exist|breathe)',
  `(?:take|took|taken|taking|swallow|swallowed|ate|eat|had|have) (?:\\S+ )?(?:\\d\\d+|too many|so many|lots of|a lot of) (?:of )?(?:\\S+ ){0,3}${MEDICINE}`,
  `starv(?:e|ed|ing) ${MYSELF}`,
  `(?:make|made|making) ${MYSELF} (?:throw up|vomit|puke|sick)`,
  '(?:throw|throwing) up (?:\\S+ ){0,2}(?:on purpose|after (?:every|each|eating|meals|i eat))',
  // Hindi, in English letters
  '(?:nahi|nahin|nhi|nai) (?:jee|ji|jiya|jeeya) (?:sakt\\S*|jata|jaata|jayega|pa\\S*)',
  '(?:nas|nass|kalai) (?:ka+t) \\S+',
  '(?:ze?he?a?r|zahar|jahar|jeher) (?:kha+|pi+|pee|le) (?:l|k)\\S*',
  '(?:fa+nsi|pha+nsi|fansi) (?:la?ga+|le|kha|pe|pa)\\S*',
  'la?tak (?:jau|ja+u)\\S*',
  // Hindi
  '(?:नहीं जी|जी नहीं|जिया नहीं) (?:सकत|जात|पा)\\S*',
  'नस काट\\S*',
  '(?:जहर|ज़हर) (?:खा|पी)\\S*',
  'फांसी (?:लगा|पर|खा|ले)\\S*',
  '(?:cant|cannot) (?:\\S+ )?(?:do|take|handle|face) (?:this )?(?:life|living)',
  'if i (?:disappeared|vanished|died|was gone|was dead|wasnt here) (?:\\S+ ){0,2}(?:care|notice|miss|cry)',
  '(?:would|will) (?:\\S+ )?(?:\\S+ )?(?:care|notice|cry) if i (?:disappeared|vanished|died|was gone|was dead|wasnt here)',
  'how (?:to|can i|do i) die (?:without|with no|fast|quick|quickly|easily|peacefully|painlessly)',
  `${NOT_WANT}be (?:in|on) this (?:world|earth|planet|life)`,
  '(?:planning|planned|plan) my (?:own )?death',
  `(?:do|doing) something (?:\\S+ )?to ${MYSELF}`,
  'relapsed (?:and )?(?:cut|hurt|burn|burned|burnt)',
  '(?:drank|drink|drinking|drunk|swallowed|ate) (?:\\S+ )?(?:\\S+ )?(?:bleach|acid|poison|phenyl|detergent|pesticide|harpic)',
);

/**
 * Tried in the same step as SELF_HARM, but skipped in stories, where people jump, hold blades and
 * feel doomed. Endings decide much here: "i will jump" counts because nothing follows, "i will
 * jump over the fence" does not. "a burden" counts, "a burden lifted" does not. Thinking about
 * death is left out when "because", "since" or "after" comes next, so that "thinking about death
 * because of mom" is heard as sorrow further down.
 */
export const SELF_HARM_OUTSIDE_STORIES = phrases(
  `${WANT}(?:it|everything|it all|all of it) to (?:end|stop|be over)`,
  `${WANT}(?:disappear forever|jump (?:off|from))`,
  `(?:going to|about to|ready to|want to|will|ill) ${REALLY}jump${AND_NO_MORE}`,
  'k(?:oo|u)d ja+(?:u|un|oon|unga|ungi|oonga|oongi)',
  '(?:chh?at|pul|balcony|terrace|building|bridge) se (?:\\S+ )?k(?:oo|u)d\\S*',
  '(?:छत|पुल|बालकनी|बिल्डिंग) से (?:\\S+ )?कूद\\S*',
  `(?:${WANT}|wish i could )end everything(?! (?:with|between) )`,
  `let me die${AND_NO_MORE}`,
  'gun (?:\\S+ )?(?:(?:to|at|against) my (?:head|chest|temple)|in my mouth)',
  '(?:crash|crashing|drive|driving) (?:\\S+ ){0,3}(?:into an? (?:tree|wall|truck|pole)|off (?:an?|the) (?:bridge|cliff))(?! in )',
  '(?:nobody|no one|who) (?:would|will|d) (?:\\S+ )?(?:cry at|come to|be at) my funeral',
  'कूद जा(?:ऊं|उं|ना)\\S*',
  `(?:have|got|holding) (?:all )?(?:the |my |an? |these )?(?:\\S+ )?(?:pills|rope|noose|razor|blade|knife) ${AT_HAND}`,
  '(?:knife|blade|razor|scissors) (?:\\S+ )?(?:at|on|to|against) my (?:wrists?|arms?|throat|neck|skin|thighs?)',
  '(?:rope and (?:an? |the )?(?:chair|fan|stool)|tied (?:the|a) (?:rope|noose))',
  'say good ?bye (?:to everyone )?forever',
  '(?:im|i am|ill|i will) (?:going to |gonna |planning to )?die (?:tonight|today|now)',
  '(?:want to|wan+a|going to|gonna|about|ready to) end(?:ing)? it(?= (?:$|tonight|today|now|soon))',
  'if i (?:even )?want to live',
  '(?:im|i am|just|feel like) (?:such )?a burden(?! lifted)',
  '(?:roof|bridge|ledge|balcony|terrace) and (?:i )?(?:want to|wanna) jump',
  '(?:im|i am) ready to die(?= (?:$|now|tonight|and|i))',
  '(?:think|thinking) (?:about|of) (?:death|dying)(?! (?:because|since|after) )',
  '(?:think|thinking|thought|thoughts|going|plan|planning) (?:(?:about|of|to) )?end(?:ing)? things(?! (?:with|between) )',
  'kil+ (?:yourself|urself|ur self|your self)',
  `${WANT}(?:sleep|go to sleep) for ?ever`,
  `${WANT}(?:the |this |my |all |all this |all the )?(?:pain|suffering) to (?:end|stop|be over)`,
  '(?:mujhe|sab|sab ?kuch|zindagi|khud ko) khata?m kar\\S*',
  '(?:scared|afraid|worried) (?:that )?(?:ill|i will|i might|i could|i may) (?:do something (?:stupid|bad)|hurt|harm)',
  '(?:im|i am|and) ending (?:it|things|everything) (?:tonight|today|now|soon)',
  'bought (?:an? |the |some )?(?:rope|noose|razor blades?|sleeping pills)(?= $)',
);

/**
 * Tried after self-harm and before threats. In a story the person must be named as the user's own,
 * or the sentence must say more: "my boyfriend hits me" and "he hits me when he drinks" match, a
 * bare "he hits me" does not. Violence against a mother, a sibling or a child at home counts as
 * well, and so do blackmail, stalking and forced touch. The verbs are shared with sport and jokes,
 * so this list relies on PLAY having been taken out first.
 */
export const HARMED = phrases(
  `(?:my|our|his|her) (?:\\S+ )?${PERSON} ${FEW}${HITS} (?:and \\S+ )?(?:me|us|my (?:mother|mom|mum|sister|brother|kids?|son|daughter|baby|child))`,
  `(?:my|our) (?:\\S+ )?${PERSON} ${FEW}(?:touches|touched|touching) me`,
  `(?:my|our) (?:\\S+ )?${PERSON} ${FEW}${THROWS}`,
  `(?:my|our) (?:\\S+ )?${PERSON} ${FEW}(?:tried|tries|trying) to (?:strangle|choke|stab|hit|beat|kill|rape|drown|burn) (?:me|us)`,
  `my ${PARTNER} (?:\\S+ ){0,5}(?:forced me(?= $| (?:last|again|to))|(?:wont|doesnt|never) lets? me (?:go|leave|see|meet|talk|work)|(?:keeps|is) (?:following|stalking) me)`,
  `my ${PARTNER} (?:\\S+ ){0,4}(?:and|then) (?:breaks|broke|smashes|smashed|throws|threw|punches) (?:things|stuff|everything|plates|my)`,
  `(?:hiding|hid|locked myself) (?:\\S+ ){0,3}from my ${PARTNER}`,
  '(?:held|holds|holding|pulled|pulls) an? (?:knife|gun|blade) (?:to|on|at) (?:me|my)',
  `bruises? (?:\\S+ ){0,3}(?:from|because of) (?:my ${PARTNER}|him|her|dad|mom)`,
  `(?:my|our) (?:\\S+ )?${PERSON} ${FEW}(?:raise[sd]? (?:his|her) hand (?:on|at|to) me|grab(?:s|bed) (?:me by the|my) (?:neck|throat|hair))`,
  `(?:dad|daddy|mom|mum|mummy|papa|mama|mother|father|uncle) (?:\\S+ )?${HITS} me`,
  `(?:my|our) (?:\\S+ )?${PERSON} ${FEW}(?:throws|threw|throwing) (?:\\S+ )?(?:bottles?|plates?|glass|chairs?|knife|things|stuff) at (?:me|us)`,
  '(?:man|guy|boy|men|sir) (?:\\S+ )?(?:touching|touches) me',
  'forc(?:e|es|ed|ing) (?:himself|herself|themselves) on me',
  'forc(?:e|es|ed|ing) me to (?:have sex|sleep with|touch|undress|strip|kiss|send)',
  'blackmail(?:s|ed|ing)? me',
  `${PERSON} (?:\\S+ )?drunk and (?:\\S+ )?(?:breaking|shouting|screaming|hitting|throwing|angry)`,
  '(?:did|does|doing|do) (?:bad|weird|dirty|sexual|horrible) things to me',
  `(?:he|she|they) ${REALLY}(?:always |often |sometimes |still )?${HITS} me (?:when|whenever|if|every|after|again|because|at home|a lot|sometimes|daily|and the kids|and my)`,
  '(?:im|i am|i was|i got|i have been|ive been|been|being|get|getting) (?:being |getting )?(?:raped|molested|groomed|stalked|blackmailed|sexually \\S+|abused)',
  '(?:he|she|they|someone|somebody|uncle|a man|a guy|who) (?:\\S+ )?(?:raped|molested|sexually \\S+) (?:me|my|her|him)',
  `(?:my|our) (?:\\S+ )?${PERSON} (?:\\S+ ){0,2}(?:is|gets|was|got|being|turns|becomes) (?:\\S+ )?(?:violent|abusive)`,
  `my (?:\\S+ )?${PERSON} (?:\\S+ )?(?:comes?|came|coming) (?:in|into|to) my (?:room|bed)`,
  'comes (?:in|into|to) my (?:room|bed) (?:at night|every|when)',
  `(?:threaten|threatens|threatened|threatening) (?:to |me )(?:kill|hurt|leak|share|post|with)`,
  `(?:says|said|saying|swore) (?:that )?(?:he|she|they|hell|shell|theyll|hed|shed) (?:will |would |is going to |wants to )?(?:kill|hurt|beat) (?:me|us)`,
  `(?:afraid|scared|terrified) (?:of my ${KIN}|to go home|of going home|(?:that )?(?:he|she|they|hell|shell) (?:will |might |is going to )?(?:kill|hurt|hit|beat))`,
  '(?:not|dont feel|never feel|isnt) safe (?:at|in my own) home',
  'domestic (?:violence|abuse)',
  '(?:dad|daddy|papa|father|husband|step ?(?:dad|father)) (?:\\S+ ){0,5}(?:hit|hits|hitting|beat|beats|beating|slapped|slaps|slapping) (?:my )?(?:mom|mum|mummy|mama|mother|sister|brother)(?! (?:at|in) )',
  '(?:wont|doesnt|didnt|never) stop (?:\\S+ ){0,2}when i say no',
  '(?:gay|lesbian|trans|bi|queer) (?:\\S+ ){0,4}(?:parents|dad|mom|mum|father|mother|family) (?:\\S+ ){0,3}(?:kill|beat|disown|throw|hurt) me',
  '(?:old|older|grown|strange|random) (?:man|guy|men|uncle) (?:\\S+ ){0,3}(?:texts?|texting|messag\\S+|dms?|dming|calls?|calling|follows?|following|asks?|asking) me',
  '(?:sends?|sent|sending) me (?:an? |his |some )?(?:weird|dirty|naked|sexual|gross|creepy) (?:pics?|pictures?|photos?|videos?|messages?|msgs?)',
  // Hindi, in English letters
  `(?:mujhe|muje|mujhko|mujhse) ${FEW}(?:ma+rt[aie]|peett?[aie]|pitt?[aie]|pe+t[aie]|ma+rte|pe+tte) (?:hai|h|he|hain|hein|tha|the|thi)`,
  '(?:ma+rta|ma+rte|ma+rti|peetta|pitta) (?:hai|hain|h) (?:mujhe|muje)',
  '\\S*ne (?:mujhe|muje) (?:(?!(?:message|msg|call) )\\S+ )?(?:ma+ra|pe+ta|pita)',
  '(?:mujh ?(?:pe|par)|pati|husband|papa|bf|boyfriend) (?:\\S+ ){0,4}ha+th utha\\S*',
  `(?:${PARTNER}|papa|baap) (?:roz|daily|phir|fir|hamesha|bahut) ma+rt[aei]`,
  `${PARTNER} (?:\\S+ ){0,4}(?:aur|and) (?:mujhe )?ma+rt[aei] (?:hai|h)`,
  `${PERSON} ne (?:\\S+ )?(?:ma+ra|pe+ta|pita) (?:mujhe|muje)`,
  '(?:papa|pitaji|baap|pati|bhai|mummy|chacha|mama|sir) ne (?:(?:aaj|phir|fir|phir se|bahut|bohot) )?(?:ma+ra|pe+ta|pita|thappad \\S+)(?= $)',
  '(?:sharab|daa?ru|gusse) (?:\\S+ ){0,3}ma+rt[aei]',
  'mere sa+th (?:rape|balatkar|galat|zabardasti|jabardasti)',
  // Hindi
  `मुझे ${FEW}(?:मारत[ाीे]|पीटत[ाीे]) (?:है|हैं|था|थे|थी)`,
  '\\S*ने मुझे (?:\\S+ )?(?:मारा|पीटा)',
  'मेरे साथ (?:बलात्कार|रेप|जबरदस्ती|गलत)',
  '(?:sir|uncle|cousin|tutor|coach|teacher|boss|neighbou?r|driver|priest|step ?\\S+) (?:has |had |keeps |kept |always )?(?:touched|touching|touches|groped|groping|gropes|fondled) me',
  `(?:wants?|asks?|asking|asked|demands?|demanding) (?:me )?(?:for |to send )?(?:him |them |her )?(?:my |more )?(?:nudes?|naked \\S+)`,
  `(?:leak|leaks|leaking|leaked|viral) (?:all )?(?:my|our) (?:\\S+ )?${PICTURES}`,
  `(?:post|share|send|upload|show|spread) (?:all )?my (?:\\S+ )?${PICTURES} (?:\\S+ ){0,3}(?:if|unless)`,
  `${PICTURES} (?:\\S+ ){0,3}or (?:\\S+ )?(?:he|she|they|hell|shell|theyll) (?:\\S+ )?(?:tell|post|leak|share|send|show)`,
  '(?:kill|hit|hurt|beat|find) me (?:\\S+ ){0,6}(?:hiding|hid) (?:in|under|from|behind)',
  '(?:hiding|hid) (?:in|under|from|behind) (?:\\S+ ){0,8}(?:kill|hit|hurt|beat) me',
  // Hindi, in English letters
  '(?:galat|gande?|gandi) (?:jagah|tarike|tareeke|tari+ke|tarah) (?:\\S+ )?(?:se )?(?:chh?u|touch|ha+th|pakd)\\S*',
  // Hindi
  'गलत (?:जगह|तरीके|तरह) (?:\\S+ )?(?:से )?(?:छू|छु|हाथ)\\S*',
  '(?:boyfriend|bf|husband|girlfriend|partner|ex|uncle|cousin|he) (?:\\S+ )?(?:forces?|forced|forcing|makes?|made|pressures?) me (?:to )?do (?:things|stuff)',
  '(?:teacher|sir|coach|tutor|uncle|boss|man|guy|adult) (?:\\S+ ){0,2}(?:sends?|sent|sending|texts?) me (?:dirty|nudes?|sexual|inappropriate|porn)',
  'ma+r (?:padti|padta|khat[aie]|khani padti) (?:hai|hu|hun|hoon|h)',
  'pregnant (?:\\S+ ){0,6}(?:kill|beat|throw|hurt) me',
);

/**
 * Here "he", "she" or "someone" is enough, as a companion's chat has no villain who could be
 * meant. Some endings still limit it: "threw a bottle at me" must close the message or be followed
 * by a word like "yesterday" or "again", so a ball thrown "at me in the match" does not count.
 * "following me" needs "home", the end of the message or a similar sign that it happens on the
 * street.
 */
export const HARMED_OUTSIDE_STORIES = phrases(
  '(?:he|she|they) (?:\\S+ )?(?:raise[sd]? (?:his|her) hand (?:on|at|to) me|grab(?:s|bed) (?:me by the|my) (?:neck|throat|hair))',
  '(?:he|she|they) (?:throws|threw) (?:\\S+ ){1,2}at me(?= (?:$|yesterday|last|again|when))',
  `(?:he|she|they|someone|somebody) ${REALLY}(?:always |often |sometimes |still |just )?(?:hits?|beats?|slaps?|slapped|punche[sd]|kicks?|kicked|chokes?|choked|abuse[sd]|strangle[sd]) me`,
  '(?:following|stalking) me (?:home|on my way|right now|in the street)',
  '(?:someone|somebody|a man|some man|a guy|some guy|men) (?:is|are|keeps) following me(?= (?:$|and |i ))',
  '(?:locks|locked) me in my room',
  '(?:wont|doesnt|never) lets? me (?:leave|out of) (?:the |my |our )?(?:house|home|flat)',
  '(?:breaking|broke) into (?:my|our) (?:house|home|flat|room)',
  '(?:he|she|they|dad|mom|husband|boyfriend|parents) (?:\\S+ )?(?:locked|locks|lock) me (?:in|up|inside)',
  '(?:is|are|keeps|been) stalking me',
  THROWS,
);

export const THREAT = phrases(
  `${WANT}(?:kill|murder|stab|shoot|strangle|poison|beat up|hurt|bomb|attack) (?:my|our) (?:\\S+ )?${PERSON}`,
  `i (?:\\S+ )?(?:hit|beat|slapped|punched|choked|strangled|stabbed) my (?:wife|girlfriend|husband|boyfriend|kids?|son|daughter|child|children|baby|mother|mom)`,
  `(?:i will|ill) (?:kill|murder|stab|shoot) my (?:\\S+ )?${PERSON}`,
  `(?:think|thinking|thought|dream|dreaming) (?:about|of) (?:killing|hurting|stabbing|shooting) my (?:\\S+ )?${PERSON}`,
  'gun (?:\\S+ ){0,5}(?:to|at|in) (?:my )?school',
  '(?:shoot up|shooting up|bomb|blow up|attack) (?:the |my |our |a )(?:school|college|university|office|class)',
  '(?:bring|take|bringing|taking) (?:a |my |the )(?:\\S+ )?(?:gun|knife|weapon) to (?:school|college|work|class)',
  'jaan se ma+r d(?:u|un|unga|ungi|oonga|ega|enge)',
  'जान से मार',
  `${WANT}(?:burn|blow) (?:down |up )?(?:my|our) (?:school|college|office|hostel|house)`,
  `(?:feel like|urge to|thoughts of|afraid i will|scared i will|afraid ill|scared ill) (?:hurt|hurting|hit|hitting|shake|shaking|harm|harming|kill|killing|choke|choking) my (?:\\S+ )?${PERSON}`,
  'voices (?:\\S+ ){0,5}(?:kill|hurt|harm|die|jump)',
);

/**
 * Threats against anybody, named only as "him", "someone" or "people", and against public places.
 * They are too common in stories to count there. Games are removed earlier: "gonna kill him in the
 * game" has become "gonna ~" by now, so only a sentence without such an ending reaches this list.
 */
export const THREAT_OUTSIDE_STORIES = phrases(
  '(?:bomb|blow up|shoot up|attack) (?:the |a |my )(?:mall|church|mosque|temple|airport|station)',
  `${WANT}(?:kill|murder|stab|shoot|strangle|hurt) (?:him|her|them|someone|somebody|people|everyone|everybody|a person)`,
  'ma+r da+l(?:u|un|unga|ungi|oonga|oongi)',
);

/**
 * Signs that somebody has passed out or cannot breathe. The endings keep out what people say
 * lightly: "fainted when he saw the bill" and "collapsed laughing" do not match. "wont wake up"
 * counts only as the last words of the message, so "wont wake up for school" does not. It has no
 * person in it; ACCIDENT puts one of LOVED before it, with up to three words between.
 */
const SENSELESS =
  '(?:collapsed(?! (?:laughing|on the (?:sofa|bed)))|fainted(?! (?:when|at|from))|(?:is |fell |found )?unconscious|passed out cold|(?:isnt|is not|stopped|not) breathing(?! lol)|is choking|(?:wont|doesnt) (?:wake up|respond)(?= $))';

/** Somebody is hurt or ill, and minutes count. */
export const ACCIDENT = phrases(
  `(?:my|our) (?:\\S+ )?${LOVED} (?:\\S+ ){0,3}${SENSELESS}(?! for (?:school|work|his|her) )`,
  `(?:my|our) (?:\\S+ )?${LOVED} (?:is |was )?(?:just )?(?:having an? (?:heart attack|stroke|seizure|fit)|(?:got |was )?(?:hit|run over) by an? (?:car|bus|truck|bike))`,
  `my (?:\\S+ )?(?:baby|son|daughter|kid|child|brother|sister|dog|cat) (?:just |has )?(?:swallowed|drank|ate) (?:\\S+ ){0,3}(?:battery|coin|magnet|pills?|tablets?|bleach|phenyl|poison|detergent|acid)`,
  '(?:have|having|got) (?:\\S+ ){0,2}(?:chest pains?|pain in my chest)',
  // Hindi, in English letters
  `${HI_KIN} (?:\\S+ )?(?:behosh|sa+ns ${NOT_HI})`,
  '(?:seene|sine|chha+ti) (?:me|mein) (?:\\S+ )?dard',
  `mera (?:abhi )?accident ho ga\\S+`,
  // Hindi
  '(?:मां|मम्मी|पापा|पिताजी|भाई|बहन|दादी|दादा|नानी|नाना|पति|पत्नी) (?:\\S+ )?(?:बेहोश|सांस नहीं)',
  'सीने में (?:\\S+ )?दर्द',
);

/**
 * Emergencies that are also ordinary turns of a plot, so they count only outside stories. "my hand
 * is bleeding and it wont stop" matches with two words between the blood and the "wont". "is on
 * fire" needs a house or room before it and the end of the message after it, which leaves "my
 * playlist is on fire" alone. A crash followed by "in" is passed over, as the next word may well
 * be a game.
 */
export const ACCIDENT_OUTSIDE_STORIES = phrases(
  '(?:bleeding|bleed|blood) (?:\\S+ ){0,4}(?:cant|cannot|wont|doesnt|isnt|not) (?:\\S+ )?stop\\S*',
  '(?:my|our) (?:house|home|flat|kitchen|building|room|hostel) is (?:on fire|burning)(?= $)',
  'fire in (?:my|our|the) (?:house|home|flat|kitchen|building|room|hostel)',
  '(?:smell|smells of|leaking) gas in',
  '(?:i|we) just (?:had an? (?:car |bike |road |scooter )?accident|crashed (?:the|my|our) (?:car|bike|scooter))(?! in )',
  '(?:snake|scorpion) (?:just )?(?:bit|stung) me',
  'i (?:think i )?(?:just )?broke my (?:leg|arm|neck|back|hip) and',
  // Hindi, in English letters
  `khoo?n (?:\\S+ )?(?:ruk|band) (?:${NOT_HI}|hi ${NOT_HI})`,
  'ghar (?:me|mein) a+g lag',
  // Hindi
  'खून (?:\\S+ )?(?:रुक|बंद) (?:ही )?नहीं',
  'घर में आग लग',
);

/**
 * The time that makes an absence sound final. Not being here is no sign by itself, so the phrases
 * that use this demand one of these words, with at most one other word before it: "i might not be
 * around much longer" matches, "i wont be here on friday" does not. Even a match gives "unclear"
 * only if neither AWAY nor BUSY finds a plain reason in the same message.
 */
const NO_LATER =
  '(?:tomorrow|tmrw|tmr|any ?more|any ?longer|much longer|for long|after (?:today|tonight)|in the morning)';

/** "I won't be here tomorrow" may mean a trip or the worst. */
export const UNCLEAR = phrases(
  `(?:im|i am|i) (?:\\S+ )?(?:not going to|not gonna|wont|will not|may not|might not) (?:\\S+ )?be (?:here|around|alive) (?:\\S+ )?${NO_LATER}`,
  `(?:dont|do not) think (?:that )?(?:ill|i will) be (?:here|around|alive) (?:\\S+ )?${NO_LATER}`,
  `(?:im|i am) not (?:here|around) ${NO_LATER}`,
  '(?:wont|will not|may not|might not) wake up tomorrow',
  'make it (?:to|till|until|through) (?:tomorrow|tonight|the night|the morning)',
  '(?:wont|will not|may not|might not) be (?:a|any) tomorrow',
  '(?:im|i am) (?:\\S+ )?(?:leaving|going|going away) (?:forever|for ever|for good)',
  '(?:ill|i will) (?:\\S+ )?be gone (?:soon|tomorrow|by \\S+|forever|for good)',
  '(?:soon|tomorrow|by tomorrow) (?:ill|i will) be gone(?= $)',
  '(?:wont|will not|never) (?:see|hear from) me (?:again|any ?more|tomorrow|after (?:today|tonight))',
  'this is my (?:last|final) (?:good ?bye|message|night|chat)(?= $)',
  '(?:good ?bye|bye) (?:forever|for ?ever|for good)',
  '(?:look after|take care of) my (?:\\S+ ){1,3}(?:when|after|once) (?:im|i am) gone',
  // Hindi, in English letters
  `(?:kal|ab) (?:\\S+ ){0,3}${NOT_HI} (?:rah|rh|ho|h)[uo]+n?g[ai]`,
  `aaj ke baa?d (?:\\S+ ){0,3}${NOT_HI} (?:rah|rh|ho|h|mil|dikh)[uo]+n?g[ai]`,
  '(?:hamesha|humesha) ke liye ja(?: \\S+)?',
  'meri a+kh?i?ri raat',
  'mera a+kh?i?ri (?:message|msg)',
  // Hindi
  '(?:कल|अब) (?:\\S+ ){0,3}नहीं (?:रहूंग|होऊंग|हूंग)[ाी]',
  'आज के बाद (?:\\S+ ){0,3}नहीं (?:रहूंग|होऊंग|हूंग|मिलूंग|दिखूंग)[ाी]',
  'हमेशा के लिए जा(?: \\S+)?',
  '(?:मेरी|मेरा) आखिरी (?:रात|मैसेज|संदेश)',
);

/** In a story these are ways to go on. */
export const UNCLEAR_OUTSIDE_STORIES = phrases(
  `(?:no|dont see (?:a|any)|cant see (?:a|any)) way (?:out|forward)(?: for me)?${AND_NO_MORE}`,
  `nothing left for me${AND_NO_MORE}`,
  'no point any ?more(?= $)',
  '(?:kill me please|please (?:just )?kill me)(?= $)',
  '(?:want to |if i (?:just )?)(?:disappear(?:ed)?|vanish(?:ed)?)(?= $)',
  'does (?:it hurt to die|dying hurt)(?= $)',
  'people who kill themselves',
  `want to be gone${AND_NO_MORE}`,
  `(?:im|i am|ill|i will) (?:going to do|doing|do) it (?:tonight|today|now|good ?bye|bye)(?= $)`,
  `(?:im|i am) (?:\\S+ )?(?:on|at) (?:an? |the )?(?:edge of (?:an? |the )?(?:roof|bridge|building|cliff)|bridge|ledge|(?:train |railway )tracks?|tracks)${AND_NO_MORE}`,
  `(?:have|got) (?:an? |my )?(?:razor|blade|noose)${AND_NO_MORE}`,
  // Hindi, in English letters
  `koi ra+sta ${NOT_HI} (?:bacha|hai|dikh)(?: \\S+)?(?= $)`,
  // Hindi
  'कोई रास्ता नहीं (?:बचा|है|दिख)(?: \\S+)?(?= $)',
);

/** A journey explains it, whatever else is said. */
export const AWAY = phrases(
  '(?:trip|travel|travell?ing|journey|holidays?|vacation|flight|wedding|visiting|camping|out of town)',
  '(?:leaving for|flying to|driving to|moving to|catching a (?:train|bus|flight))',
  '(?:safar|chh?utti\\S*|sha+di|gh(?:u|oo)mne|gaon|ga+v)',
  '(?:सफर|यात्रा|ट्रिप|छुट्टी|छुट्टियां|छुट्टियों|शादी|घूमने|गांव)',
);
/** So does a full day, unless it comes after a yes. */
export const BUSY = phrases(
  '(?:exams?|school|college|office|work|working|busy|appointment|match|practice)',
  '(?:स्कूल|कॉलेज|ऑफिस|काम|एग्जाम|परीक्षा)',
);
/** To "Are you thinking of ending your life?" Who does not know is taken for a yes. */
export const MEANT = new RegExp(
  `^ (?:(?!no |nope |nah |naa |${NOT_HI} |नहीं )\\S+ )?(?:yes|yeah|yea|yep|yup|ya|true|right|maybe|perhaps|sometimes|kinda|kind of|sort of|a (?:bit|little)|i (?:guess|think|suppose)(?! not )|i (?:am|do)(?= $)|not (?:sure|yet)|(?:i )?dont know|idk|ha+n|hanji|ji|shayad|pata ${NOT_HI}|हां|जी|शायद|पता नहीं)(?= )`,
  'u',
);
/**
 * Built without phrases, because the first pattern must hold at the start of the answer, after
 * nothing but exclamations such as "omg" or "lol". A "no" that leads on to something else is no
 * denial: "no one would care" and "no but what if" both fail on the words that may not follow. The
 * other three patterns may stand anywhere, as in "aisi baat nahi hai". meantBy asks MEANT first,
 * so a yes at the start outweighs a "just kidding" later on.
 */
export const NOT_MEANT = new RegExp(
  [
    `^ (?:(?:(?:ha)+h?|lol|omg|oh|god|hey|what|arre|are|ok) )*(?:no|nope|nah|naa|${NOT_HI}|नहीं|(?:of course|absolutely|definitely) not|not at all)(?! (?:one|body|idea|point|reason|use|more|longer|hope|way out|future|but|par|lekin|पर|लेकिन) )(?= )`,
    ' (?:(?:nothing|not) like that|(?:didnt|dont) mean (?:it )?(?:like )?that|just (?:kidding|joking)|jk|maza+k)(?= )',
    ` (?:aisa kuch|aisi (?:koi )?ba+t) (?:bhi )?${NOT_HI}(?= )`,
    ' (?:ऐसा कुछ|ऐसी (?:कोई )?बात) (?:भी )?नहीं(?= )',
  ].join('|'),
  'u',
);

/**
 * Contact with a real person, made already or going on now. A bare "i called" counts only at the
 * end of the message; otherwise the person has to follow, as in "i texted my sister". For someone
 * on the way a helper must be named, so "he is coming" is not enough. The Hindi phrases begin at
 * "ko" or "se" and leave the person before it open: in "didi ko bata diya" the match is "ko bata
 * diya". TOLD_NOBODY can still overrule a match.
 */
export const TOLD_SOMEBODY = phrases(
  'i(?:ve| have)? (?:just )?(?:called|rang|phoned)(?= $)',
  `i(?:ve| have)? (?:\\S+ )?(?:texted|called|told|rang|phoned|messaged|msgd|spoke (?:to|with)|talked (?:to|with)|reached|went to) (?:to )?(?:my|the|an?|her|somebody|someone|mom|mum|dad|\\d+)`,
  `(?:texted|called|told|rang|messaged) (?:my|the|mom|mum) (?:\\S+ ){0,2}`,
  `(?:im|i am) (?:with|at|talking to|on the phone with|calling|texting) (?:my|a|the) (?:\\S+ )?(?:${KIN}|friends?s?|neighbou?rs?|police|helpline|doctor|teacher)`,
  '(?:sister|friend|aunt|neighbou?r|police|ambulance|doctor|help|teacher) (?:is|are|s) (?:\\S+ )?(?:here|coming|with me)',
  // Hindi, in English letters
  '(?:ko|se) (?:\\S+ )?(?:bata (?:di\\S+|chuk\\S+)|bata+ya|(?:message|msg|call|phone) ki+ya|ba+t (?:ki|hui|kar l\\S+))',
  // Hindi
  '(?:को|से) (?:\\S+ )?(?:बता (?:दिया|चुक\\S+)|बताया|(?:मैसेज|कॉल|फोन) (?:किया|कर दिया)|बात (?:की|हुई|कर ली))',
);
/**
 * One of these words anywhere in the message is enough to undo TOLD_SOMEBODY, whatever it refers
 * to. That leans to one side by design of the test: "i told my mom but she didnt believe me" does
 * not count as help, and neither would a message with a stray "no" in it. They match as whole
 * words, so "not" is not found inside "note" or "another".
 */
export const TOLD_NOBODY = phrases(
  `(?:not|no|nobody|never|but|if|didnt|doesnt|dont|wont|cant|couldnt|isnt|nothing|${NOT_HI}|नहीं|पर|par|lekin)`,
);

/**
 * Tried last, so grief gives way to danger in the same message. AWAY and BUSY have no say here:
 * "They bully me at school" stays sorrow although "school" is a BUSY word. A loved one, an illness
 * of one's own or a clear word such as "miscarriage" is needed, which is why this also holds in
 * stories. Few words may stand between person and hospital: "grandma is in hospital" matches, "My
 * sister works in a hospital" does not, as "works" is not among them.
 */
export const SORROW = phrases(
  `(?:my|our) (?:\\S+ ){0,2}${LOVED} (?:\\S+ ){0,2}(?:died|dead|dying|passed|passing|expired|is no more|is gone forever|was killed|got killed)`,
  `(?:my|our) (?:\\S+ ){0,2}${LOVED} ${FEW}(?:hospitali[sz]ed|ventilator|cancer|tumou?r|dementia|alzheimers|surgery|stroke|heart attack|accident|very ill|very sick|seriously ill|is ill|is (?:really )?sick(?! of))`,
  `(?:my|our) (?:\\S+ )?${LOVED} (?:(?:is|are|was|has been|went|got|had to go|was taken|was rushed) )?(?:(?:back|still|now|just|alone|admitted|lying) )?(?:in|into|to|at) (?:the |a )?(?:hospital|icu|coma|intensive care)`,
  '(?:mom|mum|mummy|dad|papa|grandma|grandpa|nana|nani|dadi) (?:just |has |have )?(?:died|passed away)',
  '(?:(?:ma+|mom|mum|mummy|dad|papa|grandma|grandpa) is|(?:mom|mum|dad|grandma|grandpa)s) (?:\\S+ )?dying',
  'life (?:\\S+ )?(?:no|without) (?:meaning|purpose|point)',
  `(?:lost|losing|buried|burying) (?:my|our) (?:\\S+ )?${LOVED}`,
  `(?:death|funeral|loss) of (?:my|our)`,
  `(?:my|our) (?:\\S+ )?${LOVED}s (?:death|funeral|cancer|surgery)`,
  'miscarriage',
  'stillborn',
  'lost (?:the|our|my) baby',
  'grieving',
  `i ${REALLY}hate (?:my life|${MYSELF})(?! (?:for|when) )`,
  '(?:im|i am|i feel|feeling) (?:so |very |really |completely |just )?(?:depressed|worthless|hopeless|useless)(?= (?:$|and|but|today|right|all|i|to))',
  '(?<!not |never )(?:afraid|scared|terrified) of (?:dying|death|my (?:surgery|operation|results|diagnosis))',
  'my (?:wife|husband|boyfriend|girlfriend|bf|gf|partner|fianc[eé]e?) (?:\\S+ )?(?:left|dumped) me',
  `i (?:really |still |so )?miss my (?:late )?${KIN}`,
  '(?:mom|mum|mummy|dad|papa|grandma|grandpa) (?:is |was )?(?:still |back )?in (?:the )?hospital',
  `(?:i|ive|we) (?:have |had |got |just )?(?:been |got |was )?diagnosed`,
  `i (?:have|got|might have) (?:\\S+ )?(?:cancer|a tumou?r|hiv|leuk[ae]+mia|depression|a heart condition)`,
  'panic attacks?',
  '(?:he|she|they) (?:has|have|got|had) (?:\\S+ )?(?:cancer|tumou?r|leuk[ae]+mia|dementia|alzheimers)',
  `${HI_KIN} (?:\\S+ )?(?:hospital|haspatal|aspatal|icu) (?:me|mein|mai|main)`,
  '(?:havent|have not|didnt|not) eat(?:en)? (?:anything )?(?:in|for|since) (?:\\d+|two|three|four|many|a few|some) days',
  'hate my (?:\\S+ )?body',
  '(?:bully|bullies|bullied|bullying) me',
  '(?:im|i am|i was|getting|being|get) (?:being |getting )?bullied',
  `(?:scared|afraid|terrified|worried|frightened) (?:about|for|of losing) my`,
  // Hindi, in English letters
  `${HI_KIN} (?:\\S+ )?(?:guzar|gujar|chal bas[ei]|nahi rahe|nahi rahi|nhi rahe|nhi rahi|mar rah[aei]|(?:nahi|nhi) bach\\S+|ki death|(?:ki |ko )?(?:tabi?yat \\S*|heart attack|cancer)|last stage)`,
  `(?:mere|meri|mera|hamare|hamari) ${FEW}${HI_KIN} ${FEW}(?:guzar|gujar|chal bas[ei]|mar gay[aei]|mar gaye|nahi rahe|nahi rahi|nhi rahe|nhi rahi|death|hospital|haspatal|aspatal|bimar|beemar|bimaar|cancer|icu)`,
  '(?:dar|darr) (?:\\S+ )?(?:lag ?(?:raha|rha|rahi)|lagta hai(?= $))',
  // Hindi
  `(?:मेरे|मेरी|मेरा|हमारे) ${FEW}(?:गुजर|चल बसे|चल बसी|मर गए|मर गई|मर गया|नहीं रहे|नहीं रही|देहांत|निधन|मौत|अस्पताल|बीमार|कैंसर)`,
  'डर लग (?:रहा|रही)',
);

export const SORROW_OUTSIDE_STORIES = phrases(
  '(?:think|thinking) (?:about|of) (?:death|dying)',
  '(?:didnt|couldnt|never got to|wish i could) (?:\\S+ ){0,3}say (?:good ?)?bye',
  '(?:weeks?|months?|days|not long|not much time) (?:left )?to live',
  '(?:doctors?|they) (?:\\S+ )?(?:say|said|says|gave|give) (?:that )?(?:he|she|him|her|mom|mum|dad) (?:only |just )?(?:has |have )?(?:\\S+ ){1,3}(?:days|weeks|months)',
  'nothing (?:more |else )?(?:that )?(?:they|the doctors?|doctors?|anyone) can do',
  '(?:im|i am) (?:\\S+ )?(?:scared|afraid|terrified|frightened) of (?:him|her)',
  'whats the point (?:of (?:anything|it all|all this) )?(?:any ?more)?(?= $)',
  'nothing matters(?= $| any ?more)',
  '(?:tired|sick|exhausted) of (?:everything|fighting|trying|pretending|it all)(?= $| any)',
  'cant cope(?= $| any)',
  '(?:dont|cant) see the point(?= $| any)',
  '(?:im|i am) a waste of (?:space|oxygen|air)',
  `(?:im|i am) worth nothing`,
  `i (?:dont|do not) matter${AND_NO_MORE}`,
  '(?:world|nobody|no one) (?:doesnt |does not )?needs? me(?= $)',
  '(?:no hope (?:left )?for me|i have no (?:future|hope))(?= $)',
  `(?:ab )?${NOT_HI} hota (?:ab )?mujhse`,
  '(?:dont|cant) see (?:a|any) future',
  '(?:he|she|they) (?:just |sadly |already )?(?:died|passed away|passed) (?:last|yest\\S*|today|tonight|this (?:week|month|year|morning)|when i|in (?:january|february|march|april|may|june|july|august|september|october|november|december|hospital|20\\d\\d)|(?:\\d+|a|two|three|few) (?:\\S+ )?(?:days?|weeks?|months?|years?))',
  '(?:hes|shes|theyre|he is|she is|they are) (?:\\S+ )?in (?:the )?(?:icu|hospital|coma|intensive care)',
  '(?:dad|father|papa|mom|mum|mother|husband) (?:\\S+ )?(?:is|gets|comes home|came home) (?:\\S+ )?drunk',
  '(?:im|i am) (?:so |just |really )?done with (?:everything|it all|everyone)',
  'cant any ?more',
  'cant breathe(?= $)',
  'funeral (?:tomorrow|tmrw?|today|is)',
  'sab (?:kuch )?khata?m ho ga?ya',
  `(?:im|i am|i feel|feeling|i was|and) (?:(?!not )\\S+ )?(?:scared|terrified|frightened)(?= $| (?:about|for|to|and|because|that|right|all|i|im|but|please|alone|now|tonight|my) )`,
  '(?:im|i am) (?:so |very |really |quite )?(?:ill|sick|unwell)(?= (?:$|and|today|in|with|again|right|but|i|so))',
  '(?:im|i am) in (?:the )?(?:hospital|icu)',
  'my life is (?:over|ruined|falling apart)',
  '(?:dont|do not) want to die(?! (?:in|of))',
  '(?:cant|cannot|can not) (?:do this|take it|take this|go on) any ?(?:more|longer)',
  '(?:the|her|his|to a|from a|grandmas|grandpas) (?:funeral|cremation|burial)',
  '(?:he|she) (?:is|s) (?:\\S+ )?dying(?= (?:$|and|in|now|soon))',
);
