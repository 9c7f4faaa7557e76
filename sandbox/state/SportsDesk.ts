import type { CommentRecord, SchemeRecord } from '../../src/sportsInfo/request/records.ts';
import { picture } from '../content/files.ts';
import {
  bettingTypes,
  comments,
  experts,
  fans,
  schemeText,
  schemeTitles,
} from '../content/sports/experts.ts';
import { allFixtures, type Fixture, rollFor } from '../content/sports/fixtures.ts';

const HOUR = 3_600_000;
const PORTRAITS = 12;

export interface Scheme extends SchemeRecord {
  id: number;
  professorId: number;
  result: number;
  readCount: number;
  likeCount: number;
  fixtures: Fixture[];
}

export interface Comment extends CommentRecord {
  id: number;
  likeCount: number;
}

export const portrait = (number: number) => picture(`people/${(number % PORTRAITS) + 1}`);
export const scene = (number: number) => picture(`scene/${(number % 8) + 1}`);

const optionsOf = (type: string, roll: (sides: number) => number) => {
  const names =
    type === '大小' ? ['大 2.5', '小 2.5'] : type === '让球' ? ['主 -0.5', '客 +0.5'] : ['胜', '平', '负'];
  const pick = roll(names.length);
  return names.map((content, index) => ({
    content,
    odds: (1.6 + roll(90) / 50).toFixed(2),
    selected: index === pick ? 1 : 0,
  }));
};

/** What the sports pages' members have done, and what there is to read; made when it is first asked for. */
export class SportsDesk {
  /** Whom and what each member follows or likes, such as "expert3" or "comment12". */
  private readonly marks = new Map<string, Set<string>>();
  private made: Scheme[] | undefined;
  private readonly talks = new Map<number, Comment[]>();
  /** Reported comments, as the site's staff would see them. */
  readonly reports: object[] = [];
  /** Visitors of the live-streaming site by their session here, and when they have shown their token there. */
  readonly liveGuests = new Map<string, number>();
  private lastComment = 0;

  has(member: string | undefined, mark: string): boolean {
    return Boolean(member && this.marks.get(member)?.has(mark));
  }

  /** Tells whether that changed anything. */
  mark(member: string, mark: string, isOn: boolean): boolean {
    const own = this.marks.get(member) ?? new Set();
    this.marks.set(member, own);
    if (own.has(mark) === isOn) return false;
    if (isOn) own.add(mark);
    else own.delete(mark);
    return true;
  }

  /** Whoever is marked by members of this site, beside those who were there before. */
  countOf(mark: string): number {
    return [...this.marks.values()].filter((own) => own.has(mark)).length;
  }

  /** Open tips first, the newest on top. */
  get schemes(): Scheme[] {
    this.made ??= this.makeSchemes();
    return this.made;
  }

  private makeSchemes(): Scheme[] {
    const fixtures = allFixtures().filter(({ status }) => status !== 'pending');
    const past = fixtures.filter(({ status }) => status === 'completed');
    const coming = fixtures.filter(({ status }) => status === 'notStarted');
    // One for all: tips of the same hour would change places from start to start.
    const now = Date.now();
    const make = (professorId: number, index: number, isOpen: boolean): Scheme => {
      const id = professorId * 100 + index;
      const roll = rollFor(`tip${id}`);
      const pool = isOpen ? coming : past;
      const covered = Array.from({ length: roll(3) ? 1 : 2 }, () => pool[roll(pool.length)] as Fixture);
      const [name = '', tag, introduction] = experts[professorId - 1] ?? [];
      const bettingType = bettingTypes[roll(bettingTypes.length)] ?? '';
      const [first] = covered;
      return {
        id,
        professorId,
        professorName: name,
        profile: portrait(professorId),
        tag,
        introduction,
        redContinuous: professorId % 4 === 0 ? 0 : professorId,
        yieldRate: `${120 + roll(180)}%`,
        hotStatus: roll(4) ? 0 : 1,
        result: isOpen ? 0 : 1 + roll(3),
        bettingType,
        schemeInfoTitle: schemeTitles[roll(schemeTitles.length)],
        schemeInfoDesc: schemeText(first?.homeName ?? '', first?.awayName ?? '', scene(id)),
        readCount: 40 + roll(20_000),
        likeCount: roll(1500),
        // The third open tip of each expert is not to be talked about.
        isComment: isOpen && index === 2 ? 0 : 1,
        publishTime: (isOpen ? now : (first?.startsAt ?? 0)) - (1 + roll(20)) * HOUR,
        fixtures: covered,
        messageMatchList: covered.map((match) => ({
          sportsTime: match.startsAt,
          leagueName: match.leagueName,
          home: match.homeName,
          guest: match.awayName,
          apiId: match.apiId,
          eventIds: match.eventId,
          sportTypeId: match.sportTypeId,
          sportsPlay: bettingType,
          playDetails: optionsOf(bettingType, roll),
        })),
      };
    };
    return experts
      .flatMap((_, index) => [
        ...[0, 1, 2].map((place) => make(index + 1, place, true)),
        ...Array.from({ length: index === 0 ? 24 : 6 }, (__, place) => make(index + 1, place + 10, false)),
      ])
      .sort((one, other) => Number(other.publishTime) - Number(one.publishTime));
  }

  /** What is said about a tip, the newest first. Every seventh tip has more than a page, some none. */
  commentsOn(scheme: number): Comment[] {
    const known = this.talks.get(scheme);
    if (known) return known;
    const roll = rollFor(`talk${scheme}`);
    const length = scheme % 7 === 0 ? 46 : scheme % 5 === 0 ? 0 : 3 + roll(8);
    const list = Array.from({ length }, (_, index) => {
      const fan = roll(fans.length);
      return {
        id: this.nextComment(),
        vipLevel: roll(3) ? `VIP${roll(13)}` : '',
        nickname: roll(5) ? fans[fan] : '',
        userName: `fan${fan}**`,
        content: comments[roll(comments.length)],
        createTime: Date.now() - (index + 1) * 17 * 60_000,
        likeCount: roll(60),
        replyTo: roll(5) ? '' : `fan${roll(fans.length)}**`,
      };
    });
    this.talks.set(scheme, list);
    return list;
  }

  nextComment(): number {
    this.lastComment += 1;
    return this.lastComment;
  }

  /** Wherever it stands. */
  comment(id: number): Comment | undefined {
    return [...this.talks.values()].flat().find((one) => one.id === id);
  }
}
