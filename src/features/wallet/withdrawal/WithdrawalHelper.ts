import type { WithdrawalFeeQuote, WithdrawalRequest } from '@/api/deposit';
import type { BankCardEntry, WithdrawalInfo } from '@/api/types';
import { alert } from '@/common/components/modal/alert';
import { playWelcome } from '@/common/device/playWelcome';
import type { ScreenProps } from '@/containers/createContainer';
import { createStep } from '@/core/createStep';
import { appEvents } from '@/core/events';
import type { ApiEnvelope } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { session } from '@/core/session';
import { currentStore } from '@/store/currentStore';
import { moneyOnItsWay } from '@/store/gameMoney';
import { modalHelper } from '../modalHelper';
import type { WithdrawalContainer } from '../walletContainers';
import {
  type AmountFault,
  amountFault,
  isBelowMinimum,
  limitsOf,
  type WithdrawalLimits,
  wholeAmount,
} from './amountRules';
import { accountOf, needsBinding } from './payoutAccounts';
import type { PixAccount } from './pixKey';
import { tellAudit } from './tellAudit';
import { withdrawalPass } from './withdrawalPass';

type Store = Pick<
  ScreenProps<typeof WithdrawalContainer>['store'],
  'getUserInfo' | 'getUserAssert' | 'getWithDraw' | 'getWithdrawalFee' | 'history'
>;

export interface WithdrawalView {
  limits: WithdrawalLimits | undefined;
  /** The site's instructions, as HTML. */
  withdrawExplain: string;
  /** The site holds the money: nothing can be sent. */
  isFreeing: boolean;
  /** Money is on its way back from a game: the balance is still to come. */
  isMoneyComing: boolean;
  /** The balance is below the least withdrawal, and the member is being told where more could come from. */
  isTooSmall: boolean;
  /** The chosen way to be paid, by its code; the first one until the member chooses. */
  way: string | undefined;
}

/** What the member is about to confirm. */
export interface WithdrawalQuote {
  request: WithdrawalRequest;
  entry: BankCardEntry;
  /** Of Pix: this withdrawal binds the key. */
  isNewKey: boolean;
  fees: WithdrawalFeeQuote;
}

/** With these codes the site lets the member in. "1100": an order is running; "1102": betting is missing. */
const PASSING = ['0', '1100', '1102'];
export const FROZEN = '1101';
const SUSPENDED = '1024';
/** After that the balance shows as it is: the money's collection may never be answered. */
const PATIENCE = 15_000;
/** Refusals of a quote that stay until they have been read. */
const LASTING = ['1107', '1108', '1109'];

const complaints: Record<Exclude<AmountFault, 'tooPoor'>, (limits: WithdrawalLimits) => string> = {
  notWhole: () => t('view.local.deposit.withdrawalCenterContainer.moneyInit'),
  aboveMaximum: ({ withdrawMaxNum = '' }) =>
    t('view.local.deposit.withdrawalCenterContainer.highestWithdrawals')(withdrawMaxNum),
  aboveBalance: () => t('view.local.deposit.withdrawalCenterContainer.withdrawalNoGreaterThanWalletBalance'),
  missing: () => t('view.local.deposit.withdrawalCenterContainer.enterWithdrawals'),
  belowMinimum: ({ withdrawMinNum = '' }) =>
    t('view.local.deposit.withdrawalCenterContainer.withdrawMinNum')(withdrawMinNum),
};

/** What the page knows may no longer hold: it loads again, as soon as it shows. */
export const outdate = () => appEvents.emit('bindbanksucc');

const member = () => currentStore().getState().user;

