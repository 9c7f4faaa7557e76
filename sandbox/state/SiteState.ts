import { demoMembers } from '../content/demoMembers.ts';
import { siteConfig } from '../content/siteConfig.ts';
import { switches } from '../content/switches.ts';
import { Applications } from './Applications.ts';
import { Friends } from './Friends.ts';
import { GameSeats } from './GameSeats.ts';
import { type Member, Members } from './Members.ts';
import { Orders } from './Orders.ts';
import { Pushes } from './Pushes.ts';
import { Puzzles } from './Puzzles.ts';
import { Secret } from './Secret.ts';
import { Sessions } from './Sessions.ts';
import { defaultSettings } from './Settings.ts';
import { Shop } from './Shop.ts';
import { SocialAccounts } from './SocialAccounts.ts';
import { SportsDesk } from './SportsDesk.ts';
import { TextMessages } from './TextMessages.ts';

/** Their passwords are hashed once, not for every fresh site. */
const seeds = demoMembers.map(({ purpose, currency, past, password, securityPassword, ...seed }) => ({
  past,
  seed: {
    ...seed,
    password: new Secret(password),
    securityPassword: securityPassword && new Secret(String(securityPassword)),
  },
}));

/** All that the site remembers. Nothing outlives the process, and a test may change anything. */
export class SiteState {
  readonly members = new Members();
  readonly sessions = new Sessions();
  readonly puzzles = new Puzzles();
  readonly messages = new TextMessages();
  readonly social = new SocialAccounts();
  readonly pushes = new Pushes();
  readonly seats = new GameSeats();
  readonly orders = new Orders(this.pushes, () => this.nextId());
  readonly applications = new Applications(this);
  readonly shop = new Shop();
  readonly friends = new Friends();
  readonly desk = new SportsDesk();
  settings = defaultSettings();
  /** Guests' accounts, by the number of their phone. */
  readonly guests = new Map<string, Member>();
  /** What the phone's shell would tell the app; served as /site-config.json. */
  siteConfig = siteConfig();
  switches = switches();

  private ids = 10_000;

  /** Numbers bets, orders and messages. */
  nextId(): number {
    this.ids += 1;
    return this.ids;
  }

  constructor() {
    for (const { past, seed } of seeds) {
      const member = this.members.add(seed);
      past?.(this, member);
    }
  }
}
