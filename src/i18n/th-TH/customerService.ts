/*
 * Supplies the Thai texts of the customer service screen, with slots for account, device and
 * version values.
 */
import { builder } from '../builder';

/**
 * `loginIP` puts a space between its slots and `appVersion` puts none, so 1.0 and (5) read
 * V1.0(5).
 */
export const customerService = {
  deviceInformation: 'ข้อมูลอุปกรณ์',
  customer: 'บริการลูกค้า',
  screenCapture: 'จับภาพหน้าจอ',
  errorInfo: 'ไม่ได้อ่านลิขสิทธิ์ ไปที่(ตั้งค่า)-(ลิขสิทธิ์ของแอพ)-(แอพXX)เพื่อเปิดใช้งาน',
  notSetService: 'ขออภัย ยังไม่ได้ตั้งค่าลิงค์บริการลูกค้า กรุณาลองใหม่ภายหลัง',
  account: builder`บัญชีสามาชิก：${0}`,
  loginIP: builder`เข้าสู่ระบบIP：${0} ${1}`,
  phoneModel: builder`รุ่นโทรศัพท์：${0}`,
  phoneSystemVersion: builder`เวอร์ชั่นระบบโทรศัพท์：${0}`,
  appVersion: builder`เวอร์ชั่นAPP：V${0}${1}`,
  currentTime: builder`ขณะนี้เวลา：${0}`,
  ipAddress: 'ที่อยู่ IP',
  deviceModel: 'หมายเลขอุปกรณ์',
};