/** Knows what stands between a member and their money, and says it one thing at a time. Each page has its own. */
export class WithdrawalHelper {
  view: WithdrawalView = {
    limits: withdrawalPass().limits,
    withdrawExplain: '',
    isFreeing: false,
    isMoneyComing: false,
    isTooSmall: false,
    way: undefined,
  };
  /** The money that the member has been kept waiting for. */
  private awaited: Promise<unknown> | undefined;
  /** What the site has said meanwhile. */
  private untold: WithdrawalInfo | undefined;
  private inWithdrawal = false;
  private hasJustPlaced = false;
  private isOutdated = false;
  private readonly loading = createStep();
  private readonly quoting = createStep();

  constructor(
    private readonly store: Store,
    private readonly onChange: (view: WithdrawalView) => void,
  ) {}

  change(fields: Partial<WithdrawalView>): void {
    this.view = { ...this.view, ...fields };
    this.onChange(this.view);
  }

  /** Nothing where the site offers no way to be paid. */
  get entry(): BankCardEntry | undefined {
    const { bankCards } = member();
    return bankCards.find(({ code }) => code === this.view.way) ?? bankCards[0];
  }

  /** The member comes to see the page. */
  show(): void {
    void this.waitForMoney();
    void this.getWithdrawalInfo();
  }

