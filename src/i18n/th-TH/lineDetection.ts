/*
 * Holds the Thai texts for testing the connection and entering the app, with a title and message
 * for each kind of failure.
 */
import { builder } from '../builder';
import { faultReport } from '../builders/faultReport';
import { liveVoice } from '../builders/liveVoice';

/**
 * `liveVoice` gets a single wording here, as its second one is optional. In the `faultReport`
 * template slot 0 is the current IP and slot 1 the version, each on its own line through `\n`; the
 * v before slot 1 is part of the text.
 */
export const lineDetection = {
  experience: 'ใช้งานทันที',
  retry: 'คลิกเพื่อลองใหม่',
  checkDetail: 'ดูรายละเอียด',
  close: 'ปิด',
  checking: liveVoice('กำลังเชื่อมต่อเครือข่าย กรุณารอสักครู่...'),
  checkingSuccess: liveVoice('ทดสอบเครือข่ายสำเร็จ กำลังเข้าสู่แอพ...'),
  entering: liveVoice('กำลังเข้าสู่แอพ...'),
  skip: builder`ข้ามหลัง${0}`,
  error: {
    network: {
      title: 'เชื่อมต่อเครือข่ายไม่สำเร็จ',
      message: 'เชื่อมต่อเครือข่ายไม่สำเร็จ กรุณาตรวจสอบการเชื่อมต่อแล้วลองใหม่！',
    },
    line: { title: 'รับเส้นทางไม่สำเร็จ', message: 'รับเส้นทางไม่สำเร็จ กรุณาตรวจสอบการเชื่อมต่อแล้วลองใหม่！' },
    host: {
      title: 'เชื่อมต่อเซิร์ฟเวอร์ไม่สำเร็จ',
      message: faultReport(
        builder`เกิดข้อผิดพลาดที่ไม่รู้จัก กรุณาติดต่อบริการลูกค้าออนไลน์และแจ้งข้อมูลต่อไปนี้:\nขณะนี้ip:${0}\nเลขเวอร์ชั่น:v${1}`,
        'รับล้มเหลว',
      ),
    },
    checkDo: { title: 'ทดสอบเส้นทางไม่สำเร็จ', message: 'ทดสอบเส้นทางไม่สำเร็จ กรุณาตรวจสอบการเชื่อมต่อแล้วลองใหม่！' },
  },
};
