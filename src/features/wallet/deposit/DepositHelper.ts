import type { BankBinding, WalletQuery } from '@/api/deposit';
import type { Announcement } from '@/api/origin';
import type { ScreenProps } from '@/containers/createContainer';
import { createStep } from '@/core/createStep';
import { failures } from '@/core/http/failures';
import { recordsIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import { latestWins } from '@/core/latestWins';
import { AppToast } from '@/core/overlay/AppToast';
import { playMusic } from '@/core/sound/playSound';
import { currentStore } from '@/store/currentStore';
import type { Outcome } from '@/store/outcome';
import type { ChannelChoice, DepositState } from '@/store/slices/depositReducer';
import { modalHelper, promptOnce } from '../modalHelper';
import type { V7DepositContainer } from '../walletContainers';

export type DepositStore = ScreenProps<typeof V7DepositContainer>['store'];

export interface DepositProgress {
  /** How it stands with the channels, or with the methods of the one that is chosen. */
  load: 'loading' | 'done' | 'failed';
  /** See `DepositContext`. */
  round: number;
  /** Whether the site takes deposits only from members with a bound bank card, and the words that ask for it. */
  binding: NonNullable<BankBinding['binding']>;
  /** News of banks and payments. */
  announcements: readonly Announcement[];
}

export const atFirst: DepositProgress = { load: 'loading', round: 0, binding: {}, announcements: [] };

/** These can't be paid in diamonds. */
const NOT_IN_DIAMONDS = ['isFastRecharge', 'agentCredit'];
/** Of the announcements, those for payers. */
const FOR_PAYERS = { type: '2' };

/** The store may be ahead of what is drawn. */
const state = () => currentStore().getState();

/** Loads what one deposit page offers, and asks for the bank card that some channels need. */
export class DepositHelper {
  /** The page is the one that the member sees; else nothing of it may cover what they do see. */
  isShown = true;
  private progress = atFirst;
  private readonly question = latestWins();
  /** Ends with the question, or earlier: when the member does without the answer. */
  private readonly wait = latestWins();
  private binding: Promise<void> | undefined;
  /** Goes up whenever the site may have changed its accounts, rates and limits. */
  private age = 0;
  /** The age at which those that show were asked for. */
  private shownAge = 0;
  private readonly step = createStep();

  constructor(
    readonly walletType: WalletQuery['walletType'],
    private readonly store: DepositStore,
    private readonly show: (progress: DepositProgress) => void,
  ) {}

  readonly modalHelper = modalHelper;

  /** Loads the channels, and the methods of the one with the code `chosen`, else of the first. */
  async getChannelList(chosen?: string): Promise<void> {
    this.startAfresh();
    this.binding ??= this.getBinding();
    void this.getAnnouncement();
    const isLatest = await this.load(() =>
      this.store.getChannelList({
        walletType: this.walletType,
        excluded: this.walletType === 'liveWallet' ? NOT_IN_DIAMONDS : [],
        chosen,
      }),
    );
    await this.binding;
    if (isLatest()) this.askForCard();
  }

  /** The member chooses a way to pay. */
  async chooseChannel(channel: ChannelChoice): Promise<void> {
    void playMusic();
    this.startAfresh();
    const loading = this.load(() =>
      this.store.onChannelSelectChangeData(state().depositReducer.channelData, channel, this.walletType),
    );
    // Any other channel says so when the form is sent.
    if (channel.code === 'colcashy' || channel.code === 'isFastRecharge') this.askForCard();
    await loading;
  }

  /**
   * The member fills in the form that still stands there. What becomes of the list on its way is nothing to them, but its
   * accounts would have been newer.
   */
  readonly keepChannel = (): void => {
    this.store.keepChannel();
    this.wait();
    this.outdate();
    this.tell({ load: 'done' });
  };

  readonly outdate = (): void => {
    this.age += 1;
  };

  /**
   * What the page offers, read again where that may have changed: nobody is led to last evening's account. Nothing where
   * it can't be told, and the member knows why, or where they have gone elsewhere meanwhile.
   */
  async latest(): Promise<DepositState | undefined> {
    // The phone may have been put away while they were on their way.
    while (this.shownAge !== this.age) {
      const { age } = this;
      if (!(await this.step(() => this.store.renewMethods(this.walletType)))) return undefined;
      this.shownAge = age;
    }
    return this.canCover() ? state().depositReducer : undefined;
  }

  /** Asks for the bank card in the site's own words. */
  readonly openBindBankTip = (): void => {
    promptOnce(
      this.progress.binding.message || t('view.local.deposit.withdrawal.modalBankcard.needBankCard'),
      t('view.local.deposit.withdrawal.modalBankcard.goBind'),
      () => this.store.history.push('bindBankCard'),
    );
  };

  /** Whether the way by which the member is paid out first is a bank card that they have yet to bind. */
  lacksCard(): boolean {
    const [card] = state().user.bankCards;
    return card?.code === 'bank' && !card.bankCardInfo;
  }

  canCover(): boolean {
    return this.isShown && this.store.history.isFocused();
  }

  private askForCard(): void {
    const { user, depositReducer } = state();
    if (!this.canCover()) return;
    if (depositReducer.depositChannelItem.code === 'colcashy') {
      if (this.lacksCard()) modalHelper('bankcard', () => this.store.history.push('bindBankCard'));
    } else if (this.progress.binding.forceBindBankcard && !user.bankCards[0]?.bankCardInfo) {
      this.openBindBankTip();
    }
  }

  private async getBinding(): Promise<void> {
    const answer = await this.store.getConfirmBindingBankcard();
    if (answer?.code === '0') this.tell({ binding: answer.data?.binding ?? {} });
    // The next opening asks again.
    else this.binding = undefined;
  }

  private async getAnnouncement(): Promise<void> {
    const answer = await this.store.getAnnouncement(FOR_PAYERS);
    if (answer?.code === '0') this.tell({ announcements: recordsIn(answer.data?.announcement) });
  }

  /** Gives the test whether nothing else has been asked for since. */
  private async load(call: () => Promise<Outcome>): Promise<() => boolean> {
    const isLatest = this.question();
    const isAwaited = this.wait();
    this.tell({ load: 'loading' });
    const isFailureTold = failures.watch();
    const { age } = this;
    const outcome = await call();
    if (isAwaited()) {
      // Fast recharge has nothing to read but the list of channels, which may be the old one.
      if (outcome.kind === 'done' && state().depositReducer.depositChannelItem.code !== 'isFastRecharge') {
        this.shownAge = age;
      }
      this.tell({ load: outcome.kind === 'done' ? 'done' : 'failed' });
      const words = outcome.kind === 'refused' && outcome.message;
      // Where the methods of before stay, nothing else on the page shows that they are the old ones.
      const isHidden = outcome.kind !== 'done' && state().depositReducer.depositMethodData.arrayList?.length;
      if ((words || (isHidden && !isFailureTold())) && this.canCover()) {
        AppToast.error(words || t('view.local.common.operatedFail'));
      }
    }
    return isLatest;
  }

  private startAfresh(): void {
    this.tell({ round: this.progress.round + 1 });
  }

  private tell(part: Partial<DepositProgress>): void {
    this.progress = { ...this.progress, ...part };
    this.show(this.progress);
  }
}
