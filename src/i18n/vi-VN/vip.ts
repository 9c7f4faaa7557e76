/*
 * Holds the Vietnamese texts around VIP levels: progress in deposits and bets, rewards and the
 * claiming of them. Texts with figures are templates with numbered slots, and dayProgress gets
 * three of these to make one entry.
 */
import { builder } from '../builder';
import { dayProgress } from '../builders/dayProgress';

/**
 * Slot numbers start anew in each template. In both, slot 0 is the deposit and slot 1 the valid
 * bet, but in bets the bet is slot 0. The level to reach is slot 1 in continueDeposit and slot 2
 * in continueDepositAndBet. The keys 10, 30, 40 and 50 hold the texts for claim now, under review,
 * received and failed.
 */
export const vip = {
  title: 'Quyền lợi VIP',
  levelPrivilege: 'Đặc quyền cấp bậc',
  vipDetail: 'Chi tiết VIP',
  success: 'Yêu cầu thành công!',
  totalDepositAmount: 'Accumulated deposit',
  totalEffectiveAmount: 'Cumulative effective bets',
  targetDeposit: 'Target Deposit',
  targetEffectiveStake: 'Target Effective Bet Amount',
  levelRewards: 'Tier Reward',
  toBet: 'Place Bet',
  complete: 'Đã hoàn thành',
  privilege: {
    initGrad: 'Hành trình VIP của bạn vừa bắt đầu, đang tính quyền lợi cho bạn.',
    maxGrad: 'Thật tuyệt vời, VIP của bạn đã đạt cấp cao nhất！',
    todayDepositedAndBet: dayProgress({
      both: builder`Hôm nay đã gửi ${0}，đã hoàn thành cược hợp lệ ${1}`,
      deposit: builder`Hôm nay đã gửi ${0}`,
      bets: builder`đã hoàn thành cược hợp lệ ${0}\n`,
    }),
    currentGradReward: builder`Người chơi ${0} thân mến, các quyền lợi hiện tại của bạn`,
    nextGradReward: builder`Thăng cấp ${0}, sẽ được hưởng các quyền lợi sau`,
    vip_promotion: 'Thưởng thăng cấp',
    vip_weekly: 'Thưởng tuần',
    vip_monthly: 'Thưởng tháng',
    continueDeposit: builder`Tiếp tục nạp tiền ${0}, có thể nâng cấp lên ${1}`,
    continueBet: builder`Tiếp tục cược hợp lệ ${0}, có thể nâng cấp lên ${1}`,
    continueDepositAndBet: builder`Tiếp tục nạp tiền ${0}, đồng thời cược hợp lệ đạt ${1}, có thể nâng cấp lên ${2}`,
    currentVip: builder`Cấp bậc hiện tại của hội viên ${0}`,
    10: 'Yêu cầu ngay',
    30: 'Đang phê duyệt nhanh',
    40: 'Đã nhận',
    50: 'Yêu cầu thất bại',
    canClaim: 'Có thể yêu cầu',
  },
};
