import type { Area } from '../Area';
import { builder } from '../builder';
import { playedOrder } from '../builders/playedOrder';

export const mineFavorites: Area<'mineFavorites'> = {
  temporarilyData: 'अभी कोई डेटा नहीं है',
  myCollection: 'मेरे पसंदीदा',
  recentlyPlayed: 'हाल में खेले गए',
  playedGamesRecently: 'हाल ही में कोई गेम नहीं खेला',
  collectYourFavoriteGames: 'अभी कोई पसंदीदा गेम नहीं है',
  startGame: 'गेम शुरू करें',
  cancelCollection: 'पसंदीदा से हटाएँ',
  loginTime: builder`हाल ही में लॉग इन किया ${0}`,
  playedType: playedOrder('समय तक', 'समय के अनुसार'),
  playCount: builder`पिछले सप्ताह ${0} दूसरे दर्जे का`,
  aiGameToast: 'स्वतंत्र स्पोर्ट्स खेल खेल खेलने के लिए स्पोर्ट्स पैकेज नेटवर्क APP पर जाना होगा',
};