  /** Nothing is said of the balance while money is on its way back from a game. */
  private async waitForMoney(): Promise<void> {
    const arrival = moneyOnItsWay();
    if (!arrival || arrival === this.awaited) return;
    this.awaited = arrival;
    this.change({ isMoneyComing: true });
    const sameMember = session.mark();
    const reading = arrival.then(async () => {
      if (sameMember()) await this.store.getUserAssert({ isBackground: true });
    });
    await Promise.race([reading, new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
    if (this.awaited !== arrival) return;
    this.change({ isMoneyComing: false });
    const { untold } = this;
    this.untold = undefined;
    // The member may look at another page by now: this one tells them when it shows.
    if (untold && (this.isTooPoor() || untold.withdrawAuditCompletion === false)) outdate();
  }

  /** Loads what a withdrawal needs, and tells the member what they have to see to first. */
  async getWithdrawalInfo(): Promise<void> {
    void playWelcome('withdrawal');
    // What is on its way already may not know yet why it is asked for again.
    this.isOutdated = true;
    const sameMember = session.mark();
    const passed = await this.loading(() => this.ask(), {
      accepts: (answer) => !('kind' in answer) && PASSING.includes(answer.code ?? ''),
      onRefused: (answer) => !('kind' in answer) && sameMember() && this.hold(answer),
    });
    if (!passed || 'kind' in passed || !sameMember()) return;
    const information = passed.data ?? {};
    this.take(information);
    this.inWithdrawal = passed.code === '1100';
    const isOwnOrder = this.inWithdrawal && this.hasJustPlaced;
    this.hasJustPlaced = false;
    this.change({ isFreeing: false });
    if (isOwnOrder || !this.store.history.isFocused() || member().guestPlayer) return;
    this.tellWhatIsMissing(information);
  }

  private async ask() {
    const { getUserInfo, getUserAssert, getWithDraw } = this.store;
    for (;;) {
      this.isOutdated = false;
      const [record, assets, information] = await Promise.all([
        getUserInfo(),
        getUserAssert(),
        getWithDraw(),
      ]);
      if (this.isOutdated) continue;
      if (record.kind !== 'done') return record;
      return assets.kind === 'done' ? information : assets;
    }
  }

  private take({ rank, token, withdrawExplain }: WithdrawalInfo): void {
    const pass = withdrawalPass();
    pass.limits = limitsOf(rank);
    pass.token = token ?? '';
    this.change({ limits: pass.limits, withdrawExplain: withdrawExplain ?? '' });
  }

  /** The member has placed an order, and knows it: the next load finds it running, which is no news. */
  placed(): void {
    this.hasJustPlaced = true;
  }

  /** Nothing more is sent until the site has told how things stand. */
  forgetLimits(): void {
    withdrawalPass().limits = undefined;
    this.change({ limits: undefined });
  }

  private hold({ code, data }: ApiEnvelope<WithdrawalInfo>): void {
    if (code === FROZEN) this.take(data ?? {});
    else if (code === SUSPENDED) this.take({ rank: data?.rank });
    else return;
    this.change({ isFreeing: true });
  }

  private tellWhatIsMissing(information: WithdrawalInfo): void {
    const { entry } = this;
    const user = member();
    if (this.inWithdrawal) this.tellOfRunningOrder();
    else if (!entry) return;
    else if (needsBinding(entry, user)) {
      if (!user.IsWithdrawIntegration) this.askToBind(entry);
    } else if (this.view.isMoneyComing) this.untold = information;
    else if (this.isTooPoor()) this.change({ isTooSmall: true });
    else if (information.withdrawAuditCompletion === false) tellAudit(information);
  }

  private isTooPoor(): boolean {
    const { limits } = this.view;
    return limits !== undefined && isBelowMinimum(member().walletBalance, limits);
  }

  /** The member chooses a way to be paid, and binds the account that it needs. */
  choose(entry: BankCardEntry): void {
    this.change({ way: entry.code });
    if (needsBinding(entry, member())) this.askToBind(entry);
  }

  private askToBind(entry: BankCardEntry): void {
    modalHelper(entry.code === 'bank' ? 'bankcard' : entry.name, () => this.bind(entry));
  }

  bind({ code }: BankCardEntry): void {
    if (code === 'bank') this.store.history.push('bindBankCard');
    else this.store.history.push('BindUsdtView', { code });
  }

  private tellOfRunningOrder(): void {
    modalHelper('withdrawalFail', () => this.openRecords());
  }

  openRecords(): void {
    this.store.history.push('transactionRecordPage', { pagename: 'withdraw' });
    outdate();
  }

  /** What the withdrawal costs and brings, or nothing once the member knows why there is none. */
  async getWithdrawalFeeFn(amount: string, pix?: Partial<PixAccount>): Promise<WithdrawalQuote | undefined> {
    if (!this.view.limits) await this.getWithdrawalInfo();
    const { entry } = this;
    if (!entry) AppToast.error(t('view.local.deposit.bindBank.formList.selectAccount'));
    const request = entry && this.withdrawalCheckFn(entry, amount, pix);
    if (!request) return undefined;
    const answer = await this.quoting(() => this.store.getWithdrawalFee(request), {
      accepts: ({ code = '' }) => code === '0' || LASTING.includes(code),
    });
    if (!answer) return undefined;
    const { code, data: fees = {}, message } = answer;
    if (code !== '0') alert({ content: message, hideLeftButton: true });
    else if (fees.withdrawAuditCompletion) {
      return { request, entry, isNewKey: !accountOf(entry, member()), fees };
    } else tellAudit(fees);
    return undefined;
  }

  private withdrawalCheckFn(
    entry: BankCardEntry,
    amount: string,
    pix?: Partial<PixAccount>,
  ): WithdrawalRequest | undefined {
    const { limits } = this.view;
    const user = member();
    const fault = limits && amountFault(amount, user.walletBalance, limits);
    // Without limits the load has said why there are none.
    if (!limits || this.view.isFreeing) return undefined;
    if (this.inWithdrawal) this.tellOfRunningOrder();
    else if (needsBinding(entry, user)) this.askToBind(entry);
    else if (fault === 'tooPoor') this.change({ isTooSmall: true });
    else if (fault) AppToast.error(complaints[fault](limits));
    else if (!user.hasPermissionPwd) {
      modalHelper('securityPassword', () => this.store.history.push('setSecurityPwd'));
    } else {
      const withdrawAmount = wholeAmount(amount) ?? '';
      const { bankName: pixType = '' } = accountOf(entry, user) ?? {};
      return { withdrawAmount, bankName: entry.code, withdrawName: '', pixType, pixAccount: '', ...pix };
    }
    return undefined;
  }
}
