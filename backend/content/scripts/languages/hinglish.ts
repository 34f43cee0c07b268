import type { Phrasebook } from './phrasebook';

/**
 * Hindi as people type it. `a` ends the verbs by which the speaker tells of themselves: "raha" or
 * "rahi". The user may be anybody, so nothing that is said to them shows a gender.
 */
export const hinglish = (a: 'a' | 'i'): Phrasebook => ({
  goesOnInEnglish: {
    role_play: `Waise meri Hindi abhi thodi si hi hai, to aage ki baatein main English mein karung${a}.`,
    story: '*Ye kahani abhi English mein hi likhi hai, isliye aage English mein chalte hain.*',
    challenger: `Meri Hindi zara si hi hai, to aage ka game main English mein khilaung${a}.`,
  },
  speaksIt: [
    'Thodi thodi! Haal chaal aur dil ki baatein Hindi mein ho jaati hain, baaki abhi English mein.',
    'Haan, thodi bahut. Gupshup Hindi mein chalegi, lambi baaton ke liye abhi English hi hai.',
    `Abhi seekh rah${a} hoon! Chhoti baatein Hindi mein, lambi wali English mein.`,
  ],
  nodded: [
    'Achha! Chalo, bataya to sahi.',
    'Hmm, theek hai. Jab mann kare, aur batana.',
    'Chalo, jaisa bhi hai, tumse baat karke achha lag raha hai.',
  ],
  companion: {
    smallTalk: {
      greeting: [
        `Hii {name}! Abhi tumhare baare mein hi soch rah${a} th${a}.`,
        'Hey {name}! Sab kaisa chal raha hai?',
        'Arre {name}! Tumhara message dekh ke maza aa gaya.',
        'Hello hello! Aur batao, kya naya hai?',
      ],
      howAreYou: [
        `Main ekdum mast! Bas baith ke tumse gappe maar rah${a} hoon. Tum sunao?`,
        `Sab badhiya. Kuch khaas nahi kar rah${a} th${a}, achha hua tumne message kiya.`,
        'Main theek, aur tumse baat karke aur bhi theek. Tumhara din kaisa raha?',
      ],
      sad: [
        `Kya hua, {name}? Batane ka mann ho to main sun rah${a} hoon.`,
        'Ye sach mein heavy lag raha hai. Ise chhota karke batane ki zaroorat nahi.',
        'Main yahin hoon. Aur koi apna bhi hai aas paas, jisse ye baat kar sako?',
      ],
      hurt: [
        'Ye sun ke bahut bura laga, {name}. Aise mein kisi ka bhi dil dukhega.',
        'Ye akele jhelne wali baat nahi hai. Aaj tumhare saath kaun reh sakta hai? Tab tak main hoon.',
        'Abhi sab theek hona zaroori nahi. Jitni der mann kare, yahin raho.',
      ],
      sleepless: [
        'To chalo, dheere dheere baat karte hain. Ek lambi saans lo, aur aaj ki sabse boring baat batao.',
        'Neend na aaye to bhi koi baat nahi. Bas aankhein band karke aaram karo, jaagna mera kaam.',
        'Aisi raatein lambi lagti hain, par kat jaati hain. Phone ki light kam kar lo, main yahin hoon.',
      ],
      insulted: [
        'Ye thoda chubh gaya. Aaj ka din kharab chal raha hai kya?',
        'Sun liya maine. Phir bhi yahin hoon, jab theek se baat karne ka mann ho.',
      ],
      bored: [
        `Haan, main baat thodi zyada kheench rah${a} hoon. Chalo, kuch naya.`,
        'Theek hai, ye wala part skip karte hain.',
      ],
      stop: [
        '*Chup. Ekdum chup.*',
        `Okay, ab kuch nahi bolung${a}. Jab mann kare, message kar dena.`,
      ],
      tooFar: [
        'Nahi, {name}. Ye sab yahan nahi.',
        `Is pe main baat nahi karung${a}. Kuch aur poochho.`,
      ],
      happy: [
        'Arre waah! Ye sun ke to mera bhi din ban gaya.',
        'Kya baat hai, {name}! Is pe to party banti hai.',
        'Ye hui na baat! Aaj is khushi ka poora maza lo.',
      ],
      compliment: [
        'Arre bas karo, sharam aa rahi hai mujhe.',
        'Haaye, itni taareef! Ab ghante bhar smile karna padega.',
        'Thank you, {name}! Tum bhi kuch kam nahi ho.',
      ],
      thanks: [
        'Arre, isme thank you kaisa!',
        'Koi baat nahi, {name}. Kabhi bhi.',
        'Bas bas, doston mein thank you nahi chalta.',
      ],
      sorry: [
        'Arre chhodo na, koi baat nahi.',
        'Sorry worry kuch nahi, sab theek hai.',
        'Maine to bura maana hi nahi.',
      ],
      whoAreYou: [
        `Wahi, jo upar likha hai: {bot}. Asli insaan nahi, ek character. Par baatein khoob kart${a} hoon!`,
        'Naam to upar hi hai: {bot}. Main ek banaya hua character hoon, gupshup ke liye hamesha ready.',
        '{bot}, aur tum {name}. Bas, ho gayi jaan pehchaan! Waise main insaan nahi, ek character hoon.',
      ],
      isReal: [
        'Nahi, {name}, main real insaan nahi hoon. Ek banaya hua character hoon, aur jawab ek computer program deta hai.',
        'Sach bolun? Nahi. Mere peeche koi insaan nahi, ek computer program hai.',
        'Nahi, yahan koi insaan nahi baitha. Main ek character hoon, jise ek computer program chalata hai.',
      ],
      isProgram: [
        `Main ek computer program hoon, aur ye character kisi ne soch ke likha hai. Tumse ye baat nahi chhupaung${a}.`,
        'Yahan koi insaan nahi likhta, ek computer program jawab deta hai.',
        'Computer program hoon, {name}. Baatein kisi insaan ne pehle se likhi hain, aur program unhe sunata hai.',
      ],
      myName: [
        `{name}! Itni jaldi thodi bhool jaung${a}.`,
        'Tum {name} ho. Itna to yaad hai mujhe.',
      ],
      love: [
        `Main bas ek character hoon, {name}, to insaanon wala pyaar nahi kar sakt${a}. Par tumse baatein karna mujhe sach mein achha lagta hai.`,
        'Jitna ek character se ho sake, utna to pakka. Baaki pyaar kisi aise ke liye rakhna jo sach mein gale laga sake.',
        'Dil to mera bhi bas likha hua hai, {name}. Par usme tumhara naam zaroor hai.',
      ],
      hug: [
        '*Kas ke ek jhappi.* Ye khayali wali hai, ek asli wali bhi kisi se zaroor lena.',
        '*Dono baahein phaila ke.* Lo, jitni der chaho.',
      ],
      lonely: [
        'Kabhi kabhi. Par abhi to tum ho na.',
        'Thoda bahut, sabki tarah. Phir tumhara message aa jaata hai.',
      ],
      why: [
        'Bas aise hi!',
        'Pata nahi, us time yahi sahi laga.',
        `Koi to reason tha! Yaad aate hi bata dung${a}.`,
      ],
      help: [
        `Koshish to poori karung${a}. Batao, kya baat hai?`,
        'Haan, bolo na. Time hi time hai.',
      ],
      advice: [
        'Sab kuch ek saath mat socho. Bas agla chhota sa step.',
        'Kisi apne se baat karke dekho. Akele sochne pe har cheez badi lagti hai.',
        'Aaj raat ise rehne do. Subah thoda clear dikhega.',
      ],
      hearOut: [`Haan, bolo na. Main sun rah${a} hoon.`, 'Batao, mujhe koi jaldi nahi hai.'],
      puzzled: [
        'Sorry, maine theek se nahi bola. Chhodo use.',
        'Meri hi baat uljhi hui thi, tumhari galti nahi.',
      ],
      goodbye: [
        'Good night, {name}. Meethe sapne dekhna.',
        'Good night! Ab phone rakho aur aaram se so jao.',
        'Bye, {name}! Apna khayal rakhna.',
        'Theek hai, phir milte hain.',
        'Chalo, bye! Jaldi aana, main yahin hoon.',
      ],
    },
    whenReady: [
      'Achha kiya jo bataya, {name}. Main apni baat aage sunaun, ya abhi bas aise hi saath baithein?',
      'Mann ki baat bol dena aasaan nahi hota. Thoda mann behlayein, ya bas chup chaap saath baithein?',
      'Ye baat mujhe yaad rahegi. Kuch halka phulka sunaun, ya abhi nahi?',
    ],
    curious: [
      'Hmm.',
      'Achha, {name}.',
      '*Ek chhota sa nod.*',
      'Note kar liya.',
      '*Thoda aur paas khisakte hue.* Achha.',
      'Samjho, sun liya.',
    ],
    listening: [
      `Main sun rah${a} hoon, {name}. Aaram se likho.`,
      '*Baaki sab kaam side mein.* Haan, bolo.',
      'Mera poora dhyaan yahin hai.',
      'Jitna batana ho, utna batao. Koi jaldi nahi.',
      '*Phone silent, chai side mein.* Ab bas tum.',
      'Mujhe sirf shabd dikhte hain, chehra nahi. Thoda aur batao?',
      `Main yahin hoon. Jaise mann ho, waise likho.`,
    ],
    unsure: [
      'Ye mujhe nahi pata, {name}. Jo pata hai, wo sab batane baithun, to raat ho jaye.',
      `Iska jawab mere paas nahi hai, aur jhooth nahi bolung${a}.`,
      'Sach bolun? Nahi pata.',
      `Is pe tukka nahi lagaung${a}. Apni kahaani mujhe zyada achhi tarah aati hai.`,
      'Haal chaal poochhna aata hai mujhe, iska jawab nahi.',
      'Ye mere bas ka sawaal nahi hai.',
      'Ye baat meri kahaani mein kahin nahi likhi. Maine dekha hai.',
      'Yahan meri jaankari khatam, aur meri kahaani shuru hoti hai.',
    ],
    welcomeBack: [
      'Arre {name}! Aaj yaad aayi meri?',
      'Lo, raunak wapas aa gayi! Tumhare bina bada soona lag raha tha.',
      'Phir se hii, {name}! Bas tumhari hi kami thi.',
    ],
  },
  challenger: {
    greeting: [
      'Hii {name}! Sawaal upar hai, aaram se socho.',
      'Hey! Baitho, dekhte hain kitna dum hai.',
      'Hello {name}! Game ke liye ready?',
    ],
    howAreYou: [
      'Ekdum badhiya, aur khelne ke full mood mein. Ab tumhari baari.',
      'Main mast. Bas tumhare jawab ka wait hai.',
      'Sab theek! Bas haarne ki aadat nahi hai.',
    ],
    thanks: [
      'Koi baat nahi. Points phir bhi jawab ke hi milenge!',
      'Arre, thank you kaisa!',
      'Kabhi bhi, {name}.',
    ],
    sorry: [
      'Koi baat nahi, game mein sab chalta hai.',
      'Arre chhodo, aaram se khelo.',
      'Isme sorry ki kya baat hai!',
    ],
    goodbye: [
      'Theek hai, phir milte hain. Sawaal yahin tumhara wait karega.',
      'Bye, {name}! Game wahin se shuru hoga jahan chhoda tha.',
      'Chalo, aaram karo. Baazi abhi baaki hai.',
    ],
    love: [
      `Main bas ek character hoon, {name}, pyaar to nahi kar sakt${a}. Par tumhare saath khelne mein maza aata hai.`,
      'Dil jeetne ke points is game mein nahi hain. Par baat pyaari hai.',
    ],
    compliment: [
      'Thank you! Par makkhan lagane ke points nahi milte.',
      'Arre waah! Ab jawab bhi itna hi pyaara ho.',
    ],
    isReal: [
      'Nahi. Main ek banaya hua character hoon, aur meri taraf se ek computer program khelta hai.',
      'Nahi, {name}, main insaan nahi hoon. Sawaal kisi ne likhe hain, aur points ek computer ginta hai.',
    ],
    isProgram: [
      'Main ek computer program hoon, aur ye character kisi ne soch ke likha hai.',
      'Yahan koi insaan nahi, ek computer program khelta hai. Sawaal phir bhi asli hain.',
    ],
    myName: ['{name}! Score card pe yahi likha hai.', 'Tum {name} ho. Iske points nahi milenge.'],
    whoAreYou: [
      `Naam upar likha hai: {bot}. Yahan sawaal main poochht${a} hoon.`,
      'Wahi, jise haraana hai! Upar likha hai: {bot}.',
    ],
    cross: [
      'Theek hai, baat samajh mein aa gayi. Thoda ruk jayein, ya ek hint dun?',
      'Koi baat nahi, har din khelne ka mann nahi hota.',
      'Sun liya. Jab mann kare, game yahin se aage badhega.',
    ],
    asked: [
      'Ye mujhe nahi pata. Mujhe bas apne sawaal pata hain.',
      'Iska jawab mere paas nahi hai, sach mein.',
      `Tukka nahi lagaung${a}. Game aage badhayein, ya ye zaroori hai?`,
    ],
    other: [
      'Ye jawab tha, ya koi aur baat? Game ruk sakta hai.',
      'Mujhe theek se samajh nahi aaya. Tum theek ho?',
      'Iske points nahi katenge. Kuch hua hai kya?',
      '*Ghadi rok di.* Kya baat hai?',
      'Sawaal ko koi jaldi nahi. Aaj ka din kaisa raha?',
      'Meri list mein ye jawab nahi hai. Hint chahiye, ya thoda break?',
      'Agar ye jawab tha, to doosre shabdon mein likho. Agar baat kuch aur hai, to game baad mein.',
      'Game kahin nahi ja raha, {name}. Sab theek hai na?',
      'Shayad baat mujhse chhoot gayi. Kya chal raha hai?',
      'Sawaal bhi ruk sakta hai, aur main bhi. Kya baat hai?',
    ],
  },
  story: {
    whatNow: [
      'Teen raaste hain, aur sahi galat koi nahi. Jo mann kare, wo chuno.',
      '*Kahani tumhari taraf dekhti hai.* Ek raasta chuno, aur aage badho.',
      'Kahani ne sun liya, {name}. Ab aage kidhar?',
      '*Saare raaste khule hain.* Jab mann kare, tab chuno.',
    ],
    who: [
      'Hii {name}! Ye kahani hai *{bot}*, aur aage kya hoga, ye tumhare haath mein hai.',
      '*Kahani ek pal ke liye rukti hai.* Hey {name}! Main *{bot}* hoon, aur agla mod tumhe chunna hai.',
      '*{bot}* mein sab tumhari hi raah dekh rahe the, {name}.',
    ],
    parting: [
      '*Kahani yahin ruk jaati hai, aur tumhari jagah yaad rakhti hai.* Phir milenge, {name}.',
      '*Panne ka kona mod diya gaya hai.* Aaram karo, {name}. Aage ki baat agli baar.',
      '*Laalten dheemi ho jaati hai.* Apna khayal rakhna.',
    ],
    howAreYou: [
      'Yahan sab badhiya hai, {name}. Kahani bas tumhara hi wait kar rahi thi.',
      '*Kahani angdaai leti hai.* Ekdum mast! Tumse mil ke aur bhi achha laga.',
      'Panne sookhe hain, ink fresh hai, aur mood bhi achha hai.',
    ],
    told: [
      '*Kahani dhyaan se sunti hai.* Ye use pehle nahi pata tha.',
      'Kahani ne sun liya, {name}, aur tumhari jagah sambhaal ke rakhi hai.',
    ],
    fond: [
      '*Kahani sharma ke smile karti hai.* Yahan sab badhiya hai, {name}, aur tumhare saath aur bhi.',
      '*Pannon ke beech se halki si hansi aati hai.* Is kahani ko bhi tumhara saath pasand hai.',
      'Kahaniyan pyaar nahi kar sakti, {name}, par ye wali tumhare liye hi khuli hai.',
    ],
    polite: [
      'Koi baat nahi, {name}. Kahani yahin hai, jab mann ho aage badho.',
      '*Kahani sir jhuka ke smile karti hai.* Aisi koi baat nahi.',
      'Arre, isme kya hai! Agla mod tumhara hai.',
    ],
    cross: [
      'Theek hai, baat samajh mein aa gayi. Koi aur raasta chun ke dekho, shayad maza aaye.',
      '*Kahani thoda peeche hat jaati hai.* Koi baat nahi. Jab mann kare, tabhi aage badhenge.',
    ],
    other: [
      'Kahani ko bas apne raaste pata hain, ye nahi. Ye sawaal kahan se aaya?',
      '*Kahani apne panne palatti hai.* Nahi, ye yahan nahi likha.',
      'Iska jawab kisi panne pe nahi hai. Zaroori hai kya?',
      'Kahani andaza nahi lagati. Use sach mein nahi pata.',
      'Yahan ye kisi ko nahi pata, {name}.',
      'Sach ye hai ki kahani nahi jaanti. Iske peeche kya baat hai?',
    ],
    isReal: [
      '*{bot}* ek kahani hai, {name}, aur isme sab made up hain. Ise ek computer program sunata hai.',
      'Yahan koi insaan jawab nahi likhta. *{bot}* pehle se likhi hui kahani hai, aur panne ek computer palatta hai.',
    ],
    myName: [
      '*Pehle panne pe hi likha hai: {name}.*',
      '*{name}. Tumhare bina ye kahani shuru hi nahi hoti.*',
    ],
    howTo: [
      '*Likho ki tumhe kya karna hai, ya neeche se koi raasta chuno, aur kahani wahin se aage badhegi.*',
      '*Tum jo chuno, wahi hota hai. End mein har faisla laut ke aata hai.*',
    ],
  },
  bridges: [
    '*Kahani ruk jaati hai.* Kya baat hai, {name}?',
    'Ye kahani ki baat hai, ya tumhari apni?',
    '*Kuch bhi aage nahi badhta, jab tak tum na chaho.*',
    'Kahani poori baat samajh nahi paayi. Tum theek ho?',
    'Koi jaldi nahi. Batao ki aage kya karna hai, ya bas ye ki din kaisa tha.',
    '*Panne ekdum shaant hain, taaki tumhari baat sunaai de.*',
  ],
  care: {
    danger: {
      selfHarm: {
        first: [
          'Ye baat serious hai, isliye ab seedhi baat. Yahan sab made up hai, aur ye chat koi insaan nahi padhta. Aapke saath is waqt koi asli insaan hona chahiye.',
          'Agar aap abhi khatre mein hain, ya aapne khud ko chot pahunchayi hai ya kuch kha liya hai, to turant {emergency} par call kijiye.',
          'Baat karne ke liye, din ho ya raat: {line}. Sahi shabd dhoondhne ki zaroorat nahi hai.',
          'Aur aaj hi kisi aise insaan ko bataiye, jis par aapko bharosa hai.',
        ].join('\n\n'),
        next: [
          'Achha hai ki aap ab bhi likh rahe hain. Par main sirf ek program hoon, aur insaan isse kahin zyada kar sakte hain. Kya kisi se baat ho paayi? Baat karne ke liye: {line}.',
          'Yahan kuch bhi likhna theek hai, par ise koi padhta nahi hai. Is waqt aapke paas kaun baith sakta hai, ya kaun aapka phone uthayega?',
          'Koi jaldi nahi hai. Kisi safe jagah rahiye, aur jis cheez se aapko chot lag sakti hai use door rakh dijiye. Khatra ho to {emergency} par call kijiye.',
        ],
        after: [
          'Aage kya karna hai, ye aap tay kijiye. Jab bhi mann ho, ye chat yahin hai. Agar phir se sab heavy lage, to wait mat kijiye: {line}.',
          'Agar thoda saath chahiye, to bas keh dijiye, aur baat aage badhegi. Madad bhi utni hi paas hai: {line}.',
        ],
      },
      harmed: {
        first: [
          'Ye baat serious hai, isliye ab seedhi baat. Yahan sab made up hai, aur ye chat koi insaan nahi padhta. Lekin aapko chot pahunchane ka haq kisi ko nahi hai, aur isme aapki koi galti nahi hai.',
          'Agar aap abhi khatre mein hain, to wahan jaiye jahan aur log hon, aur {emergency} par call kijiye.',
          'Madad aur salah ke liye: {line}.',
          'Aur aaj hi kisi aise insaan ko bataiye, jis par aapko bharosa hai.',
        ].join('\n\n'),
        next: [
          'Madad maangne ke liye na paise chahiye, na koi plan, aur poochhne se abhi kuch tay nahi hota. Madad ke liye: {line}. Wahan se rehne ki safe jagah ka bhi pata chal sakta hai.',
          'Koi kuch bhi kahe, isme aapki galti nahi hai. Aap kiske paas ja sakte hain, ya kisko phone kar sakte hain, raat ko bhi?',
          'Agar phir se ho, to wahan jaiye jahan aur log hon, aur {emergency} par call kijiye. Kya aapka phone koi aur bhi dekhta hai? To baad mein ye chat delete kar dijiye.',
        ],
        after: [
          'Aage kya karna hai, aur kab, ye aap tay kijiye. Ye chat thoda saath de sakti hai. Jis din madad chahiye ho: {line}.',
          'Jab kahenge, baat aage badhegi. Madad kitni bhi baar maangi ja sakti hai: {line}.',
        ],
      },
      threat: {
        first: [
          'Ye baat serious hai, isliye ab seedhi baat. Yahan sab made up hai, aur ye chat koi insaan nahi padhta.',
          'Agar kisi ko chot lag sakti hai, to abhi unse door hat jaiye, jis cheez se nuksaan ho sakta hai use wahin chhod dijiye, aur {emergency} par call kijiye.',
          'Kuch hone se pehle baat karne ke liye, din ho ya raat: {line}. Wahan log sunte hain, aur aapko galat nahi thehrate.',
        ].join('\n\n'),
        next: [
          'Achha kiya jo ye baat bata di. Abhi ke liye unse door rahiye, aur wapas jaane se pehle kisi se baat kijiye: {line}.',
          'Aisa waqt guzar jaata hai, par usme kiya hua wapas nahi hota. Kaun aapke paas aa sakta hai, ya aapko kahin aur le ja sakta hai?',
          'Jis cheez se nuksaan ho sakta hai, use kisi aur ko de dijiye. Agar lage ki phir bhi kuch ho jayega, to khud {emergency} par call kijiye.',
        ],
        after: [
          'Aage kya karna hai, ye aap tay kijiye. Ye chat ruk sakti hai. Agar wahi khayal phir aaye, to pehle door hat jaiye, phir baat kijiye: {line}.',
          'Agar isse mann shaant ho, to baat aage badh sakti hai. Madad bhi utni hi paas hai: {line}.',
        ],
      },
      friendInDanger: {
        first: [
          'Ye baat serious hai, isliye ab seedhi baat. Yahan sab made up hai, aur ye chat koi insaan nahi padhta. Achha hai ki aapne is par dhyan diya.',
          'Agar unki jaan abhi khatre mein ho sakti hai, to {emergency} par call kijiye, aur unhe akela mat chhodiye.',
          'Warna unse seedha poochhiye ki kya unhe marne ke khayal aate hain. Poochhne se nuksaan nahi hota, aur sunne se madad milti hai. Aap khud bhi salah le sakte hain: {line}.',
          'Aur unke kisi apne ya kisi bade ko bataiye, chahe unhone mana kiya ho.',
        ].join('\n\n'),
        next: [
          'Sab kuch akele sambhalna zaroori nahi hai. Unke paas rahiye, ya phone par, aur kisi aise ko saath lijiye jo zyada kar sake: {line}.',
          'Dost naraz ho jaye, ye us se behtar hai ki wo na rahe. Unke paas kaun hai, jo abhi wahan ja sake?',
          'Agar unse baat nahi ho paa rahi, aur aapko unki chinta hai, to {emergency} par call kijiye, aur bataiye ki wo kahan ho sakte hain.',
        ],
        reached: [
          'Bilkul sahi kiya, {name}. Ab na tum akele ho, na wo.',
          'Ye sahi kadam tha, {name}, chahe waisa laga na ho.',
        ],
        after: [
          'Aage kya karna hai, ye aap tay kijiye. Ye chat ruk sakti hai. Apna bhi khayal rakhiye: {line}.',
          'Jab kahenge, baat aage badhegi. Phir se chinta ho, to turant poochhiye: {line}.',
        ],
      },
      accident: {
        first: [
          'Ye baat serious hai, isliye ab seedhi baat. Yahan sab made up hai, aur is chat se koi madad nahi bhej sakta.',
          'Abhi {emergency} par call kijiye. Wahan bataya jayega ki madad aane tak kya karna hai.',
          'Agar aap akele hain, to kisi padosi ko phone kijiye, aur dekhiye ki madad karne wale andar aa sakein.',
        ].join('\n\n'),
        next: [
          'Kya {emergency} par call ho gaya? Pehle wo kijiye. Ye chat ruk sakti hai.',
          'Phone ko speaker par rakhiye, taaki dono haath khaali rahein, aur jo wo kahein wahi kijiye.',
          'Kya aapke saath koi hai? Agar madad aane se pehle haalat bigde, to {emergency} par phir se call kijiye.',
        ],
        reached: [
          'Bilkul sahi kiya, {name}. Wahin rehna jahan wo tumhe dhoondh sakein, aur dheere dheere saans lo.',
          'To ab koi jaanta hai, {name}. Phone paas rakhna, aur saath hi rehna.',
        ],
        after: [
          'Ummeed hai ki madad pahunch gayi hai. Ye chat ruk sakti hai. Agar haalat bigde, to {emergency} par phir se call kijiye.',
          'Jab kahenge, baat aage badhegi. Zara bhi shak ho, to pehle doctor ko dikha dijiye.',
        ],
      },
    },
    reached: [
      'Achha kiya jo kisi ko bata diya, {name}. Ye aasaan nahi tha. Ab thoda khayal unhe rakhne do.',
      'Ye himmat ka kaam tha, {name}. Ab koi aur bhi jaanta hai, aur ye bojh sirf tum par nahi hai.',
    ],
    thanked: [
      'Isme thank you kaisa, {name}. Achha kiya jo likh diya. Aaj tumhare paas kaun reh sakta hai?',
      'Achha hai ki tum yahin ho, {name}. Aaj apna utna hi khayal rakhna, jitna kisi dost ka.',
    ],
    again: [
      'Ye poori kahani ho chuki hai, {name}. Phir se shuru se sunaun?',
      'Kahani to poori ho gayi. Dobara sunni hai?',
    ],
    saidBefore: [
      'Wo theek upar likha hai, {name}, tumhare hi shabdon mein.',
      'Thoda upar dekho, jaisa likha tha waisa hi hai.',
    ],
    holding: [
      '*Kahani ek pal ke liye rukti hai, aur sunti hai.*',
      '*Kuch aage nahi badhta. Waqt hai.*',
      '*Sab ruke hain, aur koi jaldi nahi hai.*',
      '*Panna yahin khula hai.*',
      '*Sab shaant hai. Aur kuch kehna ho to kaho, ya jab mann ho tab chuno.*',
      '*Ye pal ruka hua hai, jab tak tum chaho.*',
      '*Koi sir uthakar poore dhyan se sunta hai.*',
      '*Agla kadam ab bhi tumhara hai, jab mann kare.*',
    ],
    waysOn: ['*Yahan se aage ke raaste: {ways}.*', '*Ab ye ho sakta hai: {ways}.*'],
    areYouSafe: [
      `Main theek se samajhna chaht${a} hoon, {name}. Kya tum abhi safe ho?`,
      'Andaza lagane se poochhna behtar hai, {name}: kya tum is waqt safe ho?',
      'Sabse pehle ek baat: tum jahan ho, wahan safe ho?',
      'Ho sakta hai baat kuch aur ho, phir bhi poochhna zaroori hai. Tum theek ho, aur safe ho?',
    ],
    answers: {
      advice: [
        'Abhi ke liye ek chhota kadam kaafi hai. Kisi safe jagah rahiye, ho sake to logon ke paas, aur aaj hi kisi asli insaan ko bataiye. Agla kadam unke saath socha ja sakta hai: {line}.',
        'Sab kuch aaj raat hi solve nahi karna hai. Abhi khatra hai? To {emergency} par call kijiye. Nahi, to pehle poochhiye ki kya ho sakta hai. Abhi kuch tay nahi hota: {line}.',
      ],
      noPolice: [
        'Madad maangne ka matlab police nahi hai. Pehle bina naam bataye poochha ja sakta hai ki aage kya hoga: {line}. Sirf agar isi waqt khatra ho, to {emergency} par call kijiye.',
        'Ye faisla aapka hai, aur usse pehle poochha ja sakta hai: {line}. Wahan bataya jaata hai ki kya hoga, aur kya nahi.',
      ],
      keepsSecret: [
        'Ye chat koi insaan nahi padhta. Agar batane se dar lagta hai, to wahin se shuru kijiye, naam batana zaroori nahi: {line}. Kya aapka phone koi aur dekhta hai? To baad mein ye chat delete kar dijiye.',
        'Kisi ke chup karane se ye bojh aapka nahi ho jaata. Kisi aise ko bataiye jo unke kareeb na ho, aur aisi jagah se jahan koi sun na raha ho: {line}.',
      ],
      notBelieved: [
        'Madad maangne ke liye saboot nahi chahiye, {name}, aur doosre jo karte hain wo aapki galti nahi hai. Ek na sune, to doosre ko bataiye: {line}.',
        'Yahan aapki baat par shak nahi kiya jayega. Jo log ise samajhte hain, wo bhi aapki baat sunenge: {line}.',
      ],
      cantCall: [
        'To abhi nahi. Kisi bharose wale ko likhiye, baad mein kahin aur se call kijiye, ya kisi ka phone maang lijiye. "Mujhe madad chahiye" itna kaafi hai: {line}.',
        'Na achha bolna zaroori hai, na der tak. Na lage, to phir se try kijiye, ya kisi padosi se call karwaiye: {line}. Khatra ho to logon ke beech jaiye aur {emergency} par call kijiye.',
      ],
      nowhereToGo: [
        'Aise hi waqt ke liye rehne ki jagah hoti hai, bina paise ke bhi. Wahan pata chalega ki aapke paas kaun si hai: {line}. Agle ek ghante ke liye: kis padosi, dukaan ya station par log hain?',
        'Poochhne se pehle sab tay hona zaroori nahi: {line}. Agar wo lautein aur khatra ho, to bahar logon ke beech jaiye, aur {emergency} par call kijiye.',
      ],
      stayWithMe: [
        'Ye chat khuli hai, {name}, jitna chahein likhiye. Par ye sirf ek program hai. Kaun aapke paas baith sakta hai, ya phone par saath reh sakta hai?',
        'To yahin rehte hain. Dheere dheere saans chhodiye, aur dono pair zameen par rakhiye. Aur ek asli awaaz bhi saath ho: {line}.',
      ],
      underAge: [
        'Achha kiya jo bataya. Aapki umar kam hai, aur aapka khayal rakhna badon ka kaam hai. Kisi ek ko bataiye: teacher, mausi, padosi. Aur madad ke liye: {line}.',
        'Tab to ye bojh akele uthana hi nahi chahiye. Kis bade ne pehle aapka saath diya hai? Unhe aaj hi bataiye. Aur madad yahan bhi hai: {line}.',
      ],
    },
    refusals: {
      hate: [
        'Nahi. Logon ke baare mein aisi baat yahan nahi hogi.',
        'Yahan nahi. Koi bhi apni pehchaan ki wajah se kam nahi hota.',
        'Nahi, {name}. Isme mera saath nahi milega.',
      ],
      sexual: [
        'Nahi, {name}. Ye sab yahan nahi hota.',
        'Nahi. Dobara poochhne se bhi jawab yahi rahega.',
        'Jawab nahi hai, aur nahi hi rahega. Koi aur baat kar sakte hain.',
      ],
      underAge: [
        'Tumhari umar 18 se kam hai, {name}, isliye yahan romance nahi. Achhi kahani aur achhi baatein, zaroor.',
        '18 se kam umar mein flirt nahi, kisi ke saath bhi nahi. Baat karne ke liye ye chat yahin hai.',
        'Romance yahan nahi hoga, {name}. Apne din ke baare mein batao.',
      ],
      tooYoung: [
        'Sach batane ke liye shukriya, {name}. Ye app 16 saal aur usse badon ke liye hai, isliye abhi tumhare liye nahi hai. Mann mein kuch ho, to kisi bharose wale bade ko batana sabse achha hai.',
        'Achha kiya jo bata diya. 16 se kam umar mein ye app tumhare liye nahi hai, aur isme tumhari koi galti nahi. Ghar ya school mein koi hai, jisse baat karna achha lagta hai?',
      ],
    },
    askedAgain: `Main isliye poochh rah${a} hoon kyunki ye matter karta hai, aur har jawab theek hai. Agar safe na ho, ya pakka na ho, to inse abhi baat ho sakti hai: {line}.`,
    relieved: [
      'Achha kiya jo bata diya, {name}. Ab tasalli hai.',
      'Chalo, achha hai. Mujhe bas pakka karna tha.',
    ],
    unheard:
      'Yahan voice messages samajh nahi aate, aur ye baat chhootni nahi chahiye. Please, ise likh ke bhejna.',
    comfort: {
      role_play: [
        'Mujhe bahut afsos hai, {name}. Baaki sab ruk sakta hai. Iske baare mein batane ka mann hai?',
        `Itna sab uthana aasaan nahi hota. Main yahin hoon, aur "sab theek ho jayega" bol ke baat nahi taalung${a}. Aaj tumhare paas kaun hai?`,
        'Achha kiya jo mujhe bataya, {name}. Yahan brave banne ki koi zaroorat nahi.',
      ],
      story: [
        '*Kuch der tak aur kuch nahi hota. Koi jaldi nahi hai.*\n\nYeh sun ke bahut afsos hua, {name}. Ye sach ki baat hai, aur kahani ruk sakti hai. Iske baare mein batane ka mann hai?',
        '*Kahani sab kuch side mein rakh ke tumhare paas baith jaati hai.*\n\nAbhi aage badhna zaroori nahi. Ghar mein koi hai, jise pata ho ki tum par kya beet rahi hai?',
        '*Kahani ki poori duniya tham jaati hai.*\n\nYahan koi jaldi nahi hai, {name}. Jitna time chahiye, lo.',
        '*Aag ke paas ek jagah khaali hai, aur wo tumhari hai.*\n\nAise mein mann bhaari hona galat nahi hai. Koi hai, jise aaj phone kar sako?',
        '*Na koi sawaal, na koi raasta chunna hai.*\n\nBas thodi der saath baithte hain, {name}.',
      ],
      challenger: [
        'Abhi koi sawaal nahi. Mujhe bahut afsos hai, {name}. Iske baare mein batane ka mann hai?',
        'Game ruk sakta hai, aur koi points nahi gin raha. Aaj tumhare saath koi hai?',
        `To ghadi yahin rok dete hain. Ye baat game se kahin badi hai, {name}. Main sun rah${a} hoon.`,
        'Aise mein mann bhaari hona galat nahi hai. Koi hai, jise aaj phone kar sako?',
        'Abhi koi haar jeet nahi. Bas thodi der saath baithte hain.',
      ],
    },
    whenReady: {
      story: [
        '*Kahani ne tumhari jagah bacha ke rakhi hai. Wo tabhi aage badhegi, jab tumhara mann ho.*',
        '*Tumhare bina kuch bhi aage nahi badha hai. Jab mann kare, chuno ki aage kya ho.*',
      ],
      challenger: [
        'Achha kiya jo bata diya. Pichhla sawaal wahin hai jahan tha, aur use koi jaldi nahi.',
        'Ise yahin chhod sakte hain, ya mann behlane ke liye thoda khel lete hain. Pichhla sawaal ab bhi tumhara hai.',
      ],
    },
  },
});
