interface Wording {
  alipay: string;
  weChat: string;
  digitalYuan: string;
  other: (channel: string) => string;
}

/** Names the field that holds a member's address with a payout channel, by the channel's code. */
export const payoutAddress =
  (say: Wording) =>
  (channel: string): string => {
    switch (channel) {
      case 'zhifubaotixiantongdao':
        return say.alipay;
      case 'weixintixiantongdao':
        return say.weChat;
      case 'e-cny':
        return say.digitalYuan;
      default:
        return say.other(channel);
    }
  };
