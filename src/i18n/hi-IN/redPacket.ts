import type { Area } from '../Area';
import { builder } from '../builder';
import { drawResult } from '../builders/drawResult';

export const redPacket: Area<'redPacket'> = {
  theRedPackHasGone: 'इस बार के सभी लाल लिफाफे बँट गए',
  theNextTimeOpenRedPackTime: 'अगला लाल लिफाफा खुलने का समय',
  doYouHave: 'आप अभी',
  number: 'बार',
  chanceForPrizeDrawing: 'लकी ड्रॉ खेल सकते हैं',
  congratulationsObtain: 'बधाई हो, आपको मिला',
  money: 'RMB',
  verySorry: 'अफ़सोस',
  closeToWinning: 'बस थोड़ा-सा रह गया!',
  congratulations: 'बधाई हो',
  toObtain: drawResult({
    lost: ['दुर्भाग्यशाली', 'लगभग पुरस्कार जीता था!'],
    won: ['बधाई हो', builder`आपको ${0} का लाल\nलिफाफा मिला!`],
    wonAbove: 'प्राप्ति पर बधाई',
  }),
  tryAgainLater: 'आप बहुत तेज़ी से टैप कर रहे हैं, कृपया थोड़ा रुककर कोशिश करें',
  none: 'अभी तय नहीं',
};
