import { demoMembers } from '../content/demoMembers.ts';
import { siteConfig } from '../content/siteConfig.ts';
import { switches } from '../content/switches.ts';
import { type Member, Members } from './Members.ts';
import { Sessions } from './Sessions.ts';

/** All that the site remembers. Nothing outlives the process, and a test may change anything. */
export class SiteState {
  readonly members = new Members();
  readonly sessions = new Sessions();
  /** Guests' accounts, by the number of their phone. */
  readonly guests = new Map<string, Member>();
  /** What the phone's shell would tell the app; served as /site-config.json. */
  siteConfig = siteConfig();
  switches = switches();

  constructor() {
    for (const seed of demoMembers) this.members.add(seed);
  }
}
