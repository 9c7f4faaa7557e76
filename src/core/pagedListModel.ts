import { failures } from './http/failures';
import { t } from './i18n/i18n';
import { latestWins } from './latestWins';
import type { PagedAnswer, PageSource } from './pagedList';

/** How it stands with a list that comes in pages. */
export interface PagedListState<Data, Row> {
  /** Of the first page; "idle" until somebody asks for it. */
  phase: 'idle' | 'loading' | 'shown' | 'failed';
  rows: readonly Row[];
  /** What the last answer said, such as totals. */
  data?: Data;
  isEnd: boolean;
  /** The list is asked for again while it shows. */
  isRefreshing: boolean;
  /** The page after the last one shown did not come. */
  nextFailed: boolean;
  /** Grows with each new question: the rows that answer it begin at their top. */
  question: number;
}

/** What is asked for; a function where it goes with the time, such as the records of today. */
export type Question<Query> = Query | (() => Query);

const nothing = (question: number): PagedListState<never, never> => ({
  phase: 'idle',
  rows: [],
  isEnd: false,
  isRefreshing: false,
  nextFailed: false,
  question,
});

/**
 * What a member sees of a list that comes in pages: whatever the server does, it ends in rows or in a way to try
 * again. `tell` gets the server's words when it refuses, and what else the member would not learn of a failure.
 * Its functions can be handed on by themselves.
 */
export class PagedListModel<Query, Data, Row> {
  private state: PagedListState<Data, Row> = nothing(0);
  private query: Question<Query> | undefined;
  private asked: string | undefined;
  private isPaging = false;
  /** How many rows the source holds; what shows may have been changed since. */
  private held = 0;
  private readonly newQuestion = latestWins();
  private isLatest = this.newQuestion();
  private readonly listeners = new Set<() => void>();

  constructor(
    private readonly source: PageSource<Query, Data, Row>,
    private readonly tell: (message: string) => void,
  ) {}

  readonly getState = (): PagedListState<Data, Row> => this.state;

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  /** Asks for the rows that match. Those of another question go at once; if it is the same, they stay meanwhile. */
  readonly search = async (question: Question<Query>): Promise<void> => {
    const query = question instanceof Function ? question() : question;
    const stays = this.state.phase === 'shown' && JSON.stringify(query) === this.asked;
    const isLatest = this.begin();
    this.query = question;
    this.asked = JSON.stringify(query);
    if (stays) this.change({ isRefreshing: true, nextFailed: false });
    else this.change({ ...nothing(this.state.question + 1), data: undefined, phase: 'loading' });
    const isFailureTold = failures.watch();
    const answer = await this.ask(() => this.source.first(query));
    if (!isLatest()) return;
    if (answer?.code === '0') {
      const { rows, data, isEnd } = answer;
      this.held = rows.length;
      this.change({ phase: 'shown', rows, data, isEnd, isRefreshing: false });
    } else {
      this.change({ phase: stays ? 'shown' : 'failed', isRefreshing: false });
      if (answer?.message) this.tell(answer.message);
      // Nothing else on the screen shows that the rows are the old ones.
      else if (stays && (answer || !isFailureTold())) this.tell(t('view.local.common.operatedFail'));
    }
  };

  /** Asks the last question again. */
  readonly refresh = async (): Promise<void> => {
    if (this.query !== undefined) await this.search(this.query);
  };

  /** Adds a page; does nothing at the end, or while something is on its way. */
  readonly next = async (): Promise<void> => {
    const { phase, isEnd, isRefreshing, nextFailed } = this.state;
    if (phase !== 'shown' || isEnd || isRefreshing || this.isPaging) return;
    const { isLatest } = this;
    this.isPaging = true;
    if (nextFailed) this.change({ nextFailed: false });
    const answer = await this.ask(this.source.next);
    if (!isLatest()) return;
    this.isPaging = false;
    if (answer?.code === '0') {
      const added = answer.rows.slice(this.held);
      this.held = answer.rows.length;
      this.change({ rows: [...this.state.rows, ...added], data: answer.data, isEnd: answer.isEnd });
    } else {
      this.change({ nextFailed: true });
      if (answer?.message) this.tell(answer.message);
    }
  };

  /** Asks again for what did not come. */
  readonly retry = (): Promise<void> => (this.state.phase === 'failed' ? this.refresh() : this.next());

  /** Changes the rows that show, as when one was read or taken out, without asking the server. */
  readonly edit = (change: (rows: readonly Row[]) => readonly Row[]): void =>
    this.change({ rows: change(this.state.rows) });

  /** Forgets the rows and the question. Whatever is still on its way no longer counts. */
  readonly clear = (): void => {
    this.begin();
    this.query = undefined;
    this.change({ ...nothing(this.state.question + 1), data: undefined });
  };

  private begin(): () => boolean {
    this.isPaging = false;
    this.isLatest = this.newQuestion();
    return this.isLatest;
  }

  /** An answer that can't be read is no answer. */
  private async ask(
    question: () => Promise<PagedAnswer<Data, Row> | undefined>,
  ): Promise<PagedAnswer<Data, Row> | undefined> {
    try {
      return await question();
    } catch (fault) {
      if (__DEV__) console.warn(fault);
      return undefined;
    }
  }

  private change(fields: Partial<PagedListState<Data, Row>>): void {
    this.state = { ...this.state, ...fields };
    for (const listener of this.listeners) listener();
  }
}
