/*
 * Supplies the Thai texts of the VIP page: totals and targets, level privileges, what the next
 * level still takes, and the state of a reward.
 */
import { builder } from '../builder';
import { dayProgress } from '../builders/dayProgress';

/**
 * The word for the currency is typed after the amounts in the three `continue` texts, so an amount
 * passed with its own unit would show two. Their last slot is the level: slot 1 after a single
 * amount, slot 2 after a deposit and a bet. `dayProgress` gets three templates, and `bets` counts
 * its slots afresh, so its amount is slot 0 there and slot 1 in `both`.
 */
export const vip = {
  title: 'สิทธิ์VIP',
  levelPrivilege: 'สิทธิพิเศษตามระดับ',
  vipDetail: 'รายละเอียดVIP',
  success: 'ขอรับสำเร็จ!',
  totalDepositAmount: 'ยอดฝากสะสม',
  totalEffectiveAmount: 'ยอดเดิมพันที่มีผลสะสม',
  targetDeposit: 'เป้าหมายการฝาก',
  targetEffectiveStake: 'เป้าหมายยอดเดิมพันที่มีผล',
  levelRewards: 'รางวัลตามระดับ',
  toBet: 'ไปเดิมพัน',
  complete: 'สำเร็จแล้ว',
  privilege: {
    initGrad: 'การเดินทางVIPของท่านเพิ่งเริ่มต้น กำลังคำนวณสิทธิ์ให้ท่าน',
    maxGrad: 'ยอดเยี่ยมมาก！VIPของท่านถึงระดับสูงสุดแล้ว！',
    todayDepositedAndBet: dayProgress({
      both: builder`วันนี้ฝากเงินแล้ว ${0}，เดิมพันที่มีผลแล้ว${1}`,
      deposit: builder`วันนี้ฝากเงินแล้ว ${0}`,
      bets: builder`วันนี้เดิมพันที่มีผลแล้ว${0}`,
    }),
    currentGradReward: builder`ผู้เล่น${0}ที่นับถือ สิทธิ์ที่ท่านได้รับในขณะนี้`,
    nextGradReward: builder`เลื่อนเป็น${0} รับสิทธิ์ต่อไปนี้ทันที`,
    vip_promotion: 'โบนัสเลื่อนระดับ',
    vip_weekly: 'โบนัสรายสัปดาห์',
    vip_monthly: 'โบนัสรายเดือน',
    continueDeposit: builder`ฝากเงินเพิ่มอีก${0} หยวนสามารถเลื่อนเป็น${1}ได้ทันที`,
    continueBet: builder`เดิมพันเพิ่มอีก${0} หยวนสามารถเลื่อนเป็น${1}ได้ทันที`,
    continueDepositAndBet: builder`ฝากเงินเพิ่มอีก${0}หยวนและเดิมพัน ${1}หยวนพร้อมกัน สามารถเลื่อนเป็น${2}ได้ทันที`,
    currentVip: builder`ระดับสมาชิกปัจจุบัน${0}`,
    10: 'ขอรับทันที',
    30: 'กำลังตรวจสอบ',
    40: 'รับแล้ว',
    50: 'ไม่อนุมัติ',
    canClaim: 'ขอรับได้',
  },
};
