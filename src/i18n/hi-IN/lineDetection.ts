import type { Area } from '../Area';
import { builder } from '../builder';
import { faultReport } from '../builders/faultReport';
import { liveVoice } from '../builders/liveVoice';

export const lineDetection: Area<'lineDetection'> = {
  experience: 'अभी आज़माएँ',
  retry: 'दोबारा कोशिश करें',
  checkDetail: 'विवरण देखें',
  close: 'बंद करें',
  checking: liveVoice('आपके लिए लाइन चेकिंग हो रही है, कृपया प्रतीक्षा करें ...'),
  checkingSuccess: liveVoice('लाइन चेकिंग सफल रहा, प्रवेश कर रही है….'),
  entering: liveVoice('प्रवेश कर रही है…..'),
  skip: builder`${0} स्किप करें`,
  error: {
    network: {
      title: 'नेटवर्क कनेक्शन नहीं है',
      message: 'नेटवर्क कनेक्शन नहीं है, कृपया अपना नेटवर्क कनेक्शन चेक करें और दोबारा कोशिश करें!',
    },
    line: {
      title: 'लाइन प्राप्त करने में असफल रहा ,',
      message: 'लाइन नहीं मिल सकी, कृपया अपना नेटवर्क कनेक्शन चेक करें और दोबारा कोशिश करें!',
    },
    host: {
      title: 'सर्वर से कनेक्ट नहीं हो सका',
      message: faultReport(
        builder`एक अज्ञात त्रुटि हुई, कृपया ऑनलाइन ग्राहक सेवा से संपर्क करें और निम्नलिखित जानकारी प्रदान करें: \n वर्तमान IP: ${0}\n version number: v${1}`,
        'असफल रहा',
      ),
    },
    checkDo: {
      title: 'कनेक्शन टेस्ट फेल हो गया',
      message: 'कनेक्शन टेस्ट फेल हो गया, कृपया अपना नेटवर्क कनेक्शन चेक करें और पुन：प्रयास करें',
    },
  },
};
